import { BackHandler } from 'react-native';

type Handler = () => boolean;

/**
 * The page keeps extra entries in the browser's history. Going back lands on a lower one, runs the handlers
 * and returns to the top; one more entry catches a press during the return. Browsers skip entries that a page
 * adds without user interaction, so two more follow at the first click.
 */
const UNTOUCHED = 2;
const TOUCHED = 4;
const place = () => Number(window.history.state?.place ?? 0);

let top = 0;
let last = 0;
let screens: Handler[] = [];
let layers: Handler[] = [];

function riseTo(highest: number) {
  for (let next = place() + 1; next <= highest; next += 1) window.history.pushState({ place: next }, '');
  top = last = place();
}

const toTop = () => {
  if (place() < top) window.history.go(top - place());
};

let address = '';

/** The page's address follows the screen, for a reload and for copying. */
export function showAddress(path: string) {
  address = path;
  if (place() === top) window.history.replaceState(window.history.state, '', path);
}

function onPopState() {
  const isBack = place() < last;
  last = place();
  if (address) showAddress(address);
  if (!isBack) return;
  const asked = [...screens, ...layers].reverse();
  if (asked.some((handler) => handler())) toTop();
  else leaveApp();
}

/**
 * Adds a handler for the browser's back button; the last added runs first, and `true` stops the others.
 * Handlers `overScreens` (dialogs) come before all others.
 */
export function onHardwareBack(handler: Handler, { overScreens = false } = {}) {
  if (overScreens) layers = [...layers, handler];
  else screens = [...screens, handler];
  return () => {
    screens = screens.filter((entry) => entry !== handler);
    layers = layers.filter((entry) => entry !== handler);
  };
}

/**
 * Goes back to the page before the app. If the app is its window's first page it stays, and the browser's
 * next back leaves it. Back in the app, a touch restores its history entries.
 */
export function leaveApp() {
  const isFirst = window.history.length <= top + 1;
  const steps = isFirst ? place() : place() + 1;
  last = 0;
  if (steps) window.history.go(-steps);
  window.addEventListener('pointerdown', toTop, { once: true });
}

/** Routes the browser's back button to the app; `goBack` is the navigator's handler, which runs last. */
export function startBackButton(goBack: Handler) {
  riseTo(UNTOUCHED);
  window.addEventListener('click', () => riseTo(TOUCHED), { capture: true, once: true });
  window.addEventListener('popstate', onPopState);
  screens = [goBack, ...screens];
  Object.assign(BackHandler, {
    addEventListener: (_: string, handler: Handler) => ({ remove: onHardwareBack(handler) }),
    exitApp: leaveApp,
  });
}

/** Does what the browser's back button would. */
export const pressBack = () => window.history.back();
