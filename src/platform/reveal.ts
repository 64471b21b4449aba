import { TextInput, type ScrollView, type View } from 'react-native';

/** Room for the field's label and what stands above it. */
const ABOVE = 80;

const pages = new Set<ScrollView>();

/** Lets `reveal` scroll this page, until the returned function is called. */
export function revealIn(page: ScrollView | null) {
  if (!page) return;
  pages.add(page);
  return () => void pages.delete(page);
}

// React Native's types lack these methods.
type Element = View & { contains(other: View): boolean; getBoundingClientRect(): DOMRect };
const contentOf = (page: ScrollView) =>
  (page as ScrollView & { getInnerViewRef(): Element | null }).getInnerViewRef();

/** Whether a text is being typed: its field must stay in sight. */
export const isTyping = () => !!TextInput.State.currentlyFocusedInput();

function isInSight(view: View, page: ScrollView) {
  const [own, seen] = [view, page].map((element) => (element as unknown as Element).getBoundingClientRect());
  return own.top >= seen.top && own.bottom <= seen.bottom;
}

/**
 * Scrolls a view into sight, in the innermost page around it. A dialog's fields also count as
 * children of the page that renders the dialog, which must stay where it is. With `dialog`, only a page
 * in that dialog scrolls, and only if the view is out of sight.
 */
export function reveal(view: View, dialog?: View) {
  let nearest: { page: ScrollView; content: Element } | undefined;
  for (const page of pages) {
    const content = contentOf(page);
    if (content?.contains(view) && (!nearest || nearest.content.contains(content)))
      nearest = { page, content };
  }
  if (!nearest) return;
  const { page, content } = nearest;
  if (dialog && (!(dialog as Element).contains(content) || isInSight(view, page))) return;
  view.measureLayout(content, (_, y) => page.scrollTo({ y: Math.max(0, y - ABOVE), animated: true }));
}
