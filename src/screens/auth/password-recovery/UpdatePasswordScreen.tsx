/*
 * Lets the user choose a new password after a recovery code was accepted. The code and the
 * account's id arrive as route parameters and go out again with the password. Success leads to the
 * login screen, whereas a failure shows a message and leaves the user here.
 */
import { useStrings } from '@/components/base';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { tellRefusal } from '@/data/api/answers';
import { navigate, type ScreenProps } from '@/data/navigation';
import { showToast } from '@/data/toast';

import { AuthFrame } from '../parts/AuthFrame';
import { MainButton } from '../parts/Controls';
import { checkPasswords, setPassword } from './recovery';

export function UpdatePasswordScreen({ route }: ScreenProps<'UpdatePassword'>) {
  const { Reset_token, UserIDToken } = route.params;
  const strings = useStrings();
  const form = useForm({
    initial: { password: '', confirmation: '' },
    check: checkPasswords,
    // `checkPasswords` accepts only equal entries, so one of them is enough here.
    async send({ password }) {
      try {
        const { data } = await setPassword(password, Reset_token, UserIDToken);
        // Null is a refusal that arrives as a normal answer. An empty body is no failure, because
        // `setPassword` turns it into true.
        if (data === null) return showToast(strings.FAILED_TO_RESET_PASSWORD);
        showToast(strings.PASSWORD_UPDATE);
        return () => navigate('Login');
      } catch (failure) {
        // Handled here, so the failure does not travel on to the form; nothing is returned and no
        // navigation follows.
        tellRefusal(failure, strings.FAILED_TO_RESET_PASSWORD);
      }
    },
  });

  return (
    <AuthFrame title={strings.UPDATE_YOUR_PASSWORD} subtitle={strings.ENTER_THE_NEW_PASSWORD}>
      <TextField
        kind="password"
        {...form.field('password')}
        label={strings.PASSWORD}
        autoComplete="new-password"
        style={{ marginTop: 24 }}
      />
      <TextField
        kind="password"
        {...form.field('confirmation')}
        label={strings.CONFIRM_PASSWORD}
        onSubmitEditing={form.submit}
        returnKeyType="done"
        autoComplete="new-password"
      />
      <MainButton text={strings.CHANGE_PASSWORD} onPress={form.submit} isBusy={form.isBusy} />
    </AuthFrame>
  );
}
