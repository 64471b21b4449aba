import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { LoadingModal } from '@/components/dialogs/Loading';
import { ModalFrame } from '@/components/dialogs/ModalFrame';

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

test('a confirmation cannot be left while its action runs', () => {
  const press = jest.fn();
  const dialog = (isLoading: boolean) =>
    wrap(
      <ConfirmationDialog
        isVisible
        isLoading={isLoading}
        onClose={press}
        firstButtonPress={press}
        secondButtonPress={press}
      />,
    );
  const screen = render(dialog(true));
  const useEverything = () => {
    for (const name of ['Close', 'Cancel', 'Delete']) fireEvent.press(screen.getByRole('button', { name }));
    act(() => systemBack());
  };
  // The caption gives way to a spinner: only the title still says it.
  expect(screen.getAllByText('Delete')).toHaveLength(1);
  useEverything();
  expect(press).not.toHaveBeenCalled();
  screen.rerender(dialog(false));
  useEverything();
  expect(press).toHaveBeenCalledTimes(4);
});

test('the password reaches the caller as typed, and can be looked at', () => {
  const setPassword = jest.fn();
  const screen = draw(
    <ConfirmationDialog isVisible ReorderPopup password="secret" setPassword={setPassword} />,
  );
  fireEvent.changeText(screen.getByDisplayValue('secret'), ' pass word ');
  expect(setPassword).toHaveBeenCalledWith(' pass word ');
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByDisplayValue('secret').props.secureTextEntry).toBe(false);
});

test('a closed dialog keeps its last look while it fades, then is gone', () => {
  jest.useFakeTimers();
  const info = (isVisible: boolean, data: string) => wrap(<InfoModal isVisible={isVisible} data={data} />);
  const screen = render(info(true, 'Expires soon'));
  screen.rerender(info(false, ''));
  screen.getByText('Expires soon');
  act(() => void jest.advanceTimersByTime(200));
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});

test.each([[{ statusID: 10 }], [{ statusID: 9 }], [{ isdetailModal: true }]])(
  'a notice with %p has one way to close',
  (props) => {
    const closeModal = jest.fn();
    const screen = draw(<InfoModal isVisible data="Text" closeModal={closeModal} {...props} />);
    const ways = screen.getAllByRole('button', { name: 'Close' });
    expect(ways).toHaveLength(1);
    fireEvent.press(ways[0]);
    expect(closeModal).toHaveBeenCalled();
  },
);

test('the overlay form of the busy card ignores the flag of the modal form', () => {
  expect(draw(<LoadingModal showLoadingModal={false} />).toJSON()).toBeNull();
  draw(<LoadingModal IsPhotos showLoadingModal={false} />).getByText('Please wait...');
});

test('a frame closes by its cross and by the system, not while loading', () => {
  const onClose = jest.fn();
  const frame = (isLoading: boolean) =>
    wrap(<ModalFrame label="Car" isVisible isLoading={isLoading} onClose={onClose} />);
  const screen = render(frame(true));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => systemBack());
  expect(onClose).not.toHaveBeenCalled();
  screen.rerender(frame(false));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => systemBack());
  expect(onClose).toHaveBeenCalledTimes(2);
});
