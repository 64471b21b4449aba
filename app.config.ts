import type { ExpoConfig } from 'expo/config';

// Settings of the running app are EXPO_PUBLIC_* variables, read in src/data/constants/settings.ts.
const config: ExpoConfig = {
  name: 'Tarv',
  slug: 'tarv',
  scheme: 'tarvapp',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './src/assets/icon.png',
  ios: { supportsTablet: true, bundleIdentifier: 'app.tarv' },
  android: {
    package: 'app.tarv',
    adaptiveIcon: { foregroundImage: './src/assets/adaptive-icon.png', backgroundColor: '#0B6E75' },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // Keeps sign-ins out of Android's backups, where no other phone could read them.
    'expo-secure-store',
    ['expo-notifications', { enableBackgroundRemoteNotifications: true }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Tarv shows you what is near you.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 206, backgroundColor: '#FFFFFF' }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
