import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';

import type { requestBody } from './proRequest';

export const saveSellRequest = (body: ReturnType<typeof requestBody>) =>
  sendOnce({
    key: `sell request ${body.UserID}`,
    body,
    send: (request) => apiClient.post('api/Post/SaveSellRequest', request),
  });
