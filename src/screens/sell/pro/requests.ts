import { apiClient } from '@/data/api/clients';
import { apiCall } from '@/data/api/answers';

import type { requestBody } from './proRequest';

export const saveSellRequest = (body: ReturnType<typeof requestBody>) =>
  apiCall(() => apiClient.post('api/Post/SaveSellRequest', body));
