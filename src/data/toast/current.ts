type CurrentToast = { id: number; text: string };

/** How long a toast is on screen. */
export const STAY = 2500;

let current: CurrentToast | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: CurrentToast | undefined) {
  clearTimeout(timer);
  if (next) timer = setTimeout(hideToast, STAY);
  if (next === current) return;
  current = next;
  listeners.forEach((listener) => listener());
}

/** The newest text takes the place of the one on screen; the same text only stays longer. */
export const showToast = (text: string) => change(current?.text === text ? current : { id: ++lastId, text });

/** For a text whose matter is settled before its time is over. */
export const hideToast = () => change(undefined);

/** The toast on screen now. */
export const getToast = () => current;

export function subscribeToast(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
