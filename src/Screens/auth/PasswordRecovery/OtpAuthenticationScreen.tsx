/*
 * Takes the recovery code sent to an email or phone, has it checked, and passes it on to the
 * screen that sets the new password. The code entry with its countdown lives in useCodeEntry and
 * the layout in CodeForm; this screen adds the two requests and their messages.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { forgotPasswordApi } from '@/data/api/services/account';
import { replaceTop, type ScreenProps } from '@/data/navigation';
import { CustomToast } from '@/data/toast';

import { CodeForm } from '../parts/CodeForm';
import { codeSentToast } from '../parts/codeSent';
import { useCodeEntry } from '../parts/useCodeEntry';
import { checkRecoveryCode, REFUSALS, shownTarget } from './recovery';

/** The code that proves whose password is to be changed; it can be sent in for two minutes. */
export function OtpAuthenticationScreen({ route }: ScreenProps<'OtpAuthentication'>) {
  const { typedValue } = route.params;
  const strings = useStrings();
  const entry = useCodeEntry(120);
  const [isLoading, setLoading] = useState(false);

  async function submit() {
    // Refused here without a request; sending again restarts the countdown and reopens the way.
    if (entry.secondsLeft === 0) return CustomToast(strings.TIME_IS_EXPIRED);
    setLoading(true);
    try {
      const answer = await checkRecoveryCode(typedValue, entry.code);
      // A missing answer is treated as result 0.
      const refusal = REFUSALS[answer?.Result ?? 0];
      // Going on takes both result 4 and an ID, as the next screen needs the ID beside the code,
      // which serves as its reset token.
      if (answer?.Result === 4 && answer.ID) {
        replaceTop('UpdatePassword', { Reset_token: entry.code, UserIDToken: answer.ID });
      } else if (refusal) CustomToast(strings[refusal]);
    } catch {
      CustomToast(strings.SOME_THING_WENT_WRONG);
    }
    setLoading(false);
  }

  async function sendAgain() {
    // Both happen before the request, so the old code is gone and the time runs even if sending
    // fails.
    entry.clear();
    entry.restartCountdown();
    const isSent = await forgotPasswordApi(typedValue.email, typedValue.phoneNumber);
    if (isSent) codeSentToast(shownTarget(typedValue));
  }

  return (
    <CodeForm
      entry={entry}
      title={strings.VERIFICATION_CODE}
      purpose={typedValue.phoneNumber ? strings.MOBILE_VERIFICATION : strings.EMAIL_VERIFICATION}
      sentTo={shownTarget(typedValue)}
      buttonText={strings.CONTINUE}
      isLoading={isLoading}
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
