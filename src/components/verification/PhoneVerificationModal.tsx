/*
 * Leads the user through three stages: entering a number, entering the code sent to it, and the
 * confirmed result. One form holds both the phone and the digits; its submit sends the code, while
 * checking the code goes through `form.run` with a function of its own. The caller's own number
 * skips the code and can be saved at once. Results leave by two routes: `setState` right after a
 * successful check, and `onClose` when the dialog is finished or dismissed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { fullNumber, phoneError, type Phone } from '@/components/forms/phone';
import { PhoneField } from '@/components/forms/PhoneField';
import { useForm, type Errors } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { isUnauthorized, tellRefusal } from '@/data/api/answers';
import type { RequestFailure } from '@/data/api/clients';
import { type Country } from '@/data/types/meta';
import { COLORS, grw } from '@/data/constants';
import { markCountry } from '@/data/utils/phoneCountry';
import { showToast } from '@/data/toast';

import { CodeFields, emptyCode } from './CodeFields';
import { codeSentToast } from './codeSent';
import { checkCode, sendCode } from './phoneRequests';

type PhoneVerificationResult = {
  /** The number to use is confirmed: the caller's own, or its code was checked. */
  isVerified?: true;
  /**
   * Can be true together with `isVerified`: the cross closes the dialog while the number shown is
   * the caller's own.
   */
  isDismissed: boolean;
  /** The full number, when the main button finished. */
  phone?: string;
};

type PhoneFields = { phoneNumber?: string | null; country?: Country | null };

/**
 * `State` may hold more than the two phone fields; the update spreads the old state, so the others
 * are kept.
 */
export type PhoneVerificationModalProps<State extends PhoneFields = PhoneFields> = {
  isVisible: boolean;
  onClose: (result: PhoneVerificationResult) => void;
  /** The caller's number without its dialling code. */
  number?: string | null;
  country?: Country | null;
  userID: number;
  roleID: number;
  locale: 'ar' | 'en';
  /** Changes the signed-in user's own number, not that of one listing. */
  isUpdatingOwnPhone?: boolean;
  isAi?: boolean | null;
  /** The caller's state setter: receives `phoneNumber` (in full) and `country` after a successful check. */
  setState?: (update: (state: State) => State) => void;
};

type Stage = 'number' | 'code' | 'verified';
type Values = { phone: Phone; digits: string[] };

