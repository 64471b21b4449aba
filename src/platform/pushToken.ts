/** The token under which the push service reaches this device; null where there is none. */
export async function getPushToken(): Promise<string | null> {
  const { getDevicePushTokenAsync } = await import('expo-notifications');
  const { data } = await getDevicePushTokenAsync();
  return typeof data === 'string' ? data : null;
}

/** Asks the user, once, whether notifications may be shown. */
export async function askToNotify() {
  const { requestPermissionsAsync } = await import('expo-notifications');
  await requestPermissionsAsync();
}
