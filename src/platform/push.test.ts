/*
 * Runs the push code against fakes of the notification library, the task manager and the push
 * service's library. `push.onOpen` and `startBackgroundPush` hand their callbacks to these fakes;
 * the tests take them from the recorded calls and invoke them as the system would. The results are
 * read from the calls that reach the fake library: badge counts, dismissals and scheduled
 * notifications. The badge starts at 3 in each case, as setting it does not change what the fake
 * returns.
 */
import * as library from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { Platform, TurboModuleRegistry } from 'react-native';

import { settled } from '@/testing/settled';

import { push, startBackgroundPush } from './push';
import { getPushToken } from './pushToken';

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'tap',
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: () => {} })),
  registerTaskAsync: jest.fn(async () => null),
  getBadgeCountAsync: jest.fn(async () => 3),
  setBadgeCountAsync: jest.fn(async () => true),
  dismissNotificationAsync: jest.fn(async () => {}),
  getLastNotificationResponse: jest.fn(),
  getDevicePushTokenAsync: async () => ({ data: 'of the device' }),
  AndroidImportance: {},
  setNotificationChannelAsync: jest.fn(),
  setNotificationCategoryAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => 'of the service',
}));

/**
 * The same fake module, typed so that its recorded calls can be read.
 */
const service = jest.mocked(library);
/**
 * The default identifier is shared, while the tested module remembers for the whole file which
 * ones were marked as read.
 */
const response = (actionIdentifier: string, identifier = 'a') =>
  ({
    actionIdentifier,
    notification: { request: { identifier, content: { title: 'Offer', data: {} } } },
  }) as unknown as library.NotificationResponse;

// Forgets recorded calls, so that `mock.calls[0]` belongs to the running test; the fakes keep
// their implementations.
beforeEach(() => jest.clearAllMocks());

// The listener and the task both get the response for `a`. The first one stores the identifier
// before it waits for anything, so the second returns early and the badge goes from 3 to 2, not to
// 1.
test('"Mark as Read" takes the message off the badge once and opens nothing', async () => {
  const opened = jest.fn();
  push.onOpen(opened);
  startBackgroundPush(() => false);
  await settled();

  // Registered only after the library's import has resolved, hence the `settled` call before it.
  const [listener] = service.addNotificationResponseReceivedListener.mock.calls[0];
  const [, task] = jest.mocked(defineTask).mock.calls[0];
  listener(response('mark-as-read'));
  await task({ data: response('mark-as-read'), error: null, executionInfo: { eventId: '', taskName: '' } });
  await settled();
  expect(service.setBadgeCountAsync.mock.calls).toEqual([[2]]);
  expect(service.dismissNotificationAsync.mock.calls).toEqual([['a']]);
  expect(opened).not.toHaveBeenCalled();

  // The same response is also what the library reports as the last one, so a later start must tell
  // the button from a tap.
  service.getLastNotificationResponse.mockReturnValue(response('mark-as-read'));
  expect(await push.openingMessage()).toBeNull();
  service.getLastNotificationResponse.mockReturnValue(response('tap'));
  expect(await push.openingMessage()).toMatchObject({ id: 'a' });
});

// Neither the reset nor the button may touch the count here. The identifier differs from `a`,
// which the module already holds as read and would skip without dismissing it.
test('on Android the launcher counts: a badge of 0 would remove all notifications', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await push.resetBadge();
  push.onOpen(() => {});
  await settled();
  const [listener] = service.addNotificationResponseReceivedListener.mock.calls[0];
  listener(response('mark-as-read', 'one of two'));
  await settled();
  expect(service.dismissNotificationAsync.mock.calls).toEqual([['one of two']]);
  expect(service.setBadgeCountAsync).not.toHaveBeenCalled();
});

test.each([
  ['android', false, 'of the device'],
  ['ios', true, 'of the service'],
  ['ios', false, null],
] as const)("the token on %s, the service's library linked: %s", async (system, isLinked, token) => {
  jest.replaceProperty(Platform, 'OS', system);
  // Stands for whether the native module is in the build; on Android the lookup is not made.
  const modules = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(isLinked ? {} : null);
  expect(await getPushToken()).toBe(token);
  // Clearing the mocks between tests would leave this replacement in place.
  modules.mockRestore();
});

const data = { navAction: 'navigate', screenName: 'Finance' };

// The data comes from the trigger's payload if it has one, otherwise from the content. In the iOS
// case `aps` and `gcm.message_id` are dropped and the two own fields remain.
test.each([
  ['Android', { data }, { type: 'push' }],
  ['iOS', { data: null }, { type: 'push', payload: { ...data, aps: {}, 'gcm.message_id': '1' } }],
  ['the app itself', { data }, null],
])('a tapped notification from %s has its data', async (_, content, trigger) => {
  const tap = { actionIdentifier: 'tap', notification: { request: { identifier: 'b', content, trigger } } };
  service.getLastNotificationResponse.mockReturnValue(tap as unknown as library.NotificationResponse);
  expect((await push.openingMessage())?.data).toEqual(data);
});

/**
 * The texts lie in the data only. `body` is no sign that the library has shown the message; on
 * Android `title` or `message` would be.
 */
const silent = { data: { ...data, body: 'Hello', dataString: 'Hello' }, notification: null };

// The last two columns are the number of notifications shown and the badge counts set. An ended
// iOS app keeps the message, so nothing else happens; a running one counts from 3 to 4, even when
// the system has shown the message. Android never asks `keep` and sets no badge.
test.each([
  ['android', 'ended', silent, 1, []],
  ['android', 'running', { data: { ...data, title: 'Offer' }, notification: null }, 0, []],
  ['ios', 'ended', silent, 0, []],
  ['ios', 'running', silent, 1, [[4]]],
  ['ios', 'running', { data, notification: 'Offer' }, 0, [[4]]],
] as const)(
  'on %s a message to the %s app is kept for its start, or shown once and counted',
  async (system, state, message, shown, badges) => {
    jest.replaceProperty(Platform, 'OS', system);
    // Answers as `keep` does: true means that the message was taken for the start.
    startBackgroundPush(() => state === 'ended');
    const [, task] = jest.mocked(defineTask).mock.calls[0];
    await task({ data: message, error: null, executionInfo: { eventId: '', taskName: '' } });
    expect(service.scheduleNotificationAsync).toHaveBeenCalledTimes(shown);
    expect(service.setBadgeCountAsync.mock.calls).toEqual(badges);
  },
);
