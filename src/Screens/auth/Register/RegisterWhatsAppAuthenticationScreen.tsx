/*
 * Checks the code sent to a newly registered number and, if it fits, welcomes the user that the
 * server returns. Entry and countdown come from useCodeEntry, the layout from CodeForm. The
 * verification object made at registration is used for display and for sending again; the check
 * itself gets only the code.
 */
import { useState } from 'react';

import { useIsArabic, useStrings } from '@/components/base';
import { resendPhoneCode } from '@/data/api/services/account';
import type { ScreenProps } from '@/data/navigation';
import { CustomToast } from '@/data/toast';

import { CodeForm } from '../parts/CodeForm';
import { codeSentToast } from '../parts/codeSent';
import { useCodeEntry } from '../parts/useCodeEntry';
import { confirmNumber, welcome } from './registration';

/** Confirms the number of a new account and signs its user in. */
export function RegisterWhatsAppAuthenticationScreen({
  route,
}: ScreenProps<'RegisterWhatsAppAuthentication'>) {
  const { phoneVerificationObj } = route.params;
  const strings = useStrings();
  const isArabic = useIsArabic();
  // Thirty seconds, and submit does not look at them: a code can still be sent in after they run
  // out.
  const entry = useCodeEntry(30);
  const [isLoading, setLoading] = useState(false);

  async function submit() {
    setLoading(true);
    const user = await confirmNumber(entry.code);
    // No user means the code was not accepted; the typed code then stays in place for correction.
    if (user) {
      CustomToast(strings.PHONE_NUMBER_VERIFIED_SUCCESSFULLY);
      // Awaited, so the form shows as loading until the sign-in is through.
      await welcome(user);
    } else CustomToast(strings.INVALID_CODE_TRY_AGAIN);
    setLoading(false);
  }

  async function sendAgain() {
    // Emptied at once, because the user should type the new code and not resend the old one.
    entry.clear();
    entry.restartCountdown();
    const answer = await resendPhoneCode(phoneVerificationObj);
    // Undefined alone counts as failure here; any other answer reports the code as sent.
    if (answer === undefined) CustomToast(strings.SOME_THING_WENT_WRONG);
    else codeSentToast(phoneVerificationObj.PhoneNumber);
  }

  return (
    <CodeForm
      entry={entry}
      title={isArabic ? `${strings.VERIFICATION_CODE}،` : strings.VERIFICATION_CODE}
      subtitle={strings.ITS_EASY}
      purpose={strings.MOBILE_NUMBER_VERIFICATION}
      sentTo={phoneVerificationObj.PhoneNumber}
      buttonText={strings.SUBMIT}
      isLoading={isLoading}
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
