/*
 * Drives Toast with fake timers through its whole life: fading in, staying, fading out, being
 * replaced and being removed. The times rest on a fade of 500 ms that follows the duration.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';

import { Toast, type ToastProps } from './Toast';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const toast = (props: ToastProps) => (
  <Provider store={store}>
    <Toast {...props} />
  </Provider>
);
const pass = (time: number) => act(() => void jest.advanceTimersByTime(time));

test('stays for its time, fades out and reports it', () => {
  const onHide = jest.fn();
  const screen = render(toast({ message: 'Added', duration: 2000, onHide }));
  // With a duration of 2000 the fade out ends at about 2500: at 2400 the text is still there, at
  // 2700 it has gone.
  pass(2400);
  screen.getByText('Added');
  expect(onHide).not.toHaveBeenCalled();
  pass(300);
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Added')).toBeNull();
});

test('another text starts again; a removed toast reports nothing', () => {
  const onHide = jest.fn();
  const screen = render(toast({ message: 'One', duration: 1000, onHide }));
  pass(900);
  screen.rerender(toast({ message: 'Two', duration: 1000, onHide }));
  // 1800 ms in all. Had the first timer gone on, it would have ended the toast at about 1500.
  pass(900);
  screen.getByText('Two');
  screen.unmount();
  pass(5000);
  expect(onHide).not.toHaveBeenCalled();
});

test('a text that returns after another one is drawn again', () => {
  const screen = render(toast({ message: 'One', duration: 1000 }));
  // Past 1000 + 500, so the first text is over before the others come.
  pass(1600);
  screen.rerender(toast({ message: 'Two', duration: 1000 }));
  screen.rerender(toast({ message: 'One', duration: 1000 }));
  screen.getByText('One');
});

test('an empty text draws nothing', () => {
  const onHide = jest.fn();
  expect(render(toast({ message: '', onHide })).toJSON()).toBeNull();
  pass(5000);
  expect(onHide).not.toHaveBeenCalled();
});
