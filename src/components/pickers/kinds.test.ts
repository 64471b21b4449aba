/*
 * Checks how picker options are searched, barred, named and grouped into series. The records carry
 * just the fields that the tested kinds read, and expected search results are taken from the same
 * lists that are searched.
 */
import { PICKER_ID } from '@/data/constants';

import { isUnavailable, optionText, searchOptions, seriesOf } from './kinds';

/**
 * Opel has no Arabic name: it must fall back to its English one and must not upset a search that
 * meets the null.
 */
const makes = [
  { MakeName: 'Toyota', MakeArabicName: 'تويوتا' },
  { MakeName: 'Kia', MakeArabicName: 'كيا' },
  { MakeName: 'Opel', MakeArabicName: null },
];
const cities = [{ CityArabicName: 'عمّان' }, { CityArabicName: 'إربد' }];
/**
 * A search looks for the digits anywhere in the number, so "2" finds 24 as well as 2.
 */
const hours = [1, 2, 6, 24].map((hour) => ({ hour }));
/**
 * The two amounts differ by one zero: "40,000" must find 40000 and leave out 4000.
 */
const prices = [{ MaxPrice: 40000 }, { MaxPrice: 4000 }];
const years = [{ YearCode: 2020 }, { YearCode: 1999 }];

test.each([
  ['both languages', makes, PICKER_ID.MAKE, ' toY ', [makes[0]]],
  ['both languages', makes, PICKER_ID.MAKE, 'كي', [makes[1]]],
  ['Arabic without its marks', cities, PICKER_ID.CITY, 'عمان', [cities[0]]],
  ['Arabic without its hamza', cities, PICKER_ID.CITY, 'ارب', [cities[1]]],
  ['all while nothing is typed', makes, PICKER_ID.MAKE, '', makes],
  ['all that have a name for blanks', makes, PICKER_ID.MAKE, '  ', makes],
  ['numbers by their digits', hours, PICKER_ID.BIDDING_HOUR, '2', [{ hour: 2 }, { hour: 24 }]],
  ['amounts as they are shown', prices, PICKER_ID.MAX_PRICE, '40,000', [prices[0]]],
  ['numbers typed in Arabic', years, PICKER_ID.YEAR, '٢٠', [years[0]]],
])('a search finds %s', (_, options, id, typed, found) =>
  expect(searchOptions<object>(options, id, typed)).toEqual(found),
);

test('full, past and closed times cannot be chosen', () => {
  // A free slot, with 1 of 3 places taken and its time still to come; each case below changes one
  // field of it.
  const slot = { AppointmentCount: 1, AppointmentTimeSlotCount: 3, isTimePassed: 0 };
  const isOff = (change: object) => isUnavailable({ ...slot, ...change }, PICKER_ID.APPOINTMENT_TIME);
  expect([isOff({}), isOff({ AppointmentCount: 3 }), isOff({ isTimePassed: 1 })]).toEqual([
    false,
    true,
    true,
  ]);
  expect(isUnavailable({ BookingAllowed: 0 }, PICKER_ID.BOOKING_TIME_BREVANE)).toBe(true);
  // A kind without times can be chosen even when its record is empty.
  expect(isUnavailable({}, PICKER_ID.MAKE)).toBe(false);
});

test('an option without a name in the app’s language shows its other one', () => {
  const model = { ModelCode: 'C', ModelArabicCode: null, GroupName: 'C-Class', MainModelEnglishName: 'C' };
  expect(makes.map((make) => optionText(make, PICKER_ID.MAKE, true))).toEqual(['تويوتا', 'كيا', 'Opel']);
  expect(seriesOf(model, PICKER_ID.MODEL, true).heading).toBe('C');
});

test('only the main model of a series carries its heading', () => {
  const main = { ModelCode: 'C', ModelArabicCode: 'سي', GroupName: 'C-Class', MainModelEnglishName: 'C' };
  // A group without a main model's name marks a sub-model.
  const sub = { ModelCode: 'C 200', GroupName: 'C-Class', MainModelEnglishName: null };
  expect(seriesOf(main, PICKER_ID.MODEL, true)).toEqual({ heading: 'سي', isSubModel: false });
  expect(seriesOf(sub, PICKER_ID.MODEL, false)).toEqual({ heading: undefined, isSubModel: true });
  expect(optionText(main, PICKER_ID.MODEL, false)).toBe('C');
});
