/*
 * Connects the shared code form to password recovery. The target typed on the way here is used to
 * check the code, to ask for another and to show where it went. An accepted code leads on to the
 * screen for the new password.
 */
import { useStrings } from '@/components/base';
import { codeSentToast } from '@/components/verification/codeSent';
import { requestPasswordReset } from '@/data/api/services/account';
import { replaceTop, type ScreenProps } from '@/data/navigation';

import { CodeForm, type CodeOutcome } from '../parts/CodeForm';
import { checkRecoveryCode, REFUSALS, shownTarget } from './recovery';

/** Verifies the password recovery code, which is valid for two minutes. */
export function OtpAuthenticationScreen({ route }: ScreenProps<'OtpAuthentication'>) {
  const { typedValue } = route.params;
  const strings = useStrings();

  async function submit(code: string, signal: AbortSignal): Promise<CodeOutcome> {
    const answer = await checkRecoveryCode(typedValue, code, signal);
    // Result 3 gives CODE_IS_EXPIRED. An empty answer looks up 0, and a 4 without an ID looks up
    // 4; neither is listed, so both end as SOMETHING_WENT_WRONG.
    if (answer?.Result !== 4 || !answer.ID) return REFUSALS[answer?.Result ?? 0] ?? 'SOMETHING_WENT_WRONG';
    const UserIDToken = answer.ID;
    // The accepted code itself is passed on as the reset token, together with the account's ID.
    return () => replaceTop('UpdatePassword', { Reset_token: code, UserIDToken });
  }

  async function sendAgain() {
    const isSent = await requestPasswordReset(typedValue.email, typedValue.phoneNumber);
    if (isSent) codeSentToast(shownTarget(typedValue));
  }

  return (
    <CodeForm
      title={strings.VERIFICATION_CODE}
      purpose={typedValue.phoneNumber ? strings.MOBILE_VERIFICATION : strings.EMAIL_VERIFICATION}
      sentTo={shownTarget(typedValue)}
      buttonText={strings.CONTINUE}
      seconds={120}
      isLimited
      emptiedBy="sendAgain"
      onSubmit={submit}
      onSendAgain={sendAgain}
    />
  );
}
