import { BackHandler } from 'react-native';

/** Asks the handler at the device's back button; the one added last is asked first, `true` ends the search. */
export function onHardwareBack(handler: () => boolean, _options?: { overScreens?: boolean }) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const leaveApp = () => BackHandler.exitApp();

/** The navigator answers the device's button itself when no handler does. */
export const startBackButton = (_goBack: () => boolean) => {};

/** Only browsers show an address. */
export const showAddress = (_path: string) => {};
