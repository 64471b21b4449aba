import { hadNoEffect } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { getAIPostToken } from '@/data/api/services/ads';
import { API } from '@/data/constants';
import { store } from '@/data/store';
import { updateEcoPackageData } from '@/data/store/ecoListing';

import { freeAdRequest, PERSONA } from './freeAdRequest';

const newCaseID = () => String(Math.random() * 1e9);
const draftNow = () => store.getState().EcoPackageReducer.draft;

/**
 * Sends the ad in progress; a failure is thrown. By its case the server knows an ad again: it stands before
 * the request leaves, and stays until the ad is there or was refused.
 */
export async function publishAd(contactNumber: string) {
  const { loginReducer, localization } = store.getState();
  const UserID = loginReducer.loginUser?.UserID;
  const isFirst = !draftNow().caseID;
  const caseID = draftNow().caseID ?? newCaseID();
  store.dispatch(updateEcoPackageData({ caseID }));
  const draft = draftNow();

  async function send() {
    const token = (await getAIPostToken(UserID, caseID, PERSONA))?.Token;
    if (!token) throw new Error('no token');
    return apiClient.post(
      'api/Post/SaveAIPost',
      freeAdRequest(draft, {
        UserID,
        WhatsAppNumber: draft.account?.WhatsAppNumber,
        isArabic: localization.isArabic,
        contactNumber,
        caseID,
        token,
        link: `${API.AI_SITE_URL}#${token}`,
      }),
    );
  }
  const { error } = await sendOnce({ key: `${UserID} ${caseID}`, body: { draft, contactNumber }, send });
  if (!error) return;
  if (isFirst && hadNoEffect(error) && draftNow().caseID === caseID)
    store.dispatch(updateEcoPackageData({ caseID: null }));
  throw error;
}
