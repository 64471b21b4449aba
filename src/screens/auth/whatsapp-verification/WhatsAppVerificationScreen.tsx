import { useIsArabic, useStrings } from '@/components/base';
import {
  LoginCodeVerified,
  ResendPhoneCode,
  VerifyCodeApiForShDealer,
  whatsAppVerificationApi,
  whatsAppVerifyCodeApi,
} from '@/data/api/services/account';
import type { ScreenProps } from '@/data/navigation';
import { isSignedIn } from '@/data/navigation/signInGate';
import type { StringKey } from '@/data/strings';
import { CustomToast } from '@/data/toast';

import { CodeForm } from '../parts/CodeForm';
import { codeSentToast } from '../parts/codeSent';

/** Finishes a sign-in by the code sent to a number, or confirms the phone of a password account. */
export function WhatsAppVerificationScreen({ route }: ScreenProps<'WhatsAppVerification'>) {
  const { phoneNumber, phoneVerificationObj } = route.params;
  const strings = useStrings();
  const Language = useIsArabic() ? 'ar' : 'en';

  async function submit(code: string, signal: AbortSignal): Promise<StringKey | void> {
    const answer = phoneVerificationObj
      ? await VerifyCodeApiForShDealer(code, { signal })
      : await whatsAppVerifyCodeApi({ PhoneNumber: phoneNumber, PhoneVerifyToken: code }, { signal });
    if (answer === 0) return 'CODE_NOT_EXIST';
    if (!answer || signal.aborted) return;
    if (!answer.data?.access_token) return 'SOME_THING_WENT_WRONG';
    await LoginCodeVerified(answer.data);
    // The server may have refused the new token meanwhile.
    if (isSignedIn()) CustomToast(strings.LOG_IN_SUCCESSFULLY, true);
  }

  async function sendAgain() {
    const answer = phoneVerificationObj
      ? await ResendPhoneCode(phoneVerificationObj)
      : await whatsAppVerificationApi({ Language, PhoneNumber: phoneNumber });
    if (answer) codeSentToast(phoneNumber);
    else if (answer === 0) CustomToast(strings.SOME_THING_WENT_WRONG);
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
