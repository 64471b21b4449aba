import { BackHandler, DeviceEventEmitter, Platform } from 'react-native';

/** Adds a handler for the device's back button; the last added runs first, and `true` stops the others. */
export function onHardwareBack(handler: () => boolean, _options?: { overScreens?: boolean }) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const leaveApp = () => BackHandler.exitApp();

/** An object: Android only sets it, so its release build would drop a variable but still assign to it. */
const onScreen = { goBack: () => false };

/** The navigator answers the device's button itself when no handler does. */
export function startBackButton(goBack: () => boolean) {
  onScreen.goBack = goBack;
}

/** Does what the device's back button would; iPhones have none. */
export function pressBack() {
  if (Platform.OS === 'android') DeviceEventEmitter.emit('hardwareBackPress');
  else onScreen.goBack();
}

/** Only browsers show an address. */
export const showAddress = (_path: string) => {};
