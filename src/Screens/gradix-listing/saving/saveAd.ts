import { apiClient } from '@/data/api/clients';
import { store } from '@/data/store';

import { savedPostID, saveAdRequest, type AdNotes } from './saveAdRequest';

/** Saves the listing in progress, new or over its earlier ad; a failure is thrown. */
export async function saveAd(last: AdNotes) {
  const { GradixPackageReducer: draft, loginReducer, localization } = store.getState();
  const isUpdate = savedPostID(draft) != null;
  const body = saveAdRequest(draft, last, { user: loginReducer.loginUser, isArabic: localization.isArabic });
  await apiClient.post(isUpdate ? 'api/Post/UpdateAd' : 'api/Post/SaveAd', body);
  return { isUpdate };
}
