/*
 * Opens the picture gallery in a GalleryLayer and loads the gallery's code on first use; the
 * caller owns both visibility and index.
 */
import { lazy } from 'react';

import { useStrings } from '@/components/base';

import { GalleryLayer } from './GalleryLayer';
import type { MediaItem } from './types';

/**
 * lazy expects a default export, so the named one is wrapped as such.
 */
const GalleryView = lazy(async () => ({ default: (await import('./GalleryView')).GalleryView }));

type ImageSliderModalProps = {
  images: MediaItem[];
  /** Each change makes that picture current. */
  index: number;
  visible: boolean;
  closeSlider: () => void;
};

/** Pictures over the calling screen. */
export function ImageSliderModal({ images, index, visible, closeSlider }: ImageSliderModalProps) {
  return (
    <GalleryLayer isVisible={visible} onClose={closeSlider} label={useStrings().PHOTOS} testID="image-slider">
      <GalleryView images={images} index={index} onClose={closeSlider} />
    </GalleryLayer>
  );
}
