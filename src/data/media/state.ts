import { API } from '@/data/constants/settings';
import type { AdImage } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { preparePickers } from '@/platform/filePicker';

import type { StoredImage } from './uploader';

export type UploadedImage = StoredImage & { ImageEXT?: string };

/** What the upload functions write into the state of the screen that calls them. */
export type ImageUploadState = {
  isImageUploadModalVisible?: boolean;
  showPhotosLoader?: boolean;
  imageLoaderState?: boolean;
  ecoIsLoading?: boolean;
  /** The next gallery pick may take several pictures. */
  isMore?: boolean;
  /** The last upload; false when it gave nothing. */
  imageEncryptedObj?: UploadedImage | false | null;
  nationalIDEncryptedName?: string | null;
  nationalIDOriginalName?: string | null;
};

/** A `useState` setter of a screen whose state holds these fields among others. */
export type StateSetter = (update: (state: any) => any) => void;

export const mergeInto = (setState: StateSetter, fields: ImageUploadState & ImageSliderState) =>
  setState((state) => ({ ...state, ...fields }));

export function openImageUploadModal(setState: StateSetter) {
  preparePickers();
  mergeInto(setState, { isImageUploadModalVisible: true });
}

export const closeImageUploadModal = (setState: StateSetter) =>
  mergeInto(setState, { isImageUploadModalVisible: false, showPhotosLoader: false });

// The photo slider of the car's page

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
