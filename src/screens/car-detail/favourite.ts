import { STATIC_SCREEN_ID } from '@/data/constants';
import type { CarAd } from '@/data/types';
import { canTurnHeart, countTurnedHearts, toggleFavourite, withHeartSince } from '@/data/utils/favourites';

/** Toggles a favourite optimistically, and rolls back if the request fails. */
export async function turnHeart(ad: CarAd, ownerID: number | undefined, draw: (mark: number | null) => void) {
  const owned = { ...ad, CustomerID: ownerID };
  const isAllowed = canTurnHeart(owned);
  const hearts = countTurnedHearts();
  if (isAllowed) draw(ad.FavouritePostID == null ? ad.PostID : null);
  const isDone = await toggleFavourite(owned, STATIC_SCREEN_ID.VIEW_CAR_DETAIL, 'ViewCarDetail');
  // Again after a success: the page may have reloaded meanwhile. Another tap may have followed too.
  if (isAllowed) draw(withHeartSince(hearts, ad).FavouritePostID ?? null);
  return isDone;
}
