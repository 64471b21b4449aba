import { apiClient, type RequestFailure } from '@/data/api/clients';
import { logFailure } from '@/data/api/answers';
import { getAIPostToken } from '@/data/api/services/ads';
import { API } from '@/data/constants';
import { store } from '@/data/store';
import { updateEcoPackageData } from '@/data/store/ecoListing';
import { getEcoAutoPayload } from '@/data/utils/listingPayloads';

const PERSONA = 2;
const newCaseID = () => String(Math.random() * 1e9);

/** The server has not said no: it may have the ad. */
const isUnclear = ({ response }: RequestFailure) => !response || response.status >= 500;

/**
 * Sends the ad in progress; true once the server has it. Each attempt has a case of its own, until one ends
 * without a clear answer: by its case the server knows the ad again, so the next ones keep it.
 */
export async function publishAd(contactNumber: string): Promise<boolean> {
  const { EcoPackageReducer, loginReducer, localization } = store.getState();
  const draft = EcoPackageReducer.ecoObject;
  const UserID = loginReducer.loginUser?.UserID;
  const caseID = draft.caseID ?? newCaseID();
  const token = (await getAIPostToken(UserID, caseID, PERSONA))?.Token;
  if (!token) return false;
  const body = getEcoAutoPayload(draft, {
    UserID,
    isArabic: localization.isArabic,
    contactNumber,
    caseID,
    token,
    link: `${API.AI_SITE_URL}#${token}`,
    personaID: PERSONA,
  });
  try {
    await apiClient.post('api/Post/SaveAIPost', body);
    return true;
  } catch (error) {
    logFailure('publishAd', error);
    if (isUnclear(error as RequestFailure)) store.dispatch(updateEcoPackageData({ caseID }));
    return false;
  }
}
