import type { SliderItem } from '@/data/types';

export type { GalleryImage, MediaItem } from '@/data/types/media';

/** A server banner; some also carry the web site's pictures. */
export type Banner = SliderItem & { SliderImageAr?: string | null; SliderImageEn?: string | null };
