import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';

import type { requestBody } from './simpleRequest';

/** Resolves once the server has the request. */
export async function sendRequest(request: ReturnType<typeof requestBody>) {
  const { data } = await sendOnce({
    key: 'request for a car',
    body: request,
    send: (wish) => apiClient.post('api/Finance/SaveSimpleFinanceRequest', wish),
  });
  if (!data) throw new Error('the request was not taken');
}
