import type { ReactNode } from 'react';
import { View, type ImageStyle, type StyleProp } from 'react-native';

export type CachedImageProps = {
  /** A stored picture's name or path, appended to `baseURL`. */
  uri?: string | null;
  baseURL?: string;
  /** Drawn when there is no `uri`. */
  Icon?: ReactNode;
  isCoverMode?: boolean;
  isStretch?: boolean;
  /** Laid over the default size of 124 by 98. */
  fastImageStyle?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
};

export function CachedImage({ fastImageStyle }: CachedImageProps) {
  return <View style={fastImageStyle} />;
}
