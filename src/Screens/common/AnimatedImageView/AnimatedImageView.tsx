import { View } from 'react-native';

import type { ImageViewObj } from '@/components/media';

export type AnimatedImageViewProps = {
  route?: { params?: { imageViewObj?: ImageViewObj } };
  /** Closes a gallery that is drawn inside another screen. */
  closeSlider?: () => void;
};

export function AnimatedImageView(_: AnimatedImageViewProps) {
  return <View />;
}
