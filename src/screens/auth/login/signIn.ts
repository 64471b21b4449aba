/*
 * Holds the values, checks and requests of the sign-in form, without any view. The role decides
 * which fields count and so which request fits. The two sign-in functions move to the next screen
 * themselves and return only what the form still has to show.
 */
import type { Errors } from '@/components/forms/useForm';
import { defaultCountry, fullNumber, nationalNumber, phoneError, type Phone } from '@/components/forms/phone';
import { requestPasswordReset, signInWithVerifiedCode } from '@/data/api/services/account';
import { ROLE_IDS } from '@/data/constants';
import { replace } from '@/data/navigation';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

import { isUnknownNumber, sendSignInCode } from '../parts/codeRequests';
import { requestToken } from './tokenRequest';

type SignIn = {
  /** Individuals and showrooms give a phone number, dealerships a name and a password. */
  role: number;
  phone: Phone;
  name: string;
  password: string;
};

export const emptySignIn: SignIn = {
  role: ROLE_IDS.INDIVIDUAL,
  phone: { number: '' },
  name: '',
  password: '',
};

export const isByPhone = ({ role }: Pick<SignIn, 'role'>) => role === ROLE_IDS.INDIVIDUAL;

/**
 * Only the fields of the chosen role are checked, so a half-typed phone number can't block a
 * sign-in by password.
 */
export const checkSignIn = (values: SignIn): Errors<SignIn> =>
  isByPhone(values)
    ? { phone: phoneError(values.phone) }
    : {
        name: values.name ? undefined : 'FIELD_REQUIRED',
        password: values.password ? undefined : 'FIELD_REQUIRED',
      };

/** Sends a code to the number; reports when it has no account. */
export async function askForCode(phone: Phone, Language: 'ar' | 'en', signal: AbortSignal) {
  const phoneNumber = fullNumber(phone);
  const { error } = await sendSignInCode(phoneNumber, Language, { signal });
  // An answer after an abort is dropped: `replace` or a toast would disturb whatever the user has
  // gone on to.
  if (signal.aborted) return undefined;
  if (!error) replace('WhatsAppVerification', { phoneNumber });
  else if (isUnknownNumber(error)) return 'unknown';
  else showToast(Strings.SOMETHING_WENT_WRONG);
}

/** Returns the server's objection, if any. */
export async function signInByPassword({ name, password }: SignIn, signal: AbortSignal) {
  const answer = await requestToken(name, password, signal);
  if (signal.aborted) return undefined;
  // `void` discards the result after the wait, as a returned value would be shown as an objection.
  if (!answer.error_description) return void (await signInWithVerifiedCode(answer));
  // With `confirmation_error` the description is no message: it carries the account's id, which
  // the code screen needs.
  if (answer.error !== 'confirmation_error') return answer.error_description;
  replace('WhatsAppVerification', {
    phoneNumber: name,
    phoneVerificationObj: { PhoneNumber: name, Id: answer.error_description, Language: 'en' },
  });
}

/** Sends a code with which the password can be changed; false if that failed. */
export function recoverPassword({ name }: SignIn, signal: AbortSignal) {
  // Spaces, brackets and hyphens go first: "(079) 000-0001" becomes "0790000001". A name with an
  // "@" is sent as typed, and this number is then ignored.
  const number = nationalNumber(name.replace(/[\s()-]/g, ''), defaultCountry());
  return name.includes('@')
    ? requestPasswordReset(name, undefined, { signal })
    : requestPasswordReset('', number, { signal });
}
