import { serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';

import { editAd } from './editAd';

test.each([
  ["another seller's ad is shown, not edited", 3, 1],
  ["the user's own is edited", 2, 0],
])('%s', async (_, CustomerID, times) => {
  store.dispatch(setLoginUser({ UserID: 2 }));
  serve(() => ({ body: { post: { PostID: 7, CustomerID } } }));
  const showOther = jest.fn();
  await editAd(7, { showOther });
  expect(showOther).toHaveBeenCalledTimes(times);
  expect(store.getState().gradixListing.isPostEdit).toBe(!times);
});
