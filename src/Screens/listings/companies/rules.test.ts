/*
 * Checks three rules of the company screens by calling them with small literal inputs: the text
 * made of one day's hours, the room left after a list under a folding part, and the rows kept when
 * a directory's first page comes again. Nothing is rendered and no case changes what another one
 * uses, so their order is free.
 */
import { tables } from '@/data/strings';
import type { OfficeHour } from '@/data/types';

import { renewFirstPage } from './directories';
import { FOLD_SPEED, roomAtEnd } from './folding';
import { openingHours } from './workingHours';

const day = (IsOpened: number, StartTime: string | null, EndTime: string | null) =>
  ({ IsOpened, StartTime, EndTime }) as OfficeHour;

test.each([
  [day(1, '09:00', '17:30'), '09:00 am  - 05:30 pm'],
  [day(1, '00:00', '12:05'), '12:00 am  - 12:05 pm'],
  [day(1, '09:00', null), '-'],
  [day(0, '09:00', '17:00'), 'عطلة'],
])('opening hours %#', (hours, expected) => expect(openingHours(hours, tables.arabic)).toBe(expected));

test('however long a list is, its last row can be scrolled into view above the page’s end', () => {
  const [view, fold] = [500, 200];
  for (let content = 0; content < 1500; content += 25) {
    const room = roomAtEnd(content, view, fold);
    const furthest = Math.max(0, content + room - view);
    const folded = Math.min(fold, furthest * FOLD_SPEED);
    // Where the last row ends, measured from the top of the page. Without extra room, content of
    // 400 could not scroll: 200 + 400 = 600 would lie below the 500 in view.
    const lastRow = fold - folded + content - furthest;
    // The small allowance is for rounding in the fractions.
    expect(lastRow).toBeLessThanOrEqual(view + 0.001);
  }
  expect(roomAtEnd(1500, view, fold)).toBe(0);
});

describe('a directory searched again', () => {
  const companies = (...slugs: string[]) => slugs.map((ProfileSlug) => ({ ProfileSlug }));
  const shown = companies('a', 'b', 'c', 'd');
  test.each([
    ['keeps the pages after an equal first one', ['a', 'b'], true, ['a', 'b', 'c', 'd']],
    ['starts over when others lead it', ['b', 'a'], true, ['b', 'a']],
    ['starts over when there are more or fewer', ['a', 'b'], false, ['a', 'b']],
    ['may have become empty', [], false, []],
  ])('%s', (_, first, isSameCount, expected) =>
    expect(renewFirstPage(shown, { dealers: companies(...first) }, isSameCount)).toEqual(
      companies(...expected),
    ),
  );
});
