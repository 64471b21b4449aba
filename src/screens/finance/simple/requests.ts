import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';

import type { requestBody } from './simpleRequest';

/** Resolves once the server has the request. */
export async function sendRequest(request: ReturnType<typeof requestBody>) {
  const answer = await answerOrThrow('SaveSimpleFinanceRequest', () =>
    apiClient.post('api/Finance/SaveSimpleFinanceRequest', request),
  );
  if (!answer) throw new Error('the request was not taken');
}
