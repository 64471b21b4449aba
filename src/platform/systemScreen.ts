import { useSyncExternalStore } from 'react';

// On iOS the app's dialogs lie over everything, also over the screens that the system opens for it:
// camera, gallery, documents, share sheet, full-screen player. They hide while one of these is open.

/** How long a system screen may take to cover the app. */
const OPENING = 1000;

type SystemScreen = { openedAt: number; isPicker: boolean };

let current: SystemScreen | undefined;
const listeners = new Set<() => void>();

function set(screen: SystemScreen | undefined) {
  current = screen;
  listeners.forEach((listener) => listener());
}

/** Call it when a system screen opens, and the function that it returns when that screen has closed. */
export function reportSystemScreen(isPicker = false) {
  const screen = { openedAt: Date.now(), isPicker };
  set(screen);
  return () => {
    // A picker may tell only after the next one has opened.
    if (current === screen) set(undefined);
  };
}

/** Wraps a call that opens a system screen and settles when it has closed. */
export function withSystemScreen<Result>(open: () => Promise<Result>, isPicker = false) {
  const reportClosed = reportSystemScreen(isPicker);
  return new Promise<Result>((resolve) => resolve(open())).finally(reportClosed);
}

/** For a system screen whose call settles later than it closes: what was chosen in it is copied first. */
export const withPicker = <Result>(open: () => Promise<Result>) => withSystemScreen(open, true);

/**
 * A touch only reaches the app when no system screen is open. Some close without telling:
 * the share sheet does when the chosen app is cancelled.
 */
export function reportAppTouch() {
  if (current && Date.now() - current.openedAt > OPENING) set(undefined);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsSystemScreenOpen = () => useSyncExternalStore(subscribe, () => !!current);

export const useIsPickerOpen = () => useSyncExternalStore(subscribe, () => !!current?.isPicker);
