import { lazy, Suspense } from 'react';

import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { COLORS } from '@/data/constants';

import type { MediaItem } from './types';

const VideoGallery = lazy(async () => ({ default: (await import('./VideoGallery')).VideoGallery }));

export type VideoGalleryModalProps = {
  videos: MediaItem[];
  /** Each change makes that video current and leaves full screen. */
  index: number;
  visible: boolean;
  closeModal: () => void;
  /** Accepted, not read: each thumbnail shows a frame of its own video. */
  thumbnails?: unknown[];
};

/** Videos over the calling screen. */
export function VideoGalleryModal({ videos, index, visible, closeModal }: VideoGalleryModalProps) {
  return (
    <ModalLayer
      isVisible={visible}
      onClose={closeModal}
      position="full"
      backdropColor={COLORS.BLACK_1C1C}
      testID="video-gallery"
    >
      <Suspense>
        <VideoGallery videos={videos} index={index} onClose={closeModal} />
      </Suspense>
    </ModalLayer>
  );
}
