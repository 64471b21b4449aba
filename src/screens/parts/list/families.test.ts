/*
 * Checks that familiesOf offers and ticks the right families, and that partsOf then narrows the
 * parts by the ticked one.
 */
import type { PartItem } from '@/data/types';

import { familiesOf, partsOf } from './families';

const family = (CategoryID: number, CategoryName: string) => ({
  CategoryID,
  CategoryName,
  CategoryNameAr: '',
});
const families = [family(1, 'Filters'), family(2, 'Brakes'), family(3, 'Lights')];
const parts: PartItem[] = ['Lights', 'Filters', 'Unknown'].map((Family) => ({ Code: Family, Family }));

// The star marks the ticked family. No part belongs to Brakes, so it gets no pill and choosing 2
// falls back to All; the Unknown part shows up under All alone.
test.each([
  [0, 'All* Filters Lights', 'Lights Filters Unknown'],
  [3, 'All Filters Lights*', 'Lights'],
  [2, 'All* Filters Lights', 'Lights Filters Unknown'],
])('family %s narrows the parts', (chosen, pills, left) => {
  const shown = familiesOf(parts, families, chosen);
  expect(shown.map((pill) => pill.CategoryName + (pill.IsChecked ? '*' : '')).join(' ')).toBe(pills);
  expect(
    partsOf(parts, shown)
      .map(({ Code }) => Code)
      .join(' '),
  ).toBe(left);
});

test('parts without a known family need no bar', () => {
  expect(familiesOf(parts.slice(2), families, 0)).toEqual([]);
});
