/*
 * Runs `locate` against a mocked expo-location, one case for each outcome. Each case names only
 * what differs from a device that has its services on and grants the permission.
 */
import * as location from 'expo-location';

import { locate } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  hasServicesEnabledAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

const here = { coords: { latitude: 31.9, longitude: 35.9, accuracy: 5 } };
const found = { position: { latitude: 31.9, longitude: 35.9 } };

/**
 * `known` is the cached position and `now` the answer to a new search: an Error makes that search
 * fail, and leaving it out makes it never end.
 */
type Device = {
  services?: boolean;
  granted?: boolean;
  canAskAgain?: boolean;
  known?: object;
  now?: object | Error;
};

test.each<[string, Device, object]>([
  ['a recent position', { known: here, now: new Error('not asked') }, found],
  ['a new position', { now: here }, found],
  ['a refusal', { granted: false }, { refusal: 'denied' }],
  ['a refusal for good', { granted: false, canAskAgain: false }, { refusal: 'blocked' }],
  ['services off', { services: false }, { refusal: 'off' }],
  ['no position', { now: new Error('none') }, { refusal: 'failed' }],
  ['a time-out', {}, { refusal: 'timeout' }],
])('%s', async (_, { services = true, granted = true, canAskAgain = true, known, now }, located) => {
  jest.useFakeTimers();
  jest.mocked(location.hasServicesEnabledAsync).mockResolvedValue(services);
  jest
    .mocked(location.requestForegroundPermissionsAsync)
    .mockResolvedValue({ granted, canAskAgain } as location.LocationPermissionResponse);
  jest.mocked(location.getLastKnownPositionAsync).mockResolvedValue((known ?? null) as never);
  jest
    .mocked(location.getCurrentPositionAsync)
    .mockImplementation(async () =>
      now instanceof Error ? Promise.reject(now) : ((now as never) ?? new Promise(() => {})),
    );
  // Not awaited yet: with fake timers the time-out case would wait forever. Advancing the clock by
  // 50 000 ms, the whole of LONGEST_SEARCH, ends it first.
  const answer = locate();
  await jest.advanceTimersByTimeAsync(50_000);
  expect(await answer).toEqual(located);
});
