import type { UnknownAction } from '@reduxjs/toolkit';

import { addToFavourite } from '@/data/api/services/search';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import type { RouteName } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { updateAds, updateFreeZoneAds } from '@/data/store/carResults';
import { updateDealersAds } from '@/data/store/dealershipPage';
import { updateFavouriteHomeData } from '@/data/store/home';
import { updateShowroomAds } from '@/data/store/showroomPage';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { CarAd } from '@/data/types';

type PostID = number | string | null | undefined;

const isPost = (ad: Pick<CarAd, 'PostID'>, postID: PostID) =>
  postID != null && String(ad.PostID) === String(postID);

type ScreenList = { ads?: CarAd[]; replace: (ads?: CarAd[]) => UnknownAction };

/** Where each screen's list lies and how it is replaced. */
function listOfScreen(screenID: number): ScreenList | undefined {
  const { carResults, home, showroomPage, dealershipPage } = store.getState();
  switch (screenID) {
    case STATIC_SCREEN_ID.BUY_SCREEN:
      return { ads: carResults.ads, replace: updateAds };
    case STATIC_SCREEN_ID.FREEZONE:
      return { ads: carResults.freeZoneAds, replace: updateFreeZoneAds };
    case STATIC_SCREEN_ID.HOMEPAGE:
      return { ads: home.homeData?.ads, replace: updateFavouriteHomeData };
    case STATIC_SCREEN_ID.SHOWROOM_SCREEN:
      return { ads: showroomPage.UserAds, replace: updateShowroomAds };
    case STATIC_SCREEN_ID.DEALERSHIP_SCREEN:
      return { ads: dealershipPage.data?.UserAds, replace: updateDealersAds };
    default:
      return undefined;
  }
}

const LISTS = [
  STATIC_SCREEN_ID.BUY_SCREEN,
  STATIC_SCREEN_ID.FREEZONE,
  STATIC_SCREEN_ID.HOMEPAGE,
  STATIC_SCREEN_ID.SHOWROOM_SCREEN,
  STATIC_SCREEN_ID.DEALERSHIP_SCREEN,
];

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
  const isOther = (ad: CarAd) => isPost(ad, postID) && (ad.FavouritePostID != null) !== isFavourite;
  for (const { ads, replace } of LISTS.flatMap((screenID) => listOfScreen(screenID) ?? [])) {
    if (!ads?.some(isOther)) continue;
    store.dispatch(
      replace(ads.map((ad) => (isOther(ad) ? { ...ad, FavouritePostID: isFavourite ? postID : null } : ad))),
    );
  }
}

/** After a sign-out no list shows the former user's hearts. */
export function forgetFavourites() {
  for (const { ads, replace } of LISTS.flatMap((screenID) => listOfScreen(screenID) ?? [])) {
    if (!ads?.some((ad) => ad.FavouritePostID != null)) continue;
    store.dispatch(
      replace(ads.map((ad) => (ad.FavouritePostID == null ? ad : { ...ad, FavouritePostID: null }))),
    );
  }
}

/** Guests sign in first, and nobody marks an ad of their own. */
export const canTurnHeart = ({ CustomerID }: CarAd) =>
  isSignedIn() && String(store.getState().login.loginUser?.UserID) !== String(CustomerID);

/**
 * Toggles a favourite optimistically in every list, and rolls back if the request fails. A guest signs in
 * first and returns to `screenName`. Resolves to true on success.
 */
export async function toggleFavourite(ad: CarAd, screenID: ScreenID, screenName: RouteName) {
  const { PostID, CustomerID } = ad;
  if (!isSignedIn()) return askToSignIn({ name: screenName, screenID });
  const isAllowed = canTurnHeart(ad);
  const isFavourite = ad.FavouritePostID == null;
  if (isAllowed) markEverywhere(PostID, isFavourite);
  const answer = await addToFavourite(PostID, CustomerID, isFavourite);
  if (!isAllowed) return;
  // Again after a success: lists may have been reloaded meanwhile.
  markEverywhere(PostID, answer == null ? !isFavourite : isFavourite);
  showToast(
    answer == null
      ? Strings.SOMETHING_WENT_WRONG
      : isFavourite
        ? Strings.ADD_TO_FAVOURITE
        : Strings.REMOVE_FROM_FAVOURITE,
  );
  return answer != null;
}
