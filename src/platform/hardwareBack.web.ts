import { BackHandler } from 'react-native';

type Handler = () => boolean;

/**
 * The page stands under more entries of the browser's history. Going back falls on a lower one, asks the
 * handlers and returns to the top; one more entry catches a press during the return. Browsers step over
 * entries that a page adds without being touched, so two more follow at the first click.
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
 * Asks the handler when the browser goes back; the one added last is asked first, `true` ends the search.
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
 * To the page before this one. The first page of its window stays, and the browser's own next back ends it.
 * When the app is there again, it takes its place at a touch.
 */
export function leaveApp() {
  const isFirst = window.history.length <= top + 1;
  const steps = isFirst ? place() : place() + 1;
  last = 0;
  if (steps) window.history.go(-steps);
  window.addEventListener('pointerdown', toTop, { once: true });
}

/** Makes the browser's back button the app's; `goBack` is the navigator's own rule, asked last. */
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
