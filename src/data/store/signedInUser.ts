import { store } from '.';

/** Nobody where only an ended or empty sign-in is left. */
export const signedInUser = () => {
  const { loginUser } = store.getState().loginReducer;
  return loginUser?.access_token ? loginUser : undefined;
};
