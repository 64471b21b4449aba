import { PICKER_ID, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';

import { FilterState } from './filterState';
import { updateArray } from './lists';
import type { FilterBarItem, SortOption } from './types';

const sortOptions = (names: [english: string, arabic: string][]): readonly SortOption[] =>
  names.map(([displayName_en, displayName_ar], index) =>
    Object.freeze({ id: index + 1, displayName_en, displayName_ar, IsChecked: false }),
  );

export const SortByArray = sortOptions([
  ['Date: Newest', 'الوقت: الأحدث أولا'],
  ['Price: Descending', 'السعر: الأعلى أولا'],
  ['Price: Ascending', 'السعر: الأدنى أولا'],
  ['Mileage: Highest', 'الكيلومترات: الأكثر أولا'],
  ['Mileage: Lowest', 'الكيلومترات: الأقل أولا'],
  ['Year: New first', 'سنة الصنع: الأحدث أولا'],
  ['Year: Old first', 'سنة الصنع: الأقدم أولا'],
]);

export const DealerShipShowroomSortByArray = sortOptions([
  ['Newest', ' الأحدث أولا'],
  ['Oldest', ' الأقدم أولا'],
]);

/** The sort choices of a screen, none chosen. */
export const defaultSortBy = (screenID?: ScreenID): SortOption[] =>
  (screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN || screenID === STATIC_SCREEN_ID.DEALERSHIP_SCREEN
    ? DealerShipShowroomSortByArray
    : SortByArray
  ).map((option) => ({ ...option }));

/** The screen's current sort list, or its default while there is none. */
export const currentSortBy = (screenID?: ScreenID) =>
  FilterState.sortByArray.length ? FilterState.sortByArray : defaultSortBy(screenID);

/** Makes one option the only chosen one; chosen again it is unchecked, unless forced. */
export function chooseSortBy(id: number, list: SortOption[], isForced = false) {
  const option = list.find((entry) => entry.id === id);
  const isChosen = Boolean(option && (isForced || !option.IsChecked));
  FilterState.sortByArray = updateArray(list).map((entry) =>
    entry.id === id && isChosen ? { ...entry, IsChecked: true } : entry,
  );
  if (option) {
    const SortBy = isChosen ? option.displayName_en : '';
    FilterState.apiObject = { ...FilterState.apiObject, SortBy };
    FilterState.sortByPillValue = {
      displayName_En: SortBy,
      displayName_Ar: isChosen ? option.displayName_ar : '',
    };
  }
  return FilterState.sortByArray;
}

const section = (
  filterID: FilterBarItem['filterID'],
  filterName: string,
  filterNameAr: string,
): FilterBarItem => ({ filterID, filterName, filterNameAr });

const sortBy = section(PICKER_ID.SORT_BY, 'Sort by', 'ترتيب');
const makes = section(PICKER_ID.MAKE, 'Makes', 'النوع');
const location = section(PICKER_ID.LOCATION, 'Location', 'الموقع');
const serviceType = section(PICKER_ID.SERVICE_TYPE, 'Service Type', 'نوع الخدمة');

export const showRoomPublicProfileFilterList: readonly FilterBarItem[] = [
  section(PICKER_ID.MAKE, 'Make & Model', 'النوع والموديل'),
  section(PICKER_ID.YEAR, 'Year', ' سنة الصنع'),
  section(PICKER_ID.BUDGET, 'Your budget', ' الميزانية'),
  section(PICKER_ID.VERIFIED, 'Warranty', 'الكفالة'),
  section(PICKER_ID.CAR_CUSTOM, 'Car custom', 'الجمرك'),
  section(PICKER_ID.CONDITION, 'Condition', 'الحالة'),
  section(PICKER_ID.GRADIX, 'Score', ' غراديكس '),
  location,
  section(PICKER_ID.FUEL_TYPE_ID, 'Fuel', 'الوقود'),
  section(PICKER_ID.BODY_TYPE_ID, 'Body type', ' الهيكل'),
  section(PICKER_ID.EXTERIOR_COLOR, 'Exterior color', ' اللون الخارجي'),
  section(PICKER_ID.INTERIOR_COLOR, 'Interior color', 'اللون الداخلي'),
];

export const mainFilterList: readonly FilterBarItem[] = [sortBy, ...showRoomPublicProfileFilterList];

export const showRoomFilterList: readonly FilterBarItem[] = [
  sortBy,
  section(PICKER_ID.VERIFIED, 'Verified', 'المعارض المعتمدة'),
  makes,
  location,
];

export const DealerShipFilterList: readonly FilterBarItem[] = [sortBy, makes];

export const workShopFilterList: readonly FilterBarItem[] = [makes, location, serviceType];

export const chargingStationsFilterList: readonly FilterBarItem[] = [
  location,
  section(PICKER_ID.TYPE, 'Type (Car Origin)', 'المدخل ( منشأ السيارة )'),
];

export const RoadAssistanceFilterList: readonly FilterBarItem[] = [location, serviceType];

const SECTION_LISTS: Partial<Record<ScreenID, readonly FilterBarItem[]>> = {
  [STATIC_SCREEN_ID.BUY_SCREEN]: mainFilterList,
  [STATIC_SCREEN_ID.HOMEPAGE]: mainFilterList,
  [STATIC_SCREEN_ID.FREEZONE]: mainFilterList,
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: showRoomFilterList,
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: showRoomPublicProfileFilterList,
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: DealerShipFilterList,
  [STATIC_SCREEN_ID.WORKSHOP]: workShopFilterList,
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: chargingStationsFilterList,
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: RoadAssistanceFilterList,
};

/** The sections that the Filters screen shows for a list screen. */
export const filterSections = (screenID?: ScreenID): readonly FilterBarItem[] =>
  (screenID !== undefined && SECTION_LISTS[screenID]) || [];
