/*
 * Marks ad 2 as a favourite while the home page request is being answered with an older state, in
 * which it has no heart. After the refresh the store must still hold the mark.
 */
import { serve } from '@/testing/fakeServer';

import { store } from '@/data/store';
import { markEverywhere } from '@/data/utils/favourites';
import { settled } from '@/testing/settled';

import { refreshHome } from './refresh';

test('a heart that turns while the page is refreshed stays turned', async () => {
  serve((path) => {
    if (path.includes('GetHomePageData')) markEverywhere(2, true);
    return { body: { ads: [{ PostID: 1 }, { PostID: 2, FavouritePostID: null }] } };
  });
  void refreshHome();
  await settled();
  const hearts = store.getState().home.homeData?.ads?.map(({ FavouritePostID }) => FavouritePostID ?? null);
  expect(hearts).toEqual([null, 2]);
});
