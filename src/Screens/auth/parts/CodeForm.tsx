/*
 * Draws the step where a verification code is typed, confirmed and asked for again, while the
 * state of the code stays in the entry that the caller passes in. The confirm button and the code
 * fields share one submit path, which lets a code through only when every digit is there and no
 * request is running. Sending again goes straight to the caller and is disabled while the entry
 * still counts seconds.
 */
import { Keyboard } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { CodeFields } from '@/components/verification/CodeFields';
import { COLORS, grw } from '@/data/constants';
import { CustomToast } from '@/data/toast';

import { AuthFrame } from './AuthFrame';
import { MainButton, QuestionLink, TextLink } from './Controls';
import type { CodeEntry } from './useCodeEntry';

type Props = {
  /**
   * Comes from useCodeEntry in the parent. Its clear() raises round, which is the key of the
   * fields, so React mounts them anew along with the emptied digits.
   */
  entry: CodeEntry;
  title: string;
  subtitle?: string;
  /** What the code confirms. */
  purpose: string;
  /** The number or address that the code went to. */
  sentTo: string;
  buttonText: string;
  isLoading: boolean;
  onSubmit: () => void;
  /**
   * The form itself neither clears the entry nor restarts its countdown; it only passes the press
   * on.
   */
  onSendAgain: () => void;
};

export function CodeForm({ entry, sentTo, isLoading, onSubmit, ...props }: Props) {
  const s = useStyles();
  const strings = useStrings();

  function submit() {
    // Both the fields and the button end up here, so a press during a running request is dropped
    // instead of sending the code twice.
    if (isLoading) return;
    // A digit left as an empty string makes isComplete false: with 5 of 6 typed, the entry is
    // marked as checked, the toast shows and onSubmit is not called.
    if (!entry.isComplete) {
      entry.check();
      return CustomToast(strings.FIELD_REQUIRED);
    }
    Keyboard.dismiss();
    onSubmit();
  }

  return (
    <AuthFrame
      title={props.title}
      subtitle={props.subtitle}
      // No modal: closing one would take the focus from the fields.
      overlay={isLoading && <LoadingModal IsPhotos />}
    >
      <AppText size={14} weight="bold" style={s.purpose}>
        {props.purpose}
      </AppText>
      <AppText size={18} weight="extraBold" color={COLORS.PRIMARY_DARK} numberOfLines={1} style={s.sentTo}>
        {sentTo}
      </AppText>
      <Row justify="space-between" gap={8}>
        <AppText size={13} color={COLORS.GRAY} style={s.instruction}>
          {strings.PLEASE_ENTER_YOU_UNIQUE_VERIFICATION_CODE}
        </AppText>
        <TextLink text={strings.CLEAR} onPress={entry.clear} />
      </Row>
      <CodeFields
        key={entry.round}
        code={entry.digits}
        onChange={entry.setDigits}
        onSubmit={submit}
        isChecked={entry.isChecked}
        label={strings.VERIFICATION_CODE}
      />
      <MainButton text={props.buttonText} onPress={submit} />
      <Row justify="center" gap={10}>
        <QuestionLink
          question={strings.DONT_RECEIVE}
          text={strings.SEND_AGAIN}
          color={COLORS.TARV_RED}
          disabled={entry.secondsLeft > 0}
          onPress={props.onSendAgain}
        />
        <AppText size={14} weight="bold" color={COLORS.GRAY} align="center" style={s.seconds}>
          {entry.secondsLeft || '00'}
        </AppText>
      </Row>
    </AuthFrame>
  );
}

const useStyles = createStyles(() => ({
  purpose: { marginTop: 16 },
  sentTo: { writingDirection: 'ltr', marginTop: 2, marginBottom: 8 },
  instruction: { flex: 1 },
  seconds: { minWidth: grw(28) },
}));
