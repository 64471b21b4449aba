/*
 * Checks which host the demo server's address gets, given where the bundle came from and what the
 * environment sets.
 */
import { NativeModules } from 'react-native';

import { serverOrigin } from './serverOrigin';

afterEach(() => delete process.env.EXPO_PUBLIC_DEMO_HOST);

test.each([
  ['an Android emulator', 'http://10.0.2.2:8081/index.bundle', '192.168.1.5', '10.0.2.2'],
  ['an Android phone on a cable', 'http://localhost:8081/index.bundle', '192.168.1.5', '192.168.1.5'],
  ['an iPhone, whoever bundles', 'http://192.168.1.7:8082/index.bundle', '', '192.168.1.7'],
  ['a simulator without a network', 'http://localhost:8081/index.bundle', '', 'localhost'],
  ['a build with its code inside', 'file:///Tarv.app/main.jsbundle', '192.168.1.5', '192.168.1.5'],
])('%s finds the demo server', (_, scriptURL, setting, host) => {
  jest.spyOn(NativeModules.SourceCode, 'getConstants').mockReturnValue({ scriptURL });
  process.env.EXPO_PUBLIC_DEMO_HOST = setting;
  expect(serverOrigin()).toBe(`http://${host}:8090`);
});
