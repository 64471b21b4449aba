import { lazy, Suspense } from 'react';

import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { COLORS } from '@/data/constants';

import type { MediaItem } from './types';

const GalleryView = lazy(async () => ({ default: (await import('./GalleryView')).GalleryView }));

export type ImageSliderModalProps = {
  images: MediaItem[];
  /** Each change makes that picture current. */
  index: number;
  visible: boolean;
  closeSlider: () => void;
};

/** Pictures over the calling screen. */
export function ImageSliderModal({ images, index, visible, closeSlider }: ImageSliderModalProps) {
  return (
    <ModalLayer
      isVisible={visible}
      onClose={closeSlider}
      position="full"
      backdropColor={COLORS.BLACK_1C1C}
      testID="image-slider"
    >
      <Suspense>
        <GalleryView images={images} index={index} onClose={closeSlider} />
      </Suspense>
    </ModalLayer>
  );
}
