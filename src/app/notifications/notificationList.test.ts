/*
 * Tests the paged notification list against a mocked service, with the real store behind it. Each
 * test sets what the service answers, opens a list by its first search, then scrolls, refreshes or
 * marks. It checks the entries, the pages asked for and the unread count in the store.
 */
import { getNotifications, markNotificationRead } from '@/data/api/services/notifications';
import { store } from '@/data/store';

import { createNotifications } from './notificationList';

jest.mock('@/data/api/services/notifications');

const load = jest.mocked(getNotifications);
const mark = jest.mocked(markNotificationRead);
const unread = () => store.getState().unreadCount.count;

/** A server with this many notifications, the newest first, none of them read. */
function serve(count: number) {
  // With 31 notifications, page 3 holds min(15, 31 - 30) = 1 entry, whose ID is 30.
  load.mockImplementation(async (_, page) => ({
    NotificationsCount: count,
    notifications: Array.from({ length: Math.min(15, count - (page - 1) * 15) }, (_, index) => ({
      NotificationID: (page - 1) * 15 + index,
      IsRead: 0,
    })),
  }));
}

async function open() {
  const list = createNotifications();
  await list.search();
  return list;
}

const pagesAsked = () => load.mock.calls.map(([, page]) => page);

// Clearing drops the recorded calls but keeps the implementations, so the answer to marking is set
// again here after a test that left it pending.
beforeEach(() => {
  jest.clearAllMocks();
  mark.mockResolvedValue(undefined);
});

test.each([
  [15, [1]],
  [31, [1, 2, 3]],
])('of %i notifications it asks for the pages %j', async (count, pages) => {
  serve(count);
  const list = await open();
  // More scrolls than there are pages: those past the end must ask for nothing.
  for (let scrolls = 0; scrolls < 4; scrolls += 1) await list.next();
  expect(pagesAsked()).toEqual(pages);
  expect(list.getItems()).toHaveLength(count);
  expect(unread()).toBe(count);
});

test('a refresh after several pages shows the first one once', async () => {
  serve(40);
  const list = await open();
  await list.next();
  await list.search();
  // IDs 0 to 14 in order: the second page is gone and nothing is doubled.
  expect(list.getItems().map((item) => item.NotificationID)).toEqual([...Array(15).keys()]);
  expect(pagesAsked()).toEqual([1, 2, 1]);
});

test('a failed page is asked for again', async () => {
  serve(20);
  const list = await open();
  // Fails one request only; the next call gets the served page again, and its 5 entries make 20.
  load.mockResolvedValueOnce(undefined);
  await list.next();
  expect(list.getItems()).toHaveLength(15);
  await list.next(true);
  expect(list.getItems()).toHaveLength(20);
});

test('a tapped notification is read before the server has answered', async () => {
  serve(3);
  const list = await open();
  // This promise never settles, so what follows can't depend on the answer.
  mark.mockReturnValue(new Promise(() => {}));
  list.markRead(list.getItems()[1]);
  expect(list.getItems().map((item) => item.IsRead)).toEqual([0, true, 0]);
  expect(unread()).toBe(2);
  expect(mark).toHaveBeenCalledWith({ NotificationID: 1, IsRead: true });
});

test('marking all sends the first one alone and loads the list anew', async () => {
  serve(3);
  const list = await open();
  await list.markAllRead();
  // One call with IsReadAll stands for all three entries.
  expect(mark.mock.calls).toEqual([[{ NotificationID: 0, IsRead: true, IsReadAll: true }]]);
  expect(pagesAsked()).toEqual([1, 1]);
});

// An answer without a list counts as an empty one, while undefined counts as a failure.
test.each([
  ['no notifications', {}, { isShown: true, failed: undefined }],
  ['a failure', undefined, { isShown: false, failed: 'list' }],
])('the first load ends with %s', async (_, answer, expected) => {
  load.mockResolvedValue(answer);
  expect((await open()).getState()).toEqual({ phase: 'idle', ...expected });
});
