import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { apiCall } from '@/data/api/answers';
import { store } from '@/data/store';
import type { GradixDraft } from '@/data/store/gradixPackageReducer';

import { checkOldPost } from '../details/requests';
import { savedPostID, saveAdRequest, type AdNotes } from './saveAdRequest';

/** Saves the listing in progress, new or over its earlier ad; a failure is thrown. */
export async function saveAd(last: AdNotes) {
  const { GradixPackageReducer: draft, loginReducer, localization } = store.getState();
  const { loginUser: user } = loginReducer;
  const { isArabic } = localization;
  const send = (path: string, listing: GradixDraft) =>
    apiClient.post(path, saveAdRequest(listing, last, { user, isArabic }));
  const update = (listing: GradixDraft) => send('api/Post/UpdateAd', listing);

  const isUpdate = savedPostID(draft) != null;
  if (isUpdate) await update(draft);
  else {
    const { error } = await sendOnce(
      `${user?.UserID} ${draft.VinNumber}`,
      () => send('api/Post/SaveAd', draft),
      async () => {
        const { data: arrived, error: failure } = await checkOldPost(draft, user?.UserID);
        if (!arrived?.PostID) return { data: undefined, error: failure };
        // What was changed since then goes into it.
        return apiCall(async () => {
          await update({ ...draft, oldPostObj: arrived });
          return { data: true };
        });
      },
    );
    if (error) throw error;
  }
  return { isUpdate };
}
