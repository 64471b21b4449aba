import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ModalLayerProps = {
  isVisible?: boolean;
  /** The system's back, the escape key and a tap beside the content (see `closeOnBackdrop`). */
  onClose?: () => void;
  /** Something runs that must not be left: the layer cannot be closed. */
  isLoading?: boolean;
  /** `full` covers the app's frame, `bottom` rises from its lower edge. */
  position?: 'center' | 'bottom' | 'full';
  /** Default: true for `bottom`, else false. */
  closeOnBackdrop?: boolean;
  backdropColor?: string;
  /** Of the space around the content. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says when the layer opens. */
  label?: string;
  testID?: string;
  children?: ReactNode;
};

export type ModalFrameProps = ModalLayerProps & {
  /** Beside the cross. */
  title?: string;
  hideCross?: boolean;
  /** False for content that scrolls itself, such as a list. */
  isScrollable?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
};

/** A bare layer over everything, in the app's part of the window. */
export function ModalLayer(_: ModalLayerProps): ReactNode {
  return null;
}

/** A card with a cross over the dimmed screen; with `position="bottom"` a sheet. */
export function ModalFrame(_: ModalFrameProps): ReactNode {
  return null;
}
