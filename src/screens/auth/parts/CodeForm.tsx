/*
 * Runs the code entry that several screens share, while the screen supplies the requests. A submit
 * passes the gap check, joins the digits into one string and hands it to `onSubmit`, whose outcome
 * is either a refusal to show or a callback that finishes the job. One countdown holds back the
 * link for another code and, for a limited code, also ends submission.
 */
import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { useForm, type Errors } from '@/components/forms/useForm';
import { CodeFields, emptyCode } from '@/components/verification/CodeFields';
import { COLORS, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import { showToast } from '@/data/toast';

import { AuthFrame } from './AuthFrame';
import { MainButton, QuestionLink, TextLink } from './Controls';
import { useCountdown } from './useCountdown';

/**
 * One string for each box; an empty string marks a box not filled yet.
 */
type Entry = { digits: string[] };

/**
 * One gap is enough to refuse: ['1', '', '3'] gives FIELD_REQUIRED and nothing is sent.
 */
const checkEntry = ({ digits }: Entry): Errors<Entry> => ({
  digits: digits.includes('') ? 'FIELD_REQUIRED' : undefined,
});

/** An error text, or a callback to run on success; the button stays busy until it ends. */
export type CodeOutcome = StringKey | (() => Promise<void> | void);

type Props = {
  title: string;
  subtitle?: string;
  /** What the code confirms. */
  purpose: string;
  /** The number or address that the code went to. */
  sentTo: string;
  buttonText: string;
  /** Cooldown before another code may be requested. */
  seconds: number;
  /** The code expires after `seconds`. */
  isLimited?: boolean;
  /** When the typed digits are cleared. */
  emptiedBy: 'refusal' | 'sendAgain';
  /** Verifies the code; the result is ignored once `signal` is aborted. */
  onSubmit: (code: string, signal: AbortSignal) => Promise<CodeOutcome>;
  onSendAgain: () => void;
};

export function CodeForm({ sentTo, seconds, emptiedBy, onSubmit, ...props }: Props) {
  const s = useStyles();
  const strings = useStrings();
  const [secondsLeft, restartCountdown] = useCountdown(seconds);

  const form = useForm({
    initial: { digits: emptyCode() },
    check: checkEntry,
    onErrors: () => showToast(strings.FIELD_REQUIRED),
    async send({ digits }, signal) {
      const fault = await onSubmit(digits.join(''), signal);
      // The wait may outlast the attempt. After an abort no toast, callback or clearing may
      // follow, since they would act on a stale answer.
      if (signal.aborted) return;
      // A callback means that there is no refusal to show; `void` drops its result so that nothing
      // is returned as field errors.
      if (typeof fault === 'function') return void (await fault());
      showToast(strings[fault]);
      // The server may have used the code up.
      if (fault === 'SOMETHING_WENT_WRONG' && !props.isLimited) restartCountdown(0);
      // With 'sendAgain' the refused digits stay, so that a single mistyped one can be corrected.
      if (emptiedBy === 'refusal') clear();
      return { digits: fault };
    },
  });

  const clear = () => form.reset({ digits: emptyCode() });

  function submit() {
    // At 0 a limited code has run out, so the user is told at once and no request is made. Without
    // `isLimited` the countdown never blocks a submit.
    if (props.isLimited && secondsLeft === 0) showToast(strings.TIME_IS_EXPIRED);
    else form.submit();
  }

  function sendAgain() {
    if (emptiedBy === 'sendAgain') clear();
    // Restarts with the full `seconds` before the request is made, which disables the link at once
    // and keeps a second press from asking for two codes.
    restartCountdown();
    props.onSendAgain();
  }

  // A missing digit is shown as 'gaps', while a refusal from `onSubmit` marks the code as a whole.
  const fault = form.errors.digits;
  return (
    <AuthFrame title={props.title} subtitle={props.subtitle}>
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
        <TextLink text={strings.CLEAR} onPress={clear} atEnd />
      </Row>
      <CodeFields
        code={form.values.digits}
        onChange={form.control('digits').onChange}
        onSubmit={submit}
        fault={fault && (fault === 'FIELD_REQUIRED' ? 'gaps' : 'code')}
        label={strings.VERIFICATION_CODE}
      />
      <MainButton text={props.buttonText} onPress={submit} isBusy={form.isBusy} />
      <Row justify="center" gap={10}>
        <QuestionLink
          question={strings.DONT_RECEIVE}
          text={strings.SEND_AGAIN}
          color={COLORS.RED}
          disabled={secondsLeft > 0}
          onPress={sendAgain}
        />
        <AppText size={14} weight="bold" color={COLORS.GRAY} align="center" style={s.seconds}>
          {secondsLeft || '00'}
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
