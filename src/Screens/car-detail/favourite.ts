import { STATIC_SCREEN_ID } from '@/data/constants';
import { store } from '@/data/store';
import type { CarAd } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

/** Turns a heart of the page at once, and back if the server does not follow. */
export async function turnHeart(ad: CarAd, ownerID: number | undefined, draw: (mark: number | null) => void) {
  const before = ad.FavouritePostID ?? null;
  const user = store.getState().loginReducer.loginUser;
  const isAllowed = Boolean(user?.access_token) && String(user?.UserID) !== String(ownerID);
  if (isAllowed) draw(before == null ? ad.PostID : null);
  const isDone = await toggleFavourite(
    { ...ad, CustomerID: ownerID },
    STATIC_SCREEN_ID.VIEW_CAR_DETAIL,
    'ViewCarDetail',
  );
  if (isAllowed && !isDone) draw(before);
  return isDone;
}
