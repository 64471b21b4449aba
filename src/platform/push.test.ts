import * as library from 'expo-notifications';
import { defineTask } from 'expo-task-manager';

import { settled } from '@/testing/settled';

import { push, startBackgroundPush } from './push';

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'tap',
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: () => {} })),
  registerTaskAsync: jest.fn(async () => null),
  getBadgeCountAsync: jest.fn(async () => 3),
  setBadgeCountAsync: jest.fn(async () => true),
  dismissNotificationAsync: jest.fn(async () => {}),
  getLastNotificationResponse: jest.fn(),
}));

const service = jest.mocked(library);
const response = (actionIdentifier: string) =>
  ({
    actionIdentifier,
    notification: { request: { identifier: 'a', content: { title: 'Offer', data: {} } } },
  }) as unknown as library.NotificationResponse;

test('"Mark as Read" takes the message off the badge once and opens nothing', async () => {
  const opened = jest.fn();
  push.onOpen(opened);
  startBackgroundPush(() => false);
  await settled();

  const [listener] = service.addNotificationResponseReceivedListener.mock.calls[0];
  const [, task] = jest.mocked(defineTask).mock.calls[0];
  listener(response('mark-as-read'));
  await task({ data: response('mark-as-read'), error: null, executionInfo: { eventId: '', taskName: '' } });
  await settled();
  expect(service.setBadgeCountAsync.mock.calls).toEqual([[2]]);
  expect(service.dismissNotificationAsync.mock.calls).toEqual([['a']]);
  expect(opened).not.toHaveBeenCalled();

  service.getLastNotificationResponse.mockReturnValue(response('mark-as-read'));
  expect(await push.openingMessage()).toBeNull();
  service.getLastNotificationResponse.mockReturnValue(response('tap'));
  expect(await push.openingMessage()).toMatchObject({ id: 'a' });
});
