import { keepTabsUnderSignIn } from '@/data/navigation/signIn';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/navigation';
import { Strings } from '@/data/strings';
import { explainFailures } from '@/data/toast';

import { connectClients } from './clients';
import { logoutApi } from './services/account';

let isSigningOut = false;

/** Once for all requests that are refused together. */
async function endSignIn(message?: string) {
  if (isSigningOut) return;
  isSigningOut = true;
  try {
    await logoutApi('AuthStack');
    if (keepTabsUnderSignIn()) {
      store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: 'EcoOptionsForm' }));
    }
    if (!store.getState().loginReducer.loginUser) {
      explainFailures(message || Strings.PLEASE_LOGIN_TO_CONTINUE);
    }
  } finally {
    isSigningOut = false;
  }
}

/** Gives the clients the signed-in user and the way to sign out; called once, before any request. */
export const startApi = () =>
  connectClients({
    user: () => store.getState().loginReducer.loginUser,
    onUnauthorized: (message) => void endSignIn(message),
  });
