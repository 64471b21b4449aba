import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';

import type { financeRequest } from './application';

/** Resolves once the bank has the application. */
export async function sendApplication(request: ReturnType<typeof financeRequest>) {
  const answer = await answerOrThrow('saveAutoFinanceRequest', () =>
    apiClient.post('api/Finance/saveAutoFinanceRequest', request),
  );
  if (!answer) throw new Error('the bank has not taken the application');
}
