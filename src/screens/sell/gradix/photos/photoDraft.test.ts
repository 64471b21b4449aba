/*
 * Checks how a car's photos travel between upload rows and the slots of the draft, and which
 * record of the ad each slot ends up with. The tests lay a few fields over the store's present
 * draft, hand rows to carPhotos and look at the slots. The last test takes its rows from
 * createUploads, so that moving a photo is covered too.
 */
import { createUploads } from '@/data/media/uploads';
import { store } from '@/data/store';
import type { GradixDraft } from '@/data/store/gradixListing';

import { listingOf } from '../listing';
import { carSlots } from '../photoSlots';
import { carPhotos, storedPhotos } from './photoDraft';

const draftOf = (change: Partial<GradixDraft>): GradixDraft => ({
  ...store.getState().gradixListing,
  ...change,
});
const row = (name: string, place?: number, more = {}) => ({
  place,
  stored: { EncryptedName: name, ...more },
});

test('photos keep their tiles on the way into the draft and back', () => {
  const draft = draftOf({ isUsed: true });
  // The row without a place comes after the five tiles, so it lands at index 5 and has type 0
  // instead of null.
  const photos = carPhotos([row('f', 0), row('m', 4), row('x')], draft, listingOf(draft, 1));
  expect(photos.map(({ imageURI, AIImageTypeID }) => [imageURI, AIImageTypeID])).toEqual([
    ['f', null],
    [null, null],
    [null, null],
    [null, null],
    ['m', null],
    ['x', 0],
  ]);
  expect(storedPhotos(photos).map((photo) => photo?.EncryptedName)).toEqual([
    'f',
    undefined,
    undefined,
    undefined,
    'm',
    'x',
  ]);
});

test('an edited AI ad says what each photo shows; the record of its right side stays', () => {
  const AdImages = ['f', 'r'].map((EncryptedName, index) => ({ EncryptedName, AdImageId: index + 1 }));
  const draft = draftOf({ isEdit: true, isAi: true, listedCar: { PostID: 7, AdImages } });
  // Neither new name is in the ad's gallery. The right side, place 1, therefore goes back to
  // record 2, while the front keeps the 8 it came with.
  const rows = [row('new f', 0, { AdImageId: 8 }), row('new r', 1, { AdImageId: 9 })];
  const [front, right] = carPhotos(rows, draft, listingOf(draft, 1));
  expect(front).toMatchObject({ AIImageTypeID: 98, AdImageId: 8 });
  expect(right).toMatchObject({ AIImageTypeID: 103, AdImageId: 2, PostID: 7 });
});

test('a photo of the inspection keeps its record when a newer report has other photos', () => {
  const draft = draftOf({ isEdit: true, listedCar: { PostID: 7, AdImages: [{ EncryptedName: 'new' }] } });
  const inspected = { AdImageId: 2, PostID: 7, IsGradixImage: true };
  const [, right] = carPhotos([row('r', 1, inspected)], draft, listingOf(draft, 1));
  expect(right).toMatchObject(inspected);
});

test("an edited ad's photos change places, its records don't", () => {
  const AdImages = ['f', 'r', 'b'].map((EncryptedName, index) => ({ EncryptedName, AdImageId: index + 1 }));
  const draft = draftOf({ isEdit: true, listedCar: { PostID: 7, AdImages } });
  const uploads = createUploads();
  const sent = () =>
    carPhotos(uploads.rows(), draft, listingOf(draft, 1))
      .filter(({ imageURI }) => imageURI)
      .map(({ imageURI, AdImageId }) => `${imageURI} ${AdImageId}`);
  uploads.restore(storedPhotos(carSlots(draft)), 5);
  // The last photo goes to the front and the others shift by one, while records 1, 2 and 3 stay
  // with their places.
  uploads.move(2, 0);
  expect(sent()).toEqual(['b 1', 'f 2', 'r 3']);
  const [front, , rear] = storedPhotos(carSlots(draft));
  uploads.restore([front, { EncryptedName: 'new r', AdImageId: 9 }, rear], 5);
  uploads.move(1, 2);
  expect(sent()).toEqual(['f 1', 'b 2', 'new r 3']);
  // Here record 2 goes to the front with 'r', so the new photo on the right gets none instead of
  // sharing it.
  uploads.restore([{ EncryptedName: 'new f' }, { EncryptedName: 'r', AdImageId: 2 }], 5);
  uploads.move(0, 1);
  expect(sent()).toEqual(['r 2', 'new f null']);
});
