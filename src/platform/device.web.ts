import Constants from 'expo-constants';

export const deviceName = () => 'Browser';
export const deviceModel = () => navigator.platform || 'Browser';

export const installedVersion = () => ({
  appVersion: Constants.expoConfig?.version ?? '1.0.0',
  buildVersion: '1',
});
