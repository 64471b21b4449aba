import { logFailure } from '@/data/api/answers';
import {
  saveAppointmentImage,
  saveCertificateApiService,
  saveImageApiService,
  saveImagePostApiService,
} from '@/data/api/services/ads';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { PickedFile } from '@/platform/filePicker';
import { readFileBase64 } from '@/platform/readFile';

import { mergeInto, type StateSetter, type UploadedImage } from './state';

/** For whom a file is uploaded, and as what. */
export type UploadTarget = {
  setState: StateSetter;
  fileName: string;
  screenID?: number;
  certificateType?: number;
  isFromAppointment?: boolean;
};

async function saveCertificate(base64: string, { name, mime }: PickedFile, type?: number) {
  const answer = await saveCertificateApiService(base64, name, type, mime);
  // The one upload service that tells the user nothing.
  if (!answer) throw new Error('The document was not saved');
  const { CommercialImageEncryptedName: EncryptedName } = answer;
  return { ...answer, EncryptedName, ImageEXT: name.includes('.') ? name.split('.')[1] : mime };
}

async function send(file: PickedFile, target: UploadTarget, place: number): Promise<UploadedImage | false> {
  const { fileName, screenID, certificateType, isFromAppointment } = target;
  const base64 = await readFileBase64(file.path);
  if (screenID === STATIC_SCREEN_ID.ECO_CAR_FORM) {
    return (await saveImagePostApiService({ base64 }, fileName, place))?.[0] ?? false;
  }
  if (isFromAppointment) return (await saveAppointmentImage({ base64 }, fileName)) ?? false;
  if (screenID === STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_CERTIFICATE) {
    return saveCertificate(base64, file, certificateType);
  }
  return (await saveImageApiService({ base64 }, fileName))?.[0] ?? false;
}

/** Uploads a file and writes the outcome into the screen's state; `place` is 0 for the first of a batch. */
export async function uploadImageAsset(file: PickedFile, target: UploadTarget, place = 0) {
  const { setState, screenID } = target;
  mergeInto(setState, { imageLoaderState: true, ecoIsLoading: true, isImageUploadModalVisible: false });
  try {
    const image = await send(file, target, place);
    const nationalID = screenID === STATIC_SCREEN_ID.FINANCING && image;
    mergeInto(setState, {
      ecoIsLoading: false,
      imageLoaderState: false,
      imageEncryptedObj: image,
      nationalIDEncryptedName: nationalID ? nationalID.EncryptedName : '',
      nationalIDOriginalName: nationalID ? nationalID.OriginalName : '',
    });
  } catch (error) {
    logFailure('uploadImageAsset', error);
    mergeInto(setState, { ecoIsLoading: false, imageLoaderState: false });
    if (place === 0) CustomToast(Strings.SOME_THING_WENT_WRONG);
  }
}
