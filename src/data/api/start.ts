import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

import { connectClients } from './clients';
import { logoutApi } from './services/account';

/** Gives the clients the signed-in user and the way to sign out; called once, before any request. */
export const startApi = () =>
  connectClients({
    user: () => store.getState().loginReducer.loginUser,
    onUnauthorized: (message) => {
      void logoutApi('AuthStack');
      CustomToast(message || Strings.PLEASE_LOGIN_TO_CONTINUE);
    },
  });
