/*
 * Sends the user's changes to own ads, favourites, models and the account. Every action passes its
 * request to `done`, whose boolean decides whether the store is touched, so a refused change needs
 * no rollback. A sold mark or a removed heart is also carried to ad lists outside the profile.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient, type ApiAnswer } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { store } from '@/data/store';
import {
  activateUserAd,
  deleteDealerModel,
  deleteInterestedModel,
  deleteUserAd,
  deleteUserAdPermanent,
  removeAdFromFavourite,
  updateOwnAd,
} from '@/data/store/ownProfile';
import { Strings, type StringKey } from '@/data/strings';
import { showToast } from '@/data/toast';
import { onUserLeft } from '@/data/userLeft';
import { changeAds, isPost, markEverywhere } from '@/data/utils/favourites';

import { turnFavourite } from './search';

// Actions on own ads. Each shows its result to the user, updates the profile in the store and resolves to
// true on success.

const userID = () => store.getState().login.loginUser?.UserID;

/**
 * Success means a truthy answer: false, 0 or an empty body shows the error toast and gives false.
 * An action whose endpoint may answer without a body has to supply a value itself, as `saveTrim`
 * does.
 */
async function done(name: string, text: StringKey, request: () => Promise<ApiAnswer>) {
  const answer = await answerOrNothing(name, request);
  showToast(answer ? Strings[text] : Strings.SOMETHING_WENT_WRONG);
  return !!answer;
}

/**
 * Returns a function rather than a running request, because `done` is the one to start it.
 */
const changePublishing = (PostID: number, isActive: boolean) => () =>
  apiClient.get(withQuery('api/Post/ChangePostPublishStatus', { PostID, isActive, CustomerID: userID() }));

export async function markAdSold(PostID: number) {
  const isSold = await done('markAdSold', 'AD_MARKED_SOLD', changePublishing(PostID, false));
  if (isSold) {
    // Only `IsActive` changes; the ad keeps its `StatusID` and with it its place in the profile.
    store.dispatch(updateOwnAd({ PostID, obj: { IsActive: false } }));
    changeAds((ad) => isPost(ad, PostID), { IsActive: false });
  }
  return isSold;
}

/** The ad waits for approval again. */
export async function republishAd(PostID: number) {
  const text = 'AD_REPUBLISHED_ADMIN_APPROVAL';
  const isSent = await done('republishAd', text, changePublishing(PostID, true));
  if (isSent) store.dispatch(activateUserAd(PostID));
  return isSent;
}

/** Moves the ad to the deleted ads; one that is there already is deleted permanently. */
export async function deleteOwnAd(PostID: number, isPermanent: boolean) {
  const isDeleted = await done('deleteOwnAd', 'AD_DELETED_SUCCESSFULLY', () =>
    apiClient.post('api/Post/DeleteAd', {
      DeleteNote: null,
      ModifiedBy: userID(),
      PostID,
      StatusID: isPermanent ? 18 : 19,
    }),
  );
  // The flag that chose the status must also choose the store action: 19 goes with keeping the ad
  // as a deleted one, 18 with taking it out of the list.
  if (isDeleted) store.dispatch(isPermanent ? deleteUserAdPermanent(PostID) : deleteUserAd(PostID));
  return isDeleted;
}

/** Changes the trim line of an own ad. */
export async function saveTrim(PostID: number, trim: string) {
  // The whole ad is posted, so it must be in the loaded profile. Otherwise the result is false
  // without a request or a toast.
  const ad = store.getState().ownProfile.data?.UserAds?.find((own) => own.PostID === PostID);
  if (!ad) return false;
  const obj = { ...ad, PriceTitleEN: trim, PriceTitleAR: trim };
  const isSaved = await done('saveTrim', 'AD_UPDATED_SUCCESSFULLY', async () => {
    const answer = await apiClient.post('api/Post/UpdatePriceTitle', obj);
    // A successful response counts even without a body.
    return { ...answer, data: true };
  });
  // Only the two titles are written back. `obj` is a copy from before the request, and storing all
  // of it would undo changes made to the ad meanwhile.
  if (isSaved) store.dispatch(updateOwnAd({ PostID, obj: { PriceTitleEN: trim, PriceTitleAR: trim } }));
  return isSaved;
}

/**
 * Ads whose removal is still under way. It is emptied when the user leaves, so that the next
 * user's tap on the same ad is not ignored.
 */
const leaving = new Set<number>();
onUserLeft(() => leaving.clear());

export async function removeFavourite(PostID: number) {
  // Each request toggles the favourite: a second one would bring the ad back.
  if (leaving.has(PostID)) return false;
  leaving.add(PostID);
  const isRemoved = await done('removeFavourite', 'REMOVE_FROM_FAVOURITE', () =>
    turnFavourite(PostID, userID(), false),
  );
  // Released before the result is checked, so that a failed removal can be tried again.
  leaving.delete(PostID);
  if (!isRemoved) return false;
  store.dispatch(removeAdFromFavourite(PostID));
  markEverywhere(PostID, false);
  return true;
}

/**
 * Takes the id of the dealer's model entry, not a `PostID`; the entry leaves the store only after
 * the server has deleted it.
 */
export async function removeDealerModel(id: number) {
  const isDeleted = await done('removeDealerModel', 'MODEL_DELETED_SUCCESSFULLY', () =>
    apiClient.delete(withQuery('api/Account/DeleteDealerModel', { DealerModelId: id })),
  );
  if (isDeleted) store.dispatch(deleteDealerModel(id));
  return isDeleted;
}

export async function removeInterestedModel(id: number) {
  const isDeleted = await done('removeInterestedModel', 'INTERESTED_CAR_DELETED', () =>
    apiClient.delete(withQuery('api/Account/DeleteBiddingCar', { BiddingCarID: id })),
  );
  if (isDeleted) store.dispatch(deleteInterestedModel(id));
  return isDeleted;
}

/**
 * Unlike the other actions, this one dispatches nothing on success; the caller gets only the
 * boolean. The user is named both as the account to delete and as the one who asks for it.
 */
export const deleteAccount = () =>
  done('deleteAccount', 'ACCOUNT_DELETED_SUCCESSFULLY', () =>
    apiClient.delete(withQuery('api/Admin/DeleteUser', { UserID: userID(), ModifiedBy: userID() })),
  );
