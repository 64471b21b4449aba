import type { ScrollView, View } from 'react-native';

/** Room for the field's label and what stands above it. */
const ABOVE = 80;

const pages = new Set<ScrollView>();

/** From now on `reveal` can scroll this page; gives back the way to end it. */
export function revealIn(page: ScrollView | null) {
  if (!page) return;
  pages.add(page);
  return () => void pages.delete(page);
}

/** Scrolls a view into sight, on whichever page it stands. */
export function reveal(view: View) {
  for (const page of pages) {
    // The types lack it.
    const content = (page as ScrollView & { getInnerViewRef(): View | null }).getInnerViewRef();
    const scroll = (_: number, y: number) => page.scrollTo({ y: Math.max(0, y - ABOVE), animated: true });
    if (content) view.measureLayout(content, scroll, () => {});
  }
}
