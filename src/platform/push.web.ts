import type { PushMessage, PushService } from './pushTypes';

export type { PushMessage } from './pushTypes';

/**
 * No push messages reach a browser. In the demo build, which has no server setting, a page script can
 * play the push service, so that journeys can test what messages open:
 * `window.dispatchEvent(new CustomEvent('push', { detail: { kind: 'message' | 'open' | 'press', message } }))`
 * for a message while the app is in front, for a tap on a system notification and on one shown by the app;
 * `window.openingPush = message` before the start for the message that started the app.
 * What the app shows arrives as a `push-shown` event.
 */
const isDemo = !process.env.EXPO_PUBLIC_API_URL;

type Kind = 'message' | 'open' | 'press';
type Played = CustomEvent<{ kind: Kind; message: PushMessage }>;

function onPlayed(listener: (kind: Kind, message: PushMessage) => void) {
  if (!isDemo) return () => {};
  const onEvent = (event: Event) => {
    const { kind, message } = (event as Played).detail;
    listener(kind, message);
  };
  window.addEventListener('push', onEvent);
  return () => window.removeEventListener('push', onEvent);
}

export const push: PushService = {
  onMessage: (listener) => onPlayed((kind, message) => kind === 'message' && listener(message)),
  onOpen: (listener) => onPlayed((kind, message) => kind !== 'message' && listener(message)),
  openingMessage: async () => (isDemo && (window as { openingPush?: PushMessage }).openingPush) || null,
  async show(message) {
    if (isDemo) window.dispatchEvent(new CustomEvent('push-shown', { detail: message }));
  },
  resetBadge: async () => {},
};

export const startBackgroundPush = (_keep: (data: Record<string, unknown>) => boolean) => {};
