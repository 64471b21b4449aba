/*
 * Generates the Android and iOS projects with Expo's prebuild in temporary folders and checks the
 * text of the files that come out. Each test calls `prebuild` with its settings and gets the
 * command's output, a reader for files in the copy and the push libraries that each platform would
 * link. The first test runs without a push service file, the second with the one for iOS, so their
 * push expectations differ. Nothing is compiled: order in the native code is checked by patterns
 * that span lines.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.resolve(__dirname, '..');
const folders = mkdtempSync(path.join(tmpdir(), 'tarv-native-'));
afterAll(() => rmSync(folders, { recursive: true, force: true }));

const PUSH_LIBRARIES = ['@react-native-firebase/app', '@react-native-firebase/messaging'];

/** Generates the projects for phones in a copy of the app. */
function prebuild(settings: Record<string, string>) {
  const folder = mkdtempSync(path.join(folders, 'app-'));
  // `react-native.config.js` looks for the generated plist beside itself, so it has to lie in the
  // copy.
  for (const entry of ['app.config.ts', 'react-native.config.js', 'package.json', 'src/assets'])
    cpSync(path.join(root, entry), path.join(folder, entry), { recursive: true });
  // Linked, not copied: removing the folder later takes away the link and leaves the installed
  // packages.
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');

  // `command` is split at spaces, so no argument may hold one. `env` comes last and can set the
  // two push settings again, which are otherwise dropped from the machine's own environment.
  function run(command: string, env = {}) {
    const { status, stdout, stderr } = spawnSync(process.execPath, command.split(' '), {
      cwd: folder,
      encoding: 'utf8',
      env: {
        ...process.env,
        NODE_ENV: 'development',
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        GOOGLE_SERVICES_FILE: undefined,
        GOOGLE_SERVICES_IOS_FILE: undefined,
        ...env,
      },
    });
    if (status !== 0) throw new Error(stdout + stderr);
    return { stdout, stderr };
  }
  /** Asked as `pod install` and Gradle do, in a shell without the settings. */
  function linkedPushLibraries(platform: string) {
    const { stdout } = run(`node_modules/expo/bin/autolinking react-native-config --json -p ${platform}`);
    const { dependencies } = JSON.parse(stdout);
    // Shows that the list was really filled: an empty one would pass for push libraries left out.
    expect(dependencies).toHaveProperty('react-native-screens');
    return PUSH_LIBRARIES.filter((name) => name in dependencies);
  }
  // Must run before the libraries are asked for: the iOS answer depends on the plist that this
  // puts into the project.
  const { stdout, stderr } = run('node_modules/expo/bin/cli prebuild --no-install', settings);
  return {
    output: stdout + stderr,
    read: (file: string) => readFileSync(path.join(folder, file), 'utf8'),
    pushLibraries: { android: linkedPushLibraries('android'), ios: linkedPushLibraries('ios') },
  };
}

