/*
 * Checks how chosen photos are limited, scaled down and reported, with the picker, the toast and
 * the image library replaced by mocks. The image mock reads a picture's size from its path and
 * writes the new size into the result, so the expected paths show the scaling.
 */
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { choosePhotos } from '@/platform/filePicker';

import { chooseFiles } from './choose';
import { roomOf } from './photoSlots';
import type { UploadRow } from './uploads';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/filePicker', () => ({ choosePhotos: jest.fn() }));

/** The most photos that were decoded at the same time. */
const mockDecoded = { now: 0, most: 0 };
// A photo's path is its size, "4000x3000".
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(path: string) {
      // "broken" or "unscaled.jpg" gives NaN as the width, which makes renderAsync throw like an
      // unreadable picture.
      let [width, height] = path.split('x').map(Number);
      // Counted up here and down in release, so two photos open at once would raise most to 2.
      mockDecoded.most = Math.max(mockDecoded.most, ++mockDecoded.now);
      return {
        resize(to: { width?: number; height?: number }) {
          // One side is given and the other follows: 8000x6000 with a width of 2000 has the scale
          // 0.25 and becomes 2000x1500.
          const scale = to.width ? to.width / width : to.height! / height;
          [width, height] = [width * scale, height * scale];
        },
        async renderAsync() {
          if (!width) throw new Error('Not readable');
          const size = `${width}x${height}`;
          const saveAsync = async ({ format }: { format: string }) => ({ uri: `${size}.${format}` });
          return { width, height, saveAsync, release() {} };
        },
        release: () => mockDecoded.now--,
      };
    },
  },
}));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    path: '100x100',
    mime: 'image/png',
    name: `${index}.png`,
  }));
/**
 * Flattens the arguments of all calls into one list of messages.
 */
const toasts = () => jest.mocked(showToast).mock.calls.flat();
// Clears the recorded calls, but neither mocked results nor mockDecoded.
beforeEach(() => jest.clearAllMocks());

test.each([
  [3, 3, []],
  [4, 3, ['عدد الصور التي يمكنك إضافتها بعد: 3']],
])('%i pictures where %i are allowed', async (chosen, room, expected) => {
  jest.mocked(choosePhotos).mockResolvedValue(photos(chosen));
  expect(await chooseFiles('gallery', room)).toEqual(expected.length ? null : photos(chosen));
  expect(toasts()).toEqual(expected);
});

test('photos become JPEG of at most 2000 px, one at a time; an unreadable one costs no other', async () => {
  // Both "broken" and IMG_2 must drop out. The photo at "unscaled.jpg" can't be scaled either, but
  // is kept because its path and its type both say JPEG.
  jest.mocked(choosePhotos).mockResolvedValue([
    { path: '8000x6000', mime: 'image/heic', name: 'IMG_1.HEIC', size: 30e6 },
    { path: 'broken', mime: 'image/jpeg', name: 'broken.jpg' },
    { path: 'unscaled.jpg', mime: 'image/jpeg', name: 'as-it-is.jpg' },
    { path: 'unscaled.jpeg', mime: 'image/heic', name: 'IMG_2.HEIC' },
    { path: '3000x4000', mime: 'image/jpeg', name: 'upright.jpeg' },
    { path: '800x600', mime: 'image/heic', name: 'small' },
    { path: '512x512', mime: 'image/png', name: 'logo.png' },
  ]);
  expect(await chooseFiles('gallery', 30)).toEqual([
    { path: '2000x1500.jpeg', mime: 'image/jpeg', name: 'IMG_1.jpg' },
    { path: 'unscaled.jpg', mime: 'image/jpeg', name: 'as-it-is.jpg' },
    { path: '1500x2000.jpeg', mime: 'image/jpeg', name: 'upright.jpeg' },
    { path: '800x600.jpeg', mime: 'image/jpeg', name: 'small.jpg' },
    { path: '512x512', mime: 'image/png', name: 'logo.png' },
  ]);
  expect(mockDecoded).toEqual({ now: 0, most: 1 });
  // Two lost pictures cause a single toast.
  expect(toasts()).toEqual([Strings.NOT_A_PICTURE]);
});

// The limit is 30 in all, so 9 photos leave 21. A side holds one photo, and replacing it needs no
// free room.
test.each([
  ['further photos', {}, 9, 21],
  ['a side', { place: 1 }, 9, 1],
  ['a side where all are taken', { place: 1 }, 30, 0],
  ['another photo of a side', { place: 1, photo: {} as UploadRow }, 30, 1],
])('room for %s', (_, slot, count, room) => expect(roomOf(slot, count)).toBe(room));

test('a closed gallery says nothing, a broken one tells', async () => {
  jest.mocked(choosePhotos).mockResolvedValueOnce(null);
  expect(await chooseFiles('gallery')).toBeNull();
  expect(toasts()).toEqual([]);
  jest.mocked(choosePhotos).mockRejectedValueOnce(new Error('No access'));
  expect(await chooseFiles('gallery')).toBeNull();
  expect(toasts()).toHaveLength(1);
});
