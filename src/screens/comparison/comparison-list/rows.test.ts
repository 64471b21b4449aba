/*
 * Checks the row helpers on three small rows, without rendering: one with a picture, one with a
 * unit and a missing second value, and one that marks a list of options.
 */
import { tables } from '@/data/strings';
import type { ComparisonRow } from '@/data/types';

import { carPicture, listedRows, shareOf, valueText } from './rows';

const pictures: ComparisonRow = { AttributeEn: 'CarImage', FirstCarValue: 'a.svg', CarCompareID: 7 };
/**
 * The second car's value is empty in English and null in Arabic, so both forms of a missing value
 * are covered.
 */
const range: ComparisonRow = {
  AttributeEn: 'Range',
  UnitEn: 'Km',
  UnitAr: 'كم',
  FirstCarValue: '400',
  FirstCarValueAr: '400',
  SecondCarValue: '',
  SecondCarValueAr: null,
};
/**
 * Capitals on purpose: the name is matched without regard to case.
 */
const options: ComparisonRow = { AttributeEn: 'OPTIONS' };

test('the first row describes the cars, unless it lists options', () => {
  expect(listedRows([pictures, range, options])).toEqual([range, options]);
  expect(listedRows([options, range])).toEqual([options, range]);
  expect(carPicture([pictures], 'First')).toBe('a.svg');
  expect(carPicture([pictures], 'Second')).toBeUndefined();
  // A first row with a value but another name gives no picture.
  expect(carPicture([range], 'First')).toBeUndefined();
});

test('a value carries its unit, a missing one does not', () => {
  expect(valueText(range, 'First', true)).toBe('400 كم');
  expect(valueText({ ...range, UnitEn: '' }, 'First', false)).toBe('400');
  expect(valueText(range, 'Second', false)).toBe('-');
  expect(valueText(range, 'Second', true)).toBe('-');
});

test('a comparison is shared by its id, from the link while it loads', () => {
  const share = (rows: ComparisonRow[], comparisonID?: string) =>
    shareOf({ rows, first: null, second: null, comparisonID }, tables.english).baseURL;
  // The id in the rows, 7, wins over the 5 of the link.
  expect(share([pictures], '5')).toBe('car-compare/7');
  expect(share([], '5')).toBe('car-compare/5');
  expect(share([])).toBe('car-comparison');
});
