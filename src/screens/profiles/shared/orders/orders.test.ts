/*
 * Checks that quantities of 1, 2 and 3 add up to 6, that missing items count as 0, and that
 * amounts are rounded.
 */
import { amount, piecesOf } from './orders';

test.each([
  [[1, 2, 3], 6],
  [[], 0],
  [undefined, 0],
])('pieces of an order with %j', (pieces, sum) =>
  expect(
    piecesOf({
      PurchaseOrderID: 1,
      POItems: pieces?.map((PurchasedQuantity) => ({ PurchasedQuantity })),
    }),
  ).toBe(sum),
);

test('amounts have two decimals', () =>
  expect([12.5, 0.105 * 3, undefined].map((sum) => amount(sum, 'JD'))).toEqual([
    '12.50 JD',
    '0.32 JD',
    '0.00 JD',
  ]));
