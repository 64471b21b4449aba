import { Platform } from 'react-native';

import { Strings } from '@/data/strings';
import { systemToast } from '@/platform/systemToast';

import { enqueueToast, STAY } from './current';

export { getToast, hideToast, subscribeToast } from './current';

/** Styles of the toast that a screen renders over its own content (`Toast`). */
export const TOAST_TYPES = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
  ADDED: 'added',
} as const;
export type ToastType = (typeof TOAST_TYPES)[keyof typeof TOAST_TYPES];

function show(text: string, pause: number) {
  if (systemToast) systemToast(text);
  else if (Platform.OS === 'ios' && pause) setTimeout(() => enqueueToast(text), pause);
  else enqueueToast(text);
}

let explainedUntil = 0;

/** Shows a short message over whatever is on screen; `delayed` lets a closing dialog go first. */
export function showToast(message?: unknown, delayed?: boolean | number) {
  // An object passed in place of a text is not shown.
  const text = typeof (message ?? {}) === 'object' ? Strings.SOMETHING_WENT_WRONG : String(message);
  if (text === Strings.SOMETHING_WENT_WRONG && Date.now() < explainedUntil) return;
  // eslint-disable-next-line eqeqeq
  show(text, delayed == 1 ? 500 : 200);
}

/** Shows why requests are failing now; their generic "something went wrong" doesn't replace it. */
export function explainFailures(message?: unknown) {
  explainedUntil = 0;
  showToast(message);
  explainedUntil = Date.now() + STAY;
}

/** Over the page's header, where it covers no field. */
export function toastOnTop(text: string) {
  if (systemToast) systemToast(text);
  else enqueueToast(text, true);
}

export const missingFieldsToast = () => toastOnTop(Strings.ENTER_MISSING_FIELDS);
