/*
 * Checks the picture list built from photos by their place, the side names beside it, and the test
 * for a complete set.
 */
import { tables } from '@/data/strings';

import { hasRequiredPhotos, photosOfAd } from './imageList';

/**
 * The original name follows the side, as in 'Front.png', because side names are looked up by the
 * tile's file name.
 */
const photo = (side: string) => ({
  EncryptedName: side,
  OriginalName: `${side}.png`,
  ThumbnailName: `t/${side}`,
});
const sides = ['Front', 'Right', 'Rear', 'Left', 'Mileage'].map(photo);
type Photos = Parameters<typeof photosOfAd>[0];
const sentOf = (car: Photos, licence: Photos = []) => photosOfAd(car, licence, tables.english);

// The empty first licence place is dropped, yet 'Back' keeps type 101 from its own place and has
// no order number. The sixth car photo lies past the tiles and gets type 0.
test('licence first, then the car by its tiles, in order', () => {
  const { AdImages: images, ...names } = sentOf([...sides, photo('More')], [undefined, photo('Back')]);
  expect(images.map(({ AIImageTypeID, OrderBy }) => [AIImageTypeID, OrderBy])).toEqual([
    [101, undefined],
    [98, 0],
    [103, 1],
    [99, 2],
    [104, 3],
    [102, 4],
    [0, 5],
  ]);
  expect(images[1]).toEqual({
    icon: null,
    text: 'Front',
    imageURI: 'Front',
    mandatory: true,
    AIImageTypeID: 98,
    AdImagesLog: [],
    EncryptedName: 'Front',
    IsGradixImage: false,
    IsIncluded: false,
    IsPrimaryImage: true,
    OriginalName: 'Front.png',
    ThumbnailName: 't/Front',
    OrderBy: 0,
  });
  // Index 6 is the further photo, after one licence and five sides. Its key is left out
  // altogether, not set to false.
  expect(images[6]).not.toHaveProperty('mandatory');
  expect(names).toMatchObject({
    VehicleReareEncryptedName: 'Rear',
    VehicleIDFrontEncryptedName: null,
    VehicleIDBackEncryptedName: 'Back',
  });
});

test('a moved photo takes the kind of its new tile and stays the side that it shows', () => {
  const [front, ...others] = sides;
  // 'Mileage' moves to place 0 and the others move one on. The list gives it type 98 by place,
  // while the lookup by 'Front.png' still finds 'Front' at place 1.
  const { AdImages, ...names } = sentOf([others[3], front, ...others.slice(0, 3)]);
  expect(AdImages[0]).toMatchObject({ EncryptedName: 'Mileage', AIImageTypeID: 98, IsPrimaryImage: true });
  expect(names).toMatchObject({
    VehicleFrontEncryptedName: 'Front',
    VehicleIMileageEncryptedName: 'Mileage',
  });
});

test('the five sides are needed; further photos replace none', () => {
  const has = (car: Photos) => hasRequiredPhotos(sentOf(car));
  expect(has(sides)).toBe(true);
  // The further photo gets type 0, so it can't stand in for the missing front.
  expect(has([undefined, ...sides.slice(1), photo('More')])).toBe(false);
});
