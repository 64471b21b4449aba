/*
 * Tests the upload sheet through the time between choosing photos and receiving them. The mocked
 * picker returns a promise that stays open until a test calls `finish`, which makes the waiting
 * state last as long as needed. Every test starts with a gallery choice already under way, made in
 * `beforeEach`, with `PickerCover` rendered beside the sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PickerCover } from '@/components/feedback/PickerCover';
import { Strings } from '@/data/strings';
import { reportAppTouch } from '@/platform/systemScreen';

import { ImageUploadSheet } from './ImageUploadSheet';

const mockPicker = jest.fn();
// The arrow function looks `mockPicker` up only when called, because Jest moves `jest.mock` above
// the variable's declaration.
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: () => mockPicker() }));
jest.mock('@/platform/shrinkPhoto', () => ({ shrinkPhoto: async (photo: object) => photo }));

describe('while an iPhone copies the chosen photos', () => {
  const [onChoose, onClose] = [jest.fn(), jest.fn()];
  // Resolves the latest picker promise; each new choice overwrites it.
  let finish: (answer: object) => void;
  const isWaiting = () => !!screen.queryByLabelText(Strings.PLEASE_WAIT);
  const gallery = () => screen.getByRole('button', { name: Strings.UPLOAD_FROM_GALLERY });
  const choose = () => act(async () => void fireEvent.press(gallery()));
  const copied = () => act(async () => finish({ assets: [{ uri: 'a.jpg' }] }));
  // Reports a touch on the app as if five seconds had passed, without really waiting.
  function touchLater() {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
    act(reportAppTouch);
    clock.mockRestore();
  }

  beforeEach(async () => {
    jest.clearAllMocks();
    mockPicker.mockImplementation(() => new Promise((resolve) => (finish = resolve)));
    render(
      <>
        <PickerCover />
        <ImageUploadSheet isVisible onClose={onClose} onChoose={onChoose} />
      </>,
    );
    await choose();
  });

  test('the page says so, and the sheet once it is back; nothing can be chosen twice', async () => {
    expect(isWaiting()).toBe(true);
    touchLater();
    expect(isWaiting()).toBe(true);
    expect(gallery()).toBeDisabled();
    await copied();
    expect(isWaiting()).toBe(false);
    expect(onChoose).toHaveBeenCalledTimes(1);
  });

  test('the sheet can be closed: the photos are dropped, and others can be chosen', async () => {
    touchLater();
    fireEvent.press(screen.getByLabelText(Strings.CLOSE));
    expect(onClose).toHaveBeenCalledTimes(1);
    // The late answer belongs to a choice that closing has dropped.
    await copied();
    expect(onChoose).not.toHaveBeenCalled();
    await choose();
    await copied();
    expect(onChoose).toHaveBeenCalledTimes(1);
  });

  test('photos that are dropped leave the next gallery in front when their copies are done', async () => {
    // Kept aside, because the second choice replaces `finish`.
    const finishFirst = finish;
    touchLater();
    fireEvent.press(screen.getByLabelText(Strings.CLOSE));
    await choose();
    await act(async () => finishFirst({ assets: [{ uri: 'a.jpg' }] }));
    // The first answer must not bring the sheet back while the second gallery is open.
    expect(screen.queryByLabelText(Strings.CLOSE)).toBeNull();
    expect(isWaiting()).toBe(true);
    await copied();
    expect(isWaiting()).toBe(false);
  });
});
