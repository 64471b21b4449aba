/*
 * Checks that banner entries stay out of the photo count, that turning wraps at both ends, and
 * that a zero count keeps the position.
 */
import { photoCount, turned } from './pictures';

test('banners are no photos, and a gallery without photos stands still', () => {
  const photos = Array.from({ length: 5 }, (_, index) => ({ EncryptedName: `${index}.jpg` }));
  const banner = { MobileSliderImageEn: 'b.jpg' };
  const count = photoCount([...photos, banner, banner]);
  expect([turned(4, 1, count), turned(0, -1, count), turned(2, 1, count)]).toEqual([0, 4, 3]);
  expect(turned(0, 1, photoCount([banner]))).toBe(0);
});
