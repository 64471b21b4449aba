import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { API_ROUTES } from '@/data/api/routes';
import type { AppDispatch } from '@/data/store';
import {
  AddAdToFavourite,
  dealersPrivateProfileApi,
  deleteDealerModel,
  deleteInterestedModelRed,
  deleteUserAd,
  deleteUserAdPermanent,
  removeAdFromFavourite,
  updateAnythingByPostidUserAds,
} from '@/data/store/DealerPrivateReducer';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { CarAd, LoginUser, PrivateProfile } from '@/data/types';

type User = Pick<LoginUser, 'UserID' | 'RoleID'> | null | undefined;
type Signed = { logInUser: User; dispatch: AppDispatch };

/** The own profile's fields that every save sends along, by the server's spellings. */
const PROFILE_FIELDS = [
  'FirstName',
  'LastName',
  'Email',
  'Title',
  'AboutUs',
  'CompanyName',
  'CityID',
  'CountryID',
  'Address1',
  'Address2',
  'OperatingSince',
  'IsAlwaysOpen',
  'OriginalName',
  'EncryptedName',
  'DealerCoverImageEncryptedName',
  'DealerCoverImageOrignalName',
  'PhoneNumber',
  'WhatsAppNumber',
  'CommercialImageOrignalName',
  'CommercialImageEncryptedName',
  'LicenceImageOrignalName',
  'LicenceImageEncryptedName',
  'OccupationTypeID',
  'ProfessionTypeID',
  'IsCompanyAccredited',
  'MonthlyIncome',
  'Employer',
  'EmploymentYears',
  'JoiningDate',
  'SalaryTransferTypeID',
  'IsTransferToBank',
  'DealerMobileCoverImageEncryptedName',
  'DealerMobileCoverImageOrignalName',
  'DealerMobileProfileImageEncryptedName',
  'DealerMobileProfileImageOriginalName',
  'ListingWebCoverImageEncryptedName',
  'ListingWebCoverImagOrignalName',
  'ListingWebProfileImageEncryptedName',
  'ListingWebProfileImageOrignalName',
  'ListingMobileCoverImageEncryptedName',
  'ListingMobileCoverImageOrignalName',
  'ListingMobileProfileImageEncryptedName',
  'ListingMobileProfileImageOrignalName',
  'ProfileThumbnail',
  'CoverThumbnail',
  'OfficeHours',
  'DealerAttachments',
  'DealerAnnouncements',
] as const satisfies readonly (keyof PrivateProfile)[];

/** Loads the own profile into the store. */
export async function getData({ logInUser, dispatch }: Signed) {
  const profile = await answerOrNothing<PrivateProfile>('getData', () =>
    apiClient.get(API_ROUTES.DEALERSHIP_PRIVATE_PROFILE(logInUser?.UserID ?? 0)),
  );
  if (profile) dispatch(dealersPrivateProfileApi(profile));
}

export async function updateDealerProfileApi({
  obj,
  logInUser,
  reducerDealerData,
  onSuccess,
}: {
  /** The changed fields. */
  obj: object;
  logInUser: User;
  reducerDealerData?: PrivateProfile | null;
  onSuccess?: () => void;
}) {
  const user = String(logInUser?.UserID);
  const kept = Object.fromEntries(PROFILE_FIELDS.map((field) => [field, reducerDealerData?.[field]]));
  const answer = await answerOrNothing('updateDealerProfileApi', () =>
    apiClient.post(API_ROUTES.UPDATE_DEALER_PROFILE, { UserID: user, ModifiedBy: user, ...kept, ...obj }),
  );
  if (!answer) return;
  CustomToast(Strings.SAVED_SUCCESSFULLY);
  onSuccess?.();
}

/** True once the ad is published (`isActive`) or counts as sold. */
export async function publishCarApi({
  isActive,
  activatePopupId,
  deleteCarAdId,
  setActivatePopupId,
  setDeleteType,
  logInUser,
  dispatch,
}: Signed & {
  isActive: boolean;
  /** The ad to publish. */
  activatePopupId?: number;
  /** The ad to take off. */
  deleteCarAdId?: number;
  setActivatePopupId: (id?: undefined) => void;
  setDeleteType: (type: 1) => void;
}) {
  const PostID = isActive ? activatePopupId : deleteCarAdId;
  setActivatePopupId();
  setDeleteType(1);
  const answer = await answerOrNothing('publishCarApi', () =>
    apiClient.get(
      withQuery(API_ROUTES.CHANGE_POST_PUBLISH, { PostID, isActive, CustomerID: logInUser?.UserID }),
    ),
  );
  if (!answer || !PostID) return;
  dispatch(updateAnythingByPostidUserAds({ PostID, obj: { IsActive: isActive } }));
  return true;
}

