/**
 * Reads the browser's own online flag, and passes on its `online` events until the returned
 * function is called.
 */
export const isConnected = async () => navigator.onLine;

export function onConnected(listener: () => void) {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
}
