import type { ExpoConfig } from 'expo/config';

// Settings of the running app are EXPO_PUBLIC_* variables, read in src/data/constants/settings.ts.
const permissions = {
  en: {
    camera: 'Tarv takes photos of your car and documents.',
    photos: 'Tarv adds the photos you choose to your ads and requests.',
    location: 'Tarv shows you what is near you.',
  },
  ar: {
    camera: 'يلتقط تارف صوراً لسيارتك ووثائقك.',
    photos: 'يضيف تارف الصور التي تختارها إلى إعلاناتك وطلباتك.',
    location: 'يعرض لك تارف ما هو قريب منك.',
  },
};

const onIos = ({ camera, photos, location }: typeof permissions.en) => ({
  ios: {
    NSCameraUsageDescription: camera,
    NSPhotoLibraryUsageDescription: photos,
    NSLocationWhenInUseUsageDescription: location,
  },
});

const config: ExpoConfig = {
  name: 'Tarv',
  slug: 'tarv',
  scheme: 'tarvapp',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './src/assets/icon.png',
  locales: { en: onIos(permissions.en), ar: onIos(permissions.ar) },
  ios: {
    supportsTablet: true,
    bundleIdentifier: 'app.tarv',
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: 'app.tarv',
    adaptiveIcon: { foregroundImage: './src/assets/adaptive-icon.png', backgroundColor: '#0B6E75' },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // Keeps sign-ins out of Android's backups, where no other phone could read them.
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { enableBackgroundRemoteNotifications: true }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: permissions.en.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: permissions.en.camera,
        photosPermission: permissions.en.photos,
        microphonePermission: false,
      },
    ],
    ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 206, backgroundColor: '#FFFFFF' }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
