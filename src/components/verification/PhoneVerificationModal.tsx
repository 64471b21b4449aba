import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { CountryPickerModal } from '@/components/inputs/CountryPickerModal';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { type Country } from '@/data/types/meta';
import { COLORS, grw, MAX_LENGTH } from '@/data/constants';
import { setCountriesArray } from '@/data/filters';
import { CustomToast } from '@/data/toast';
import { ValidatePhone } from '@/data/utils/FilterCommonFunction';

import { CodeFields, emptyCode } from './CodeFields';
import { checkCode, sendCode } from './phoneRequests';

export type PhoneVerificationResult = {
  /** The number to use is confirmed: the caller's own, or its code was checked. */
  isNewPhoneNumberVerified?: true;
  isPhoneModalClosedFromCross: boolean;
  /** The full number, when the main button finished. */
  phone?: string;
};

type PhoneFields = { phoneNumber?: string | null; country?: Country | null };

export type PhoneVerificationModalProps<State extends PhoneFields = PhoneFields> = {
  visible: boolean;
  closeModal: (result: PhoneVerificationResult) => void;
  /** The caller's number without its dialling code. */
  phoneValue?: string | null;
  country?: Country | null;
  UserID: number;
  RoleID: number;
  locale: 'ar' | 'en';
  isArabic: boolean;
  /** Changes the signed-in user's own number, not that of one listing. */
  isUpdatingOwnPhone?: boolean;
  IsAIPost?: boolean | null;
  /** The caller's state setter: receives `phoneNumber` (in full) and `country` after a successful check. */
  setState?: (update: (state: State) => State) => void;
};

type Stage = 'number' | 'code' | 'verified';

const fullNumber = (country: Country | null | undefined, number: string) =>
  `${country?.CountryCode ?? ''}${number}`;

