import type { RefObject } from 'react';
import type { View } from 'react-native';

type PictureControls = {
  /** A wheel over the stage; the point is measured in the window. */
  onWheel: (factor: number, x: number, y: number) => void;
  onArrow: (step: 1 | -1) => void;
};

/** Mouse wheel and arrow keys for a gallery; phones have neither. */
export function usePictureControls(_stage: RefObject<View | null>, _controls: PictureControls) {}
