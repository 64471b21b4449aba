/*
 * Runs saveAd against a fake server and checks which requests go out once an answer has been lost.
 * `begin` fills the shared store, `serve` decides the replies, and the saves then read the draft
 * from that store. Each test uses its own VIN, because saveAd puts the VIN into the key it gives
 * to sendOnce.
 */
import { paths, requests, serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { clearGradixDraft, beginListing, updateGradixDraft } from '@/data/store/gradixListing';
import { setLoginUser } from '@/data/store/login';
import { emptyCar, type ListingForm } from '@/data/vehicle/carForm';

import { saveAd } from './saveAd';

jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * Turns the error that saveAd throws into false, so that a failed save can be asserted like a
 * successful one.
 */
const save = (notes: string) =>
  saveAd({ notes, phoneNumber: '+962', isDraftPost: false }).then(
    () => true,
    () => false,
  );
/**
 * Keeps the last segment of a path without its query, so 'api/Post/SaveAd' becomes 'SaveAd'.
 */
const sent = () => paths().map((path) => path.replace(/^.*\/|\?.*/g, ''));

function begin(vin: string) {
  store.dispatch(clearGradixDraft());
  store.dispatch(setLoginUser({ UserID: 2 }));
  store.dispatch(beginListing({ vin }));
  const value = { ...emptyCar({}), offeredColors: [] } as unknown as ListingForm;
  store.dispatch(updateGradixDraft({ carDetails: value }));
}

test('after a lost answer the ad that arrived gets what was entered since', async () => {
  begin('LOST');
  let isLost = true;
  serve((path) => {
    if (path.includes('checkOldPost')) return { body: { PostID: 70 } };
    return isLost ? 'offline' : { body: {} };
  });
  expect(await save('first')).toBe(false);
  isLost = false;
  expect(await save('second')).toBe(true);
  // Two saves make one SaveAd: the second text travels as an update of ad 70, which checkOldPost
  // had found.
  expect(sent()).toEqual(['SaveAd', 'checkOldPost', 'UpdateAd']);
  expect(requests[2].body).toMatchObject({ PostID: 70, Description: 'second' });
});

test('a listing that is begun anew does not overwrite the ad of a lost answer unasked', async () => {
  begin('AGAIN');
  serve((path) => (path.includes('checkOldPost') ? { body: { PostID: 71 } } : 'offline'));
  await save('first');
  begin('AGAIN');
  // The key depends on the VIN alone, while the form ID also has the listing number. The earlier
  // ad is therefore reported through `isEarlier`, and no UpdateAd follows.
  expect((await saveAd({ notes: 'second', phoneNumber: '+962', isDraftPost: false })).isEarlier).toBe(true);
  expect(sent()).toEqual(['SaveAd', 'checkOldPost']);
});
