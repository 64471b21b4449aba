import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export type PictureProps = {
  /** The full address. */
  address: string;
  fit: 'cover' | 'contain' | 'fill';
  /** The side to align the picture to when it doesn't fill its box; centred by default. */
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
      // A recycled list cell never shows the picture of its previous row.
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
