import { Platform, TurboModuleRegistry } from 'react-native';

/** Android's device token is the push service's own; on iOS it is Apple's, which the server can't use. */
async function deviceToken() {
  const { getDevicePushTokenAsync } = await import('expo-notifications');
  const { data } = await getDevicePushTokenAsync();
  return typeof data === 'string' ? data : null;
}

/** The token under which the push service reaches this device; null where there is none. */
export async function getPushToken(): Promise<string | null> {
  if (Platform.OS === 'ios') {
    // Linked only into builds with the service's file (react-native.config.js); the import throws in others.
    if (!TurboModuleRegistry.get('NativeRNFBTurboMessaging')) return null;
    // The service refuses to give its token before Apple's has arrived.
    await deviceToken();
    const { getMessaging, getToken } = await import('@react-native-firebase/messaging');
    return getToken(getMessaging());
  }
  return deviceToken();
}

/** Asks the user, once, whether notifications may be shown. */
export async function askToNotify() {
  const { requestPermissionsAsync } = await import('expo-notifications');
  await requestPermissionsAsync();
}
