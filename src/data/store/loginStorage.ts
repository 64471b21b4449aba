import type { LoginUser } from '@/data/types';
import { secureStore } from '@/platform/secureStore';

export const LOGIN_KEY = 'loginUser';

/** Saves the signed-in user for the next start; null after a sign-out. A failure is ignored. */
export async function storeLoginData(user: LoginUser | null) {
  try {
    await secureStore.setItem(LOGIN_KEY, JSON.stringify(user));
  } catch {
    // The user stays signed in for this run.
  }
}
