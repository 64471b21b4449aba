import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import { currentLanguage } from '@/data/strings';

import { changeSearch, getFilters } from './state';

/** The English label is also the value sent to the server. */
type SortOption = readonly [english: string, arabic: string];

const CARS: readonly SortOption[] = [
  ['Date: Newest', 'الوقت: الأحدث أولا'],
  ['Price: Descending', 'السعر: الأعلى أولا'],
  ['Price: Ascending', 'السعر: الأدنى أولا'],
  ['Mileage: Highest', 'الكيلومترات: الأكثر أولا'],
  ['Mileage: Lowest', 'الكيلومترات: الأقل أولا'],
  ['Year: New first', 'سنة الصنع: الأحدث أولا'],
  ['Year: Old first', 'سنة الصنع: الأقدم أولا'],
];
const COMPANIES: readonly SortOption[] = [
  ['Newest', 'الأحدث أولا'],
  ['Oldest', 'الأقدم أولا'],
];

export const sortOptions = (screenID?: ScreenID) =>
  screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN || screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN
    ? COMPANIES
    : CARS;

/** A sort option's label in the current language. */
export const sortName = (chosen: string | null) => {
  const [english, arabic] = [...CARS, ...COMPANIES].find(([name]) => name === chosen) ?? [chosen, chosen];
  return (currentLanguage() === 'arabic' ? arabic : english) ?? '';
};

export const sortBy = (SortBy: string) => changeSearch({ SortBy });

/** Choosing the same option again clears it; the server expects an empty string then. */
export const toggleSort = (name: string) => sortBy(getFilters().search.SortBy === name ? '' : name);
