import { Platform } from 'react-native';

import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { logFailure } from '@/data/api/answers';
import { signOutUser } from '@/data/api/services/account';
import { store } from '@/data/store';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { deviceModel, deviceName, installedVersion } from '@/platform/device';

/** What the server asks of this version and user. */
export type UserSettings = {
  /** The app may not be used before it is updated. */
  IsForceUpdated?: boolean;
  IsLogout?: boolean;
  HeadingText?: string;
  TextData?: string;
  /** Label of the update button. */
  ButtonText1?: string;
  /** Label of the exit button. */
  ButtonText2?: string;
};

/** Fetches the settings, and signs out if they demand it. Returns nothing after a failure. */
export async function checkUserSettings(): Promise<UserSettings | undefined> {
  const { login, localization } = store.getState();
  let settings: UserSettings | undefined;
  try {
    const path = withQuery('api/Post/getUserSettings', {
      UserID: login.loginUser?.UserID,
      MobileAppVersion: installedVersion().appVersion.trim(),
      Applang: localization.isArabic ? 'ar' : 'en',
      DeviceName: deviceName(),
      DeviceType: Platform.OS,
      DeviceModel: deviceModel(),
    });
    settings = (await apiClient.get<UserSettings | null>(path)).data ?? undefined;
    if (settings?.IsLogout && signedInUser()) {
      await signOutUser('Home');
      showToast(Strings.LOGGED_OUT);
    }
  } catch (error) {
    logFailure('checkUserSettings', error);
  }
  return settings;
}
