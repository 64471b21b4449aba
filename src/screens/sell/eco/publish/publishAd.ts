import { hadNoEffect } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { getAiPostToken } from '@/data/api/services/ads';
import { API } from '@/data/constants';
import { store } from '@/data/store';
import { updateEcoDraft } from '@/data/store/ecoListing';

import { freeAdRequest, PERSONA } from './freeAdRequest';

const newCaseID = () => String(Math.random() * 1e9);
const draftNow = () => store.getState().ecoListing.draft;

/** The case of an earlier try. Once an ad is published, only the same car may be saved over it. */
function earlierCaseID() {
  const { caseID, car, publishedCar } = draftNow();
  if (!publishedCar) return caseID;
  const isSameCar = car?.vin
    ? car.vin === publishedCar.vin
    : JSON.stringify(car) === JSON.stringify(publishedCar);
  return isSameCar ? caseID : null;
}

/** Sends the ad in progress; throws on failure. The server keeps one ad for each case, so a retry is safe. */
export async function publishAd(contactNumber: string) {
  const { login, localization } = store.getState();
  const UserID = login.loginUser?.UserID;
  const isFirst = !earlierCaseID();
  const caseID = earlierCaseID() ?? newCaseID();
  if (isFirst) store.dispatch(updateEcoDraft({ caseID, publishedCar: null }));
  const draft = draftNow();

  async function send() {
    const token = (await getAiPostToken(UserID, caseID, PERSONA))?.Token;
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
  const body = { ...draft, publishedCar: undefined, contactNumber };
  const { error } = await sendOnce({ key: `free ad ${caseID}`, body, send });
  if (draftNow().caseID === caseID) {
    if (!error) store.dispatch(updateEcoDraft({ publishedCar: draft.car }));
    else if (isFirst && hadNoEffect(error)) store.dispatch(updateEcoDraft({ caseID: null }));
  }
  if (error) throw error;
}
