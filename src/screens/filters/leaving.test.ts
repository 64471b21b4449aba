import { PICKER_ID, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changePayload, chooseSortBy, currentSortBy, FilterState, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';

import { applyFilters, clearFilters, returnToList } from './leaving';
import { firstSection, sectionHeading } from './sections';

jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/data/filters/liveFilterCount', () => ({ liveFilterCount: async () => 0 }));

const {
  BUY_SCREEN,
  HOMEPAGE,
  FREEZONE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  SH_PUBLIC_PROFILE,
  WORKSHOP,
  CHARGING_STATIONS,
  ROAD_ASSISTANCE,
} = STATIC_SCREEN_ID;

beforeEach(() => {
  jest.clearAllMocks();
  resetFilters();
});

test.each<[string, ScreenID, 'Buy' | 'back', 'PageNO' | 'PageNumber', boolean]>([
  ['Buy', BUY_SCREEN, 'Buy', 'PageNO', true],
  ['home', HOMEPAGE, 'Buy', 'PageNO', true],
  ['free zone', FREEZONE, 'back', 'PageNO', true],
  ['showrooms', SHOWROOM_SCREEN, 'back', 'PageNumber', true],
  ['dealerships', DEALERSHIP_SCREEN, 'back', 'PageNumber', true],
  ['showroom page', SH_PUBLIC_PROFILE, 'back', 'PageNO', true],
  ['workshops', WORKSHOP, 'back', 'PageNO', false],
  ['charging stations', CHARGING_STATIONS, 'back', 'PageNO', false],
  ['road assistance', ROAD_ASSISTANCE, 'back', 'PageNO', true],
])('applying for %s', (_, screenID, target, pageKey, isSignalled) => {
  changePayload({ PageNO: 4, PageNumber: 4, MinYear: 2020 });
  const { IsClearTag, isFilterAppLied } = FilterState;
  const onRefresh = jest.fn();
  const leave = jest.fn();
  applyFilters({ screenID, onRefresh }, () => returnToList(screenID, leave));

  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(jest.mocked(navigate).mock.calls).toEqual(target === 'Buy' ? [['Buy']] : []);
  expect(leave).toHaveBeenCalledTimes(target === 'back' ? 1 : 0);
  expect([FilterState.apiObject.PageNO, FilterState.apiObject.PageNumber]).toEqual(
    pageKey === 'PageNO' ? [1, 4] : [4, 1],
  );
  expect(FilterState.IsClearTag - IsClearTag).toBe(isSignalled ? 1 : 0);
  expect(FilterState.isFilterAppLied !== isFilterAppLied).toBe(isSignalled);
  expect(FilterState.pillsArray.map((pill) => pill.displayName)).toEqual([2020]);
});

test('the free zone starts again at its first page, the showroom page keeps its showroom', () => {
  const start = () => store.getState().buyReducer.buyDataNavigation;
  const before = start();
  applyFilters({ screenID: FREEZONE });
  expect(start()).toBe(!before);

  FilterState.ProfileSlug = 'city-cars';
  applyFilters({ screenID: SH_PUBLIC_PROFILE });
  expect(FilterState.apiObject.ProfileSlug).toBe('city-cars');
});

test.each<[string, ScreenID, number]>([
  ['Buy', BUY_SCREEN, 7],
  ['dealerships', DEALERSHIP_SCREEN, 2],
  ['workshops', WORKSHOP, 0],
])('clearing for %s stays, and leaves nothing chosen', (_, screenID, sortChoices) => {
  const make = { MakeID: 1, IsChecked: true };
  FilterState.defaultMakesData = [{ MakeID: 1, IsChecked: false }];
  FilterState.makes = FilterState.makesData = [make];
  changePayload({ makes: [make], MinPrice: 5000 });
  chooseSortBy(2, currentSortBy(screenID));
  clearFilters(screenID);

  expect(FilterState.apiObject).toMatchObject({ makes: [], MinPrice: null, SortBy: null });
  expect(FilterState.sortByArray.map((option) => option.IsChecked)).toEqual(Array(sortChoices).fill(false));
  const makes = screenID === BUY_SCREEN ? FilterState.makesData : FilterState.makes;
  expect(makes).toEqual([{ MakeID: 1, IsChecked: false }]);
  expect(navigate).not.toHaveBeenCalled();
});

test('the first section and its title follow the list', () => {
  expect(firstSection(CHARGING_STATIONS, PICKER_ID.YEAR)).toBe(PICKER_ID.LOCATION);
  expect(firstSection(WORKSHOP, PICKER_ID.YEAR)).toBe(PICKER_ID.MAKE);
  expect(firstSection(BUY_SCREEN, PICKER_ID.YEAR)).toBe(PICKER_ID.YEAR);
  expect(sectionHeading(PICKER_ID.MAKE, BUY_SCREEN)).toBe('MAKE_AND_MODEL');
  expect(sectionHeading(PICKER_ID.MAKE, FREEZONE)).toBe('MAKE');
  expect(sectionHeading(PICKER_ID.VERIFIED, SHOWROOM_SCREEN)).toBe('VERIFIED');
});
