import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const root = path.resolve(__dirname, '..');
const folder = mkdtempSync(path.join(tmpdir(), 'tarv-native-'));
afterAll(() => rmSync(folder, { recursive: true, force: true }));

test('the projects for phones open the sites, ask for no more than the app uses and stay light', () => {
  for (const entry of ['app.config.ts', 'package.json', 'src/assets'])
    cpSync(path.join(root, entry), path.join(folder, entry), { recursive: true });
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
  const result = spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    encoding: 'utf8',
    env: {
      ...process.env,
      NODE_ENV: 'development',
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_SITE_URL: 'https://cars.example/',
      EXPO_PUBLIC_OWN_ORIGINS: 'https://news.example, http://plain.example',
    },
  });
  const output = result.stdout + result.stderr;
  expect([result.status, output]).toEqual([0, expect.stringContaining('GOOGLE_SERVICES_FILE')]);

  const read = (file: string) => readFileSync(path.join(folder, file), 'utf8');
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const [verified] = manifest.match(/<intent-filter android:autoVerify="true".*?<\/intent-filter>/s) ?? [''];
  expect([...verified.matchAll(/<data (.*?)\/>/g)].map(([, data]) => data)).toEqual([
    'android:scheme="https" android:host="cars.example"',
    'android:scheme="https" android:host="news.example"',
  ]);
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
  expect(read('ios/Tarv/Tarv.entitlements').match(/applinks:[^<]*/g)).toEqual([
    'applinks:cars.example',
    'applinks:news.example',
  ]);
  expect(read('ios/Tarv/Info.plist')).toMatch(/<key>UIUserInterfaceStyle<\/key>\s*<string>Light</);
}, 300_000);
