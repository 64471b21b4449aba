/*
 * Runs priceLines on small ads with the English texts, one row for each mix of prices and flags.
 */
import { tables } from '@/data/strings';

import { priceLines } from './priceLines';

// Only the fields a row names are compared. The last row gives no currency and still expects
// "7,000 $", since every currency other than 'JD' is shown as dollars.
test.each([
  [
    { Price: 12000, PriceOnRoad: 0 },
    { asking: '12,000 JD', hasNotice: true, isOnCall: false },
  ],
  [
    { Price: 12000, IsPriceHidden: true },
    { asking: '12,000 JD', hasNotice: false },
  ],
  [
    { PriceOnRoad: 12000, DutyFreePriceCurrency: 'USD' },
    { dutyFree: '12,000 $', isOnCall: false },
  ],
  [{ PriceOnRoad: 12000, DutyFreePriceCurrency: 'JD' }, { dutyFree: '12,000 JD' }],
  [
    { Price: 0, PriceOnRoad: 0, IsBidPost: false },
    { isOnCall: true, hasNotice: false },
  ],
  [
    { Price: 9000, PriceOnRoad: 0, IsBidPost: true },
    { asking: undefined, isOnCall: false },
  ],
  [
    { Price: 9000, PriceOnRoad: 7000, IsBidPost: true },
    { asking: undefined, dutyFree: '7,000 $' },
  ],
])('%j', (prices, lines) =>
  expect(priceLines({ PostID: 1, ...prices }, tables.english)).toMatchObject(lines),
);
