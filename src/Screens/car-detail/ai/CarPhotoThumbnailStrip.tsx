/*
 * Takes a list of pictures and renders nothing for it.
 */
import type { PagePicture } from '@/data/types';

export type CarPhotoThumbnailStripProps = { data: PagePicture[]; isAnimationApplied?: boolean };

export function CarPhotoThumbnailStrip(_: CarPhotoThumbnailStripProps) {
  return null;
}
