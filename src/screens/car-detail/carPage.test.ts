/*
 * Pins down the rules of the car page: who may get finance, how a list item becomes an ad, and
 * when a car counts as sold or inspected. Some cases send the result of adOfItem on through
 * priceLines and carCondition, so they also fail when those read the mapped fields differently.
 */
import { carCondition } from '@/components/report/condition';
import { tables } from '@/data/strings';
import type { PublicAd } from '@/data/types';

import { adOfItem, hasAiInspection, hasLicenceFees, isFinanced, isInsured, isSold } from './carPage';
import { priceLines } from './header/priceLines';

/**
 * Model years are counted back from the current year, so the age cases don't expire.
 */
const year = new Date().getFullYear();
const ad = (fields: Partial<PublicAd>) => ({ PostID: 1, ...fields }) as PublicAd;

// Ages 7 and 8 lie on either side of the finance limit, and 11 is just past the insurance limit of
// 10. The bid flag must work both as a boolean and as a number.
test.each([
  ['seven years', { age: 7, Price: 9000 }, true, true],
  ['eight years', { age: 8, Price: 9000 }, false, true],
  ['eleven years', { age: 11, Price: 9000 }, false, false],
  ['no price', { age: 1, Price: 0 }, false, false],
  ['a bid', { age: 1, Price: 9000, IsBidPost: true }, false, false],
  ['a bid as a number', { age: 1, Price: 9000, IsBidPost: 1 }, false, false],
])('finance and insurance for %s', (_, { age, ...fields }, financed, insured) => {
  const car = ad({ ModelYearCode: year - age, ...fields });
  expect([isFinanced(car), isInsured(car)]).toEqual([financed, insured]);
});

test('a list tells a price without duty as the price, and may have make and model in one', () => {
  const card = { PostID: 1, Price: 12600, PriceOnRoad: 12600, Currency: 'USD', CarMake: 'Honda' };
  // Label 2 with a price in USD moves the amount out of Price, which becomes 0, and into
  // PriceOnRoad.
  expect(adOfItem({ ...card, DutyPaidLabel: 2 })).toMatchObject({
    Price: 0,
    PriceOnRoad: 12600,
    DutyFreePriceCurrency: 'USD',
    MakeName: 'Honda',
    AdImages: [],
  });
  expect(adOfItem({ ...card, DutyPaidLabel: 1 })).toMatchObject({ Price: 12600 });
  expect(adOfItem({ PostSlug: 'a-car', linkCar: true })).toBeUndefined();
  expect(adOfItem({ PostID: 1, VehicleFullName: 'Honda Civic' })).toMatchObject({ MakeName: 'Honda Civic' });
});

// In the first case the two amounts differ and the currency isn't USD, so 15,000 stays the asking
// price. In the others the single amount is shown as the duty-free one, in its own currency.
test.each([
  [
    { Price: 15000, PriceOnRoad: 12600, Currency: 'JD' },
    { asking: '15,000 JD', dutyFree: undefined },
  ],
  [
    { Price: 12600, Currency: 'USD' },
    { asking: undefined, dutyFree: '12,600 $' },
  ],
  [
    { PriceOnRoad: 9000, Currency: 'JD' },
    { asking: undefined, dutyFree: '9,000 JD' },
  ],
  [
    { Price: 9000, Currency: 'JD' },
    { asking: undefined, dutyFree: '9,000 JD' },
  ],
])("a list's prices keep their currency: %j", (prices, lines) =>
  expect(priceLines(adOfItem({ PostID: 1, DutyPaidLabel: 2, ...prices })!, tables.english)).toMatchObject(
    lines,
  ),
);

// The role reaches carCondition only through the AdUserProfile that adOfItem builds from RoleID.
test("a list's used car is no new one", () => {
  const car = { PostID: 1, IsGradixed: 0, IsGradixedNew: 0 };
  const badge = (RoleID: number) => {
    const partial = adOfItem({ ...car, RoleID })!;
    return carCondition(partial, partial.AdUserProfile);
  };
  expect([1, 2, 4].map(badge)).toEqual([undefined, 'NEW_CAR_BADGE', 'DEALERSHIP_BADGE']);
});

// A missing IsActive doesn't count as switched off, so the status alone never makes a car sold.
test.each([
  [{ IsActive: false, StatusID: 16 }, true],
  [{ IsActive: 0, StatusID: 16 }, true],
  [{ IsActive: true, StatusID: 16 }, false],
  [{ IsActive: false, StatusID: 15 }, false],
  [{ StatusID: 16 }, false],
])('sold: %j', (state, expected) => expect(isSold(state)).toBe(expected));

// Empty text, '0' and null all become 0 as numbers and mean no case, while 'case-1' becomes NaN
// and passes.
test.each([
  ['case-1', true],
  ['', false],
  ['0', false],
  [null, false],
])('an AI inspection with the case %j', (AIPostCaseID, expected) =>
  expect(hasAiInspection(ad({ IsAIPost: true, AIPostCaseID }))).toBe(expected),
);

// Starts from a car that meets every condition and then breaks one at a time.
test('licence fees need a report that names them, and a car outside the free zone', () => {
  const car = ad({ IsGradixed: true, IsCustomPaid: true, CityName: 'Amman' });
  const report = { VehicleTransferFee: 80 };
  expect(hasLicenceFees(car, report)).toBe(true);
  expect(hasLicenceFees(car, {})).toBe(false);
  expect(hasLicenceFees(car, null)).toBe(false);
  expect(hasLicenceFees({ ...car, CityName: 'Zarqa-freezone' }, report)).toBe(false);
  expect(hasLicenceFees({ ...car, IsGradixed: false }, report)).toBe(false);
});
