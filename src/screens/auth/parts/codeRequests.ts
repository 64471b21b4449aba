import { apiCall } from '@/data/api/answers';
import { apiClient, type ApiOptions, type RequestFailure } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { LoginUser } from '@/data/types';

/** Identifies an account until its number is confirmed. */
type NewAccount = { Id: string | number; PhoneNumber: string; Language: 'ar' | 'en' };

/** Sends a code that signs in the number's user. */
export const sendSignInCode = (PhoneNumber: string, Language: 'ar' | 'en', options?: ApiOptions) =>
  apiCall(() =>
    apiClient.post('api/Account/SendWhatsappVerificationCodeOnSignin', { Language, PhoneNumber }, options),
  );

/** No account has the number. */
export const isUnknownNumber = ({ response }: RequestFailure) => String(response?.data?.Message) === '0';

export const checkSignInCode = (PhoneNumber: string, PhoneVerifyToken: string, options?: ApiOptions) =>
  apiCall<LoginUser | null>(() =>
    apiClient.post('api/Account/WhatsappVerifyPhoneCodeOnSignin', { PhoneNumber, PhoneVerifyToken }, options),
  );

/** Sends another code to a password account. */
export const resendAccountCode = (account: NewAccount) =>
  apiCall(() => apiClient.post('api/Account/ResendPhoneCode', account));

/** Sends another code to a number that registers. */
export const resendNumberCode = (account: NewAccount) =>
  apiCall(() => apiClient.post('api/Account/WhatsappResendPhoneCode', account));

/** Verifies a new account's code and returns its user. */
export const confirmAccount = (PhoneVerifyToken: string, options?: ApiOptions) =>
  apiCall<LoginUser | null>(() =>
    apiClient.get(withQuery('api/Account/VerifyPhone', { PhoneVerifyToken }), options),
  );
