import { unavailable } from './unavailable';

/** The routes nested in `AuthStack`; it opens on `Login`. */
export const authScreens = {
  Login: unavailable('SIGN_IN'),
  Register: unavailable('SIGN_IN'),
  OtpAuthentication: unavailable('SIGN_IN'),
  UpdatePassword: unavailable('SIGN_IN'),
};
