import { BackHandler } from 'react-native';

type Handler = () => boolean;

/**
 * The page stands under two more entries of the browser's history. Going back falls on a lower one, asks
 * the handlers and returns to the top: a new entry in its place would not hold, browsers step over
 * entries that a page adds without being touched. The second catches a press during the return.
 */
const TOP = 2;
const place = () => Number(window.history.state?.place ?? 0);

let screens: Handler[] = [];
let layers: Handler[] = [];
let last = 0;

const toTop = () => {
  if (place() < TOP) window.history.go(TOP - place());
};

let address = '';

/** The page's address follows the screen, for a reload and for copying. */
export function showAddress(path: string) {
  address = path;
  if (place() === TOP) window.history.replaceState(window.history.state, '', path);
}

function onPopState() {
  const isBack = place() < last;
  last = place();
  if (address) showAddress(address);
  if (!isBack) return;
  const asked = [...screens, ...layers].reverse();
  if (asked.some((handler) => handler())) toTop();
  else leave();
}

/** To the page before this one. Where there is none the app stays, and takes its place again when touched. */
function leave() {
  window.history.go(-place() - 1);
  window.addEventListener('pointerdown', toTop, { once: true });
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

export function leaveApp() {
  if (window.history.length > TOP + 1) return leave();
  // The first page of its window: the browser's own next back ends it.
  last = 0;
  window.history.go(-place());
  window.addEventListener('pointerdown', toTop, { once: true });
}

/** Makes the browser's back button the app's; `goBack` is the navigator's own rule, asked last. */
export function startBackButton(goBack: Handler) {
  for (let next = place() + 1; next <= TOP; next += 1) window.history.pushState({ place: next }, '');
  last = place();
  window.addEventListener('popstate', onPopState);
  screens = [goBack, ...screens];
  Object.assign(BackHandler, {
    addEventListener: (_: string, handler: Handler) => ({ remove: onHardwareBack(handler) }),
    exitApp: leaveApp,
  });
}

/** Does what the browser's back button would. */
export const pressBack = () => window.history.back();
