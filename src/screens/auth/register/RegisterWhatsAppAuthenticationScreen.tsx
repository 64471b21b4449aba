/*
 * Supplies the shared code form with the requests for a newly registered account. The account
 * object from the registration screen shows where the code went and identifies the account when
 * another one is requested. A user with a token goes on to `welcome`, which stores the sign-in and
 * opens Home.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { codeSentToast } from '@/components/verification/codeSent';
import type { ScreenProps } from '@/data/navigation';
import { showToast } from '@/data/toast';

import { CodeForm, type CodeOutcome } from '../parts/CodeForm';
import { confirmAccount, resendNumberCode } from '../parts/codeRequests';
import { welcome } from './registration';

/** Confirms the number of a new account and signs its user in. */
export function RegisterWhatsAppAuthenticationScreen({
  route,
}: ScreenProps<'RegisterWhatsAppAuthentication'>) {
  const { phoneVerificationObj: account } = route.params;
  const strings = useStrings();
  const isArabic = useIsArabic();

  async function submit(code: string, signal: AbortSignal): Promise<CodeOutcome> {
    const { data: user, error } = await confirmAccount(code, { signal });
    // No response says nothing about the code. Returning a callback shows the toast without
    // marking the digits as wrong.
    if (error && !error.response) return () => showToast(strings.CHECK_YOUR_INTERNET);
    // Covers both a refusal by the server and an answer without a token.
    if (!user?.access_token) return 'INVALID_CODE_TRY_AGAIN';
    return () => {
      showToast(strings.PHONE_NUMBER_VERIFIED_SUCCESSFULLY);
      // Returned so that the form waits for the whole sign-in, not just for the toast.
      return welcome(user);
    };
  }

  async function sendAgain() {
    const { error } = await resendNumberCode(account);
    if (error) showToast(strings.SOMETHING_WENT_WRONG);
    else codeSentToast(account.PhoneNumber);
  }

  return (
    <CodeForm
      title={isArabic ? `${strings.VERIFICATION_CODE}،` : strings.VERIFICATION_CODE}
      subtitle={strings.ITS_EASY}
      purpose={strings.MOBILE_NUMBER_VERIFICATION}
      sentTo={account.PhoneNumber}
      buttonText={strings.SUBMIT}
      seconds={30}
      emptiedBy="sendAgain"
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
