/*
 * Frames the sign-in and swaps the form below the role switch: the individual role gets the phone
 * form, any other role the password form. What is typed lives here and is passed down.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { Toast } from '@/components/feedback/Toast';
import { ROLL_IDS } from '@/data/constants';

import { AuthFrame } from '../parts/AuthFrame';
import { usePhoneNumber } from '../parts/phoneNumber';
import { PasswordSignIn } from './PasswordSignIn';
import { PhoneSignIn } from './PhoneSignIn';
import { RoleSwitch } from './RoleSwitch';

/** Individuals and showrooms sign in by a code sent to their phone, dealerships by a password. */
export function LoginScreen() {
  const strings = useStrings();
  const [role, setRole] = useState<number>(ROLL_IDS.INDIVIDUAL);
  // One flag serves both forms and is not set back, so fields left empty in one are also marked
  // after a switch to the other.
  const [isChecked, setChecked] = useState(false);
  const [errorText, setErrorText] = useState('');
  // Kept above the forms, because a change of role unmounts one of them and would lose its input.
  const phone = usePhoneNumber();
  const [account, setAccount] = useState({ name: '', password: '' });
  const check = { isChecked, onMissing: () => setChecked(true) };

  return (
    <AuthFrame
      title={strings.WELCOME_BACK}
      subtitle={strings.SIGN_IN_TO_YOUR_ACCOUNT}
      hasLanguageSwitch
      overlay={<Toast message={errorText} duration={2000} onHide={() => setErrorText('')} />}
    >
      <RoleSwitch role={role} onChange={setRole} />
      {role === ROLL_IDS.INDIVIDUAL ? (
        <PhoneSignIn phone={phone} {...check} />
      ) : (
        <PasswordSignIn account={account} onChange={setAccount} onError={setErrorText} {...check} />
      )}
    </AuthFrame>
  );
}
