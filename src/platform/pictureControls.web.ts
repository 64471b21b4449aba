import { useEffect, useRef } from 'react';

import type { usePictureControls as Phone } from './pictureControls';

export const usePictureControls: typeof Phone = (stage, controls) => {
  const latest = useRef(controls);
  useEffect(() => {
    latest.current = controls;
  });
  useEffect(() => {
    const node = stage.current as unknown as HTMLElement;
    const wheel = (event: WheelEvent) => {
      event.preventDefault();
      latest.current.onWheel(Math.exp(-event.deltaY / 300), event.clientX, event.clientY);
    };
    const key = (event: KeyboardEvent) => {
      if (event.key === 'ArrowRight') latest.current.onArrow(1);
      if (event.key === 'ArrowLeft') latest.current.onArrow(-1);
    };
    node.addEventListener('wheel', wheel, { passive: false });
    window.addEventListener('keydown', key);
    return () => {
      node.removeEventListener('wheel', wheel);
      window.removeEventListener('keydown', key);
    };
  }, []);
};
