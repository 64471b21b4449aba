import { currentRoute } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import type { PushPayload } from '@/data/types';
import { push, type PushMessage } from '@/platform/push';

/** Messages already opened: the push service reports the last one repeatedly. */
const opened = new Set<string>();

const isStarting = () => !currentRoute() || currentRoute()?.name === 'Splash';

function open({ id, data }: PushMessage) {
  if (opened.has(id)) return;
  opened.add(id);
  const payload = data as PushPayload | undefined;
  if (!payload) return;
  // The splash opens it when it has decided where to go.
  if (isStarting()) AppSession.getInstance().notification = payload;
  else openPayload(payload);
}

let stopShowing: (() => void) | undefined;

/** Shows messages that arrive while the app is in front, for the life of the process. */
export function showMessages() {
  // Android mounts the app again in the same process when it recreates the activity.
  stopShowing?.();
  stopShowing = push.onMessage((message) => {
    if (message.notification) void push.show(message);
  });
}

/** Opens what tapped notifications name, the one that started the app included. */
export function openMessages() {
  const stop = push.onOpen(open);
  void push
    .openingMessage()
    .then((message) => message && open(message))
    .catch(() => {});
  return stop;
}

/** Keeps a message that woke the app before anything was drawn; later ones are shown instead. */
export function keepMessage(payload: PushPayload) {
  if (currentRoute()) return false;
  AppSession.getInstance().notification = payload;
  return true;
}
