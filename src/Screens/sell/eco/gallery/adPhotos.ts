import { createUploads } from '@/data/media/uploads';

const newPhotos = () => ({
  car: createUploads({ service: 'aiPhoto' }),
  licence: createUploads({ service: 'aiPhoto' }),
});

/** Of the ad in progress. They go up also while another step is in front. */
let photos = newPhotos();

export const adPhotos = () => photos;

export function forgetPhotos() {
  photos.car.pause();
  photos.licence.pause();
  photos = newPhotos();
}
