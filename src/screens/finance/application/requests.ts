/*
 * Posts the finance application and throws when the answer carries no data, so a normal return
 * means it was taken.
 */
import { postOnce } from '@/data/api/sendOnce';

import type { financeRequest } from './application';

/** Resolves once the bank has the application. */
export async function sendApplication(request: ReturnType<typeof financeRequest>) {
  const { data } = await postOnce('api/Finance/saveAutoFinanceRequest', request);
  if (!data) throw new Error('the bank has not taken the application');
}
