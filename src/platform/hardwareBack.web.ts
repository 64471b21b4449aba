type Handler = () => boolean;

let screens: Handler[] = [];
let layers: Handler[] = [];
let isListening = false;

// One entry of the browser's history stands above the page: going back from it asks the
// handlers and, when one took the press, puts the entry there again.
const guard = () => window.history.pushState({ guard: true }, '');

function onPopState() {
  const asked = [...screens, ...layers].reverse();
  if (asked.some((handler) => handler())) guard();
  else {
    window.history.back();
    // Still here when there was no earlier page.
    setTimeout(guard, 500);
  }
}

/**
 * Asks the handler when the browser goes back; the one added last is asked first, `true` ends the search.
 * Handlers `overScreens` (dialogs) come before all others.
 */
export function onHardwareBack(handler: Handler, { overScreens = false } = {}) {
  if (!isListening) {
    isListening = true;
    guard();
    window.addEventListener('popstate', onPopState);
  }
  if (overScreens) layers = [...layers, handler];
  else screens = [...screens, handler];
  return () => {
    screens = screens.filter((entry) => entry !== handler);
    layers = layers.filter((entry) => entry !== handler);
  };
}
