import type { ExpoConfig } from 'expo/config';

// Settings of the running app are EXPO_PUBLIC_* variables, read in src/data/constants/settings.ts.
const config: ExpoConfig = {
  name: 'Tarv',
  slug: 'tarv',
  scheme: 'tarvapp',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  ios: { supportsTablet: true, bundleIdentifier: 'app.tarv' },
  android: { package: 'app.tarv' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
