import { currentLanguage } from '@/data/strings';
import { arabicUnit } from '@/data/strings/arabicUnits';
import { isConnected } from '@/platform/network';

const isArabicNow = () => currentLanguage() === 'arabic';

/** Flags of the server arrive as 1 or true. */
export const isFlagSet = (flag: unknown) => flag === true || flag === 1;
/** A missing flag is neither set nor off. */
export const isFlagOff = (flag: unknown) => flag === false || flag === 0;

// Formatting

/** Groups the digits by thousands: 1,234,567. Falsy values are returned unchanged. */
export function groupThousands<Value>(value: Value): Value | string {
  return value ? textOf(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : value;
}

/**
 * "13:05" as "01:05 PM". Business hours are given on a 12-hour clock too,
 * so only the hours 8 to 11 are in the morning.
 */
export function formatTime(time: string | null | undefined, isArabic = false) {
  if (!plainOf(time)) return undefined;
  const [hours, minutes = ''] = String(time).split(':');
  const hour = Number(hours);
  const isMorning = hour >= 8 && hour < 12;
  const dayPart = isArabic ? (isMorning ? 'صباحاً' : 'مساء') : isMorning ? 'AM' : 'PM';
  const shownHour = hour > 12 ? String(hour - 12) : hours;
  return `${shownHour.padStart(2, '0')}:${minutes.padStart(2, '0')} ${dayPart}`;
}

/** "2026-03-09T…" as 09/03/2026: the day as the server writes it. */
export const shownDate = (date: string | null | undefined) =>
  textOf(date).slice(0, 10).split('-').reverse().join('/');

const AGE_UNITS = [
  { size: 60, unit: 'second', two: 'ثانيتين' },
  { size: 60, unit: 'minute', two: 'دقيقتين' },
  { size: 24, unit: 'hour', two: 'ساعتين' },
  { size: 30, unit: 'day', two: 'يومين' },
  { size: 12, unit: 'month', two: 'شهرين' },
  { size: Infinity, unit: 'year', two: 'سنتين' },
] as const;

/** How long ago a date was, in its largest whole unit; nothing for a date to come. */
export function getArticleTime(date: Date | string | number, isArabic = false) {
  const difference = Date.now() - new Date(date).getTime();
  if (!(difference > 0)) return undefined;

  let count = Math.floor(difference / 1000);
  let index = 0;
  while (count >= AGE_UNITS[index].size) count = Math.floor(count / AGE_UNITS[index++].size);

  const { unit, two } = AGE_UNITS[index];
  if (!isArabic) return `${count} ${unit}${count < 2 ? '' : 's'} ago`;
  if (count === 2) return `منذ ${two}`;
  return count < 2 ? `منذ ${arabicUnit(1, unit)}` : `منذ ${count} ${arabicUnit(count, unit)}`;
}

// Checks

/** Reads a text field of an answer. A number (the model "3") becomes text; a record or list counts as empty. */
export const textOf = (value: unknown) => (isEmptyValue(plainOf(value)) ? '' : String(value));

/** The value itself, or null if a broken answer has a record or list in place of a text or number. */
export const plainOf = <Value>(value: Value) => (typeof value === 'object' ? null : value);

/** No value, or one of the texts that the server writes for none. */
export const isEmptyValue = (value: unknown): value is '' | null | undefined | 'null' | 'undefined' =>
  value === '' || value == null || value === 'null' || value === 'undefined';

export const checkInternet = () => isConnected();

// Rules on a car ad

type Flag = boolean | number | null;
type AdPrices = {
  Price?: number | null;
  PriceOnRoad?: number | null;
  FinancePrice?: number | null;
  IsBidPost?: Flag;
  IsBidStopped?: Flag;
  IsPriceHidden?: Flag;
  DutyPaidLabel?: Flag;
  PriceTitleAR?: string | null;
  PriceTitleEN?: string | null;
};
type Ad = AdPrices | null | undefined;

const isAbove0 = (price?: number | null) => Number(price) > 0;
const isBelow1 = (price?: number | null) => Number(price ?? 0) < 1;

/** The car's age in years. */
export const ageInYears = (ad: { ModelYearCode: number | string }) =>
  new Date().getFullYear() - Number(ad.ModelYearCode);

// Only true hides the prices, not 1.
export const showsPrice = (ad: Ad) => isAbove0(ad?.Price) && ad?.IsBidPost !== true;
export const showsOnRoadPrice = (ad: Ad) => isAbove0(ad?.PriceOnRoad);
export const showsFinancePrice = (ad: Ad) => isAbove0(ad?.FinancePrice) && ad?.IsBidPost !== true;

/** Place 1 is the car's page, place 2 a car card. */
export function showsCallForPrice(ad: Ad, place: number) {
  if (!ad) return false;
  if (place === 1) return isBelow1(ad.Price) && isBelow1(ad.PriceOnRoad) && !isFlagSet(ad.IsBidPost);
  return place === 2 && isFlagSet(ad.IsPriceHidden);
}

export const showsDutyPaid = (ad: Ad) => isFlagSet(ad?.DutyPaidLabel) && isAbove0(ad?.Price);
export const showsDutyFree = (ad: Ad) => ad?.DutyPaidLabel === 2 && isAbove0(ad.Price);
export const showsBidding = (ad: Ad) => isFlagSet(ad?.IsBidPost);
export const showsBidTimer = (ad: Ad) => isFlagOff(ad?.IsBidStopped);

/** The text shown as the trim. */
export const shownTrim = (ad: Ad) => plainOf(ad?.PriceTitleAR) || plainOf(ad?.PriceTitleEN) || undefined;

/** The first item of each value under the key; 1 and "1" are the same value. */
export function filterUnique<Item extends object>(list: readonly Item[], key: keyof Item) {
  const seen = new Set<string>();
  return list.filter((item) => {
    const value = String(item[key]);
    return !seen.has(value) && seen.add(value);
  });
}

type BodyPart = {
  IsSubPart?: Flag;
  PartName?: string;
  PartNameEnglish?: string;
  Name1?: string;
  Name1English?: string;
};

export function bodyPartName(part: BodyPart) {
  if (part.IsSubPart) return isArabicNow() ? part.PartName : part.PartNameEnglish;
  return isArabicNow() ? part.Name1 : part.Name1English;
}
