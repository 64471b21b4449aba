import { useEffect, useEffectEvent } from 'react';

import type { Form } from '@/components/forms/useForm';
import { getFinanceBanks } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';

import type { Application } from './application';

/** Loads the bank's terms for this car into the form; until then the terms it was opened with apply. */
export function useBankTerms(form: Form<Application>, PostID: number | undefined) {
  const { bankID, bank } = form.values;
  const { answer, isLoading, isRetried, retry } = useAnswerFor(
    bankID ? `${bankID} ${PostID}` : undefined,
    () => getFinanceBanks({ BankID: bankID, PostID, ScreenID: 3 }),
  );
  const terms = answer?.[0];
  const follow = useEffectEvent(() => terms && form.set({ bank: terms }));
  useEffect(() => void follow(), [terms]);
  // The response reaches the form one render later; it counts as loading until then.
  return {
    isLoading: isLoading || (!!terms && !bank),
    hasFailed: !!bankID && !bank && !isLoading && !answer,
    isRetried,
    retry,
  };
}
