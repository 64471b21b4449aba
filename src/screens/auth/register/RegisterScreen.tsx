/*
 * Collects a name and a phone number and registers them as a new account. The id that the server
 * returns is carried to the code screen together with the full number and the language, which are
 * needed there to ask for another code. A number already in use becomes a fault at the phone
 * field.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { fullNumber } from '@/components/forms/phone';
import { PhoneField } from '@/components/forms/PhoneField';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { navigate, type ScreenProps } from '@/data/navigation';
import { showToast } from '@/data/toast';

import { AuthFrame } from '../parts/AuthFrame';
import { MainButton, QuestionLink } from '../parts/Controls';
import { checkAccount, isNumberTaken, register } from './registration';

/** A new account needs a name and a number; the number is confirmed on the next screen. */
export function RegisterScreen({ route }: ScreenProps<'Register'>) {
  // The screen can be opened without parameters; a number passed along fills the phone field in
  // advance.
  const { phoneNumber: number = '', country } = route.params ?? {};
  const strings = useStrings();
  const Language = useIsArabic() ? 'ar' : 'en';

  const form = useForm({
    initial: { name: '', phone: { number, country } },
    check: checkAccount,
    eager: ['phone'],
    async send({ name, phone }) {
      // One full form of the number is used for both registering and the next screen, so the code
      // is confirmed for the number that was registered.
      const PhoneNumber = fullNumber(phone);
      try {
        const Id = await register(name, PhoneNumber);
        // Without an id the next screen could not identify the account, so the user stays here.
        if (!Id) return showToast(strings.SOMETHING_WENT_WRONG);
        showToast(strings.SUCCESSFULLY_REGISTER);
        // Navigation is handed back to the form as a callback instead of being run inside `send`.
        return () =>
          navigate('RegisterWhatsAppAuthentication', {
            phoneVerificationObj: { Id, Language, PhoneNumber, isEmail: false },
          });
      } catch (failure) {
        // Only a taken number is explained here; other failures are thrown on to the form.
        if (!isNumberTaken(failure)) throw failure;
        return { phone: 'PHONE_ALREADY_EXIST' };
      }
    },
  });

  return (
    <AuthFrame title={strings.CREATE_ACCOUNT}>
      <TextField
        {...form.field('name')}
        kind="name"
        label={strings.NAME}
        autoComplete="name"
        autoCapitalize="words"
        style={{ marginTop: 24 }}
      />
      <PhoneField {...form.control('phone')} onSubmitEditing={form.submit} returnKeyType="done" />
      <MainButton text={strings.SIGN_UP} onPress={form.submit} isBusy={form.isBusy} />
      <QuestionLink
        question={strings.ALREADY_HAVE_AN_ACCOUNT}
        text={strings.LOGIN}
        onPress={() => navigate('Login')}
      />
    </AuthFrame>
  );
}
