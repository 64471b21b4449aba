import { API } from '@/data/constants/settings';
import type { AdImage } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

/** A `useState` setter of a screen whose state holds these fields among others. */
type StateSetter = (update: (state: any) => any) => void;

const mergeInto = (setState: StateSetter, fields: ImageSliderState) =>
  setState((state) => ({ ...state, ...fields }));

export type ImageSliderState = {
  filterImagesArray?: AdImage[];
  primaryImageIndex?: number;
  imagesIndex?: number;
  sliderImagesArray?: { uri: string }[];
  showImageSlider?: boolean;
};

/** Starts the slider on the cover picture; without one nothing changes. */
export async function filterCarAdImages(
  _: unknown,
  setState: StateSetter,
  pictures: AdImage[] | null | undefined,
) {
  const index = pictures?.findIndex((picture) => isFlagSet(picture.IsPrimaryImage)) ?? -1;
  if (!pictures || index < 0) return;
  mergeInto(setState, { primaryImageIndex: index, imagesIndex: index, filterImagesArray: pictures });
}

/** Opens the slider on the first picture of the last gallery. */
export function openAIImageSlider(
  _: unknown,
  setState: StateSetter,
  pictures: (Pick<AdImage, 'EncryptedName'> & { GalleryID?: number })[] | null | undefined,
) {
  if (!pictures) return;
  const lastGallery = pictures[pictures.length - 1]?.GalleryID;
  mergeInto(setState, {
    sliderImagesArray: pictures.map(({ EncryptedName }) => ({ uri: API.BASE_STORAGE_URL + EncryptedName })),
    imagesIndex: Math.max(
      0,
      pictures.findIndex(({ GalleryID }) => GalleryID === lastGallery),
    ),
    showImageSlider: true,
  });
}
