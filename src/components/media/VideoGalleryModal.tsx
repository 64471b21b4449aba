import { lazy } from 'react';

import { useStrings } from '@/components/base';

import { GalleryLayer } from './GalleryLayer';
import type { MediaItem } from './types';

const VideoGallery = lazy(async () => ({ default: (await import('./VideoGallery')).VideoGallery }));

type VideoGalleryModalProps = {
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
    <GalleryLayer isVisible={visible} onClose={closeModal} label={useStrings().VIDEOS} testID="video-gallery">
      <VideoGallery videos={videos} index={index} onClose={closeModal} />
    </GalleryLayer>
  );
}
