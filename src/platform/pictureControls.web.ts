/*
 * Turns wheel and arrow key events into calls of the gallery's controls. The wheel counts only
 * over the stage, keys in the whole window.
 */
import { useEffect, useEffectEvent } from 'react';

import type { usePictureControls as Phone } from './pictureControls';

export const usePictureControls: typeof Phone = (stage, controls) => {
  // Effect events call the newest controls, so new callbacks don't make the effect subscribe
  // again.
  const onWheel = useEffectEvent(controls.onWheel);
  const onArrow = useEffectEvent(controls.onArrow);
  useEffect(() => {
    const node = stage.current as unknown as HTMLElement;
    const wheel = (event: WheelEvent) => {
      event.preventDefault();
      // Scrolling by -300 gives a factor of about 2.72 and by 300 about 0.37; equal turns back and
      // forth cancel out.
      onWheel(Math.exp(-event.deltaY / 300), event.clientX, event.clientY);
    };
    const key = (event: KeyboardEvent) => {
      if (event.key === 'ArrowRight') onArrow(1);
      if (event.key === 'ArrowLeft') onArrow(-1);
    };
    // In a passive listener `preventDefault` would have no effect and the page would scroll too.
    node.addEventListener('wheel', wheel, { passive: false });
    window.addEventListener('keydown', key);
    return () => {
      node.removeEventListener('wheel', wheel);
      window.removeEventListener('keydown', key);
    };
  }, [stage]);
};
