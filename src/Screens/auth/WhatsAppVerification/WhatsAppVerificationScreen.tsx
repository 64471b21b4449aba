/*
 * Verifies a code for two kinds of sign-in and finishes both the same way, through
 * LoginCodeVerified. The route decides which: PasswordSignIn passes a phoneVerificationObj,
 * PhoneSignIn only the number. Checking and resending must both follow that choice, since each
 * kind has its own pair of requests.
 */
import { useState } from 'react';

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
import { CustomToast } from '@/data/toast';

import { CodeForm } from '../parts/CodeForm';
import { codeSentToast } from '../parts/codeSent';
import { useCodeEntry } from '../parts/useCodeEntry';

/** Finishes a sign-in by the code sent to a number, or confirms the phone of a password account. */
export function WhatsAppVerificationScreen({ route }: ScreenProps<'WhatsAppVerification'>) {
  const { phoneNumber, phoneVerificationObj } = route.params;
  const strings = useStrings();
  // Used for resending to a plain number; the verification object brings its own language.
  const Language = useIsArabic() ? 'ar' : 'en';
  const entry = useCodeEntry(30);
  const [isLoading, setLoading] = useState(false);

  async function submit() {
    setLoading(true);
    const answer = phoneVerificationObj
      ? await VerifyCodeApiForShDealer(entry.code)
      : await whatsAppVerifyCodeApi({ PhoneNumber: phoneNumber, PhoneVerifyToken: entry.code });
    // Zero stands for a wrong code and empties the entry. Tested strictly, so that an undefined
    // answer is not reported as a wrong code; it falls through both branches and leaves the entry
    // alone.
    if (answer === 0) {
      CustomToast(strings.CODE_NOT_EXIST);
      entry.clear();
    } else if (answer?.data?.access_token) {
      // Must finish before isSignedIn is asked, as the success message depends on the state it
      // leaves behind.
      await LoginCodeVerified(answer.data);
      // The server may have refused the new token meanwhile.
      if (isSignedIn()) CustomToast(strings.LOG_IN_SUCCESSFULLY, true);
    }
    setLoading(false);
  }

  async function sendAgain() {
    // Restarted before the request, so the wait applies whether or not sending works.
    entry.restartCountdown();
    const answer = phoneVerificationObj
      ? await ResendPhoneCode(phoneVerificationObj)
      : await whatsAppVerificationApi({ Language, PhoneNumber: phoneNumber });
    // The message names the number from the route in both cases. An undefined answer shows nothing
    // here, in contrast to zero.
    if (answer) codeSentToast(phoneNumber);
    else if (answer === 0) CustomToast(strings.SOME_THING_WENT_WRONG);
  }

  return (
    <CodeForm
      entry={entry}
      title={strings.VERIFICATION_CODE}
      subtitle={strings.ITS_EASY}
      purpose={strings.MOBILE_NUMBER_VERIFICATION}
      sentTo={phoneNumber}
      buttonText={strings.SUBMIT}
      isLoading={isLoading}
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
