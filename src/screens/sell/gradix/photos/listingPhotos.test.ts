/*
 * Checks that uploads stay with the listing they were started for while another page or listing
 * covers it. The uploader is mocked with promises that the tests settle by hand, so a photo can
 * fail or arrive at a chosen moment. takeDrafts sets the step's state aside and returnDrafts
 * brings it back under the same key; the order of these calls and the settling is what each test
 * is about.
 */
import { uploadFile } from '@/data/media/uploader';
import { returnDrafts, takeDrafts } from '@/data/navigation/drafts';
import { store } from '@/data/store';
import { clearGradixDraft, beginListing, updateGradixDraft } from '@/data/store/gradixListing';
import { settled } from '@/testing/settled';

import { listingPhotoRows, listingPhotos } from './listingPhotos';

jest.mock('@/data/media/uploader', () => ({ uploadFile: jest.fn() }));

test('photos of an interrupted listing go on when the user returns to it', async () => {
  let fail = (_: Error) => {};
  jest.mocked(uploadFile).mockImplementation(
    (_, { signal } = {}) =>
      new Promise((_done, refuse) => {
        // Each upload overwrites this, so fail rejects the one started last.
        fail = refuse;
        signal?.addEventListener('abort', () => refuse(new Error('aborted')));
      }),
  );
  store.dispatch(updateGradixDraft({ carPhotos: [] }));
  const { car } = listingPhotos();
  car.add([{ path: 'a' }, { path: 'b' }] as never);
  takeDrafts()('photos step');

  store.dispatch(updateGradixDraft({ carPhotos: [] }));
  expect(listingPhotos().car).not.toBe(car);
  fail(new Error('offline'));
  // Gives the handlers of the rejected upload time to run before the rows are read.
  await new Promise(process.nextTick);
  expect(car.rows().map(({ state }) => state)).not.toContain('sending');

  returnDrafts([{ key: 'photos step' }]);
  expect(listingPhotoRows()).toHaveLength(2);
  await new Promise(process.nextTick);
  // The failed upload starts again on return, without any call to the rows by the test.
  expect(car.rows().map(({ state }) => state)).toContain('sending');
});

test.each([
  ['by a page', () => {}],
  [
    'by another listing',
    () => {
      store.dispatch(clearGradixDraft());
      store.dispatch(beginListing({ vin: 'OTHER', reportNo: '2' }));
    },
  ],
])('photos that arrive while their listing is covered %s belong to it', async (_, begin) => {
  // Keeps the resolvers in the order in which the uploads began, so arrive[0] finishes photo a and
  // arrive[1] photo b.
  const arrive: ((photo: never) => void)[] = [];
  jest.mocked(uploadFile).mockImplementation(() => new Promise((done) => arrive.push(done)));
  store.dispatch(clearGradixDraft());
  store.dispatch(beginListing({ vin: 'FIRST', reportNo: '1' }));
  listingPhotos().car.add([{ path: 'a' }, { path: 'b' }] as never);
  takeDrafts()('photos step');
  arrive[0]({ EncryptedName: 'a' } as never);
  await settled();
  // The cover comes between the two arrivals: a is already in the draft, while b arrives with
  // another draft possibly in the store.
  begin();
  arrive[1]({ EncryptedName: 'b' } as never);
  await settled();

  returnDrafts([{ key: 'photos step' }]);
  const { vin, carPhotos } = store.getState().gradixListing;
  // The VIN shows that the first listing's draft is back, even after beginListing had put 'OTHER'
  // in its place.
  expect([vin, listingPhotoRows().length]).toEqual(['FIRST', 2]);
  expect(carPhotos?.flatMap(({ imageURI }) => imageURI ?? [])).toEqual(['a', 'b']);
});
