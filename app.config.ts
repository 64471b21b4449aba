import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  WarningAggregator,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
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
    motion: 'Tarv does not use data about your movement.',
  },
  ar: {
    camera: 'يلتقط تارف صوراً لسيارتك ووثائقك.',
    photos: 'يضيف تارف الصور التي تختارها إلى إعلاناتك وطلباتك.',
    location: 'يعرض لك تارف ما هو قريب منك.',
    motion: 'لا يستخدم تارف بيانات حركتك.',
  },
};

const onIos = ({ camera, photos, location, motion }: typeof permissions.en) => ({
  ios: {
    NSCameraUsageDescription: camera,
    NSPhotoLibraryUsageDescription: photos,
    NSLocationWhenInUseUsageDescription: location,
    NSMotionUsageDescription: motion,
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
  if (!before.test(file.contents)) throw new Error(`The generated project has no place for: ${line}`);
  file.contents = file.contents.replace(before, (next) => `${/^ */.exec(next)![0]}${line}\n${next}`);
}

/**
 * Android restarts an app that it has ended with the link or message that first opened it. The one tapped now
 * follows, but before React Native listens: it finds it in the activity's intent.
 */
const withAndroidIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const file = activity.modResults;
    addLine(file, 'import android.content.Intent', /^import android\.os\.Build$/m);
    addLine(
      file,
      'override fun onNewIntent(intent: Intent) { setIntent(intent); super.onNewIntent(intent) }',
      /^ *override fun onCreate\(/m,
    );
    const isOld =
      'savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0';
    addLine(file, `if (${isOld}) intent = Intent(Intent.ACTION_MAIN)`, /^ *super\.onCreate\(/m);
    return activity;
  });

/**
 * Android creates the activity anew when the phone's language, font size or display size changes. For the first
 * two there is no need: the app has a language of its own, and its texts don't follow the font size
 * (`allowFontScaling={false}`). The display size has to: text that is drawn already would keep its size.
 */
const withAndroidChanges: ConfigPlugin = (config) => {
  const kept = withAndroidManifest(config, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const known = $['android:configChanges']?.split('|') ?? [];
    const changes = new Set([...known, 'locale', 'layoutDirection', 'fontScale']);
    $['android:configChanges'] = [...changes].join('|');
    return manifest;
  });
  return withMainActivity(kept, (activity) => {
    // Expo ends the old activity's app only after the new one's has started: navigation and pickers would fail.
    addLine(
      activity.modResults,
      'override fun onDestroy() { super.onDestroy(); reactDelegate?.onHostDestroy() }',
      /^ *override fun onCreate\(/m,
    );
    return activity;
  });
};

const LAUNCH = /^ *let delegate = ReactNativeDelegate\(\)/m;

/** `I18nManager.allowRTL(false)` comes too late for the first launch: the direction has been read by then. */
const withLeftToRight: ConfigPlugin = (config) => {
  const onAndroid = withMainApplication(config, (app) => {
    addLine(
      app.modResults,
      'import com.facebook.react.modules.i18nmanager.I18nUtil',
      /^import com\.facebook\.react\.ReactHost$/m,
    );
    addLine(app.modResults, 'I18nUtil.instance.allowRTL(this, false)', /^ *loadReactNative\(this\)/m);
    return app;
  });
  return withAppDelegate(onAndroid, (app) => {
    addLine(app.modResults, 'UserDefaults.standard.set(false, forKey: "RCTI18nUtil_allowRTL")', LAUNCH);
    return app;
  });
};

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
    // iOS 27 starts only apps with scenes. `patches/` lets pickers open there, so modules are built from source.
    ['expo-build-properties', { ios: { enableSceneSupport: true, usePrecompiledModules: false } }],
    // Keeps sign-ins out of Android's backups, where no other phone could read them.
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-notifications',
      {
        icon: './src/assets/notification-icon.png',
        color: '#0B6E75',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: permissions.en.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Never asked for, but the App Store wants the text as the library could ask.
        motionUsagePermission: permissions.en.motion,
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

export default withIosPush(
  withLeftToRight(withAndroidChanges(withAndroidIntents(withAndroidDetails(config)))),
);
