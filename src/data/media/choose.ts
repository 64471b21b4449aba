import { logFailure } from '@/data/api/answers';
import { CAMERA_PHOTO, GALLERY_PHOTO } from '@/data/constants/pictures';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { chooseDocument, choosePhotos, takePhoto, type PickedFile } from '@/platform/filePicker';
import { shrinkPhoto } from '@/platform/shrinkPhoto';

export type PhotoOrigin = 'camera' | 'gallery' | 'file';

async function pick(origin: PhotoOrigin, room: number): Promise<PickedFile[] | null> {
  try {
    if (origin === 'gallery') {
      const photos = await choosePhotos(room > 1 ? GALLERY_PHOTO : CAMERA_PHOTO);
      if (!photos || photos.length <= room) return photos;
      showToast(Strings.YOU_CAN_SELECT_MORE.replace('{count}', String(room)));
      return null;
    }
    const file = await (origin === 'camera' ? takePhoto(CAMERA_PHOTO) : chooseDocument());
    return file && [file];
  } catch (error) {
    logFailure('chooseFiles', error);
    showToast(origin === 'camera' ? Strings.CAMERA_NOT_ALLOWED : Strings.SOMETHING_WENT_WRONG);
    return null;
  }
}

/**
 * The files that the user takes or picks, ready to upload; none if there are more than `room`. Null when
 * cancelled. `onPicked` runs when the picker has closed: scaling many photos down takes some seconds more.
 */
export async function chooseFiles(origin: PhotoOrigin, room = 1, onPicked?: () => void) {
  const picked = await pick(origin, room);
  if (!picked) return null;
  onPicked?.();
  const files: PickedFile[] = [];
  for (const file of picked) {
    try {
      files.push(file.mime.startsWith('image/') ? await shrinkPhoto(file) : file);
    } catch (error) {
      logFailure('shrinkPhoto', error);
      // Scaling may fail for lack of memory; the upload checks the file's content and size anyway. Android
      // names any copy .jpeg.
      if (/\.jpe?g$/i.test(file.path) && file.mime === 'image/jpeg') files.push(file);
    }
  }
  if (files.length < picked.length) showToast(Strings.NOT_A_PICTURE);
  return files.length ? files : null;
}
