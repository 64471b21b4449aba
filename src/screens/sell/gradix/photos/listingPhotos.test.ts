import { uploadFile } from '@/data/media/uploader';
import { store } from '@/data/store';
import { updateGradixDraft } from '@/data/store/gradixListing';

import { listingPhotoRows, listingPhotos } from './listingPhotos';

jest.mock('@/data/media/uploader', () => ({ uploadFile: jest.fn() }));

test('photos of an interrupted listing go on when the user returns to it', async () => {
  let fail = (_: Error) => {};
  jest.mocked(uploadFile).mockImplementation(
    (_, { signal } = {}) =>
      new Promise((_done, refuse) => {
        fail = refuse;
        signal?.addEventListener('abort', () => refuse(new Error('aborted')));
      }),
  );
  store.dispatch(updateGradixDraft({ carPhotos: [] }));
  const { car } = listingPhotos();
  car.add([{ path: 'a' }, { path: 'b' }] as never);
  const first = store.getState().gradixListing;

  store.dispatch(updateGradixDraft({ carPhotos: [] }));
  expect(listingPhotos().car).not.toBe(car);
  fail(new Error('offline'));
  await new Promise(process.nextTick);
  expect(car.rows().map(({ state }) => state)).not.toContain('sending');

  store.dispatch(updateGradixDraft(first));
  expect(listingPhotoRows()).toHaveLength(2);
  await new Promise(process.nextTick);
  expect(car.rows().map(({ state }) => state)).toContain('sending');
});
