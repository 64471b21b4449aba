import type { SliderItem } from './content';

/** One picture or video by its full address. */
export type MediaItem = { uri: string };

/** A picture of the full-screen gallery; a banner picture also says where a tap leads. */
export type GalleryImage = MediaItem &
  Pick<SliderItem, 'MobileScreenName' | 'MobileFilterName' | 'MobileSliderImageEn'>;

export type Gallery = {
  Images: GalleryImage[];
  /** Null or absent: the first picture. */
  currentIndexImage?: number | null;
};
