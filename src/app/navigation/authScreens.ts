import { lazyScreen } from './lazyScreen';

/** The routes nested in `AuthStack`, which opens on `Login`; the main stack knows them too. */
export const authScreens = {
  Login: lazyScreen(async () => (await import('@/Screens/auth/Login/LoginScreen')).LoginScreen),
  Register: lazyScreen(async () => (await import('@/Screens/auth/Register/RegisterScreen')).RegisterScreen),
  OtpAuthentication: lazyScreen(
    async () =>
      (await import('@/Screens/auth/PasswordRecovery/OtpAuthenticationScreen')).OtpAuthenticationScreen,
  ),
  UpdatePassword: lazyScreen(
    async () => (await import('@/Screens/auth/PasswordRecovery/UpdatePasswordScreen')).UpdatePasswordScreen,
  ),
};