/** Confirms a phone number by a code that is sent to it. */
export function PhoneVerificationModal<State extends PhoneFields>(props: PhoneVerificationModalProps<State>) {
  const { isArabic, isUpdatingOwnPhone = false, UserID } = props;
  const s = useStyles();
  const strings = useStrings();
  const ownNumber = props.phoneValue ?? '';

  const [stage, setStage] = useState<Stage>('number');
  const [number, setNumber] = useState(ownNumber);
  const [isEdited, setEdited] = useState(false);
  const [chosenCountry, setChosenCountry] = useState(props.country);
  const [isChoosingCountry, setChoosingCountry] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const [code, setCode] = useState(emptyCode);
  /** Counts the times that the code is entered from the start. */
  const [codeRound, setCodeRound] = useState(0);
  const [verifiedPhone, setVerifiedPhone] = useState('');
  /** Changes when the dialog closes: answers to what was asked before come too late. */
  const visit = useRef(0);

  // The caller's values are followed when they change.
  const [followed, setFollowed] = useState({ ownNumber, countryID: props.country?.CountryID });
  if (followed.ownNumber !== ownNumber || followed.countryID !== props.country?.CountryID) {
    setFollowed({ ownNumber, countryID: props.country?.CountryID });
    if (followed.ownNumber !== ownNumber) setNumber(ownNumber);
    if (followed.countryID !== props.country?.CountryID) setChosenCountry(props.country);
  }

  const country = chosenCountry?.CountryID == null ? props.country : chosenCountry;
  const phone = fullNumber(country, number);
  // The same digits in another country are another number.
  const isOwnNumber = number !== '' && phone === fullNumber(props.country, ownNumber);
  const isValid = ValidatePhone(number, country?.RegExp);
  const isWrong = isEdited && !isValid;

  function restartCode() {
    setCode(emptyCode());
    setCodeRound((round) => round + 1);
  }

  function reset() {
    visit.current += 1;
    setBusy(false);
    setStage('number');
    setNumber(ownNumber);
    setEdited(false);
    setCode(emptyCode());
  }

  async function requestCode() {
    if (!isValid) return CustomToast(strings.ENTER_VALID_PHONE);
    const asked = visit.current;
    setBusy(true);
    try {
      await sendCode({ isUpdatingOwnPhone, phone, UserID, locale: props.locale });
      if (asked !== visit.current) return;
      restartCode();
      setStage('code');
      CustomToast(strings.VERIFICATION_CODE_SEND);
    } catch {
      if (asked !== visit.current) return;
      CustomToast(isUpdatingOwnPhone ? strings.PHONE_ALREADY_EXIST : strings.INVALID_PHONE_NUMBER);
    }
    setBusy(false);
  }

  async function verifyCode() {
    if (code.includes('')) {
      return CustomToast(isArabic ? 'الرجاء إدخال رمز التحقق' : 'Please enter the verification code');
    }
    const asked = visit.current;
    setBusy(true);
    let answer;
    try {
      answer = await checkCode({
        isUpdatingOwnPhone,
        phone,
        UserID,
        RoleID: props.RoleID,
        code: code.join(''),
      });
    } catch {
      if (asked !== visit.current) return;
      CustomToast(isArabic ? 'رقم التحقق غير مطابق' : 'Verification code does not match');
      restartCode();
      return setBusy(false);
    }

    // The server holds the new number now, also when the dialog was closed meanwhile.
    if (isUpdatingOwnPhone && answer.status === 200) {
      CustomToast(strings.PHONENUMBER_UPDATED_SUCCESSFULLY);
      setCountriesArray(country?.CountryID);
    } else {
      CustomToast(isArabic ? '! حفظ بنجاح' : 'Saved Successfully!');
    }
    props.setState?.((state) => ({ ...state, phoneNumber: phone, country }));
    if (answer.data === 1) CustomToast(strings.PHONE_NUMBER_IS_REFLECTED_In_PROFILE);
    if (answer.data === 2) CustomToast(strings.PHONE_NUMBER_N0T_REFLECTED);
    if (asked !== visit.current) return;
    setVerifiedPhone(phone);
    setStage('verified');
    setBusy(false);
  }

  function finish() {
    const isVerified = stage === 'verified';
    reset();
    props.closeModal({
      isNewPhoneNumberVerified: true,
      isPhoneModalClosedFromCross: false,
      phone: isVerified ? verifiedPhone : phone,
    });
  }

  function closeByCross() {
    const result: PhoneVerificationResult = { isPhoneModalClosedFromCross: true };
    if (stage !== 'verified') {
      if (isOwnNumber) result.isNewPhoneNumberVerified = true;
      reset();
      setChosenCountry(props.country);
    }
    props.closeModal(result);
  }

  const notes = {
    number: strings.MOBILE_CONFIRMATION_NOTE,
    code: strings.ENTER_OTP_NOTE,
    verified: strings.PHONE_NUMBER_VERIFIED_SUCCESSFULLY,
  };
  const [buttonText, onButton] =
    stage === 'code'
      ? [strings.VERIFY_OTP, verifyCode]
      : stage === 'verified' || isOwnNumber
        ? [strings.PUBLISH_SAVE, finish]
        : [strings.VERIFY_NUMBER, requestCode];
  const buttonColor = props.IsAIPost ? COLORS.AI_COLOR : COLORS.SECONDARY;

  return (
    <ModalFrame isVisible={props.visible} onClose={closeByCross} title={strings.ADD_PHONE} isCrossRight>
      <View style={s.content}>
        <AppText size={13} color={COLORS.GRAY} style={s.note}>
          {notes[stage]}
        </AppText>

        {stage === 'number' && (
          <PhoneNumberInput
            country={country}
            showCountryPicker={() => setChoosingCountry(true)}
            value={number}
            onChangeText={(text) => {
              setNumber(text);
              setEdited(true);
            }}
            maxLength={MAX_LENGTH.PHONE}
            inputError={number === '' || isWrong}
            inputErrorText={number !== '' && isWrong ? strings.REQUIRED : ''}
          />
        )}

        {stage === 'code' && (
          <>
            <TextLink text={strings.CLEAR} onPress={restartCode} />
            <CodeFields key={codeRound} code={code} onChange={setCode} label={strings.VERIFY_OTP} />
            <TextLink
              text={strings.RESEND_CODE_EDIT_PHONE_NO}
              disabled={isBusy}
              onPress={() => {
                setStage('number');
                setCode(emptyCode());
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
          placeHolder={buttonText}
          onPress={onButton}
          disabled={isBusy}
          backgroundColor={buttonColor}
          style={s.button}
        />
      </View>

      {isChoosingCountry && (
        <CountryPickerModal
          isVisible
          isFunctionTrigger
          onCrossPress={() => setChoosingCountry(false)}
          selectCountry={(chosen) => {
            setChosenCountry(chosen);
            setChoosingCountry(false);
            setNumber('');
          }}
        />
      )}
    </ModalFrame>
  );
}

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

const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
  note: { lineHeight: grw(20), marginBottom: 8 },
  link: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
  mark: { alignItems: 'center', paddingVertical: 16 },
  button: { marginTop: 8 },
}));
