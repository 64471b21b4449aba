/*
 * Runs the browser's `locate` against a fake navigator, where a number is an error code and an
 * object a position.
 */
import { locate } from './location.web';

type Answer = number | { latitude: number; longitude: number };

function browser(answer: Answer, permission?: string) {
  const getCurrentPosition = (found: (at: object) => void, fail: (error: object) => void) =>
    typeof answer === 'number' ? fail({ code: answer }) : found({ coords: answer });
  // Without a permission the query rejects, as in a browser that does not know this name; the
  // refusal then stays `denied`.
  const query = async () => {
    if (!permission) throw new TypeError('Not known here');
    return { state: permission };
  };
  // Configurable, because every case defines the navigator again.
  Object.defineProperty(globalThis, 'navigator', {
    value: { geolocation: { getCurrentPosition }, permissions: { query } },
    configurable: true,
  });
}

test.each<[Answer, string | undefined, object]>([
  [{ latitude: 31.9, longitude: 35.9 }, 'granted', { position: { latitude: 31.9, longitude: 35.9 } }],
  [1, 'prompt', { refusal: 'denied' }],
  [1, 'denied', { refusal: 'blocked' }],
  [1, undefined, { refusal: 'denied' }],
  [2, 'granted', { refusal: 'off' }],
  [3, 'granted', { refusal: 'timeout' }],
  [9, 'granted', { refusal: 'failed' }],
])('%j with permission %s', async (answer, permission, located) => {
  browser(answer, permission);
  expect(await locate()).toEqual(located);
});
