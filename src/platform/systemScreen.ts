import { useSyncExternalStore } from 'react';

// On iOS the app's dialogs lie over everything, also over the screens that the system opens for it:
// camera, gallery, documents, share sheet, full-screen player. They hide while one of these is open.

/** How long a system screen may take to cover the app. */
const OPENING = 1000;

let openedAt: number | undefined;
let isPicker = false;
const listeners = new Set<() => void>();

function set(time: number | undefined) {
  openedAt = time;
  listeners.forEach((listener) => listener());
}

/** Call it when a system screen opens, and the function that it returns when that screen has closed. */
export function reportSystemScreen() {
  set(Date.now());
  return () => set(undefined);
}

/** Wraps a call that opens a system screen and settles when it has closed. */
export function withSystemScreen<Result>(open: () => Promise<Result>) {
  const reportClosed = reportSystemScreen();
  return new Promise<Result>((resolve) => resolve(open())).finally(reportClosed);
}

/** For a system screen whose call settles later than it closes: what was chosen in it is copied first. */
export function withPicker<Result>(open: () => Promise<Result>) {
  isPicker = true;
  return withSystemScreen(open).finally(() => (isPicker = false));
}

/**
 * A touch only reaches the app when no system screen is open. Some close without telling:
 * the share sheet does when the chosen app is cancelled.
 */
export function reportAppTouch() {
  if (openedAt !== undefined && Date.now() - openedAt > OPENING) set(undefined);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsSystemScreenOpen = () => useSyncExternalStore(subscribe, () => openedAt !== undefined);

export const useIsPickerOpen = () =>
  useSyncExternalStore(subscribe, () => openedAt !== undefined && isPicker);
