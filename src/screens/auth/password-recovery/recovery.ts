/*
 * Holds the requests and rules behind the two password recovery screens. The code check yields a
 * result number, which `REFUSALS` turns into a text key for the code screen. The password screen
 * runs `checkPasswords` and then sends the new password with the values gained from the accepted
 * code.
 */
import type { Errors } from '@/components/forms/useForm';
import { apiClient } from '@/data/api/clients';
import type { RouteParams } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

type Recovery = RouteParams['OtpAuthentication']['typedValue'];

/** "791234567" as "+962-79-123-4567"; without a number the e-mail address. */
export const shownTarget = ({ phoneNumber, email }: Recovery) =>
  phoneNumber
    ? ['+962', phoneNumber.slice(0, 2), phoneNumber.slice(2, 5), phoneNumber.slice(5, 9)]
        .filter(Boolean)
        .join('-')
    : (email ?? '');

/** `Result`: 4 accepted (with the account's `ID`), 3 expired, 2 used, 1 unknown. */
export const checkRecoveryCode = async (
  { Id, email, phoneNumber }: Recovery,
  code: string,
  signal?: AbortSignal,
) =>
  (
    await apiClient.post<{ Result?: number; ID?: number | string } | null>(
      'api/Account/ForgotPasswordVerificationCode',
      {
        Id,
        ...(email ? { Email: email } : { PhoneNumber: `+962${phoneNumber}` }),
        PhoneVerifyToken: code,
      },
      { signal },
    )
  ).data;

/**
 * Numbers not listed give undefined, so the caller needs a fallback text.
 */
export const REFUSALS: Record<number, StringKey> = {
  1: 'CODE_NOT_EXIST',
  2: 'CODE_IS_CONSUMED',
  3: 'CODE_IS_EXPIRED',
};

type Passwords = { password: string; confirmation: string };

export function checkPasswords({ password, confirmation }: Passwords): Errors<Passwords> {
  // Gaps come first, and each empty field gets its own fault: '' and '123456' mark only the
  // password.
  if (!password || !confirmation)
    return {
      password: password ? undefined : 'FIELD_REQUIRED',
      confirmation: confirmation ? undefined : 'FIELD_REQUIRED',
    };
  // Six characters are enough; five are refused even when both entries match.
  if (password.length < 6) return { password: 'PASSWORD_LIMIT' };
  return password === confirmation ? {} : { confirmation: 'PASSWORD_NOT_MATCH' };
}

/**
 * The server gets the password twice, from one value. `emptyAs` lets an empty body arrive as true,
 * so that callers can tell it from null, which means failure.
 */
export const setPassword = (password: string, Reset_token: string, UserID: string | number) =>
  apiClient.post(
    'api/Account/SetPassword',
    {
      ConfirmPassword: password,
      NewPassword: password,
      Reset_token,
      UserID,
    },
    { emptyAs: true },
  );
