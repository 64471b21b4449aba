import * as Application from 'expo-application';
import * as Device from 'expo-device';

/** The name that the owner gave the device, where the system tells it. */
export const deviceName = () => Device.deviceName ?? Device.modelName ?? 'unknown';
export const deviceModel = () => Device.modelName ?? 'unknown';

export const installedVersion = () => ({
  appVersion: Application.nativeApplicationVersion ?? '1.0.0',
  buildVersion: Application.nativeBuildVersion ?? '1',
});
