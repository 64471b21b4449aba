/*
 * Posts the body built by requestBody to the server; its type is derived from that function, so
 * the two cannot drift apart.
 */
import { postOnce } from '@/data/api/sendOnce';

import type { requestBody } from './proRequest';

export const saveSellRequest = (body: ReturnType<typeof requestBody>) =>
  postOnce('api/Post/SaveSellRequest', body);
