import { createUploads } from '@/data/media/uploads';

const newPhotos = () => ({
  car: createUploads({ service: 'aiPhoto' }),
  licence: createUploads({ service: 'aiPhoto' }),
});

/** Of the ad in progress. They go up also while another step is in front. */
let photos = newPhotos();

export const adPhotos = () => photos;

/** Whether a saved list holds them all: some may have arrived later, or not yet. */
export const isListWhole = (images: readonly unknown[]) =>
  images.length === photos.car.rows().length + photos.licence.rows().length;

export function forgetPhotos() {
  photos.car.pause();
  photos.licence.pause();
  photos = newPhotos();
}
