import { postOnce } from '@/data/api/sendOnce';

import type { requestBody } from './simpleRequest';

/** Resolves once the server has the request. */
export async function sendRequest(request: ReturnType<typeof requestBody>) {
  const { data } = await postOnce('api/Finance/SaveSimpleFinanceRequest', request);
  if (!data) throw new Error('the request was not taken');
}
