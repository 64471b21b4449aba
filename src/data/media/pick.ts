/*
 * Opens the platform's camera, gallery or document picker for a screen and hands what was chosen
 * to `uploadImageAsset`, which writes the outcome into the screen's state. The screen's arguments
 * are bundled into one target that says for whom the file is uploaded. Camera and document uploads
 * are started without waiting for them, while gallery pictures are awaited in turn. Errors of a
 * picker are caught and logged here.
 */
import { logFailure } from '@/data/api/answers';
import { GALLERY_PHOTO_OBJ, IMAGE_PHOTO_OBJ } from '@/data/constants/pictures';
import { CustomToast } from '@/data/toast';
import { chooseDocument, choosePhotos, takePhoto } from '@/platform/filePicker';

import { mergeInto, type StateSetter } from './state';
import { uploadImageAsset } from './upload';

export async function pickImageFromCamera(
  setState: StateSetter,
  fileName: string,
  screenID?: number,
  certificateType?: number,
  isFromAppointment?: boolean,
) {
  try {
    const photo = await takePhoto(IMAGE_PHOTO_OBJ);
    const target = { setState, fileName, screenID, certificateType, isFromAppointment };
    if (photo) void uploadImageAsset(photo, target);
  } catch (error) {
    logFailure('pickImageFromCamera', error);
  }
}

/** Uploads the chosen pictures one after another; more than `uploadCount` of them: none. */
export async function pickImageFromGallery(
  setState: StateSetter,
  fileName: string,
  screenID?: number,
  certificateType?: number,
  isFromAppointment?: boolean,
  isMultiple: boolean | number = false,
  uploadCount = 1,
) {
  // Accepts the flag as a boolean or a number: `true` and 1 mean a batch, while `false`, 0 and 2
  // mean a single pick.
  const isBatch = Number(isMultiple) === 1;
  const target = { setState, fileName, screenID, certificateType, isFromAppointment };
  try {
    const photos = (await choosePhotos(isBatch ? GALLERY_PHOTO_OBJ : IMAGE_PHOTO_OBJ)) ?? [];
    // `uploadCount` limits batches only. With 3 left, 4 chosen pictures upload none rather than
    // the first 3.
    if (!isBatch || photos.length <= uploadCount) {
      // `index && 1` gives 0 for the first picture and 1 for the later ones, by which
      // `uploadImageAsset` decides whether a failure is told.
      for (const [index, photo] of photos.entries()) await uploadImageAsset(photo, target, index && 1);
    } else if (uploadCount > 0) {
      CustomToast(`You can select (${uploadCount}) more photos to upload`);
    }
  } catch (error) {
    logFailure('pickImageFromGallery', error);
    CustomToast(`Error: ${(error as Error).message}`);
  }
  // Reached after a cancelled or failed pick too, so the loaders and the modal don't stay on.
  mergeInto(setState, {
    isMore: false,
    imageLoaderState: false,
    ecoIsLoading: false,
    isImageUploadModalVisible: false,
  });
}

export async function handleDocumentSelection(
  setState: StateSetter,
  fileName: string,
  screenID?: number,
  certificateType?: number,
  isFromAppointment?: boolean,
) {
  try {
    const file = await chooseDocument();
    if (!file) return;
    const target = { setState, fileName, screenID, certificateType, isFromAppointment };
    void uploadImageAsset(file, { ...target, isDocument: true });
    mergeInto(setState, { isImageUploadModalVisible: false });
  } catch (error) {
    logFailure('handleDocumentSelection', error);
  }
}
