/*
 * Signs in with an email or mobile number and a password, and starts the recovery of a forgotten
 * password. The typed account belongs to the parent; only the loading state is kept here. Signing
 * in asks for a token first, and its answer decides between finishing the sign-in, confirming the
 * phone and showing the server's message.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { forgotPasswordApi, LoginCodeVerified } from '@/data/api/services/account';
import { selectCountryObject } from '@/data/filters/phone';
import { replace } from '@/data/navigation';
import { CustomToast, missingFieldsToast } from '@/data/toast';
import { toLatinDigits } from '@/data/utils/FilterCommonFunction';

import { MainButton, TextLink } from '../parts/Controls';
import { PasswordField } from '../parts/PasswordField';
import { nationalNumber } from '../parts/phoneNumber';
import { requestToken } from './tokenRequest';

type Account = { name: string; password: string };
type Props = {
  account: Account;
  onChange: (account: Account) => void;
  /** Shows what the server says. */
  onError: (text: string) => void;
  /**
   * Turns on the marks at empty fields; the parent sets it when onMissing is called.
   */
  isChecked: boolean;
  onMissing: () => void;
};

export function PasswordSignIn({ account, onChange, onError, isChecked, onMissing }: Props) {
  const { name, password } = account;
  const strings = useStrings();
  const [isLoading, setLoading] = useState(false);

  async function signIn() {
    if (!name || !password) {
      onMissing();
      return missingFieldsToast();
    }
    Keyboard.dismiss();
    setLoading(true);
    try {
      const answer = await requestToken(name, password);
      // A description means that no usable token came. With 'confirmation_error' it carries the Id
      // for the verification screen rather than a text, so it must not be shown to the user.
      if (!answer.error_description) await LoginCodeVerified(answer);
      else if (answer.error === 'confirmation_error') confirmPhone(answer.error_description);
      else onError(answer.error_description);
    } catch {
      // Reached when the request or LoginCodeVerified throws; answers that carry an error go
      // through the branches above.
      CustomToast(strings.SOME_THING_WENT_WRONG);
    }
    // Stands after the try statement, so the loading modal closes on success and failure alike.
    setLoading(false);
  }

  // The extra object tells the verification screen that a password account is being confirmed, not
  // a sign-in by phone.
  const confirmPhone = (Id: string) =>
    replace('WhatsAppVerification', {
      phoneNumber: name,
      phoneVerificationObj: { PhoneNumber: name, Id, Language: 'en' },
    });

  async function recover() {
    // Recovery needs the name only, yet onMissing also marks an empty password.
    if (!name) return onMissing();
    Keyboard.dismiss();
    setLoading(true);
    // An @ decides the channel. Without one the name counts as a phone number and loses its spaces
    // and hyphens, so '07 90-00' becomes '079000' before nationalNumber gets it with the selected
    // country.
    const isAddress = name.includes('@');
    await (isAddress
      ? forgotPasswordApi(name.trim())
      : forgotPasswordApi('', nationalNumber(name.replace(/[\s-]/g, ''), selectCountryObject())));
    setLoading(false);
  }

  return (
    <>
      <LabeledTextInput
        placeholder={strings.EMAIL_OR_MOBILE}
        value={name}
        onChangeText={(text) => onChange({ ...account, name: toLatinDigits(text) })}
        keyboardType="email-address"
        autoComplete="username"
        isPhoneNumber={!!name}
        inputError={isChecked && !name}
        inputErrorText={strings.REQUIRED}
      />
      <PasswordField
        placeholder={strings.PASSWORD}
        value={password}
        onChangeText={(text) => onChange({ ...account, password: text.trim() })}
        onSubmitEditing={signIn}
        returnKeyType="go"
        inputError={isChecked && !password}
      />
      <TextLink text={strings.FORGOT_PASSWORD} onPress={recover} />
      <MainButton text={strings.SIGN_IN} onPress={signIn} />
      <LoadingModal showLoadingModal={isLoading} />
    </>
  );
}
