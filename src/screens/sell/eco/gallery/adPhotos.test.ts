/*
 * Checks that an ad's uploads come back after another ad has replaced them. The mocked upload
 * never finishes and fails only when aborted, so the first photo must be seen sending again.
 */
import { uploadFile } from '@/data/media/uploader';
import { returnDrafts, takeDrafts } from '@/data/navigation/drafts';
import { settled } from '@/testing/settled';

import { adPhotoRows, adPhotos, forgetPhotos } from './adPhotos';

jest.mock('@/data/media/uploader', () => ({ uploadFile: jest.fn() }));

test('an ad in progress has its own photos again behind one that was begun over it', async () => {
  jest
    .mocked(uploadFile)
    .mockImplementation(
      (_, { signal } = {}) =>
        new Promise((_done, refuse) => signal?.addEventListener('abort', () => refuse(new Error('aborted')))),
    );
  adPhotos().car.add([{ path: 'first' }] as never);
  // Must come before `forgetPhotos()`, since the draft remembers the set that is current when it
  // is taken.
  takeDrafts()('the first');
  forgetPhotos();
  adPhotos().car.add([{ path: 'other' }] as never);
  await settled();
  returnDrafts([{ key: 'the first' }]);
  await settled();
  expect(adPhotoRows()).toMatchObject([{ uri: 'first', state: 'sending' }]);
});
