import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';

import type { financeRequest } from './application';

/** Resolves once the bank has the application. */
export async function sendApplication(request: ReturnType<typeof financeRequest>) {
  const answer = await answerOrThrow('saveAutoFinanceRequest', () =>
    apiClient.post(API_ROUTES.SAVE_FINANCE_REQUEST, request),
  );
  if (!answer) throw new Error('the bank has not taken the application');
}
