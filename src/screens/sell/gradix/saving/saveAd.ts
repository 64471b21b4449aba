import { apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { store } from '@/data/store';
import { setFormerAd, type GradixDraft } from '@/data/store/gradixListing';
import type { PostRecord } from '@/data/types';

import { checkOldPost } from '../details/requests';
import { saveAdRequest, savedPostID, type AdNotes } from './saveAdRequest';

/** The user's own earlier ad of the car. */
export async function findEarlierAd(draft: GradixDraft) {
  const UserID = store.getState().login.loginUser?.UserID;
  const { data, error } = await checkOldPost(draft, UserID);
  return { data: data?.PostID ? data : undefined, error };
}

/** Saves the listing in progress, new or over its earlier ad; a failure is thrown. */
export async function saveAd(last: AdNotes) {
  const { gradixListing: draft, login, localization } = store.getState();
  const { loginUser: user } = login;
  const { isArabic } = localization;
  const save = (path: string, listing: GradixDraft) =>
    apiClient.post(path, saveAdRequest(listing, last, { user, isArabic }));
  const update = (listing: GradixDraft) => save('api/Post/UpdateAd', listing);

  const PostID = savedPostID(draft);
  const isUpdate = PostID != null;
  const body = { draft, last };
  const { error, isEarlier } = isUpdate
    ? await sendOnce({ key: `ad ${PostID}`, body, send: () => update(draft) })
    : await sendOnce<typeof body, PostRecord | null>({
        key: `ad of ${draft.vin}`,
        formID: `listing ${draft.listingNumber} of ${draft.vin}`,
        body,
        send: () => save('api/Post/SaveAd', draft),
        find: () => findEarlierAd(draft),
        change: (formerAd) => apiCall(() => update({ ...draft, formerAd })),
      });
  if (error) throw error;
  return { isUpdate, isEarlier };
}

/** For a user who stays in the steps after the ad was saved: the button then offers to update it. */
export async function noteSavedAd() {
  const { gradixListing: draft } = store.getState();
  if (!draft.carDetails || savedPostID(draft) != null) return;
  const { data } = await findEarlierAd(draft);
  if (data && store.getState().gradixListing.listedCar === draft.listedCar) store.dispatch(setFormerAd(data));
}
