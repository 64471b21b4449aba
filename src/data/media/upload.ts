/*
 * Uploads one picked file for a screen and reports the result through that screen's state and
 * toasts. The target decides which service gets the file, and the service decides the name it is
 * sent under. `uploadImageAsset` turns the loaders on, waits for the answer, then turns them off
 * together with writing either the stored image or `false`. It catches upload failures itself, so
 * a caller that sends several files goes on to the next.
 */
import { logFailure } from '@/data/api/answers';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { PickedFile } from '@/platform/filePicker';

import { mergeInto, type StateSetter, type UploadedImage } from './state';
import { extensionOf, uploadFile, type UploadError, type UploadService } from './uploader';

/** For whom a file is uploaded, and as what. */
export type UploadTarget = {
  setState: StateSetter;
  fileName: string;
  screenID?: number;
  certificateType?: number;
  isFromAppointment?: boolean;
  isDocument?: boolean;
};

/**
 * The order matters: the `ECO_CAR_FORM` screen gets `aiPhoto` even when `isFromAppointment` is
 * set, and an appointment comes before the certificate screen.
 */
function serviceOf({ screenID, isFromAppointment }: UploadTarget): UploadService {
  if (screenID === STATIC_SCREEN_ID.ECO_CAR_FORM) return 'aiPhoto';
  if (isFromAppointment) return 'appointment';
  return screenID === STATIC_SCREEN_ID.DEALERSHIP_PRIVATE_CERTIFICATE ? 'certificate' : 'photo';
}

async function send(file: PickedFile, target: UploadTarget): Promise<UploadedImage> {
  const service = serviceOf(target);
  const { certificateType, isDocument } = target;
  if (service !== 'certificate') {
    // The picked file's own name is replaced by the target's, which the server then keeps as
    // `OriginalName`.
    return uploadFile({ ...file, name: target.fileName }, { service, isDocument });
  }
  const { name } = file;
  // A certificate keeps its own name, because its extension is taken from it, and may be a
  // document whatever the target says.
  const stored = await uploadFile(file, { service, certificateType, isDocument: true });
  // These fields come after the spread and so win over equally named ones in the answer. For
  // `licence.pdf`, `ImageEXT` is `pdf`.
  return {
    ...stored,
    CommercialImageOrignalName: name,
    LicenceImageOrignalName: name,
    ImageEXT: extensionOf(file),
  };
}

/** Uploads a file and writes the outcome into the screen's state; `place` is 0 for the first of a batch. */
export async function uploadImageAsset(file: PickedFile, target: UploadTarget, place = 0) {
  const { setState, screenID } = target;
  const idle = { ecoIsLoading: false, imageLoaderState: false };
  mergeInto(setState, { imageLoaderState: true, ecoIsLoading: true, isImageUploadModalVisible: false });
  try {
    const image = await send(file, target);
    const isNationalID = screenID === STATIC_SCREEN_ID.FINANCING;
    // On screens other than `FINANCING` the empty strings overwrite national ID names left by an
    // earlier upload.
    mergeInto(setState, {
      ...idle,
      imageEncryptedObj: image,
      nationalIDEncryptedName: isNationalID ? image.EncryptedName : '',
      nationalIDOriginalName: isNationalID ? image.OriginalName : '',
    });
    if (target.isFromAppointment) CustomToast(Strings.IMAGE_UPLOADED_SUCCESSFULLY);
  } catch (error) {
    logFailure('uploadImageAsset', error);
    mergeInto(setState, { ...idle, imageEncryptedObj: false });
    // On the `ECO_CAR_FORM` screen only a batch's first picture tells its failure, so a lost
    // connection doesn't raise a toast per picture; elsewhere each failure is told.
    const isTold = place === 0 || screenID !== STATIC_SCREEN_ID.ECO_CAR_FORM;
    if (isTold) CustomToast(Strings[(error as UploadError).problem]);
  }
}
