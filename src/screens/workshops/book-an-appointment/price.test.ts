/*
 * Checks the price rules with tables of worked cases: the rounding, the choice of percentage and
 * the row for a year.
 */
import { discounted, discountPercent, priceRow } from './price';

// 250 less 15 % is 212.5, which rounds up to 213; the discount is the rest, 37, so both always add
// up to the price.
test.each([
  [250, 15, 213, 37],
  [333, 15, 283, 50],
  [120, 10, 108, 12],
  [175, 20, 140, 35],
  [45, 0, 45, 0],
  [null, 15, null, 0],
])('%p less %p %% is %p', (price, percent, AfterDiscountPrice, DiscountAmount) =>
  expect(discounted(price, percent)).toEqual({ PackagePrice: price, AfterDiscountPrice, DiscountAmount }),
);

const meta = { BuyerDiscPercentage: '15', SellerDiscPercentage: 10 };
// A code of 0 % still replaces the 15 %, as only null falls through.
test.each([
  ['a buyer', meta, true, null, 15],
  ['a seller', meta, false, null, 10],
  ['a code in place of the buyer’s', meta, true, 5, 5],
  ['a code that takes nothing off', meta, true, 0, 0],
  ['no discount known', {}, true, null, 0],
  ['no number', { SellerDiscPercentage: 'none' }, false, null, 0],
])('%s', (_, discounts, isBuyer, promo, percent) =>
  expect(discountPercent(discounts, isBuyer, promo)).toBe(percent),
);

test('the price is that of the year', () => {
  // Two rows share the same years to show that the first wins.
  const rows = [
    { SerialNumber: 1, StartYear: 2010, EndYear: 2014 },
    { SerialNumber: 2, StartYear: 2015, EndYear: 2020 },
    { SerialNumber: 3, StartYear: 2015, EndYear: 2020 },
  ];
  const found = [2014, 2015, 2020, 2021, null].map((year) => priceRow(rows, year)?.SerialNumber);
  expect(found).toEqual([1, 2, 2, undefined, undefined]);
});
