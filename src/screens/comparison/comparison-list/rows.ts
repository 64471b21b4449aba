/*
 * Reads what the comparison screen shows and shares out of the rows of an answer. Position
 * matters: `listedRows` drops the first row as being about the cars, while `carPicture` and
 * `shareOf` look there for the picture, names and id. The functions keep no state and get the
 * language passed in.
 */
import { SHARE_ICON_URL } from '@/data/constants';
import type { CarPick } from '@/data/store/comparison';
import type { StringTable } from '@/data/strings';
import type { ComparisonFeature, ComparisonRow } from '@/data/types';
import { textOf } from '@/data/utils/values';

import type { Side } from '../slots/carTexts';

export const isOptionsRow = ({ AttributeEn }: ComparisonRow) =>
  textOf(AttributeEn).toLowerCase() === 'options';

/** The first row describes the cars themselves, unless it lists their options. */
export const listedRows = (rows: ComparisonRow[]) =>
  rows.filter((row, index) => index > 0 || isOptionsRow(row));

/**
 * No rows at all also gives undefined, as `first` is then undefined.
 */
export const carPicture = ([first]: ComparisonRow[], side: Side) =>
  first?.AttributeEn === 'CarImage' ? first[`${side}CarValue`] : undefined;

/**
 * An empty unit becomes undefined so that `valueText` can filter it out; '' would leave a blank
 * after the value.
 */
export const unitOf = (row: ComparisonRow, isArabic: boolean) =>
  (isArabic ? row.UnitAr : row.UnitEn) || undefined;

/**
 * A value missing in one language isn't taken from the other but shown as '-'. '400' with 'Km'
 * gives '400 Km'.
 */
export function valueText(row: ComparisonRow, side: Side, isArabic: boolean) {
  const value = isArabic ? row[`${side}CarValueAr`] : row[`${side}CarValue`];
  if (value == null || value === '') return '-';
  return [value, unitOf(row, isArabic)].filter((part) => part !== undefined).join(' ');
}

/** Whether the other car has the option too. */
export const isShared = (option: ComparisonFeature, others?: ComparisonFeature[] | null) =>
  !!others?.some((other) => other.FeatureName === option.FeatureName);

type Comparison = {
  rows: ComparisonRow[];
  first: CarPick | null;
  second: CarPick | null;
  /** Of the link that opened the comparison. */
  comparisonID?: string;
};

/** The page and the sentence that are shared; without a known comparison the page where one begins. */
export function shareOf({ rows, first, second, comparisonID }: Comparison, strings: StringTable) {
  const [compared] = rows;
  // Each part falls back on its own from the stored car to the first row, and absent parts are
  // dropped so that no double blanks appear.
  const name = (side: Side, car: CarPick | null) =>
    [
      car?.selectedMake?.MakeName ?? compared?.[`${side}Make`],
      car?.selectedModel?.ModelCode ?? compared?.[`${side}Model`],
      car?.selectedYear ?? compared?.[`${side}Year`],
    ]
      .filter(Boolean)
      .join(' ');
  const [one, other] = [name('First', first), name('Second', second)];
  const id = compared?.CarCompareID ?? comparisonID;
  // The id is encoded so that a slash or question mark in it can't alter the path. The
  // replacements are functions because `replace` would give a `$&` in a plain string a special
  // meaning.
  return {
    baseURL: id ? `${SHARE_ICON_URL.CAR_COMPARISON}${encodeURIComponent(id)}` : SHARE_ICON_URL.COMPARISON,
    description: strings.COMPARISON_RESULT.replace('{one}', () => one).replace('{other}', () => other),
  };
}
