/*
 * Sets a new password after the recovery code was accepted, using the token and user ID from the
 * route. Input is checked in two stages, first for empty fields and then by passwordFault, and
 * only a clean pair reaches the server. On success the user is taken to the login screen; on
 * failure the form stays with what was typed.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { navigate, type ScreenProps } from '@/data/navigation';
import type { StringKey } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import { validateSpacing } from '@/data/utils/FilterCommonFunction';

import { AuthFrame } from '../parts/AuthFrame';
import { MainButton } from '../parts/Controls';
import { PasswordField } from '../parts/PasswordField';
import { passwordFault, setPassword } from './recovery';

export function UpdatePasswordScreen({ route }: ScreenProps<'UpdatePassword'>) {
  const { Reset_token, UserIDToken } = route.params;
  const strings = useStrings();
  const [typed, setTyped] = useState({ password: '', confirmation: '' });
  // Marks empty fields only, and only after a first attempt; fault covers what is wrong with
  // filled ones.
  const [isChecked, setChecked] = useState(false);
  const [fault, setFault] = useState<StringKey>();
  const [isLoading, setLoading] = useState(false);

  // Returns the handler for one field: type('password') changes that field and copies the other.
  // Any typing clears the fault, so an old message does not stand beside new input.
  const type = (field: keyof typeof typed) => (text: string) => {
    setTyped({ ...typed, [field]: validateSpacing(text.trim()) });
    setFault(undefined);
  };

  async function change() {
    const { password, confirmation } = typed;
    // Empty fields are settled first, so passwordFault gets two filled texts.
    if (!password || !confirmation) return setChecked(true);
    const found = passwordFault(password, confirmation);
    // Set even when nothing was found, which removes the fault of an earlier attempt.
    setFault(found);
    if (found) return;
    Keyboard.dismiss();
    setLoading(true);
    try {
      await setPassword(password, Reset_token, UserIDToken);
      // Only reached when setPassword did not throw, so the success message cannot follow a
      // refusal.
      navigate('Login');
      CustomToast(strings.PASSWORD_UPDATE);
    } catch {
      CustomToast(strings.FAILED_TO_RESET_PASSWORD);
    }
    setLoading(false);
  }

  // The limit is reported at the first field and a mismatch at the second. For an empty second
  // field no text is passed, as "not matching" would mislead there.
  const isShort = fault === 'PASSWORD_LIMIT';
  return (
    <AuthFrame title={strings.UPDATE_YOUR_PASSWORD} subtitle={strings.ENTER_THE_NEW_PASSWORD}>
      <PasswordField
        placeholder={strings.PASSWORD}
        value={typed.password}
        onChangeText={type('password')}
        autoComplete="new-password"
        inputError={isShort || (isChecked && !typed.password)}
        inputErrorText={isShort ? strings.PASSWORD_LIMIT : undefined}
        style={{ marginTop: 24 }}
      />
      <PasswordField
        placeholder={strings.CONFIRM_PASSWORD}
        value={typed.confirmation}
        onChangeText={type('confirmation')}
        onSubmitEditing={change}
        returnKeyType="done"
        autoComplete="new-password"
        inputError={fault === 'PASSWORD_NOT_MATCH' || (isChecked && !typed.confirmation)}
        inputErrorText={typed.confirmation ? strings.PASSWORD_NOT_MATCH : undefined}
      />
      {isLoading ? (
        <LoadingIndicator style={{ height: 68 }} />
      ) : (
        <MainButton text={strings.CHANGE_PASSWORD} onPress={change} />
      )}
    </AuthFrame>
  );
}
