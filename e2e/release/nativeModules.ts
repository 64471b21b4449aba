// What the phone's native modules answer the app.
import { Platform } from 'react-native';

import { device } from '../phone/device';
import { send } from '../phone/network';
import { references } from './screen';

/** Errors that reached the system. */
export const errors: string[] = [];

const callable: Record<string, () => any> = {};
/** The app names its modules that native code may call. */
export const registerCallable = (name: string, get: () => any) => void (callable[name] = get);
/**
 * Asks for the emitter at each call. The app's code must have registered it first, or this throws.
 */
export const emit = (event: string, value?: unknown) => callable.RCTDeviceEventEmitter().emit(event, value);

type Body = { string?: string } | null;
type Headers = Record<string, string>;

/**
 * The app's networking hears of an answer through events: the status, then the body, then the end
 * without an error. The id ties them to the request.
 */
async function answerRequest(id: number, method: string, url: string, headers: Headers, body: Body) {
  const { status, data } = await send(url, { method, headers, body: body?.string });
  emit('didReceiveNetworkResponse', [id, status, {}, url]);
  emit('didReceiveNetworkData', [id, data]);
  emit('didCompleteNetworkResponse', [id, null, false]);
}

let requests = 0;
const networking = {
  android: {
    sendRequest: (method: string, url: string, id: number, headers: [string, string][], body: Body) =>
      void answerRequest(id, method, url, Object.fromEntries(headers), body),
  },
  ios: {
    // On iOS the native side numbers the requests. The app learns the id before `answerRequest`
    // can emit, as that awaits `send` first.
    sendRequest({ method, url, headers, data }: any, tellID: (id: number) => void) {
      tellID((requests += 1));
      void answerRequest(requests, method, url, headers, data);
    },
  },
};

/**
 * Android reports its screen in physical pixels, so a width of 400 at scale 2 would be given as
 * 800.
 */
const pixels = { ...device, width: device.width * device.scale, height: device.height * device.scale };
const frame = { x: 0, y: 0, width: device.width, height: device.height };
const insets = { top: device.statusBar, bottom: device.navigationBar, left: 0, right: 0 };
const linking = { getInitialURL: async () => null };
/**
 * Reports success but keeps nothing. As `multiGet` finds null for each key, the app finds its
 * storage empty at every start.
 */
const save = (_entries: unknown, done: (error: null) => void) => done(null);

/** By the module's name. Whatever else the app asks of native code does nothing. */
const answers: Record<string, object> = {
  // Animations jump to their end.
  PlatformConstants: { getConstants: () => ({ isDisableAnimations: true }) },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions:
        Platform.OS === 'ios'
          ? { window: device, screen: device }
          : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
  },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { frame, insets } }) },
  ExceptionsManager: {
    // Throws nothing here: `expectNoErrors` in app.ts later throws what was collected and empties
    // the list.
    reportException({ message, stack }: { message: string; stack: { methodName: string }[] }) {
      const places = stack.slice(0, 8).map(({ methodName }) => `at ${methodName}`);
      errors.push([message, ...places].join('\n  '));
    },
  },
  NativeDOMCxx: references,
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    // Runs on the faked clock: a single round of `settle` moves it by 100, enough for these 50.
    requestIdleCallback: (run: (deadline: object) => void) =>
      setTimeout(() => run({ didTimeout: false, timeRemaining: () => 50 }), 50),
    cancelIdleCallback: (id: number) => clearTimeout(id),
  },
  Networking: networking[Platform.OS as 'android' | 'ios'],
  RNCAsyncStorage: {
    multiGet: (keys: string[], done: (error: null, entries: [string, null][]) => void) =>
      done(
        null,
        keys.map((key) => [key, null]),
      ),
    multiSet: save,
    multiRemove: save,
  },
  IntentAndroid: linking,
  LinkingManager: linking,
  ExponentConstants: { manifest: {} },
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true }) },
};

/** Packages ask whether they are there, and do without. */
const MISSING = [
  'EXDevLauncher',
  'ExpoObserve',
  'ExpoUpdates',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];

function nothing() {}

const moduleWith = (own: any) =>
  new Proxy(own, {
    get(_, name) {
      // Own members come first, inherited ones included. `then` must not become a function, or a
      // promise that resolves to the module would take it for another promise and wait forever.
      if (name in own || typeof name !== 'string' || name === 'then') return own[name];
      // A name such as `loadAsync` gets a promise of null, so that callers can await or chain it;
      // other calls return undefined.
      return name.endsWith('Async') ? async () => null : nothing;
    },
  });

/** Each module is made when the app first asks for it. */
function modulesFrom(make: () => object) {
  // Keeps each module, so that the app gets the same object, with its listeners, on every access.
  const made: Record<string, object> = {};
  return new Proxy(made, {
    get: (_, name: string) =>
      MISSING.includes(name) ? undefined : (made[name] ??= moduleWith(Object.assign(make(), answers[name]))),
  });
}

const { NativeModule } = (globalThis as any).expo;
/**
 * An entry in `answers` with its own `getConstants` replaces this empty one.
 */
export const reactModules = modulesFrom(() => ({ getConstants: () => ({}) }));
export const expoModules = modulesFrom(() => Object.assign(new NativeModule(), { listeners: new Map() }));
