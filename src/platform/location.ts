import { Linking, Platform } from 'react-native';

import { LONGEST_SEARCH, OLDEST_POSITION, type Located, type Refusal } from './locationTypes';
import { within } from './within';

export type { Position, Refusal } from './locationTypes';

/** Where the device is; asks for the permission where it has to. */
export async function locate(): Promise<Located> {
  const location = await import('expo-location');
  try {
    if (!(await location.hasServicesEnabledAsync())) return { refusal: 'off' };
    const { granted, canAskAgain } = await location.requestForegroundPermissionsAsync();
    if (!granted) return { refusal: canAskAgain ? 'denied' : 'blocked' };
    const found =
      (await location.getLastKnownPositionAsync({ maxAge: OLDEST_POSITION })) ??
      (await within(LONGEST_SEARCH, location.getCurrentPositionAsync({ accuracy: location.Accuracy.High })));
    if (!found) return { refusal: 'timeout' };
    const { latitude, longitude } = found.coords;
    return { position: { latitude, longitude } };
  } catch {
    return { refusal: 'failed' };
  }
}

/** Opens the settings page that can fix the refusal; fails where there is none. */
export async function openLocationSettings(refusal: Refusal) {
  if (refusal === 'off' && Platform.OS === 'android')
    await Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');
  else await Linking.openSettings();
}

export const hasLocationSettings = true;
