import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export type PictureProps = {
  /** The full address. */
  address: string;
  fit: 'cover' | 'contain' | 'fill';
  /** Where a picture stands that leaves room beside it; else in the middle. */
  side?: 'left' | 'right';
  /** Sent by phones only: a browser's picture element has none. */
  headers?: Record<string, string>;
  priority?: 'low' | 'normal' | 'high';
  label?: string;
  /** The radius by which it is blurred. */
  blur?: number;
  onLoad: () => void;
  onError: () => void;
};

/** A network picture that fills its parent and fades in. */
export function Picture({
  address,
  fit,
  side,
  headers,
  priority,
  label,
  blur,
  onLoad,
  onError,
}: PictureProps) {
  return (
    <Image
      source={{ uri: address, headers }}
      // A list's cell that is used again never shows the picture of its last row.
      recyclingKey={address}
      contentFit={fit}
      contentPosition={side}
      priority={priority}
      blurRadius={blur}
      transition={150}
      accessible={!!label}
      accessibilityLabel={label}
      onLoad={onLoad}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
