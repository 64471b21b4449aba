/*
 * Registers a new account from a name and a phone number, then opens the screen that confirms the
 * number. The route can prefill number and country, as the login does for a number it found
 * unknown. The Id that registration returns is the link between the two screens: without it no
 * confirmation can be started.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useIsArabic, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { MAX_LENGTH } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { CustomToast } from '@/data/toast';

import { AuthFrame } from '../parts/AuthFrame';
import { MainButton, QuestionLink } from '../parts/Controls';
import { PhoneField } from '../parts/PhoneField';
import { usePhoneNumber } from '../parts/phoneNumber';
import { isNumberTaken, register } from './registration';

/** A new account needs a name and a number; the number is confirmed on the next screen. */
export function RegisterScreen({ route }: ScreenProps<'Register'>) {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [name, setName] = useState('');
  // The route's params are the starting value, so a number typed at the login need not be typed
  // again.
  const phone = usePhoneNumber(route.params);
  const [isChecked, setChecked] = useState(false);
  const [isLoading, setLoading] = useState(false);

  async function signUp() {
    // A name of spaces counts as empty, both here and for the mark at the field. Nothing is sent
    // until name and number pass.
    if (!name.trim() || !phone.isValid) return setChecked(true);
    Keyboard.dismiss();
    setLoading(true);
    try {
      // Three outcomes: an Id leads on, an empty result gives the general message, and a throw is
      // examined in the catch block.
      const Id = await register(name, phone.full);
      if (Id) {
        // The object carries what a later resend needs. The language is fixed at this moment, and
        // fromScreenID is only passed through.
        navigate('RegisterWhatsAppAuthentication', {
          phoneVerificationObj: {
            Id,
            Language: isArabic ? 'ar' : 'en',
            PhoneNumber: phone.full,
            isEmail: false,
          },
          isFromLoginSignup: true,
          fromScreenID: route.params?.fromScreenID,
        });
        CustomToast(strings.SUCCESSFULLY_REGISTER);
      } else CustomToast(strings.SOME_THING_WENT_WRONG);
    } catch (failure) {
      // A number already in use gets its own message, since the user can act on it by logging in;
      // other failures share the general one.
      CustomToast(isNumberTaken(failure) ? strings.PHONE_ALREADY_EXIST : strings.SOME_THING_WENT_WRONG);
    }
    // Runs after each outcome and brings the button back in place of the indicator.
    setLoading(false);
  }

  return (
    <AuthFrame title={strings.CREATE_ACCOUNT}>
      <LabeledTextInput
        placeholder={strings.NAME}
        value={name}
        onChangeText={setName}
        maxLength={MAX_LENGTH.NAME}
        autoComplete="name"
        autoCapitalize="words"
        inputError={isChecked && !name.trim()}
        style={{ marginTop: 24 }}
      />
      <PhoneField phone={phone} isChecked={isChecked} wrongText={strings.REQUIRED} onSubmit={signUp} />
      {isLoading ? (
        <LoadingIndicator style={{ height: 68 }} />
      ) : (
        <MainButton text={strings.SIGN_UP} onPress={signUp} />
      )}
      <QuestionLink
        question={strings.ALREADY_HAVE_AN_ACCOUNT}
        text={strings.LOGIN}
        onPress={() => navigate('Login')}
      />
    </AuthFrame>
  );
}
