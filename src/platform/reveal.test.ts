/*
 * Checks when `reveal` scrolls a registered page, using plain objects with fixed positions in
 * place of native views. The page shows the range from 100 to 400, and its content holds all three
 * fields.
 */
import type { ScrollView, View } from 'react-native';

import { reveal, revealIn } from './reveal';

/** An element from `top` to `bottom` in its window. */
const element = (top: number, bottom: number, inside: object[] = []) =>
  ({
    // Knows only the elements listed directly, so `booking` contains the content but not its
    // fields.
    contains: (other: object) => inside.includes(other),
    getBoundingClientRect: () => ({ top, bottom }),
    measureLayout: (_: object, done: (x: number, y: number) => void) => done(0, 500),
  }) as unknown as View;

// `name` is already in sight. `search` is out of sight, but its dialog does not contain the page's
// content.
test("a dialog scrolls its own field into sight, and never the page behind another dialog's", () => {
  const [notes, name, search] = [element(480, 560), element(120, 160), element(480, 560)];
  const content = element(-300, 700, [notes, name, search]);
  const scrollTo = jest.fn();
  const page = Object.assign(element(100, 400), { getInnerViewRef: () => content, scrollTo });
  const booking = element(0, 812, [content]);
  const sheetAbove = element(0, 812, [search]);
  revealIn(page as unknown as ScrollView);

  reveal(name, booking);
  reveal(search, sheetAbove);
  expect(scrollTo).not.toHaveBeenCalled();
  reveal(notes, booking);
  // The measured 500 less the 80 left free above a field.
  expect(scrollTo).toHaveBeenCalledWith({ y: 420, animated: true });
});
