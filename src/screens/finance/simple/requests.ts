import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';

import type { requestBody } from './simpleRequest';

/** Resolves once the server has the request. */
export async function sendRequest(request: ReturnType<typeof requestBody>) {
  const answer = await answerOrThrow('SaveSimpleFinanceRequest', () =>
    apiClient.post(API_ROUTES.SAVE_SIMPLE_FINNACE_REQUEST, request),
  );
  if (!answer) throw new Error('the request was not taken');
}
