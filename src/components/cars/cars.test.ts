/*
 * Checks the pure helpers behind the car cards: condition tags, prices and titles, text matching
 * in the live search, and the choice offered for an own ad. Each table row gives just the fields
 * that matter for its case, and ad() fills in the rest of the type. Nothing here needs a store, a
 * server or rendering.
 */
import { tables } from '@/data/strings';
import type { CarAd } from '@/data/types';

import { carMileage, carModel, carPrice, carTitle, dutyLabel, monthlyPrice } from './carTexts';
import { conditionTag } from './conditionTags';
import { hasArabicLetters, isExactMatch } from './liveSearch';
import { ownAdChoice } from './ownAdChoice';

const { english } = tables;
/**
 * The cast lets a row leave out required fields, so a helper sees them as undefined. The fields
 * are spread last and can replace PostID.
 */
const ad = (fields: Partial<CarAd>) => ({ PostID: 1, ...fields }) as CarAd;

/**
 * An inspected ad whose IsGradixedNew flag is off, the one combination in which the score decides
 * the tag.
 */
const scored = (CarInspectionScore?: number) => ({ IsGradixed: 1, IsGradixedNew: 0, CarInspectionScore });

// Flags come as numbers or booleans, and a missing flag is neither on nor off. That is why a
// pre-owned dealership car without IsGradixedNew has no tag, and why the last row, which lacks
// IsGradixed, has none in spite of IsAIPost. The scores 86.5 and 87 lie on both sides of a band
// limit.
test.each<[Partial<CarAd>, string | undefined]>([
  [scored(87), 'excellent'],
  [scored(86.5), 'veryGood'],
  [scored(71), 'average'],
  [scored(54), undefined],
  [scored(), undefined],
  [{ ...scored(90), IsGradixedNew: 1 }, undefined],
  [{ RoleID: 2, IsGradixed: 0, IsAIPost: 1 }, 'ai'],
  [{ RoleID: 2, IsGradixed: 0, IsAIPost: 0 }, 'newCar'],
  [{ RoleID: 1, IsGradixed: false, IsAIPost: false }, undefined],
  [{ RoleID: 4, IsGradixed: 0, IsGradixedNew: 0, IsPreOwn: 1 }, 'preOwned'],
  [{ RoleID: 4, IsGradixed: 0, IsGradixedNew: 0 }, 'dealership'],
  [{ RoleID: 4, IsGradixed: 0, IsPreOwn: 1 }, undefined],
  [{ RoleID: 4, IsGradixed: 0, IsAIPost: 1 }, 'dealership'],
  [{ RoleID: 2, IsAIPost: 1 }, undefined],
])('the tag of %o is %s', (fields, tag) => {
  expect(conditionTag(ad(fields))).toBe(tag);
});

// The same ad gives 'dealership' in the table above, where no viewer is passed.
test("an individual sees a dealership's AI inspection", () => {
  expect(conditionTag(ad({ RoleID: 4, IsGradixed: 0, IsAIPost: 1 }), { RoleID: 1 })).toBe('ai');
});

// The expected texts are the price, the monthly price and the duty label, in this order. A bid ad
// hides all three, and a price of 0 hides the duty label too.
test.each<[Partial<CarAd>, (string | undefined)[]]>([
  [{ Price: 17900, FinancePrice: 250, DutyPaidLabel: 1 }, ['17,900 JD', '250 JD/month', 'Duty paid price']],
  [{ Price: 900, Currency: 'USD', DutyPaidLabel: 2 }, ['900 $', undefined, 'Duty free price']],
  [{ Price: 900, FinancePrice: 9, IsBidPost: true }, [undefined, undefined, undefined]],
  [{ Price: 0, DutyPaidLabel: 1 }, [undefined, undefined, undefined]],
])('prices of %o', (fields, texts) => {
  const car = ad(fields);
  expect([carPrice(car, english), monthlyPrice(car, english), dutyLabel(car, english)]).toEqual(texts);
});

// A mileage of 0 is a known distance and is shown, unlike a missing one. Without a unit the text
// falls back to miles.
test('what an ad leaves out leaves no trace', () => {
  expect(carTitle(ad({ ModelYearCode: 2020 }), true)).toBe('2020');
  expect(carModel(ad({ CarModel: 'Camry', PriceTitleEN: null }), false)).toBe('Camry');
  expect(carMileage(ad({}), english)).toBeUndefined();
  expect(carMileage(ad({ Mileage: 0, MileageUnitTypeID: 2 }), english)).toBe('0 Km');
  expect(carMileage(ad({ Mileage: '12345' }), english)).toBe('12,345 Miles');
});

// The marks belong to the trim: with an empty trim neither they nor a trailing blank may remain.
test('a Latin trim keeps its order beside an Arabic model', () => {
  const car = ad({ CarModelArabic: 'كامري', PriceTitleAR: 'GLX+' });
  expect(carModel(car, true)).toBe('كامري \u200eGLX+\u200e');
  expect(carModel({ ...car, PriceTitleAR: '' }, true)).toBe('كامري');
});

test('a typed text is Arabic from its first Arabic letter on and meets titles whatever their blanks', () => {
  expect([hasArabicLetters('toyota ك'), hasArabicLetters('toyota 2020')]).toEqual([true, false]);
  expect(isExactMatch(' toyotacamry', { VehicleTitle: 'Toyota  Camry' })).toBe(true);
  expect(isExactMatch('toyota', { VehicleTitle: 'Toyota Camry' })).toBe(false);
});

// The status tab matters as well: the inactive ad with status 19 can be republished on tab 0 but
// not on tab 5. A missing flag does not count as inactive, so the last row gives CANCEL.
test.each<[CarAd['IsActive'] | undefined, number, number, string]>([
  [1, 16, 0, 'SOLD'],
  [false, 16, 0, 'RE_PUBLISH'],
  [0, 19, 0, 'RE_PUBLISH'],
  [true, 19, 0, 'CANCEL'],
  [0, 15, 0, 'CANCEL'],
  [0, 19, 5, 'CANCEL'],
  [undefined, 16, 0, 'CANCEL'],
])('an ad with active %s, status %s on tab %s offers %s', (IsActive, status, statusTab, choice) => {
  expect(ownAdChoice({ IsActive }, status, statusTab)).toBe(choice);
});
