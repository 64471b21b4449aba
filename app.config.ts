import type { ExpoConfig } from 'expo/config';
import {
  WarningAggregator,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withPodfile,
  withPodfileProperties,
  type ConfigPlugin,
} from 'expo/config-plugins';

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

/** The sites whose links open the app; each has to name the app too (README). */
const siteHosts = [
  process.env.EXPO_PUBLIC_SITE_URL,
  ...(process.env.EXPO_PUBLIC_OWN_ORIGINS ?? '').split(','),
]
  .map((site) => /^\s*https:\/\/([^/:\s]+)/i.exec(site ?? '')?.[1].toLowerCase())
  .filter((host) => host !== undefined);

/** Changes to the Android project that Expo's configuration has no option for. */
const withAndroidDetails: ConfigPlugin = (config) => {
  const styled = withAndroidStyles(config, (styles) => {
    const theme = styles.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return styles;
  });
  return withAndroidManifest(styled, (manifest) => {
    if (!manifest.android?.googleServicesFile)
      WarningAggregator.addWarningAndroid(
        'push',
        'Without the setting GOOGLE_SERVICES_FILE no messages arrive on Android.',
      );
    // Up to Android 9 the camera asks for it.
    const storage = manifest.modResults.manifest['uses-permission']?.find(
      ({ $ }) => $['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE',
    );
    if (storage) Object.assign(storage.$, { 'android:maxSdkVersion': '28' });
    return manifest;
  });
};

/** Puts a line of code before the first line of a generated file that matches, unless it is there already. */
function addLine(file: { contents: string }, line: string, before: RegExp) {
  if (file.contents.includes(line)) return;
  if (!before.test(file.contents)) throw new Error(`The iOS project has no place for: ${line}`);
  file.contents = file.contents.replace(before, (next) => `${/^ */.exec(next)![0]}${line}\n${next}`);
}

const LAUNCH = /^ *let delegate = ReactNativeDelegate\(\)/m;

/** `I18nManager.allowRTL(false)` comes too late for the first launch: the direction has been read by then. */
const withIosLeftToRight: ConfigPlugin = (config) =>
  withAppDelegate(config, (app) => {
    addLine(app.modResults, 'UserDefaults.standard.set(false, forKey: "RCTI18nUtil_allowRTL")', LAUNCH);
    return app;
  });

/**
 * Starts the push service's library, which react-native.config.js links.
 * The library's own plugin would change the Android project too.
 */
const withIosPush: ConfigPlugin = (config) => {
  if (!config.ios?.googleServicesFile)
    return withAppDelegate(config, (app) => {
      WarningAggregator.addWarningIOS(
        'push',
        'Without the setting GOOGLE_SERVICES_IOS_FILE no messages arrive on iOS.',
      );
      return app;
    });
  const started = withAppDelegate(config, (app) => {
    addLine(app.modResults, 'import FirebaseCore', /^import React$/m);
    addLine(app.modResults, 'FirebaseApp.configure()', LAUNCH);
    return app;
  });
  // As pods in static frameworks: as Swift packages, app and library would each get a copy of their own.
  const asPods = withPodfile(started, (podfile) => {
    addLine(podfile.modResults, '$RNFirebaseDisableSPM = true', /^prepare_react_native_project!/m);
    return podfile;
  });
  return withPodfileProperties(asPods, (properties) => {
    properties.modResults['ios.useFrameworks'] = 'static';
    properties.modResults['ios.forceStaticLinking'] = JSON.stringify(['RNFBApp', 'RNFBMessaging']);
    return properties;
  });
};

const config: ExpoConfig = {
  name: 'Tarv',
  slug: 'tarv',
  scheme: 'tarvapp',
  version: '1.0.0',
  orientation: 'default',
  icon: './src/assets/icon.png',
  locales: { en: onIos(permissions.en), ar: onIos(permissions.ar) },
  ios: {
    supportsTablet: true,
    userInterfaceStyle: 'light',
    bundleIdentifier: 'app.tarv',
    googleServicesFile: process.env.GOOGLE_SERVICES_IOS_FILE,
    infoPlist: { CFBundleAllowMixedLocalizations: true },
    // Even an empty list would ask for a signing certificate, for simulators too.
    associatedDomains: siteHosts.length ? siteHosts.map((host) => `applinks:${host}`) : undefined,
  },
  android: {
    package: 'app.tarv',
    adaptiveIcon: { foregroundImage: './src/assets/adaptive-icon.png', backgroundColor: '#0B6E75' },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: siteHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: siteHosts.map((host) => ({ scheme: 'https', host })),
          },
        ]
      : [],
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

export default withIosPush(withIosLeftToRight(withAndroidDetails(config)));
