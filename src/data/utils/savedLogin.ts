import { ROLE_IDS } from '@/data/constants/ids';
import { store } from '@/data/store';
import { saveLoginData } from '@/data/store/login';
import { LOGIN_KEY, storeLoginData } from '@/data/store/loginStorage';
import type { LoginUser } from '@/data/types';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

export { storeLoginData };

/** Earlier installs kept the record in plain storage: it moves over once. */
async function moveFromPlainStorage() {
  const text = await storage.getItem(LOGIN_KEY);
  if (text !== null) {
    await secureStore.setItem(LOGIN_KEY, text);
    await storage.removeItem(LOGIN_KEY);
  }
  return text;
}

/** Signs in the user of the last run, if there is one; what cannot be read leaves nobody signed in. */
export async function getLoginData() {
  const currentUser = () => store.getState().loginReducer.loginUser;
  const atStart = currentUser();
  try {
    const text = (await secureStore.getItem(LOGIN_KEY)) ?? (await moveFromPlainStorage());
    // Whoever signed in meanwhile stays.
    if (text && currentUser() === atStart) store.dispatch(saveLoginData(JSON.parse(text)));
  } catch {
    // Starts signed out.
  }
}

/** A private user's own name, or the company's. */
export const displayName = ({ RoleID, FirstName, LastName, CompanyName }: LoginUser) =>
  Number(RoleID) === ROLE_IDS.INDIVIDUAL
    ? [FirstName, LastName].filter(Boolean).join(' ')
    : (CompanyName ?? '');

/** The signed-in user's display name. */
export const createUserName = () => displayName(store.getState().loginReducer.loginUser ?? {});
