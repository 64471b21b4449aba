import { useEffect, useEffectEvent } from 'react';

import type { Form } from '@/components/forms/useForm';
import { getFinanceBanksDetail } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';

import type { Application } from './application';

/** Puts the bank's terms for this car into the form; the ones that it was opened with hold until then. */
export function useBankTerms(form: Form<Application>, PostID: number | undefined) {
  const { bankID, bank } = form.values;
  const { answer, isLoading, retry } = useAnswerFor(bankID ? `${bankID} ${PostID}` : undefined, async () => {
    const banks = await getFinanceBanksDetail({ BankID: bankID, PostID, ScreenID: 3 });
    return banks?.[0];
  });
  const follow = useEffectEvent(() => answer && form.set({ bank: answer }));
  useEffect(() => void follow(), [answer]);
  // An answer is in the form a moment later.
  return {
    isLoading: isLoading || (!!answer && !bank),
    hasFailed: !!bankID && !bank && !isLoading && !answer,
    retry,
  };
}
