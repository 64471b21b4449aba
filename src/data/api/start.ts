import { isSigningIn } from '@/data/navigation/signIn';
import { askToSignIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';
import { explainFailures } from '@/data/toast';

import { connectClients } from './clients';
import { checkSignIn, endSignIn } from './services/account';

let isEnding = false;

/** Opens the sign-in, once for all requests that get a 401 together. */
async function signInAgain(message?: string) {
  if (isEnding) return;
  isEnding = true;
  try {
    // The user may have signed out, or somebody else in, meanwhile.
    if (signedInUser() && !(await endSignIn())) return;
    // Open screens stay mounted under the sign-in, and the user returns to them.
    askToSignIn({ name: isSigningIn() ? undefined : 'Here', why: null });
    explainFailures(message || Strings.PLEASE_LOGIN_TO_CONTINUE);
  } finally {
    isEnding = false;
  }
}

/** Gives the clients the signed-in user and the way to sign in again; called once, before any request. */
export const startApi = () =>
  connectClients({
    user: signedInUser,
    onUnauthorized: (message) => void signInAgain(message),
    onTokenDoubted: () => void checkSignIn(),
    // The user closed the sign-in and went on in a page that was still open.
    onGuestRefused() {
      if (store.getState().login.loginUser?.UserID && !isSigningIn()) void signInAgain();
    },
  });
