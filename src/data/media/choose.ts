import { logFailure } from '@/data/api/answers';
import { GALLERY_PHOTO_OBJ, IMAGE_PHOTO_OBJ } from '@/data/constants/pictures';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import { chooseDocument, choosePhotos, takePhoto, type PickedFile } from '@/platform/filePicker';

export type PhotoOrigin = 'camera' | 'gallery' | 'file';

/** What the user takes or chooses; more than `room` files: none. Null when nothing was chosen. */
export async function chooseFiles(origin: PhotoOrigin, room = 1): Promise<PickedFile[] | null> {
  try {
    if (origin === 'gallery') {
      const photos = await choosePhotos(room > 1 ? GALLERY_PHOTO_OBJ : IMAGE_PHOTO_OBJ);
      if (!photos || photos.length <= room) return photos;
      CustomToast(Strings.YOU_CAN_SELECT_MORE.replace('{count}', String(room)));
      return null;
    }
    const file = await (origin === 'camera' ? takePhoto(IMAGE_PHOTO_OBJ) : chooseDocument());
    return file && [file];
  } catch (error) {
    logFailure('chooseFiles', error);
    CustomToast(origin === 'camera' ? Strings.CAMERA_NOT_ALLOWED : Strings.SOME_THING_WENT_WRONG);
    return null;
  }
}
