/*
 * Tests how push messages are shown or opened, with the push service and the navigation mocked. A
 * test takes the handler that the code registered, or sets the opening message, and then looks at
 * which of two ways the payload went: kept in the session during the splash, or opened directly
 * after it.
 */
import { currentRoute } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import { push, type PushMessage } from '@/platform/push';

import { openMessages, showMessages } from './messages';

jest.mock('@/data/navigation', () => ({ currentRoute: jest.fn() }));
jest.mock('@/data/navigation/openPayload', () => ({ openPayload: jest.fn() }));
jest.mock('@/platform/push', () => ({
  push: { onMessage: jest.fn(), onOpen: jest.fn(), openingMessage: jest.fn(), show: jest.fn() },
}));

const service = jest.mocked(push);
const session = AppSession.getInstance();
const showing = (name: string) => jest.mocked(currentRoute).mockReturnValue({ key: name, name });
const message = (id: string, data = { navAction: 'navigate', screenName: 'Finance' }) => ({ id, data });
/**
 * Resolves after the promise callbacks already queued, so the opening message has been handled by
 * then.
 */
const settled = () => new Promise(process.nextTick);

// The module's record of opened messages outlives each test, which is why the tests that open one
// use different IDs.
beforeEach(() => {
  jest.clearAllMocks();
  session.notification = null;
  service.openingMessage.mockResolvedValue(null);
  showing('Home');
});

test('a message in front is shown when it carries a text', () => {
  showMessages();
  const [arrive] = service.onMessage.mock.calls[0];
  const withText: PushMessage = { id: 'a', notification: { title: 'New offer' } };
  arrive(withText);
  // This one has data but no notification part, so it must not be shown.
  arrive(message('b'));
  expect(service.show.mock.calls).toEqual([[withText]]);
});

test('the message that started the app waits for the end of the splash', async () => {
  showing('Splash');
  service.openingMessage.mockResolvedValue(message('start'));
  openMessages();
  await settled();
  expect(session.notification).toEqual(message('start').data);
  expect(openPayload).not.toHaveBeenCalled();

  // The service names it again after each sign-in.
  showing('Home');
  // Emptied by hand, so that a payload kept a second time would be noticed.
  session.notification = null;
  openMessages();
  await settled();
  expect(session.notification).toBeNull();
  expect(openPayload).not.toHaveBeenCalled();
});

// The current route is Home here, so the payload skips the session.
test('it opens at once when its answer comes after the splash', async () => {
  service.openingMessage.mockResolvedValue(message('late'));
  openMessages();
  await settled();
  expect(openPayload).toHaveBeenCalledWith(message('late').data);
});

test('a tapped notification opens once, also when the service names it as the last one later', async () => {
  openMessages();
  const [tap] = service.onOpen.mock.calls[0];
  // The tap records the ID; the same message reported afterwards is then dropped.
  tap(message('tapped'));
  service.openingMessage.mockResolvedValue(message('tapped'));
  openMessages();
  await settled();
  expect(jest.mocked(openPayload).mock.calls).toEqual([[message('tapped').data]]);
});
