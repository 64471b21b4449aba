/*
 * Scrolls lists of growing length to their end and checks `roomAtEnd`.
 */
import { FOLD_SPEED, roomAtEnd } from './folding';

test('however long a list is, its last row can be scrolled into view above the page’s end', () => {
  const [view, fold] = [500, 200];
  for (let content = 0; content < 1500; content += 25) {
    const room = roomAtEnd(content, view, fold);
    const furthest = Math.max(0, content + room - view);
    const folded = Math.min(fold, furthest * FOLD_SPEED);
    // With 600 of content, the room is 100 and 200 is scrolled: 200 - 100 + 600 - 200 = 500.
    const lastRow = fold - folded + content - furthest;
    expect(lastRow).toBeLessThanOrEqual(view + 0.001);
  }
  expect(roomAtEnd(1500, view, fold)).toBe(0);
});
