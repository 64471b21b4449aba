import { useEffect, useEffectEvent } from 'react';

import type { Form } from '@/components/forms/useForm';
import { getFinanceBanksDetail } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';

import type { Application } from './application';

/** Loads the bank's terms for this car into the form; until then the terms it was opened with apply. */
export function useBankTerms(form: Form<Application>, PostID: number | undefined) {
  const { bankID, bank } = form.values;
  const { answer, isLoading, retry } = useAnswerFor(bankID ? `${bankID} ${PostID}` : undefined, async () => {
    const banks = await getFinanceBanksDetail({ BankID: bankID, PostID, ScreenID: 3 });
    return banks?.[0];
  });
  const follow = useEffectEvent(() => answer && form.set({ bank: answer }));
  useEffect(() => void follow(), [answer]);
  // The response reaches the form one render later; it counts as loading until then.
  return {
    isLoading: isLoading || (!!answer && !bank),
    hasFailed: !!bankID && !bank && !isLoading && !answer,
    retry,
  };
}
