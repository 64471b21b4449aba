/*
 * Runs editAd against a fake server as user 2 and checks which way it goes: a foreign or refused
 * ad calls showOther, an own one starts a listing in edit mode.
 */
import { serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';

import { editAd } from './editAd';

jest.spyOn(console, 'warn').mockImplementation(() => {});

test.each([
  ["another seller's ad is shown, not edited", { body: { post: { PostID: 7, CustomerID: 3 } } }, 1],
  ['so is one that the server keeps back', { status: 403, body: {} }, 1],
  ["the user's own is edited", { body: { post: { PostID: 7, CustomerID: 2 } } }, 0],
])('%s', async (_, answer, times) => {
  store.dispatch(setLoginUser({ UserID: 2 }));
  serve(() => answer);
  const showOther = jest.fn();
  await editAd(7, { showOther });
  expect(showOther).toHaveBeenCalledTimes(times);
  // The store is shared by the rows and a refused edit leaves it untouched, so the row that sets
  // isEdit has to come last.
  expect(store.getState().gradixListing.isEdit).toBe(!times);
});
