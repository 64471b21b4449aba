import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

/** Room for the field's label and what stands above it. */
const ABOVE = 80;

/** Scrolls a view of a scrolling page into sight. */
export function reveal(view: View, page?: RefObject<ScrollView | null> | null) {
  const scroll = page?.current ?? null;
  // The types lack it.
  const content = (scroll as (ScrollView & { getInnerViewRef(): View | null }) | null)?.getInnerViewRef();
  if (!scroll || !content) return;
  view.measureLayout(content, (_, y) => scroll.scrollTo({ y: Math.max(0, y - ABOVE), animated: true }));
}
