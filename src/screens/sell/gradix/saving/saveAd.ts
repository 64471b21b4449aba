import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { apiCall } from '@/data/api/answers';
import { store } from '@/data/store';
import type { GradixDraft } from '@/data/store/gradixListing';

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
    const { error } = await sendOnce<{ draft: GradixDraft; last: AdNotes }, GradixDraft['oldPostObj'] | null>(
      {
        key: `${user?.UserID} ${draft.VinNumber}`,
        body: { draft, last },
        send: () => send('api/Post/SaveAd', draft),
        async find() {
          const { data, error: failure } = await checkOldPost(draft, user?.UserID);
          return data?.PostID ? { data, error: null } : { data: undefined, error: failure };
        },
        change: (oldPostObj) => apiCall(() => update({ ...draft, oldPostObj: oldPostObj! })),
      },
    );
    if (error) throw error;
  }
  return { isUpdate };
}
