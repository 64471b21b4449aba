import { STATIC_SCREEN_ID } from '@/data/constants';
import type { CarAd } from '@/data/types';
import { canTurnHeart, toggleFavourite } from '@/data/utils/favourites';

/** Toggles a favourite optimistically, and rolls back if the request fails. */
export async function turnHeart(ad: CarAd, ownerID: number | undefined, draw: (mark: number | null) => void) {
  const before = ad.FavouritePostID ?? null;
  const owned = { ...ad, CustomerID: ownerID };
  const isAllowed = canTurnHeart(owned);
  const after = before == null ? ad.PostID : null;
  if (isAllowed) draw(after);
  const isDone = await toggleFavourite(owned, STATIC_SCREEN_ID.VIEW_CAR_DETAIL, 'ViewCarDetail');
  // Set again after a success too: the page may have reloaded meanwhile.
  if (isAllowed) draw(isDone ? after : before);
  return isDone;
}
