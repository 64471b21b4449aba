import { lazy } from 'react';

import { useStrings } from '@/components/base';

import { GalleryLayer } from './GalleryLayer';
import type { MediaItem } from './types';

const VideoGallery = lazy(async () => ({ default: (await import('./VideoGallery')).VideoGallery }));

type VideoGalleryModalProps = {
  videos: MediaItem[];
  /** Each change makes that video current and leaves full screen. */
  index: number;
  isVisible: boolean;
  onClose: () => void;
  /** Accepted, not read: each thumbnail shows a frame of its own video. */
  thumbnails?: unknown[];
};

/** Videos over the calling screen. */
export function VideoGalleryModal({ videos, index, isVisible, onClose }: VideoGalleryModalProps) {
  return (
    <GalleryLayer isVisible={isVisible} onClose={onClose} label={useStrings().VIDEOS} testID="video-gallery">
      <VideoGallery videos={videos} index={index} onClose={onClose} />
    </GalleryLayer>
  );
}
