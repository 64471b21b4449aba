import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** The scroll offset of each car's page. */
const places = new Map<string, number>();

/** How long to keep restoring the offset while the sections render and the page grows. */
const RETURNING = 1500;

/** Restores the scroll offset when the user goes back to a car. */
export function useReadingPlace(slug: string, isBack?: boolean) {
  const scroller = useRef<ScrollView>(null);
  const wanted = useRef({ y: 0, until: 0 });

  function returnToPlace() {
    const { y, until } = wanted.current;
    if (y && Date.now() < until) scroller.current?.scrollTo({ y, animated: false });
  }

  const open = useEffectEvent(() => {
    const y = isBack ? (places.get(slug) ?? 0) : 0;
    wanted.current = { y, until: Date.now() + RETURNING };
    returnToPlace();
  });
  useLayoutEffect(() => open(), [slug]);

  return {
    scroller,
    onContentSizeChange: returnToPlace,
    follow(y: number) {
      // The growing page may not reach that far yet.
      if (Date.now() >= wanted.current.until || y >= wanted.current.y) places.set(slug, y);
    },
  };
}
