/** The page itself shows the logo, from before the app's code has arrived. */
export const SplashLogo = () => null;
