import type { MediaItem } from './types';

export type ImageSliderModalProps = {
  images: MediaItem[];
  /** Each change makes that picture current. */
  index: number;
  visible: boolean;
  closeSlider: () => void;
};

export function ImageSliderModal(_: ImageSliderModalProps) {
  return null;
}
