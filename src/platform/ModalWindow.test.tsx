/*
 * Checks how dialogs behave around system screens, the keyboard and Android's own windows. The
 * first iOS test opens a picker or share sheet whose outcome it holds back, and compares the
 * dialogs' styles before and after that outcome. The keyboard tests send the native events by
 * hand, and the Android test compares the properties that reach `Modal`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Modal, Share, StyleSheet, Text, TextInput } from 'react-native';

import { chooseDocument, choosePhotos, takePhoto } from './filePicker';
import { KeyboardSpace } from './KeyboardSpace';
import { ModalWindow } from './ModalWindow';
import { reveal } from './reveal';
import { shareText } from './share';
import { reportAppTouch } from './systemScreen';

/**
 * Stands for whichever system screen a row opens. Jest lifts the `jest.mock` calls above this
 * line, so the factories reach it only through functions that run later.
 */
const mockSystem = jest.fn();
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: () => mockSystem(),
  launchImageLibraryAsync: () => mockSystem(),
}));
jest.mock('./reveal', () => ({ reveal: jest.fn() }));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: () => mockSystem() }));
jest.spyOn(Share, 'share').mockImplementation(() => mockSystem());

describe('on iOS', () => {
  const cancel = (system: PromiseWithResolvers<object>) => system.resolve({ assets: null });
  const fail = (system: PromiseWithResolvers<object>) => system.reject(new Error('No camera'));
  // Leaves the system's promise pending, so in this row only a touch that comes five seconds later
  // can bring the dialogs back.
  function touchAppLater() {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
    reportAppTouch();
    clock.mockRestore();
  }

  test.each([
    ['the camera', () => takePhoto({}), fail],
    ['the gallery', () => choosePhotos({}), cancel],
    ['the documents', chooseDocument, cancel],
    ['a share sheet that closes without telling', () => shareText('A car'), touchAppLater],
  ])('all dialogs give way to %s, keep their views and come back', async (_, open, close) => {
    // The promise's executor runs at once and puts `resolve` and `reject` in here, so `close` can
    // settle the promise later.
    const system = {} as PromiseWithResolvers<object>;
    mockSystem.mockReturnValue(new Promise((resolve, reject) => Object.assign(system, { resolve, reject })));
    render(
      <ModalWindow label="Dialog" onBack={() => {}}>
        <ModalWindow label="Dialog" onBack={() => {}}>
          <Text>Add a photo</Text>
        </ModalWindow>
      </ModalWindow>,
    );
    const looks = () =>
      screen.getAllByLabelText('Dialog', { includeHiddenElements: true }).map(({ props }) => {
        const { opacity = 1, pointerEvents = 'auto', display = 'flex' } = StyleSheet.flatten(props.style);
        return [opacity, pointerEvents, display, props.accessibilityViewIsModal];
      });

    // Not waiting for `open` lets the test go on while the system screen is up; the `catch` takes
    // the camera row's rejection.
    await act(async () => void open().catch(() => {}));
    // The second tap of a double tap.
    act(reportAppTouch);
    // One entry for each of the two nested dialogs. `display` must stay "flex": they turn
    // invisible and untouchable but remain laid out.
    expect(looks()).toEqual(Array(2).fill([0, 'none', 'flex', false]));
    await act(async () => close(system));
    expect(looks()).toEqual(Array(2).fill([1, 'auto', 'flex', true]));
  });

  // The top edge of a keyboard 300 high: in a window 800 high it lies at 500.
  const screenY = Dimensions.get('window').height - 300;
  const keyboard = (name: string) =>
    act(() => void DeviceEventEmitter.emit(name, { endCoordinates: { screenY } }));

  test('once the keyboard is up, only the topmost dialog brings its field into sight', () => {
    const field = {} as ReturnType<typeof TextInput.State.currentlyFocusedInput>;
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
    render(<KeyboardSpace />);
    const sheet = render(<KeyboardSpace />);
    keyboard('keyboardDidShow');
    // Two spaces are mounted, yet one call is made. After the upper one unmounts, the next event
    // must reach the remaining one, which makes two.
    expect(reveal).toHaveBeenCalledTimes(1);
    sheet.unmount();
    keyboard('keyboardDidShow');
    expect(reveal).toHaveBeenCalledTimes(2);
    jest.mocked(TextInput.State.currentlyFocusedInput).mockRestore();
    keyboard('keyboardDidHide');
  });

  test('a dialog that opens while the keyboard is up stands above it until it is gone', () => {
    keyboard('keyboardDidShow');
    // Already on its way out, as after a form's Submit.
    keyboard('keyboardWillHide');
    render(<KeyboardSpace testID="space" />);
    expect(screen.getByTestId('space')).toHaveStyle({ paddingBottom: 300 });
    keyboard('keyboardDidHide');
    expect(screen.getByTestId('space')).toHaveStyle({ paddingBottom: 0 });
  });
});

test('on Android a window is mounted or changed only to show it', () => {
  const { ModalWindow: AndroidWindow } =
    jest.requireActual<typeof import('./ModalWindow')>('./ModalWindow.tsx');
  const window = (isHidden: boolean) => (
    <AndroidWindow label={`Hidden: ${isHidden}`} isHidden={isHidden} onBack={() => {}}>
      <Text>Booking</Text>
    </AndroidWindow>
  );
  // `onRequestClose` is left out because each render passes a new function, which `toEqual` would
  // count as a change.
  function nativeProps(isHidden: boolean) {
    screen.rerender(window(isHidden));
    const { children, onRequestClose, ...props } = screen.UNSAFE_getByType(Modal).props;
    return props;
  }

  render(window(true));
  expect(screen.toJSON()).toBeNull();
  // The first showing has the `testID` "window-1". Hiding must keep it although the label changes;
  // the two returns give "window-2" and "window-3".
  let shown = nativeProps(false);
  for (let signIns = 0; signIns < 2; signIns++) {
    expect(nativeProps(true)).toEqual(shown);
    const returned = nativeProps(false);
    expect(returned).not.toEqual(shown);
    shown = returned;
  }
});
