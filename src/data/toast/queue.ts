/**
 * Keeps toasts in arrival order, with the first entry on screen. Adding and advancing both replace
 * the array, set the single timer anew and then notify the listeners.
 */
export type QueuedToast = { id: number; text: string };

const STAY = 2500;
/** With more waiting, each gets only the time to be read. */
const STAY_IN_QUEUE = 1500;

let queue: QueuedToast[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let shownAt = 0;
let lastId = 0;
const listeners = new Set<() => void>();

function schedule() {
  clearTimeout(timer);
  if (!queue.length) return;
  const stay = queue.length > 1 ? STAY_IN_QUEUE : STAY;
  // Counts from when the toast appeared: if another joins after 500 ms, 1000 ms remain; after 2000
  // ms the result is clamped to 0.
  timer = setTimeout(next, Math.max(0, shownAt + stay - Date.now()));
}

function next() {
  queue = queue.slice(1);
  shownAt = Date.now();
  schedule();
  listeners.forEach((listener) => listener());
}

export function enqueueToast(text: string) {
  if (!queue.length) shownAt = Date.now();
  queue = [...queue, { id: ++lastId, text }];
  schedule();
  listeners.forEach((listener) => listener());
}

/** The toast on screen now. */
export const getToast = (): QueuedToast | undefined => queue[0];

export function subscribeToast(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
