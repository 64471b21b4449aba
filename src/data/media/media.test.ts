import { CustomToast } from '@/data/toast';
import { choosePhotos } from '@/platform/filePicker';

import { chooseFiles } from './choose';
import { roomOf } from './photoSlots';
import type { UploadRow } from './uploads';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));
jest.mock('@/platform/filePicker', () => ({ choosePhotos: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    path: `${index}`,
    mime: 'image/png',
    name: `${index}.png`,
  }));
const toasts = () => jest.mocked(CustomToast).mock.calls.flat();
beforeEach(() => jest.clearAllMocks());

test.each([
  [3, 3, []],
  [4, 3, ['يمكنك اختيار (3) صور إضافية للرفع']],
])('%i pictures where %i are allowed', async (chosen, room, expected) => {
  jest.mocked(choosePhotos).mockResolvedValue(photos(chosen));
  expect(await chooseFiles('gallery', room)).toEqual(expected.length ? null : photos(chosen));
  expect(toasts()).toEqual(expected);
});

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
