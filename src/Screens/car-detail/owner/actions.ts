/*
 * Edits, republishes, marks as sold or deletes an owner's ad. The user and the role are read from
 * the store at each call, so a change of user is seen without passing anything in. Editing fills
 * the store from a freshly loaded ad and then navigates, while the other actions send their change
 * and start a reload of the owner's profile without waiting for it.
 */
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { API_ROUTES } from '@/data/api/routes';
import { getPrivateProfileData } from '@/data/api/services/account';
import { deleteAdCar, getAdData, publishCar } from '@/data/api/services/ads';
import { getData } from '@/data/api/services/ownAds';
import { OWN_PROFILES } from '@/data/api/services/signInReturn';
import { ROLL_IDS } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import {
  clearGradixReducerStates,
  refreshPost,
  saveGradixCarObj,
  saveGradixMetaData,
  saveGradixReportNoAndVin,
  setGradixData,
} from '@/data/store/GradixPackageReducer';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { PublicAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

const viewer = () => store.getState().loginReducer.loginUser;
/**
 * NaN when nobody is signed in. It equals no role, so reloadOwnProfile takes its second branch and
 * openOwnProfile goes nowhere.
 */
const role = () => Number(viewer()?.RoleID);

const reloadOwnProfile = () =>
  role() === ROLL_IDS.INDIVIDUAL
    ? getPrivateProfileData()
    : getData({ logInUser: viewer(), dispatch: store.dispatch });

/** Opens the ad in the steps in which it was made. */
export async function editAd({ PostID }: PublicAd) {
  // Cleared before the request, so nothing of an ad edited earlier remains, even if no answer
  // comes and the function stops below.
  store.dispatch(clearGradixReducerStates());
  const answer = await getAdData(PostID, viewer()?.UserID);
  if (!answer) return;
  const { adMetaData = null, post } = answer;
  store.dispatch(saveGradixMetaData(adMetaData));
  store.dispatch(
    saveGradixReportNoAndVin({
      VinNumber: post.ReportVin,
      gradixReportNo: post.GradixSerialNumber,
      isCarConditionUsed: post.IsGradixed,
      IsAIPost: post.IsAIPost,
      isPostEdit: true,
    }),
  );
  store.dispatch(setGradixData({ name: 'showAdviceNote', value: true }));
  store.dispatch(saveGradixCarObj(post));
  // Comes last, so the screen opens on a store that is already filled.
  navigate('GradixCarDetail');
}

async function republish(PostID: number) {
  const answer = await answerOrNothing('republish', () =>
    apiClient.get(
      withQuery(API_ROUTES.CHANGE_POST_PUBLISH, { PostID, isActive: true, CustomerID: viewer()?.UserID }),
    ),
  );
  if (answer) CustomToast(Strings.AD_REPUBLISHED_ADMIN_APPROVAL);
}

/** An active ad counts as sold from now on, another one is offered again. */
export async function soldOrRepublish({ PostID, StatusID, IsActive }: PublicAd) {
  const isActive = isFlagSet(IsActive);
  // Status 16 and active is taken out of publishing; 16 or 19 and inactive is republished. Other
  // pairs, such as 15 and inactive, send nothing, yet the reload and the refresh below still run.
  if (isActive && StatusID === 16) void publishCar(PostID, false, viewer()?.UserID);
  // Awaited, so after a republish the reload and the refresh start only when its request is over.
  if (!isActive && (StatusID === 16 || StatusID === 19)) await republish(PostID);
  void reloadOwnProfile();
  store.dispatch(refreshPost());
}

/** Deletes the ad, for good if it was deleted before; tells whether the server did. */
export async function deleteAd({ PostID, StatusID }: PublicAd) {
  const isDeleted = await deleteAdCar(PostID, StatusID === 19, viewer());
  if (isDeleted) void reloadOwnProfile();
  else CustomToast(Strings.SOME_THING_WENT_WRONG);
  return isDeleted;
}

export function openOwnProfile() {
  const profile = OWN_PROFILES[role()];
  // A role without an entry in OWN_PROFILES leaves the user on the current screen.
  if (profile) navigate(profile);
}
