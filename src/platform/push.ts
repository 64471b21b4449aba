import type {
  Notification,
  NotificationContentInput,
  NotificationResponse,
  NotificationTaskPayload,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState, Platform } from 'react-native';

import type { PushMessage, PushService } from './pushTypes';

export type { PushMessage } from './pushTypes';

const library = () => import('expo-notifications');

const CHANNEL = 'default';
const CATEGORY = 'message';
const MARK_AS_READ = 'mark-as-read';
const BACKGROUND_TASK = 'push-in-background';

/** What the systems and the push service put beside a message's own data. */
const ENVELOPE = /^(aps$|dataString$|fcm_options$|gcm\.|google\.)/;

const ownData = (payload: object) =>
  Object.fromEntries(Object.entries(payload).filter(([key]) => !ENVELOPE.test(key)));

const toMessage = ({ identifier, content, trigger }: Notification['request']): PushMessage => ({
  id: identifier,
  notification: content.title || content.body ? { title: content.title, body: content.body } : undefined,
  // On iOS only the trigger holds the data of a remote message.
  data: trigger && 'payload' in trigger && trigger.payload ? ownData(trigger.payload) : content.data,
});

async function show({ notification, data }: Pick<PushMessage, 'notification' | 'data'>) {
  const push = await library();
  await push.setNotificationChannelAsync(CHANNEL, {
    name: 'Default Channel',
    importance: push.AndroidImportance.DEFAULT,
    enableVibrate: true,
    enableLights: true,
  });
  await push.setNotificationCategoryAsync(CATEGORY, [
    { identifier: MARK_AS_READ, buttonTitle: 'Mark as Read', options: { opensAppToForeground: false } },
  ]);
  const content: NotificationContentInput = {
    title: notification?.title ?? 'Tarv',
    body: notification?.body,
    data,
    categoryIdentifier: CATEGORY,
  };
  await push.scheduleNotificationAsync({ content, trigger: { channelId: CHANNEL } });
}

async function changeBadge(by: number) {
  // On Android the launcher counts, and a count of 0 would remove all of the app's notifications.
  if (Platform.OS === 'android') return;
  const push = await library();
  await push.setBadgeCountAsync(Math.max(0, (await push.getBadgeCountAsync()) + by));
}

const read = new Set<string>();

/** While the app is in the background, the system calls both the task and the listener. */
async function markAsRead({ notification }: NotificationResponse) {
  const { identifier } = notification.request;
  if (read.has(identifier)) return;
  read.add(identifier);
  await changeBadge(-1);
  await (await library()).dismissNotificationAsync(identifier);
}

/** Subscribes once the library is there. */
function subscribe(add: (push: Awaited<ReturnType<typeof library>>) => { remove: () => void }) {
  let isOver = false;
  const subscription = library().then((push) => (isOver ? undefined : add(push)));
  return () => {
    isOver = true;
    void subscription.then((active) => active?.remove());
  };
}

export const push: PushService = {
  onMessage: (listener) =>
    subscribe((push) => {
      // The app shows a message itself, with its action; the system shows only what comes from here.
      push.setNotificationHandler({
        handleNotification: async ({ request }) => {
          const isOwn = request.content.categoryIdentifier === CATEGORY;
          return {
            shouldShowBanner: isOwn,
            shouldShowList: isOwn,
            shouldPlaySound: false,
            shouldSetBadge: false,
          };
        },
      });
      return push.addNotificationReceivedListener(({ request }) => {
        if (request.content.categoryIdentifier !== CATEGORY) listener(toMessage(request));
      });
    }),
  onOpen: (listener) =>
    subscribe((push) =>
      push.addNotificationResponseReceivedListener((response) => {
        const { request } = response.notification;
        if (response.actionIdentifier === MARK_AS_READ) void markAsRead(response);
        else if (response.actionIdentifier === push.DEFAULT_ACTION_IDENTIFIER) listener(toMessage(request));
      }),
    ),
  async openingMessage() {
    const push = await library();
    const response = push.getLastNotificationResponse();
    // "Mark as Read" opens nothing, not even later.
    const isTap = response?.actionIdentifier === push.DEFAULT_ACTION_IDENTIFIER;
    return isTap ? toMessage(response.notification.request) : null;
  },
  show,
  resetBadge: () => changeBadge(-Infinity),
};

/**
 * Handles messages that arrive in the background. On iOS `keep` takes those that come before the first render
 * and returns whether it did; the others are shown and counted on the app's icon.
 */
export function startBackgroundPush(keep: (data: Record<string, unknown>) => boolean) {
  defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: payload }) => {
    if ('actionIdentifier' in payload) {
      if (payload.actionIdentifier === MARK_AS_READ) await markAsRead(payload);
      return;
    }
    const data = ownData(payload.data);
    if (AppState.currentState === 'active') return;
    // Android ends the app again before it could open them.
    if (Platform.OS !== 'android' && keep(data)) return;
    // A message with texts is on screen already. On Android the library also takes them from these two fields.
    const isShown = payload.notification || (Platform.OS === 'android' && (data.title || data.message));
    if (!isShown) await show({ data });
    await changeBadge(1);
  });
  void library().then((push) => push.registerTaskAsync(BACKGROUND_TASK).catch(() => {}));
}
