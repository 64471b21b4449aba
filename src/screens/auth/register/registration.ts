/*
 * Checks and sends a registration, then turns the confirmed user into a signed-in one. `register`
 * creates the account, and `welcome` runs later, once the code was accepted and the user has a
 * token.
 */
import { phoneError, type Phone } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { apiClient, type RequestFailure } from '@/data/api/clients';
import { getUserPermissions, getUserProfile, keepUser, registerForPush } from '@/data/api/services/account';
import { ROLE_IDS } from '@/data/constants';
import { changeSearch } from '@/data/filters';
import { leaveSignIn } from '@/data/navigation/signIn';
import { store } from '@/data/store';
import { loginSaved } from '@/data/store/loginStorage';
import type { LoginUser } from '@/data/types';

type NewAccount = { name: string; phone: Phone };

export const checkAccount = ({ name, phone }: NewAccount): Errors<NewAccount> => ({
  name: name ? undefined : 'FIELD_REQUIRED',
  phone: phoneError(phone),
});

/** The new account's id. */
export const register = async (UserName: string, PhoneNumber: string) =>
  (
    await apiClient.post<number | string | null>('api/Account/WhatsppRegister', {
      UserName,
      PhoneNumber,
      RoleID: ROLE_IDS.INDIVIDUAL,
      StatusID: 12,
    })
  ).data;

/**
 * A failure without a response, such as a lost connection, gives undefined here and so counts as
 * not taken.
 */
export const isNumberTaken = (failure: unknown) =>
  (failure as RequestFailure).response?.data?.Message === 'UC_Phone';

/** Signs the new user in and opens the Home tab, whatever asked for the sign-in before. */
export async function welcome(user: LoginUser) {
  // Comes first, since the last check below compares the store with this user's token.
  keepUser(user);
  // Not awaited, so a slow push registration does not hold up the sign-in.
  void registerForPush({
    langIsArabic: store.getState().localization.isArabic,
    access_token: user.access_token,
  });
  changeSearch({ CustomerID: user.UserID });
  await getUserProfile(user);
  await getUserPermissions(user.UserID);
  await loginSaved();
  // The user may have changed during the waits above. Home opens only if the store still holds
  // this token.
  if (store.getState().login.loginUser?.access_token !== user.access_token) return;
  leaveSignIn({ to: 'replace', name: 'Home' });
}
