import { addToFavourite } from '@/data/api/services/search';
import type { ScreenID } from '@/data/constants/ids';
import type { RouteName } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { updateAds, updateFreeZoneAds } from '@/data/store/carResults';
import { updateDealershipAds } from '@/data/store/dealershipPage';
import { updateHomeAds } from '@/data/store/home';
import { updateShowroomAds } from '@/data/store/showroomPage';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { CarAd } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

type PostID = number | string | null | undefined;

/** A number and its text are the same ID. */
export const isPost = (ad: Pick<CarAd, 'PostID'>, postID: PostID) =>
  postID != null && String(ad.PostID) === String(postID);

/** Changes an ad in every list that can show it. */
export function changeAds(isMeant: (ad: CarAd) => boolean, changes: Partial<CarAd>) {
  const { carResults, home, showroomPage, dealershipPage } = store.getState();
  const lists = [
    { ads: carResults.ads, replace: updateAds },
    { ads: carResults.freeZoneAds, replace: updateFreeZoneAds },
    { ads: home.homeData?.ads, replace: updateHomeAds },
    { ads: showroomPage.UserAds, replace: updateShowroomAds },
    { ads: dealershipPage.data?.UserAds, replace: updateDealershipAds },
  ];
  for (const { ads, replace } of lists) {
    if (!ads?.some(isMeant)) continue;
    store.dispatch(replace(ads.map((ad) => (isMeant(ad) ? { ...ad, ...changes } : ad))));
  }
}

/** All favourite toggles since the start, oldest first. */
const turns: { postID: number; isFavourite: boolean }[] = [];

export const countTurnedHearts = () => turns.length;

/**
 * Applies to a response's ad the favourite toggles made since its request, when there were `count` of them.
 */
export function withHeartSince<Ad extends Pick<CarAd, 'PostID' | 'FavouritePostID'>>(
  count: number,
  ad: Ad,
): Ad {
  const turn = turns.findLast(({ postID }, index) => index >= count && isPost(ad, postID));
  return turn ? { ...ad, FavouritePostID: turn.isFavourite ? ad.PostID : null } : ad;
}

/** Updates the ad's heart in every list that can show it. */
export function markEverywhere(postID: number, isFavourite: boolean) {
  turns.push({ postID, isFavourite });
  changeAds((ad) => isPost(ad, postID) && (ad.FavouritePostID != null) !== isFavourite, {
    FavouritePostID: isFavourite ? postID : null,
  });
}

/** After a sign-out no list shows the former user's hearts. */
export const forgetFavourites = () =>
  changeAds((ad) => ad.FavouritePostID != null, { FavouritePostID: null });

/** Guests sign in first, and nobody marks an ad of their own. */
export const canTurnHeart = ({ CustomerID }: CarAd) =>
  isSignedIn() && String(store.getState().login.loginUser?.UserID) !== String(CustomerID);

/** The ads whose heart is being turned: how many taps have no answer yet, and what is saved so far. */
const tapped = new Map<number, { waiting: number; isSaved: boolean }>();
onUserLeft(() => tapped.clear());

/**
 * Toggles a favourite optimistically in every list, and rolls back if the request fails. A guest signs in
 * first and returns to `screenName`. Resolves to true on success.
 */
export async function toggleFavourite(ad: CarAd, screenID: ScreenID, screenName: RouteName) {
  const { PostID, CustomerID } = ad;
  if (!isSignedIn()) return askToSignIn({ name: screenName, screenID });
  const isFavourite = ad.FavouritePostID == null;
  if (!canTurnHeart(ad)) return void (await addToFavourite(PostID, CustomerID, isFavourite));

  const heart = tapped.get(PostID) ?? { waiting: 0, isSaved: !isFavourite };
  tapped.set(PostID, heart);
  heart.waiting += 1;
  markEverywhere(PostID, isFavourite);
  const answer = await addToFavourite(PostID, CustomerID, isFavourite);
  heart.waiting -= 1;
  if (answer != null) heart.isSaved = isFavourite;
  if (!heart.waiting) {
    tapped.delete(PostID);
    // Again after a success: lists may have been reloaded meanwhile.
    markEverywhere(PostID, heart.isSaved);
  }
  showToast(
    answer == null
      ? Strings.SOMETHING_WENT_WRONG
      : isFavourite
        ? Strings.ADD_TO_FAVOURITE
        : Strings.REMOVE_FROM_FAVOURITE,
  );
  return answer != null;
}
