import { store } from '.';

/** No user if the session has expired or the record is empty. */
export const signedInUser = () => {
  const { loginUser } = store.getState().loginReducer;
  return loginUser?.access_token ? loginUser : undefined;
};
