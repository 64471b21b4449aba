/*
 * Drives the toast functions with fake timers, which also move `Date.now()`, and reads the toast
 * on screen through `getToast`. The queue lives in a module and outlasts a test, so it has to be
 * drained after each one.
 */
import { Strings } from '@/data/strings';
import { chooseLanguage } from '@/data/utils/chooseLanguage';

import { explainFailures, getToast, missingFieldsToast, showToast, subscribeToast } from '.';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  // Must come before the real timers return, or toasts still pending would stay in the queue for
  // the next test.
  jest.runAllTimers();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const shown = () => getToast()?.text;

test.each([
  [undefined, 200],
  [true, 500],
  [1, 500],
  [2, 200],
])('with %p as second argument an iPhone waits %p ms', (delayed, pause) => {
  showToast('Saved', delayed);
  jest.advanceTimersByTime(pause - 1);
  expect(shown()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(shown()).toBe('Saved');
});

test('toasts that come together are read one after the other; one that comes again is the newest', () => {
  showToast('Phone number updated');
  showToast('Your ads keep the old one');
  jest.advanceTimersByTime(200);
  expect(shown()).toBe('Phone number updated');
  jest.advanceTimersByTime(1500);
  expect(shown()).toBe('Your ads keep the old one');
  // The second toast appeared at 1700 ms and has none behind it, so it stays the full 2500 ms,
  // until 4200.
  jest.advanceTimersByTime(2400);
  expect(shown()).toBe('Your ads keep the old one');
  jest.advanceTimersByTime(100);
  expect(shown()).toBeUndefined();

  // The repeated "Added" is already on screen, so it restarts its time and drops "Removed", which
  // was waiting behind it.
  for (const text of ['Added', 'Removed', 'Added']) showToast(text);
  jest.advanceTimersByTime(2600);
  expect(shown()).toBe('Added');
  jest.advanceTimersByTime(100);
  expect(shown()).toBeUndefined();
});

test('a new toast takes the place of one that could be read, a repeated one only stays longer', () => {
  const changes = jest.fn();
  const stop = subscribeToast(changes);
  missingFieldsToast();
  jest.advanceTimersByTime(2000);
  missingFieldsToast();
  // Repeating the toast on screen moves its end from 2500 to 4500 ms but doesn't notify listeners,
  // since the toast is the same.
  expect(changes).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2000);
  expect(shown()).toBeTruthy();
  showToast(42);
  // By now the old toast has had its 1500 ms, so "42" replaces it without queueing.
  jest.advanceTimersByTime(200);
  expect(shown()).toBe('42');
  showToast({ errors: [] });
  // "42" had been up for only 200 ms when this one arrived, so it first gets the rest of its 1500.
  jest.advanceTimersByTime(1500);
  expect(shown()).toBe(Strings.SOMETHING_WENT_WRONG);
  jest.advanceTimersByTime(2500);
  expect(shown()).toBeUndefined();
  stop();
});

test('a toast in the old language goes with a change of language', () => {
  missingFieldsToast();
  expect(shown()).toBe(Strings.ENTER_MISSING_FIELDS);
  chooseLanguage(false);
  expect(shown()).toBeUndefined();
});

test('the reason for all failures is not replaced by what each of them says', () => {
  explainFailures('Your session has ended');
  showToast(Strings.SOMETHING_WENT_WRONG);
  jest.advanceTimersByTime(200);
  showToast(Strings.SOMETHING_WENT_WRONG);
  jest.advanceTimersByTime(2000);
  expect(shown()).toBe('Your session has ended');
  // At 2700 ms the explanation has left the screen and its block, which ended at 2500, is over, so
  // the generic text is accepted again.
  jest.advanceTimersByTime(500);
  showToast(Strings.SOMETHING_WENT_WRONG);
  jest.advanceTimersByTime(200);
  expect(shown()).toBe(Strings.SOMETHING_WENT_WRONG);
});
