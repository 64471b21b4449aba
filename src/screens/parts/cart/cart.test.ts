/*
 * Checks the sums of the cart and the marking of parts that are in it, on plain rows without a
 * store.
 */
import type { CartItem } from '@/data/types';
import { unitsText } from '@/data/utils/dinars';

import { markCartParts } from './marks';
import { cartTotals } from './totals';

const row = (UnitPrice: number, PurchasedQuantity = 1): CartItem => ({
  PartID: 'a',
  UnitPrice,
  PurchasedQuantity,
});

// In the first case 2 × 12.5 + 30 gives 55, which is 5 short of 60, so the fee of 3 is added and
// the net is 58. In the third, 8.2 × 3 falls just under 24.6 in floating point and must still
// count as reaching it.
test.each([
  ['below the free sum', [row(12.5, 2), row(30)], 3, 60, '55.00 58.00 5.00'],
  ['above it', [row(12.5, 2), row(30)], 3, 50, '55.00 55.00 0.00'],
  ['exactly on it, where binary fractions fall short', [row(8.2, 3)], 3, 24.6, '24.60 24.60 0.00'],
  ['a hundredth below', [row(24.59)], 3, 24.6, '24.59 27.59 0.01'],
  ['an empty cart', [], 3, 50, '0.00 3.00 50.00'],
  ['terms not known', [row(7)], null, undefined, '7.00 7.00 0.00'],
  ['halves round up', [row(12.125), row(1.005)], null, null, '13.13 13.13 0.00'],
])('totals: %s', (_, rows, fee, freeFrom, expected) => {
  const { parts, net, missing } = cartTotals(rows, fee, freeFrom);
  expect([parts, net, missing].map(unitsText).join(' ')).toBe(expected);
});

test('a part is in the cart under its code, as number or text, with blanks or without', () => {
  const rows = [{ ...row(1), PartID: ' 17 ', CartItemID: 5 }];
  // The second part comes with an old mark, which has to turn to null as no row has its code.
  const marks = markCartParts([{ Code: 17 as unknown as string }, { Code: '1', CartItemID: 4 }], rows);
  expect(marks.map(({ CartItemID }) => CartItemID)).toEqual([5, null]);
});
