import { store } from '.';

/** No user if the session has expired or the record is empty. */
export const signedInUser = () => {
  const { loginUser } = store.getState().login;
  return loginUser?.access_token ? loginUser : undefined;
};
