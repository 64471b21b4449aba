import { ROLE_IDS } from '@/data/constants/ids';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { readLoginData } from '@/data/store/loginStorage';
import type { LoginUser } from '@/data/types';
import { plainOf } from './values';

let tellRead = () => {};
/** Resolves once the sign-in of the last run has been read. */
export const signInRead = new Promise<void>((resolve) => (tellRead = resolve));

/** Signs in the user of the last run, if there is one; what cannot be read leaves nobody signed in. */
export async function restoreSavedUser() {
  const currentUser = () => store.getState().login.loginUser;
  const atStart = currentUser();
  try {
    const text = await readLoginData();
    // Doesn't overwrite a user who signed in meanwhile.
    if (text && currentUser() === atStart) store.dispatch(setLoginUser(JSON.parse(text)));
  } catch {
    // Starts signed out.
  } finally {
    tellRead();
  }
}

/** A private user's own name, or the company's. */
export const displayName = ({ RoleID, FirstName, LastName, CompanyName }: LoginUser) =>
  Number(RoleID) === ROLE_IDS.INDIVIDUAL
    ? [FirstName, LastName].filter(plainOf).join(' ')
    : (plainOf(CompanyName) ?? '');
