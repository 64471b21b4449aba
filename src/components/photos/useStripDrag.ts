import { useEffect, useState } from 'react';
import { Dimensions, PanResponder } from 'react-native';

type Strip = {
  /** The distance from one item to the next. */
  step: number;
  count: number;
  /** The visible width. */
  width: number;
  move: (from: number, to: number) => void;
  scrollTo: (x: number) => void;
};

/** Within this distance of the edge the strip auto-scrolls, by the step below. */
const EDGE = 48;
const PACE = 8;

function createDrag(show: (lifted: { key: string; offset: number } | undefined) => void) {
  let strip: Strip;
  let lifted: { key: string; from: number; place: number } | undefined;
  /** The strip's scroll offset: now, and when the item was lifted. */
  let scrolled = 0;
  let start = { scrolled: 0, finger: 0 };
  let finger = 0;
  let isDragging = false;
  let timer: ReturnType<typeof setInterval> | undefined;

  function follow() {
    if (!lifted) return;
    const { key, from, place } = lifted;
    const way = finger - start.finger + scrolled - start.scrolled;
    const target = Math.min(strip.count - 1, Math.max(0, from + Math.round(way / strip.step)));
    if (target !== place) strip.move(place, target);
    lifted.place = target;
    show({ key, offset: way - (target - from) * strip.step });
  }

  function scrollAtEdge() {
    // In a wide window the app stands in the middle.
    const inside = finger - (Dimensions.get('window').width - strip.width) / 2;
    const by = inside < EDGE ? -PACE : inside > strip.width - EDGE ? PACE : 0;
    const end = Math.max(0, strip.count * strip.step - strip.width);
    const next = Math.min(end, Math.max(0, scrolled + by));
    if (!isDragging || next === scrolled) return;
    scrolled = next;
    strip.scrollTo(next);
    follow();
  }

  function drop() {
    clearInterval(timer);
    lifted = undefined;
    isDragging = false;
    show(undefined);
  }

  return {
    configure: (next: Strip) => void (strip = next),
    noteScroll: (x: number) => void (lifted || (scrolled = x)),
    /** `x`: the finger's place on the screen. */
    lift(key: string, place: number, x: number) {
      lifted = { key, from: place, place };
      start = { scrolled, finger: x };
      finger = x;
      timer = setInterval(scrollAtEdge, 16);
      show({ key, offset: 0 });
    },
    drop,
    /** The item lost the touch: either the strip took over the drag, or the finger was lifted. */
    letGo: () => void setTimeout(() => isDragging || drop()),
    handlers: PanResponder.create({
      onMoveShouldSetPanResponderCapture: () => !!lifted,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => void (isDragging = true),
      onPanResponderMove: (_, { moveX }) => {
        finger = moveX;
        follow();
      },
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
    }).panHandlers,
  };
}

/** Lets an item of a horizontal strip be lifted and dragged; the others make way at once. */
export function useStripDrag(strip: Strip) {
  const [shown, setShown] = useState<{ key: string; offset: number }>();
  const [drag] = useState(() => createDrag(setShown));
  useEffect(() => drag.configure(strip));
  useEffect(() => drag.drop, [drag]);
  return { ...drag, lifted: shown?.key, offset: shown?.offset ?? 0 };
}
