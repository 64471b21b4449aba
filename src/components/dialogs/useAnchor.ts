import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import { useFrame } from '@/components/base';

/** Positions a dropdown at its field: `open` measures the field into `place`. */
export function useAnchor() {
  const window = useWindowDimensions();
  const frame = useFrame();
  const field = useRef<View>(null);
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0, height: 0 });
  const [isOpen, setOpen] = useState(false);
  return {
    field,
    place,
    isOpen,
    open: () =>
      field.current?.measureInWindow((x, top, width, height) => {
        // A wide window shows the app in its middle.
        setPlace({ left: x - (window.width - frame.width) / 2, top, width, height });
        setOpen(true);
      }),
    close: () => setOpen(false),
  };
}