/** True once the ad is deleted, for good or into the deleted ads. */
export async function deleteAdCarApi({
  itm,
  isPermanent,
  logInUser,
  dispatch,
}: Signed & { itm: Pick<CarAd, 'PostID'>; isPermanent?: boolean }) {
  const answer = await answerOrNothing('deleteAdCarApi', () =>
    apiClient.post(API_ROUTES.DELETE_AD, {
      DeleteNote: null,
      ModifiedBy: logInUser?.UserID,
      PostID: itm.PostID,
      StatusID: isPermanent ? 18 : 19,
    }),
  );
  if (!answer) return;
  CustomToast(Strings.AD_DELETED_SUCCESSFULLY);
  dispatch(isPermanent ? deleteUserAdPermanent(itm.PostID) : deleteUserAd(itm.PostID));
  return true;
}

/** Changes the trim line of an own ad. */
export async function updatePriceTitleApi({
  value,
  postId,
  reducerDealerData,
  setTrimPopup,
  dispatch,
}: {
  value: string;
  postId: number;
  reducerDealerData?: PrivateProfile | null;
  setTrimPopup: (popup?: undefined) => void;
  dispatch: AppDispatch;
}) {
  const ad = reducerDealerData?.UserAds?.find(({ PostID }) => PostID === postId);
  setTrimPopup();
  const obj = { ...ad, PriceTitleEN: value, PriceTitleAR: value };
  const isSaved = await answerOrNothing('updatePriceTitleApi', async () => {
    const answer = await apiClient.post(API_ROUTES.UPDATE_PRICE_TITLE, obj);
    // Any answer is a yes, also one without a body.
    return { ...answer, data: true };
  });
  if (!isSaved) return;
  CustomToast(Strings.AD_UPDATED_SUCCESSFULLY);
  if (ad) dispatch(updateAnythingByPostidUserAds({ PostID: ad.PostID, obj }));
}

export async function addOrRemoveFavouriteApi({
  id,
  beingRemoved,
  logInUser,
  dispatch,
  reducerDealerData,
}: Signed & { id: number; beingRemoved: boolean; reducerDealerData?: PrivateProfile | null }) {
  const answer = await answerOrNothing('addOrRemoveFavouriteApi', () =>
    apiClient.get(withQuery(API_ROUTES.ADD_REMOVE_FAVOURITE, { PostID: id, CustomerID: logInUser?.UserID })),
  );
  if (!answer) return;
  if (beingRemoved) {
    CustomToast(Strings.REMOVE_FROM_FAVOURITE);
    dispatch(removeAdFromFavourite(id));
    return;
  }
  const ad = reducerDealerData?.UserAds?.find(({ PostID }) => PostID === id);
  if (ad) dispatch(AddAdToFavourite(ad));
  CustomToast(Strings.ADD_TO_FAVOURITE);
}

export async function deleteModelApi({ id, dispatch }: { id: number; dispatch: AppDispatch }) {
  const answer = await answerOrNothing('deleteModelApi', () =>
    apiClient.delete(API_ROUTES.DEALERSHIP_PRIVATE_DELETE_MODEL + id),
  );
  if (!answer) return;
  CustomToast(Strings.MODEL_DELETED_SUCCESSFULLY);
  dispatch(deleteDealerModel(id));
}

export async function deleteInterestedModelApi({ id, dispatch }: { id: number; dispatch: AppDispatch }) {
  const answer = await answerOrNothing('deleteInterestedModelApi', () =>
    apiClient.delete(API_ROUTES.DEALERSHIP_PRIVATE_DELETE_BIDDING_CAR + id),
  );
  if (!answer) return;
  CustomToast(Strings.INTERESTED_CAR_DELETED);
  dispatch(deleteInterestedModelRed(id));
}

export async function resetPasswordApi({ pass, logInUser }: { pass: string; logInUser: User }) {
  const answer = await answerOrNothing('resetPasswordApi', () =>
    apiClient.post(API_ROUTES.RESET_PASSWORD, {
      RoleID: logInUser?.RoleID,
      Password: pass,
      ConfirmPassword: pass,
      Id: logInUser?.UserID,
      ModifiedBy: logInUser?.UserID,
    }),
  );
  if (answer) CustomToast(Strings.PASSWORD_CHANGED_SUCCESSFULLY);
}

/** True once the account is deleted. */
export async function deleteUserApi(user: User) {
  const answer = await answerOrNothing('deleteUserApi', () =>
    apiClient.delete(
      withQuery(API_ROUTES.DELETE_USER_ACCOUNT, { UserID: user?.UserID, ModifiedBy: user?.UserID }),
    ),
  );
  if (!answer) return;
  CustomToast(Strings.ACCOUNT_DELETED_SUCCESSFULLY);
  return true;
}
