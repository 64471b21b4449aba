import { CustomToast, getToast, missingFieldsToast } from '.';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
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
  CustomToast('Saved', delayed);
  jest.advanceTimersByTime(pause - 1);
  expect(shown()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(shown()).toBe('Saved');
});

test('toasts come one after another, in order, and go by themselves', () => {
  missingFieldsToast();
  const first = shown();
  expect(first).toBeTruthy();
  CustomToast(42);
  CustomToast();
  jest.advanceTimersByTime(1000);
  expect(shown()).toBe(first);
  jest.advanceTimersByTime(600);
  expect(shown()).toBe('42');
  jest.advanceTimersByTime(1600);
  expect(shown()).toBe('undefined');
  jest.advanceTimersByTime(3000);
  expect(shown()).toBeUndefined();
});
