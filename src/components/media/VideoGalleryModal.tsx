import type { MediaItem } from './types';

export type VideoGalleryModalProps = {
  videos: MediaItem[];
  /** Each change makes that video current and leaves full screen. */
  index: number;
  visible: boolean;
  closeModal: () => void;
  /** Accepted, not read: each thumbnail shows a frame of its own video. */
  thumbnails?: unknown[];
};

export function VideoGalleryModal(_: VideoGalleryModalProps) {
  return null;
}
