import { createUploads } from '@/data/media/uploads';
import { keepDraft } from '@/data/navigation/drafts';
import type { FreeAdPhotos } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

const newPhotos = () => ({
  car: createUploads({ service: 'aiPhoto' }),
  licence: createUploads({ service: 'aiPhoto' }),
});

/** Of the ad in progress. They keep uploading while another step is shown. */
let photos = newPhotos();

export const adPhotos = () => photos;

export const adPhotoRows = () => [...photos.car.rows(), ...photos.licence.rows()];

/** Whether a saved list has them all: some uploads may have finished later, or not yet. */
export const isListWhole = ({ AdImages }: FreeAdPhotos) => AdImages.length === adPhotoRows().length;

export function forgetPhotos() {
  photos.car.pause();
  photos.licence.pause();
  photos = newPhotos();
}
onUserLeft(forgetPhotos);

keepDraft(() => {
  const kept = photos;
  return () => {
    if (photos === kept) return;
    forgetPhotos();
    photos = kept;
    photos.car.resume();
    photos.licence.resume();
  };
});