/** Confirms a phone number by a code that is sent to it. */
export function PhoneVerificationModal<State extends PhoneFields>(props: PhoneVerificationModalProps<State>) {
  const { isUpdatingOwnPhone = false, userID } = props;
  const s = useStyles();
  const strings = useStrings();
  const own: Phone = { country: props.country, number: props.number ?? '' };
  // An empty number is not the caller's own even if the caller has none, otherwise Save would be
  // offered with nothing entered.
  const isOwn = (phone: Phone) => phone.number !== '' && fullNumber(phone) === fullNumber(own);

  const [stage, setStage] = useState<Stage>('number');
  // Kept apart from the form, so what is handed over is the number that was checked, even if the
  // form's phone changes afterwards.
  const [verifiedPhone, setVerifiedPhone] = useState('');
  const form = useForm<Values>({
    initial: { phone: own, digits: emptyCode() },
    // The caller's own number passes without a format check; any other must satisfy `phoneError`
    // before a code is requested.
    check: ({ phone }) => ({ phone: isOwn(phone) ? undefined : phoneError(phone) }),
    eager: ['phone'],
    onErrors: () => showToast(strings.ENTER_VALID_PHONE),
    send: requestCode,
  });
  const { phone, digits } = form.values;

  const followCaller = useEffectEvent(() => form.set({ phone: own }));
  // Depends on the plain values because `own` is a new object on each render; with that as a
  // dependency the effect would overwrite the number while it is being typed.
  useEffect(() => followCaller(), [props.number, props.country?.CountryID]);

  const clearCode = () => form.set({ digits: emptyCode() });

  // Stops the form's work before going back to the first stage, as an answer still on its way
  // could otherwise move the dialog on.
  function reset(start: Phone) {
    form.stop();
    setStage('number');
    form.reset({ phone: start, digits: emptyCode() });
  }

  // Moves to the code stage only when the server has accepted the request. A failure is caught and
  // told here, so the dialog stays on the number and the user can correct it or try again.
  async function requestCode(asked: Values) {
    try {
      await form.ask(
        ['phone'],
        (values, signal) =>
          sendCode(
            { isUpdatingOwnPhone, phone: fullNumber(values.phone), UserID: userID, locale: props.locale },
            { signal },
          ),
        () => {
          setStage('code');
          codeSentToast(fullNumber(asked.phone));
          // Digits from an earlier code are dropped, since the fields now wait for the new one.
          return { digits: emptyCode() };
        },
      );
    } catch (failure) {
      tellRefusal(failure, isUpdatingOwnPhone ? strings.PHONE_ALREADY_EXIST : strings.INVALID_PHONE_NUMBER);
    }
  }

  // Ends in one of three ways: errors for the form to show, a function that moves the dialog to
  // its last stage, or nothing, when the attempt leaves no mark on the fields.
  async function verifyCode(
    values: Values,
    signal: AbortSignal,
  ): Promise<Errors<Values> | (() => void) | void> {
    // One empty field is enough to stop here, so no request goes out with a short code.
    if (values.digits.includes('')) {
      showToast(strings.ENTER_VERIFICATION_CODE);
      return { digits: 'FIELD_REQUIRED' };
    }
    const number = fullNumber(values.phone);
    const country = values.phone.country ?? props.country;
    let answer;
    try {
      answer = await checkCode({
        isUpdatingOwnPhone,
        phone: number,
        UserID: userID,
        RoleID: props.roleID,
        code: values.digits.join(''),
      });
    } catch (failure) {
      // An attempt that was given up fails silently: no toast, and the fields stay as they are.
      if (signal.aborted) return;
      tellRefusal(failure, strings.WRONG_VERIFICATION_CODE);
      // Without a response, or when the user is not signed in, nothing was said about the code
      // itself, so the digits stay for another attempt. Other refusals empty the fields and mark
      // them.
      if (!(failure as RequestFailure).response || isUnauthorized(failure)) return;
      clearCode();
      return { digits: 'CODE_NOT_EXIST' };
    }

    // The server holds the new number now, also when the dialog was closed meanwhile.
    if (isUpdatingOwnPhone && answer.status === 200) {
      showToast(strings.PHONE_NUMBER_UPDATED);
      markCountry(country?.CountryID);
    } else {
      showToast(strings.PHONE_SAVED);
    }
    // Done here and not in the returned function, so the caller learns of the new number even if
    // the form no longer applies the result.
    props.setState?.((state) => ({ ...state, phoneNumber: number, country }));
    // Only 1 and 2 add a second toast; with other answers the one above stands alone.
    if (answer.data === 1) showToast(strings.PHONE_NUMBER_IS_REFLECTED_IN_PROFILE);
    if (answer.data === 2) showToast(strings.PHONE_NUMBER_NOT_REFLECTED);
    return () => {
      setVerifiedPhone(number);
      setStage('verified');
    };
  }

  // Serves both ways to a confirmed number: after a code, and for the caller's own, which never
  // got one. The dialog goes back to its first stage with the caller's number but the country
  // picked last.
  function finish() {
    const confirmed = stage === 'verified' ? verifiedPhone : fullNumber(phone);
    reset({ ...own, country: phone.country });
    props.onClose({
      isVerified: true,
      isDismissed: false,
      phone: confirmed,
    });
  }

  function closeByCross() {
    const result: PhoneVerificationResult = { isDismissed: true };
    if (stage !== 'verified') {
      // Dismissing the dialog on the caller's own number still reports it as confirmed, but
      // without `phone`, which only `finish` passes.
      if (isOwn(phone)) result.isVerified = true;
      reset(own);
    }
    props.onClose(result);
  }

  const fault = form.errors.digits;
  const notes = {
    number: strings.MOBILE_CONFIRMATION_NOTE,
    code: strings.ENTER_OTP_NOTE,
    verified: strings.PHONE_NUMBER_VERIFIED_SUCCESSFULLY,
  };
  // Label and action are chosen together, so they cannot disagree. The code stage is tested first:
  // there the button must check the code, whatever `isOwn` says of the number.
  const [buttonText, onButton] =
    stage === 'code'
      ? [strings.VERIFY_OTP, () => form.run(verifyCode)]
      : stage === 'verified' || isOwn(phone)
        ? [strings.PUBLISH_SAVE, finish]
        : [strings.VERIFY_NUMBER, form.submit];
  const buttonColor = props.isAi ? COLORS.AI_COLOR : COLORS.PRIMARY_DARK;

  return (
    <ModalFrame isVisible={props.isVisible} onClose={closeByCross} title={strings.ADD_PHONE}>
      <View style={s.content}>
        <AppText size={13} color={COLORS.GRAY} style={s.note}>
          {notes[stage]}
        </AppText>

        {stage === 'number' && (
          <PhoneField
            {...form.control('phone')}
            // An empty number is marked from the start.
            error={phone.number ? form.mark('phone').error : strings.FIELD_REQUIRED}
            isUnmarked
          />
        )}

        {stage === 'code' && (
          <>
            <TextLink text={strings.CLEAR} onPress={clearCode} />
            <CodeFields
              code={digits}
              onChange={form.control('digits').onChange}
              fault={fault && (fault === 'FIELD_REQUIRED' ? 'gaps' : 'code')}
              label={strings.VERIFY_OTP}
            />
            <TextLink
              text={strings.RESEND_CODE_EDIT_PHONE_NO}
              disabled={form.isBusy}
              onPress={() => {
                // The number itself stays in the form, so it can be sent again as it is or edited
                // first; only the digits are dropped.
                setStage('number');
                clearCode();
              }}
            />
          </>
        )}

        {stage === 'verified' && (
          <View style={s.mark}>
            <Icon name="checkCircle" size={72} color={COLORS.GREEN} strokeWidth={1.25} />
          </View>
        )}

        <AppButton
          kind="main"
          label={buttonText}
          onPress={onButton}
          isBusy={form.isBusy}
          backgroundColor={buttonColor}
          style={s.button}
        />
      </View>
    </ModalFrame>
  );
}

/**
 * `press` gathers the remaining props, `onPress` and `disabled`, and passes them to the
 * `Pressable` as they are.
 */
const TextLink = ({ text, ...press }: { text: string; onPress: () => void; disabled?: boolean }) => {
  const s = useStyles();
  return (
    <Pressable accessibilityRole="button" {...press} style={s.link}>
      <AppText size={13} weight="bold" color={COLORS.PRIMARY}>
        {text}
      </AppText>
    </Pressable>
  );
};

const useStyles = createStyles((d) => ({
  content: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
  note: { lineHeight: grw(20), marginBottom: 8 },
  link: { alignSelf: d.alignEnd, minHeight: 44, justifyContent: 'center' },
  mark: { alignItems: 'center', paddingVertical: 16 },
  button: { marginTop: 8 },
}));
