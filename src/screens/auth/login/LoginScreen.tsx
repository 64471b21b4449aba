/*
 * Shows the sign-in form and, by the chosen role, takes one of two ways: a phone number and a
 * code, or a name and a password. The form checks the values, then `send` hands them to
 * `askForCode` or `signInByPassword`. These carry on by themselves when they succeed and return
 * only what this screen has to show: an unknown number opens the dialog, an objection becomes a
 * toast. Recovering a password uses the same form with a check of its own.
 */
import { useState } from 'react';

import { useIsArabic, useStrings } from '@/components/base';
import { Toast } from '@/components/feedback/Toast';
import { fullNumber } from '@/components/forms/phone';
import { PhoneField } from '@/components/forms/PhoneField';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { navigate } from '@/data/navigation';
import { missingFieldsToast } from '@/data/toast';

import { AuthFrame } from '../parts/AuthFrame';
import { MainButton, QuestionLink, TextLink } from '../parts/Controls';
import { NotRegisteredModal } from './NotRegisteredModal';
import { RoleSwitch } from './RoleSwitch';
import { askForCode, checkSignIn, emptySignIn, isByPhone, recoverPassword, signInByPassword } from './signIn';

/** Individuals and showrooms sign in by a code sent to their phone, dealerships by a password. */
export function LoginScreen() {
  const strings = useStrings();
  const language = useIsArabic() ? 'ar' : 'en';
  // Empty means no objection. The toast clears it on hiding, so that the same objection counts as
  // a change when it comes again.
  const [refusal, setRefusal] = useState('');
  const [isUnknown, setUnknown] = useState(false);

  const form = useForm({
    initial: emptySignIn,
    check: checkSignIn,
    eager: ['phone'],
    // `form` can be named in its own options because this runs after the assignment. Errors in the
    // phone number bring no toast.
    onErrors: () => !isByPhone(form.values) && missingFieldsToast(),
    async send() {
      await form.ask(['role', 'phone', 'name', 'password'], async (values, signal) => {
        // Success, an abort and other failures all give undefined here, which keeps the dialog
        // closed; `askForCode` has already shown a toast for those failures.
        if (isByPhone(values)) setUnknown((await askForCode(values.phone, language, signal)) === 'unknown');
        else setRefusal((await signInByPassword(values, signal)) ?? '');
      });
    },
  });
  const { role, phone } = form.values;

  // Kept apart from `submit`, whose check would demand the very password that was forgotten: only
  // the name is needed here.
  const recover: Parameters<typeof form.run>[0] = async ({ name: target }) => {
    if (!target) return { name: 'FIELD_REQUIRED' };
    let isSent = false;
    // The answer comes through the callback. Without one, or with false, `isSent` stays false and
    // the typed password is left alone.
    await form.ask(['name'], recoverPassword, (answer) => void (isSent = answer));
    // Runs on the way back here, where the refused password would still stand.
    if (isSent) return (now) => form.reset({ ...now, password: '' });
  };

  // Serves both ways to an account: the link passes an empty number, the dialog the one that was
  // not found. The chosen country goes along in either case.
  function register(phoneNumber: string) {
    form.stop();
    setUnknown(false);
    navigate('Register', { phoneNumber, country: phone.country });
  }

  return (
    <AuthFrame
      title={strings.WELCOME_BACK}
      subtitle={strings.SIGN_IN_TO_YOUR_ACCOUNT}
      hasLanguageSwitch
      overlay={<Toast message={refusal} duration={2000} onHide={() => setRefusal('')} />}
    >
      <RoleSwitch role={role} onChange={(chosen) => form.set({ role: chosen })} />
      {isByPhone(form.values) ? (
        <PhoneField {...form.control('phone')} onSubmitEditing={form.submit} returnKeyType="done" />
      ) : (
        <>
          <TextField {...form.field('name')} kind="userName" label={strings.EMAIL_OR_MOBILE} />
          <TextField
            kind="password"
            {...form.field('password')}
            label={strings.PASSWORD}
            onSubmitEditing={form.submit}
            returnKeyType="go"
          />
          <TextLink text={strings.FORGOT_PASSWORD} onPress={() => form.run(recover)} />
        </>
      )}
      <MainButton text={strings.SIGN_IN} onPress={form.submit} isBusy={form.isBusy} />
      {isByPhone(form.values) && (
        <QuestionLink
          question={strings.DO_NOT_HAVE_AN_ACCOUNT}
          text={strings.CREATE_AN_ACCOUNT}
          onPress={() => register('')}
        />
      )}
      <NotRegisteredModal
        isVisible={isUnknown}
        title={strings.PHONE_IS_NOT_REGISTERED}
        number={fullNumber(phone)}
        cancelLabel={strings.TRY_AGAIN}
        confirmLabel={strings.POPUP_SIGN_UP}
        onCancel={() => setUnknown(false)}
        onConfirm={() => register(phone.number)}
      />
    </AuthFrame>
  );
}
