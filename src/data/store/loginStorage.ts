import type { LoginUser } from '@/data/types';
import { secureStore } from '@/platform/secureStore';
import { within } from '@/platform/within';

export const LOGIN_KEY = 'loginUser';

let lastSave = Promise.resolve();

async function save(user: LoginUser | null) {
  try {
    await secureStore.setItem(LOGIN_KEY, JSON.stringify(user));
  } catch {
    // The user stays signed in for this run.
  }
}

/** Saves the signed-in user for the next start; null after a sign-out. A failure is ignored. */
export const storeLoginData = (user: LoginUser | null) => (lastSave = save(user));

/** A sign-in is over once a reload would find it; a storage that does not answer holds up nobody. */
export const loginSaved = () => within(2000, lastSave);
