import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';

import type { financeRequest } from './application';

/** Resolves once the bank has the application. */
export async function sendApplication(request: ReturnType<typeof financeRequest>) {
  const { data } = await sendOnce({
    key: 'finance application',
    body: request,
    send: (application) => apiClient.post('api/Finance/saveAutoFinanceRequest', application),
  });
  if (!data) throw new Error('the bank has not taken the application');
}
