/*
 * Pins down the texts that the specification and licence rows show for given ad fields. The ads
 * are partial, so each test names just the fields that matter and the rest stay undefined, which
 * also exercises the handling of unknown values. Expected texts come from the English table.
 */
import { tables } from '@/data/strings';
import type { PublicAd } from '@/data/types';

import { carSpecifications, conditionText, licenceRows, paints } from './specifications';

const strings = tables.english;
const ad = (fields: Partial<PublicAd>) => ({ PostID: 7, ...fields }) as PublicAd;
/**
 * Turns the rows into an object from row id to value, so a test can look up one row, such as 6 for
 * the mileage, without depending on the order.
 */
const values = (fields: Partial<PublicAd>, UserID?: number) =>
  Object.fromEntries(
    carSpecifications(ad(fields), strings, false, { UserID }).map(({ id, value }) => [id, value]),
  );

// Flags arrive as booleans or as 0 and 1, so both forms appear. The last case leaves IsGradixed
// out: unknown is not the same as off, so there is no condition text.
test.each([
  [{ IsGradixed: true, IsCustomPaid: 1 }, 'Used'],
  [{ IsGradixed: 0, IsCustomPaid: true }, 'New'],
  [{ IsGradixed: 1, IsCustomPaid: 0 }, 'Used - Duty free'],
  [{ IsGradixed: false, IsCustomPaid: false }, 'New - Duty free'],
  [{ IsGradixed: 0, IsCustomPaid: 0, IsAIPost: 1 }, 'Used'],
  [{ IsGradixed: 1, IsCustomPaid: 1, IsPreOwn: 1, IsAIPost: 1 }, 'Pre owned'],
  [{ IsCustomPaid: 1 }, undefined],
])('the condition of %j is %s', (flags, text) => expect(conditionText(ad(flags), strings)).toBe(text));

test('distances and engines, known or not', () => {
  // A mileage of 0 is a known distance and prints '0 Km', whereas an engine of 0 counts as unknown
  // and prints '-'.
  expect(values({ Mileage: 0, MileageUnitTypeID: 2, EnginePowerCC: 1600 })).toMatchObject({
    6: '0 Km',
    9: '1600 cc',
    13: '#7',
  });
  expect(values({ Mileage: 120500, MileageUnitTypeID: 1, EnginePowerCC: 0 })).toMatchObject({
    6: '120,500 Miles',
    9: '-',
  });
  expect(values({})[6]).toBe('-');
});

test('only the owner reads the telephone number here', () => {
  const own = { AdUserProfile: { UserID: 4 }, ContactPhoneNumber: '+962791' };
  expect(values(own, 4)[12]).toBe('+962791');
  expect(values(own, 5)[12]).toBeUndefined();
  // Here the ad has no owner id and the viewer has none either; two missing ids must not count as
  // a match.
  expect(values({ ...own, AdUserProfile: {} })[12]).toBeUndefined();
});

test("a dealership's new car comes in all colours of its model", () => {
  const car = {
    ExteriorColorCode: 'AA0000',
    ModelColors: [{ ColorCode: 'FFFFFF' }, { ColorCode: '000000' }],
    IsGradixed: 0,
  };
  expect(paints(ad({ ...car, AdUserProfile: { RoleID: 4 } }))).toEqual(['#FFFFFF', '#000000']);
  expect(paints(ad({ ...car, AdUserProfile: { RoleID: 2 } }))).toEqual(['#AA0000']);
  expect(paints(ad({ ...car, IsGradixed: 1, AdUserProfile: { RoleID: 4 } }))).toEqual(['#AA0000']);
  // The ad has no colour name, which is what switches the label.
  const row = carSpecifications(ad(car), strings, false).find(({ id }) => id === 10);
  expect(row?.label).toBe('Available colors');
});

test('licence fees come from the report, or from an AI-assisted ad itself', () => {
  const report = { LicenseAnnualFee: 180 };
  const car = { LicenseAnnualFee: 200, GradixReport: { LicenseExpiryDate: '2026-05-04T00:00:00' } };
  const texts = (fields: Partial<PublicAd>) =>
    licenceRows(ad(fields), report, strings).map(({ value }) => value);
  expect(texts(car)).toEqual(['180 JD', undefined, 'May 4, 2026']);
  // The AI ad ignores both the report's fee and the expiry date in GradixReport, so only its own
  // 200 is left, without a currency.
  expect(texts({ ...car, IsAIPost: true })).toEqual([200, undefined, undefined]);
});
