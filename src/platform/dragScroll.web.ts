import { useEffect } from 'react';

import type { useDragScroll as Phone } from './dragScroll';

/** Less movement than this is a click. */
const SLACK = 5;
/** A page turns once it is dragged this far. */
const TURN = 50;
/** Scrolling counts as ended after this many idle milliseconds; not every browser reports the end. */
const REST = 100;

export const useDragScroll: typeof Phone = (strip, page) => {
  useEffect(() => {
    const node = strip.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    let start: { x: number; left: number } | undefined;
    let dragged = false;
    let resting: ReturnType<typeof setTimeout> | undefined;

    const down = (event: PointerEvent) => {
      dragged = false;
      if (event.pointerType === 'mouse' && event.button === 0)
        start = { x: event.clientX, left: node.scrollLeft };
    };
    const move = (event: PointerEvent) => {
      if (!start) return;
      const moved = start.x - event.clientX;
      if (!dragged && Math.abs(moved) <= SLACK) return;
      dragged = true;
      node.style.scrollSnapType = 'none';
      node.scrollLeft = start.left + moved;
    };
    const up = (event: PointerEvent) => {
      if (start && dragged && page) {
        const moved = start.x - event.clientX;
        const from = Math.round(start.left / page);
        const turn = Math.abs(moved) > TURN ? Math.sign(moved) : 0;
        strip.current?.scrollTo?.({ x: (from + turn) * page, animated: true });
      }
      start = undefined;
      waitForRest();
    };
    // Snapping is restored when scrolling has ended; earlier it would jump.
    const waitForRest = () => {
      clearTimeout(resting);
      resting = setTimeout(() => {
        if (!start) node.style.scrollSnapType = '';
      }, REST);
    };
    // A drag doesn't press what lies under it.
    const click = (event: MouseEvent) => {
      if (!dragged) return;
      event.preventDefault();
      event.stopPropagation();
      dragged = false;
    };

    node.addEventListener('pointerdown', down);
    node.addEventListener('scroll', waitForRest);
    node.addEventListener('click', click, true);
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', up);
    window.addEventListener('pointercancel', up);
    return () => {
      node.removeEventListener('pointerdown', down);
      node.removeEventListener('scroll', waitForRest);
      node.removeEventListener('click', click, true);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', up);
      window.removeEventListener('pointercancel', up);
    };
  }, [strip, page]);
};
