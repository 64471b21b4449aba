import type { GalleryImage } from '@/data/types/media';
import { API } from '@/data/constants';
import type { PagePicture } from '@/data/types';

/** The pictures as the full-screen viewer takes them. */
export const galleryImages = (pictures: PagePicture[]): GalleryImage[] =>
  pictures.map(({ EncryptedName, MobileSliderImageEn, MobileScreenName, MobileFilterName }) => ({
    uri: API.BASE_STORAGE_URL + (MobileSliderImageEn || EncryptedName),
    MobileScreenName,
    MobileFilterName,
    MobileSliderImageEn,
  }));

/** Banners among them are for the full-screen viewer alone. */
export const photoCount = (pictures: PagePicture[]) =>
  pictures.filter(({ MobileSliderImageEn }) => !MobileSliderImageEn).length;

export const turned = (position: number, step: 1 | -1, count: number) =>
  count ? (position + step + count) % count : position;
