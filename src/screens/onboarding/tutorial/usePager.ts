import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { useDragScroll } from '@/platform/dragScroll';

/** Browsers don't report the end of a swipe: wait this long after the last scroll event. */
const REST = 120;

/** Pages side by side, from the side where reading starts. */
export function usePager(count: number, width: number, isReversed: boolean) {
  const [index, setIndex] = useState(0);
  const pager = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useDragScroll(pager, width);

  const place = (page: number) => (isReversed ? count - 1 - page : page);
  const scroll = (page: number, animated: boolean) =>
    pager.current?.scrollTo({ x: place(page) * width, animated });

  // Jumps without animation to the first page, and to the open one after a resize.
  const stay = useEffectEvent(() => scroll(index, false));
  useLayoutEffect(() => stay(), [width, isReversed]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    pager,
    index,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { x } = nativeEvent.contentOffset;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIndex(place(Math.round(x / width))), REST);
    },
    next() {
      // The previous swipe's timer would switch the page back.
      clearTimeout(timer.current);
      setIndex(index + 1);
      scroll(index + 1, true);
    },
  };
}
