/*
 * Renders the dialogs against the real store, with the platform's modal window replaced by a plain
 * pass-through, and checks how they can be left: by their buttons, by the system's back action, or
 * not at all while something runs. Timers are faked only in the test about fading. Labels are
 * looked up by their English text, so the language is set before each test.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { TextField } from '@/components/inputs/TextField';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { LoadingModal } from '@/components/dialogs/Loading';
import { ModalFrame } from '@/components/dialogs/ModalFrame';

/**
 * Holds the onBack of the window rendered last, since the mock overwrites it on each render. A
 * test that calls it therefore reaches the callback of the current props.
 */
let systemBack: () => void;
jest.mock('@/platform/ModalWindow', () => ({
  ModalWindow: ({ onBack, children }: { onBack: () => void; children: ReactElement }) => {
    systemBack = onBack;
    return children;
  },
}));

beforeEach(() => void store.dispatch(english()));
const wrap = (element: ReactElement) => <Provider store={store}>{element}</Provider>;
const draw = (element: ReactElement) => render(wrap(element));

test.each(['its promise', 'isBusy'])(
  'a confirmation cannot be left while its action runs, told by %s',
  async (way) => {
    const press = jest.fn();
    // The promise's executor runs at once and puts resolve in here, so the test decides when the
    // action ends.
    let finish = () => {};
    const action = new Promise<void>((resolve) => (finish = resolve));
    // Only the first press returns the promise. In the isBusy case the press returns undefined,
    // and the prop alone has to block the dialog.
    if (way === 'its promise') press.mockReturnValueOnce(action);
    const dialog = (isBusy: boolean) =>
      wrap(
        <ConfirmationDialog
          isVisible
          isBusy={isBusy}
          title="Log out"
          question="Sure?"
          onConfirm={press}
          onClose={press}
        />,
      );
    const screen = render(dialog(false));
    // Tries all four ways to act on the dialog: three buttons and the system's back. getByRole
    // throws when a button is missing, so the buttons have to stay there, with their names, even
    // while they do nothing.
    const useEverything = () => {
      for (const name of ['Confirm', 'Close', 'Cancel'])
        fireEvent.press(screen.getByRole('button', { name }));
      act(() => systemBack());
    };
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
    screen.rerender(dialog(way === 'isBusy'));
    // The caption gives way to a spinner.
    expect(screen.queryByText('Confirm')).toBeNull();
    useEverything();
    // Still the one press that started the action; the four tries above added nothing.
    expect(press).toHaveBeenCalledTimes(1);
    // The async act lets the promise's followers run and their state updates land before the
    // dialog is used again.
    await act(async () => finish());
    screen.rerender(dialog(false));
    useEverything();
    // One press from the start plus four that now get through: Confirm, Close, Cancel and back
    // make 5.
    expect(press).toHaveBeenCalledTimes(5);
  },
);

test('a password in a confirmation reaches the caller as typed, and can be looked at', () => {
  const setPassword = jest.fn();
  const screen = draw(
    <ConfirmationDialog isVisible title="Checkout" question="" onConfirm={jest.fn()} onClose={jest.fn()}>
      <TextField kind="password" label="Password" value="secret" onChangeText={setPassword} />
    </ConfirmationDialog>,
  );
  // The value prop is fixed, so the field still shows "secret" after this and can be found by it
  // below. The spaces at both ends check that nothing trims a password.
  fireEvent.changeText(screen.getByDisplayValue('secret'), ' pass word ');
  expect(setPassword).toHaveBeenCalledWith(' pass word ');
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByDisplayValue('secret').props.secureTextEntry).toBe(false);
});

test('a closed dialog keeps its last look while it fades, then is gone', () => {
  jest.useFakeTimers();
  const info = (isVisible: boolean, data: string) => wrap(<InfoModal isVisible={isVisible} text={data} />);
  const screen = render(info(true, 'Expires soon'));
  // The text is emptied in the same render that closes the dialog, as happens when a caller clears
  // its data. The old text must still be found afterwards.
  screen.rerender(info(false, ''));
  screen.getByText('Expires soon');
  act(() => void jest.advanceTimersByTime(200));
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});

test.each([[{ statusID: 10 }], [{ statusID: 9 }], [{ isDetail: true }]])(
  'a notice with %p has one way to close',
  (props) => {
    // The props are spread last in the element below, so each case adds its own to the same basic
    // notice.
    const onClose = jest.fn();
    const screen = draw(<InfoModal isVisible text="Text" onClose={onClose} {...props} />);
    const ways = screen.getAllByRole('button', { name: 'Close' });
    expect(ways).toHaveLength(1);
    fireEvent.press(ways[0]);
    expect(onClose).toHaveBeenCalled();
  },
);

test('the busy card is there only while it is asked for', () => {
  expect(draw(<LoadingModal isVisible={false} />).toJSON()).toBeNull();
  draw(<LoadingModal isVisible />).getByText('Please wait...');
});

test('a frame closes by its cross and by the system, not while loading', () => {
  const onClose = jest.fn();
  const frame = (isLoading: boolean) =>
    wrap(<ModalFrame label="Car" isVisible isLoading={isLoading} onClose={onClose} />);
  const screen = render(frame(true));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => systemBack());
  // Both the cross and the system's back were tried while loading; after the rerender the same two
  // give the 2 calls expected below.
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(frame(false));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => systemBack());
  expect(onClose).toHaveBeenCalledTimes(2);
});
