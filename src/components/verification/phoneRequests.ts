import { apiClient } from '@/data/api/clients';

/** The signed-in user's own number, or that of one listing. */
type Purpose = { isUpdatingOwnPhone: boolean; phone: string; UserID: number };

export const sendCode = (
  { isUpdatingOwnPhone, phone, UserID, locale }: Purpose & { locale: string },
  options: { signal: AbortSignal },
) =>
  apiClient.post(
    isUpdatingOwnPhone
      ? 'api/Account/SendVerificationCodeOnUpdatePhone'
      : 'api/Account/SendVerificationCodeOnAppointment',
    { PhoneNumber: phone, Id: UserID, Language: locale },
    options,
  );

/** The answer is 1 when the user's profile now shows the number, 2 when it does not. */
export const checkCode = (check: Purpose & { RoleID: number; code: string }) =>
  apiClient.post<number>(
    check.isUpdatingOwnPhone ? 'api/Account/UpdatePhoneNumber' : 'api/Account/VerifyTempPhone',
    {
      PhoneNumber: check.phone,
      Id: check.UserID,
      PhoneVerifyToken: check.code,
      RoleID: check.RoleID,
      ...(check.isUpdatingOwnPhone && { updatePostPhoneNumber: false, ModifiedBy: String(check.UserID) }),
    },
  );
