type CurrentToast = { id: number; text: string; isOnTop?: boolean };

/** How long a toast is on screen. */
export const STAY = 2500;
/** Its minimum time on screen when another one is queued. */
const READ = 1500;

/** A text of more than a line or so stays twice as long. */
const stayOf = (text = '') => (text.length > 60 ? 2 * STAY : STAY);

/** The queue: the toast on screen, then the waiting ones. */
let row: CurrentToast[] = [];
/** When the current toast appeared, and when it was last repeated. */
let since = 0;
let said = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastID = 0;
const listeners = new Set<() => void>();

function change(next: CurrentToast[]) {
  const now = Date.now();
  const isNew = next[0] !== row[0];
  row = next;
  if (isNew) since = said = now;
  clearTimeout(timer);
  const end = row.length > 1 ? since + READ : said + stayOf(row[0]?.text);
  if (row.length) timer = setTimeout(() => change(row.slice(1)), end - now);
  if (isNew) listeners.forEach((listener) => listener());
}

/**
 * Queues a toast. A repeated text counts as the newest and stays longer. `isOnTop`: over the page's header,
 * where it covers no field.
 */
export function enqueueToast(text: string, isOnTop?: boolean) {
  const place = row.findIndex((toast) => toast.text === text);
  if (place === 0) said = Date.now();
  if (place >= 0) return change(row.slice(0, place + 1));
  const isRead = row.length === 1 && Date.now() >= since + READ;
  change([...(isRead ? [] : row), { id: ++lastID, text, isOnTop }]);
}

/** Dismisses all toasts early, when they no longer apply. */
export const hideToast = () => change([]);

/** The toast on screen now. */
export const getToast = () => row.at(0);

export function subscribeToast(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
