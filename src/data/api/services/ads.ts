import {
  apiClient,
  inspectionApiClient,
  inspectionClientApiClient,
  type RequestFailure,
} from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, answerOrThrow } from '@/data/api/answers';
import { API_ROUTES } from '@/data/api/routes';
import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { AdMeta, LoginUser, PostRecord, SliderItem } from '@/data/types';
import { readFileBase64 } from '@/platform/readFile';

import { deleteAdCarApi } from './ownAds';

export { mileageUnits, usedCarConditionArray } from './listingOptions';

type Id = number | string | null | undefined;

/** A picture as the server stored it. */
export type StoredImage = { EncryptedName?: string; OriginalName?: string; [field: string]: unknown };

/** A file to upload: its path or address, or its content in Base64 where that is known already. */
export type UploadSource = string | { base64: string };

export const getAdData = (PostID: Id, ViewerID: Id) =>
  answerOrNothing<{ post: PostRecord; adMetaData?: AdMeta }>('getAdData', () =>
    apiClient.get(withQuery('api/Post/GetAdData', { PostID, ViewerID })),
  );

/** True once the ad is deleted, for good or into the deleted ads. */
export const deleteAdCar = (PostID: number, isPermanent = false, logInUser?: LoginUser | null) =>
  deleteAdCarApi({ itm: { PostID }, isPermanent, logInUser, dispatch: store.dispatch });

/** With `isActive` false the ad counts as sold. */
export async function publishCar(PostID: number, isActive: boolean, CustomerID: Id) {
  const answer = await answerOrNothing('publishCar', () =>
    apiClient.get(withQuery(API_ROUTES.CHANGE_POST_PUBLISH, { PostID, isActive, CustomerID })),
  );
  if (answer) CustomToast(Strings.AD_MARKED_SOLD);
}

export const boostPostApi = (request: object) =>
  answerOrThrow<{ BoostRequestID?: number; [field: string]: unknown }>('boostPostApi', () =>
    apiClient.post('api/Post/BoostUserPost', request),
  );

/** 1: the pro package; 2: the other packages. */
export const fetchPackagesSliderData = (TypeID: number) =>
  answerOrNothing<{ SlidersData?: SliderItem[] }>('fetchPackagesSliderData', () =>
    apiClient.get(withQuery('api/Post/GetEcoProSliders', { TypeID })),
  );

// Inspection service

export const getAIPostToken = (UserID: Id, CaseID: string, PersonaID: Id) =>
  answerOrNothing<{ Token?: string }>('getAIPostToken', () =>
    inspectionApiClient.get(withQuery('ai/GetLabToken', { CaseID, UserID, AppID: 2, PersonaID })),
  );

function tellLookUpFailure({ response }: RequestFailure) {
  const message: string | undefined = response?.data?.Message;
  const known: Record<string, string> = {
    'Not Found': Strings.GRADIX_SERIAL_NUMBER_NOT_FOUND,
    'Vin number already Exists': Strings.VIN_NUMBER_ALREADY_EXIST,
    'Invalid Package': Strings.ONLY_PREMIUM_GRADIX_REPORT,
  };
  CustomToast(message ? (known[message] ?? message) : Strings.SOME_THING_WENT_WRONG);
}

/** Finds a car by its inspection report; says why when there is none. */
export const getGradixCarDetail = ({ gradixReportNo, vinNumber }: { gradixReportNo: Id; vinNumber: Id }) =>
  answerOrNothing<PostRecord>(
    'getGradixCarDetail',
    () =>
      inspectionApiClient.get(
        withQuery('api/CarSale/GetGradixedCar', { GradixSerialNumber: gradixReportNo, GradixVIN: vinNumber }),
      ),
    tellLookUpFailure,
  );

// Uploads. A file that cannot be read fails the call before anything is sent.

async function uploadRecord<Key extends string>(source: UploadSource, OriginalName: string, key: Key) {
  const base64 = typeof source === 'string' ? await readFileBase64(source) : source.base64;
  return {
    IsCropped: false,
    IsModified: false,
    IsVideo: false,
    IsXLImage: false,
    OriginalName,
    [key]: `data:image/jpeg;base64,${base64}`,
  };
}

const tellFailure = () => CustomToast(Strings.SOME_THING_WENT_WRONG);

export async function saveImageApiService(source: UploadSource, fileName: string) {
  const record = await uploadRecord(source, fileName, 'imageDataUrl');
  return answerOrNothing<StoredImage[]>(
    'saveImageApiService',
    () => apiClient.post('api/Amazon/UploadImages', [record]),
    tellFailure,
  );
}

/** For a batch: only its first picture (index 0) tells of a failure. */
export async function saveImagePostApiService(source: UploadSource, fileName: string, index: number) {
  const record = await uploadRecord(source, fileName, 'imageDataUrl');
  const answer = await answerOrNothing<StoredImage[]>(
    'saveImagePostApiService',
    () => apiClient.post('api/Amazon/uploadImagesPost', [record]),
    () => index === 0 && tellFailure(),
  );
  return answer ?? null;
}

export async function saveAppointmentImage(source: UploadSource, fileName: string) {
  const record = await uploadRecord(source, fileName, 'ImageDataUrl');
  const answer = await answerOrNothing<StoredImage>(
    'saveAppointmentImage',
    () => inspectionClientApiClient.post('api/Admin/SaveAppointmentImage', record),
    tellFailure,
  );
  if (!answer) return null;
  CustomToast(Strings.IMAGE_UPLOADED_SUCCESSFULLY);
  return answer;
}

/** Saves a profile document; both of its kinds are sent alike. */
export async function saveCertificateApiService(
  documentUrl: string,
  fileName: string,
  CerificateType = 1,
  extension?: string,
) {
  const UserID = store.getState().loginReducer.loginUser?.UserID;
  // The text between the first dot and the next.
  const ext = fileName.includes('.') ? fileName.split('.')[1] : extension;
  const names = { CommercialImageOrignalName: fileName, LicenceImageOrignalName: fileName };
  const answer = await answerOrNothing<StoredImage & { CommercialImageEncryptedName?: string }>(
    'saveCertificateApiService',
    () =>
      apiClient.post(API_ROUTES.UPDATE_USER_CERTIFICATE, {
        ModifiedBy: UserID,
        UserID,
        CerificateType,
        CommercialImageURL: documentUrl,
        LicenceImageURL: documentUrl,
        ...names,
        CommercialImageEXT: ext,
        LicenceImageEXT: ext,
        CommercialImageEncryptedName: '',
        LicenceImageEncryptedName: '',
      }),
  );
  return answer ? { ...answer, ...names } : null;
}