test('the projects for phones open the sites, ask for no more than the app uses and stay light', () => {
  const { output, read, pushLibraries } = prebuild({
    EXPO_PUBLIC_SITE_URL: 'https://cars.example/',
    EXPO_PUBLIC_OWN_ORIGINS: 'https://news.example, http://plain.example',
  });
  // The output names a push setting that is missing; the second test, which gives the iOS one,
  // expects that name gone.
  expect(output).toContain('GOOGLE_SERVICES_FILE');
  expect(output).toContain('GOOGLE_SERVICES_IOS_FILE');
  expect(pushLibraries).toEqual({ android: [], ios: [] });

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const [verified] = manifest.match(/<intent-filter android:autoVerify="true".*?<\/intent-filter>/s) ?? [''];
  expect([...verified.matchAll(/<data (.*?)\/>/g)].map(([, data]) => data)).toEqual([
    'android:scheme="https" android:host="cars.example"',
    'android:scheme="https" android:host="news.example"',
  ]);
  // The capture runs on past the name's closing quote, so `tools:node="remove"` and the like are
  // compared with it. Permissions besides the two below are let through.
  const permissions = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(.*?)\/>/g)];
  expect(permissions.map(([, permission]) => permission)).toEqual(
    expect.arrayContaining([
      'SYSTEM_ALERT_WINDOW" tools:node="remove"',
      'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28" tools:replace="android:maxSdkVersion"',
    ]),
  );
  expect(read('android/app/src/main/res/values/styles.xml')).toMatch(
    /"AppTheme" parent="Theme\.AppCompat\.Light/,
  );
  expect(manifest).toMatch(/default_notification_icon" android:resource="@drawable\/notification_icon"/);

  const sources = 'android/app/src/main/java/app/tarv/';
  // A restarted activity forgets its first link before React Native reads it, and keeps the new one.
  expect(read(`${sources}MainActivity.kt`)).toMatch(
    /setIntent\(intent\); super\.onNewIntent\(.*savedInstanceState != null .* intent = Intent\(.*super\.onCreate\(/s,
  );
  // One that is created anew finds the old one's app ended.
  expect(read(`${sources}MainActivity.kt`)).toMatch(
    /onDestroy\(\) \{ super\.onDestroy\(\); .*onHostDestroy\(\) \}/,
  );
  // A change listed here reaches the running activity; Android would otherwise restart it, for
  // example for a new language.
  expect(manifest).toMatch(/configChanges="[^"]*orientation[^"]*\|locale\|layoutDirection\|fontScale"/);
  // The `s` flag lets `.*` cross lines, so this checks that right-to-left layout is turned off
  // before React Native loads.
  expect(read(`${sources}MainApplication.kt`)).toMatch(/allowRTL\(this, false\).*loadReactNative\(this\)/s);
  expect(read('ios/Tarv/Tarv.entitlements').match(/applinks:[^<]*/g)).toEqual([
    'applinks:cars.example',
    'applinks:news.example',
  ]);
  const info = read('ios/Tarv/Info.plist');
  expect(info).toMatch(/<key>UIUserInterfaceStyle<\/key>\s*<string>Light</);
  for (const file of ['Info.plist', 'Supporting/ar.lproj/InfoPlist.strings'])
    expect(read(`ios/Tarv/${file}`)).toContain('NSMotionUsageDescription');

  // The scene's delegate starts React Native with the factory that the app's delegate made.
  expect(info).toMatch(/<key>UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate</);
  const launch = read('ios/Tarv/AppDelegate.swift');
  expect(launch).toContain('ExpoReactNativeFactoryProvider');
  expect(launch).not.toContain('startReactNative');
  // Pickers open above the scene's window: by a patch, so the module is built from its source.
  expect(read('node_modules/expo-modules-core/ios/Utilities/Utilities.swift')).toContain(
    'SceneGeometry.keyWindow()?.rootViewController',
  );
  expect(JSON.parse(read('ios/Podfile.properties.json'))['EXPO_USE_PRECOMPILED_MODULES']).toBe('false');

  expect(launch + read('ios/Podfile')).not.toContain('Firebase');
  // Mirroring is off before React Native starts, under the key that it reads.
  const [, key] = /set\(false, forKey: (".*?")\).*reactNativeFactory = factory/s.exec(launch) ?? [];
  // `key` keeps its quotes, so with the `@` before it this is the Objective-C literal. Without a
  // match it is undefined and the check fails.
  expect(read('node_modules/react-native/React/Modules/RCTI18nUtil.m')).toContain(`objectForKey:@${key}`);
}, 300_000);

test("the push service's file for iOS links and starts its library there, and not on Android", () => {
  const file = path.join(folders, 'push.plist');
  writeFileSync(
    file,
    '<plist version="1.0"><dict><key>GCM_SENDER_ID</key><string>42</string></dict></plist>',
  );
  const { output, read, pushLibraries } = prebuild({ GOOGLE_SERVICES_IOS_FILE: file });
  expect(output).not.toContain('GOOGLE_SERVICES_IOS_FILE');
  // The setting is not passed on when linking is asked for, so iOS gets its libraries through the
  // generated plist alone.
  expect(pushLibraries).toEqual({ android: [], ios: PUSH_LIBRARIES });

  expect(read('ios/Tarv/GoogleService-Info.plist')).toContain('GCM_SENDER_ID');
  expect(read('ios/Tarv.xcodeproj/project.pbxproj')).toContain('GoogleService-Info.plist in Resources');
  const entitlements = read('ios/Tarv/Tarv.entitlements');
  expect(entitlements).toContain('aps-environment');
  // Without a site: Expo would ask for a signing certificate.
  expect(entitlements).not.toContain('associated-domains');
  // Checks order as well as presence: Firebase is configured before the factory is set.
  expect(read('ios/Tarv/AppDelegate.swift')).toMatch(
    /import FirebaseCore.*FirebaseApp\.configure\(\).*reactNativeFactory = factory/s,
  );
  // `pod install` refuses the library as a Swift package in static frameworks.
  expect(read('ios/Podfile')).toMatch(/^\$RNFirebaseDisableSPM = true$.*^target/ms);
  expect(JSON.parse(read('ios/Podfile.properties.json'))['ios.useFrameworks']).toBe('static');
  expect(read('android/build.gradle') + read('android/app/build.gradle')).not.toContain('google-services');
}, 300_000);
