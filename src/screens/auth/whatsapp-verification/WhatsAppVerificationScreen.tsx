/*
 * Serves two flows with one code form, told apart by the account object in the route parameters.
 * With it, the code confirms a password account; without it, the code signs in the owner of the
 * number. Both checks yield a user with a token, so they share the handling of errors and the
 * final sign-in.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { codeSentToast } from '@/components/verification/codeSent';
import { signInWithVerifiedCode } from '@/data/api/services/account';
import type { ScreenProps } from '@/data/navigation';
import { isSignedIn } from '@/data/navigation/signInGate';
import { showToast } from '@/data/toast';

import { CodeForm, type CodeOutcome } from '../parts/CodeForm';
import { checkSignInCode, confirmAccount, resendAccountCode, sendSignInCode } from '../parts/codeRequests';

/** Finishes a sign-in by the code sent to a number, or confirms the phone of a password account. */
export function WhatsAppVerificationScreen({ route }: ScreenProps<'WhatsAppVerification'>) {
  const { phoneNumber, phoneVerificationObj: account } = route.params;
  const strings = useStrings();
  const Language = useIsArabic() ? 'ar' : 'en';

  async function submit(code: string, signal: AbortSignal): Promise<CodeOutcome> {
    const { data, error } = account
      ? await confirmAccount(code, { signal })
      : await checkSignInCode(phoneNumber, code, { signal });
    if (error) {
      const { status, data: reason } = error.response ?? {};
      // A status with an empty body means an unknown code in both flows. A 400 with a reason means
      // the same only for a password account; in the other flow it gets the general toast below.
      if (status && (!reason || (account && status === 400))) return 'CODE_NOT_EXIST';
      // Returned as a callback, so the typed digits stay; a returned key would clear them, as
      // `emptiedBy` is 'refusal'.
      return () => showToast(strings.SOMETHING_WENT_WRONG);
    }
    // This key also makes the form end its countdown, so another code can be requested at once.
    if (!data?.access_token) return 'SOMETHING_WENT_WRONG';
    // Signing in waits until the form has seen that the attempt was not aborted.
    return async () => {
      await signInWithVerifiedCode(data);
      // The server may have refused the new token meanwhile.
      if (isSignedIn()) showToast(strings.LOG_IN_SUCCESSFULLY, true);
    };
  }

  async function sendAgain() {
    // The two flows use different endpoints: one takes the whole account, the other the number and
    // the current language.
    const { error } = account
      ? await resendAccountCode(account)
      : await sendSignInCode(phoneNumber, Language);
    if (error) showToast(strings.SOMETHING_WENT_WRONG);
    else codeSentToast(phoneNumber);
  }

  return (
    <CodeForm
      title={strings.VERIFICATION_CODE}
      subtitle={strings.ITS_EASY}
      purpose={strings.MOBILE_NUMBER_VERIFICATION}
      sentTo={phoneNumber}
      buttonText={strings.SUBMIT}
      seconds={30}
      emptiedBy="refusal"
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
