/*
 * Runs the filter rules against the shared FilterState and checks the payload, the "All" flags and
 * the lists after a series of taps. Before each test the filters are reset and both meta data
 * sources get fresh lists, since the rules write to state that outlives a single test. Most checks
 * go through payload and checked, which read the state at the moment of the call. Rows to tap are
 * taken from the current lists, because the option toggles find a row by identity.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  FilterState,
  resetFilters,
  setAddMetaData,
  setBuyAddMetaData,
  toggleCustomPaidTag,
  type FilterOption,
} from '@/data/filters';
import { store } from '@/data/store';

import { toggleChargingSubType, toggleChargingType } from './charging';
import {
  optionsOf,
  toggleAiInspection,
  toggleAllColors,
  toggleAllGrades,
  toggleAllObjectTypes,
  toggleColor,
  toggleGrade,
  toggleObjectType,
} from './options';
import { openCity, toggleAllCities, toggleArea, toggleCity } from './places';
import { setPriceBound, setYearBound } from './ranges';
import { toggleAllDuties, toggleAllWarranties, toggleWarranty } from './tags';

const { BUY_SCREEN, FREEZONE, SH_PUBLIC_PROFILE, SHOWROOM_SCREEN, WORKSHOP } = STATIC_SCREEN_ID;

/**
 * A function, so that each check sees the payload as it is after the latest tap.
 */
const payload = () => FilterState.apiObject;
const checked = (list: FilterOption[], key: keyof FilterOption) =>
  list.filter((option) => option.IsChecked).map((option) => option[key]);

/**
 * Every call builds new objects, so the two sources and the tests share no rows. No row has
 * IsChecked, which counts as unchecked. Two fuel types beside one body type let a test tell "All"
 * of one kind from "All" of the list.
 */
const meta = () => ({
  objectTypes: [
    { ObjectTypeID: 1, ObjectName: 'Fuel Type' },
    { ObjectTypeID: 2, ObjectName: 'Fuel Type' },
    { ObjectTypeID: 23, ObjectName: 'Body' },
  ],
  exteriorColors: [{ ColorID: 1 }, { ColorID: 2 }],
  interiorColors: [{ ColorID: 3 }],
  Gradix: [{ GradixRatingID: 8 }, { GradixRatingID: 9 }],
  cities: [{ CityID: 1 }, { CityID: 2 }],
});

beforeEach(() => {
  resetFilters();
  setBuyAddMetaData(meta());
  setAddMetaData(meta());
  // The Buy list's cities are read from location, so they are set here besides the meta data.
  FilterState.location = meta().cities;
});

describe('years and prices', () => {
  // Returns a function instead of making the call, because the table below is built before
  // beforeEach has run.
  const year = (isFrom: boolean, value: number) => () => setYearBound(BUY_SCREEN, isFrom, value);
  // The value goes into both fields of the step; setPriceBound stores only the one for the chosen
  // side.
  const price = (isFrom: boolean, value: number) => () =>
    setPriceBound(BUY_SCREEN, isFrom, { MinPrice: value, MaxPrice: value });

  // Equal bounds are refused: with 2015 as the start, 2015 as the end fails because the start is
  // not below it. A first bound sorts nothing, as no other value is there yet. Tapping the start
  // again, 2015 and then 2012, does sort, since one year already present is enough.
  test.each([
    ['a lower bound alone', [year(true, 2015)], true, null],
    ['a range', [year(true, 2015), year(false, 2020)], true, 'Year: Old first'],
    ['the same year twice', [year(true, 2015), year(false, 2015)], false, null],
    ['a start after the end', [year(false, 2010), year(true, 2012)], false, null],
    ['the same bound again', [year(true, 2015), year(true, 2012)], true, 'Year: Old first'],
    ['a highest price alone', [price(false, 9000)], true, null],
    ['a price range', [price(true, 5000), price(false, 9000)], true, 'Price: Ascending'],
    ['the same price twice', [price(true, 5000), price(false, 5000)], false, null],
  ])('%s', (_, steps, isTaken, SortBy) => {
    // All steps run in order, but only the result of the last one is compared.
    expect(steps.map((step) => step()).pop()).toBe(isTaken);
    expect(payload().SortBy).toBe(SortBy);
  });

  test('a refused year changes nothing; on the showroom page a range sorts nothing', () => {
    setYearBound(SH_PUBLIC_PROFILE, true, 2015);
    // The end 2014 lies before the start 2015, so MaxYear stays null. The later 2020 fits and is
    // stored, yet SortBy stays null on this screen.
    setYearBound(SH_PUBLIC_PROFILE, false, 2014);
    expect(payload()).toMatchObject({ MinYear: 2015, MaxYear: null });
    setYearBound(SH_PUBLIC_PROFILE, false, 2020);
    expect(payload()).toMatchObject({ MinYear: 2015, MaxYear: 2020, SortBy: null });
  });
});

test('"All" of one kind of type leaves the other kinds, and follows its rows', () => {
  const types = () => optionsOf('objectTypes', BUY_SCREEN);
  // The body type is checked first, to show that "All" of the fuel types keeps it in the payload.
  toggleObjectType(BUY_SCREEN, 'Body', types()[2]);
  toggleAllObjectTypes(BUY_SCREEN, 'Fuel Type');
  expect(checked(payload().objectTypes, 'ObjectTypeID')).toEqual([1, 2, 23]);
  expect(FilterState.isAllFuelType).toBe(true);

  // After "All" this tap unchecks fuel type 1, which leaves 2 and 23. The body flag is still true,
  // because 23 is the only body type and saving fuel types doesn't touch that flag.
  toggleObjectType(BUY_SCREEN, 'Fuel Type', types()[0]);
  expect(payload().objectTypes.map((type) => type.ObjectTypeID)).toEqual([2, 23]);
  expect([FilterState.isAllFuelType, FilterState.isAllBodyTypes]).toEqual([false, true]);
  // Taps on the Buy list must not reach the list of another screen.
  expect(checked(optionsOf('objectTypes', FREEZONE), 'ObjectTypeID')).toEqual([]);
});

test('a search carries all colours, checked or not', () => {
  toggleAllColors(FREEZONE, 'exteriorColors');
  // "All" has checked both colours, so this tap unchecks colour 1. It stays in the payload with
  // IsChecked false, where an object type would have been dropped.
  toggleColor(FREEZONE, 'exteriorColors', optionsOf('exteriorColors', FREEZONE)[0]);
  expect(payload().exteriorColors).toEqual([
    { ColorID: 1, IsChecked: false },
    { ColorID: 2, IsChecked: true },
  ]);
  expect(FilterState.isAllExteriorColor).toBe(false);
});

test('all scores are all grades and the AI inspection', () => {
  // Each row is fetched again from the current list just before its tap.
  optionsOf('Gradix', BUY_SCREEN).forEach((_, index) =>
    toggleGrade(BUY_SCREEN, optionsOf('Gradix', BUY_SCREEN)[index]),
  );
  // Both grades are checked here but the inspection isn't, so "All" is still false. The inspection
  // completes it, and toggleAllGrades then clears grades and inspection together.
  expect(FilterState.isAllAutoGrades).toBe(false);
  toggleAiInspection(BUY_SCREEN);
  expect(FilterState.isAllAutoGrades).toBe(true);
  toggleAllGrades(BUY_SCREEN);
  expect(payload()).toMatchObject({ Gradix: [], IsAIPost: false });
});

// The two tags become one value: 14 alone gives true, 15 alone gives null, and both or neither
// give false. The fourth row taps 15 twice to get back to neither. The showroom list stores the
// same value under another key.
test.each<[string, ScreenID, 'VerifiedCars' | 'IsAccountLabelVerified', number[], boolean | null]>([
  ['under warranty', BUY_SCREEN, 'VerifiedCars', [14], true],
  ['without', BUY_SCREEN, 'VerifiedCars', [15], null],
  ['both', BUY_SCREEN, 'VerifiedCars', [14, 15], false],
  ['neither any more', BUY_SCREEN, 'VerifiedCars', [15, 15], false],
  ['verified showrooms', SHOWROOM_SCREEN, 'IsAccountLabelVerified', [14], true],
])('warranty: %s', (_, screenID, key, taps, value) => {
  taps.forEach((tagID) => toggleWarranty(screenID, tagID));
  expect(payload()[key]).toBe(value);
});

test('"All" of warranty and duty is no filter', () => {
  toggleWarranty(BUY_SCREEN, 14);
  toggleAllWarranties(BUY_SCREEN);
  toggleCustomPaidTag(12);
  toggleAllDuties();
  // Although all the tags are checked, the payload holds the values that stand for no choice:
  // false for the warranty and null for the duty.
  expect(payload()).toMatchObject({ VerifiedCars: false, IsCustomPaid: null });
  expect([FilterState.isAllCarVerified, FilterState.isAllCarCustom]).toEqual([true, true]);
});

describe('places', () => {
  test('the Buy list keeps its cities in two lists', () => {
    toggleCity(BUY_SCREEN, 2);
    // One tap has to show in the payload, in location and in the meta data, or the Buy list and
    // its search would disagree.
    for (const list of [payload().cities, FilterState.location, FilterState.buyAdMetaData.cities!])
      expect(checked(list, 'CityID')).toEqual([2]);
    toggleCity(BUY_SCREEN, 1);
    expect(FilterState.isAllLocation).toBe(true);
  });

  test('a workshop city follows its areas, and they follow its unchecking', () => {
    // toggleArea and openCity work on FilterState.cities, so the cities are put there directly.
    FilterState.cities = meta().cities;
    FilterState.WorkShopAreas = [
      { AreaID: 10, CityID: 1 },
      { AreaID: 11, CityID: 1 },
      { AreaID: 20, CityID: 2 },
    ];
    toggleArea(FilterState.WorkShopAreas[0]);
    expect(FilterState.cities[0]).toMatchObject({ IsChecked: true, IsExpanded: true });
    openCity(1);
    expect(FilterState.cities[0]).toMatchObject({ IsChecked: true, IsExpanded: false });
    // Area 10 was the only checked one of city 1, so unchecking it takes the city out of the
    // payload too.
    toggleArea(FilterState.WorkShopAreas[0]);
    expect(checked(payload().cities, 'CityID')).toEqual([]);

    toggleAllCities(WORKSHOP);
    toggleArea(FilterState.WorkShopAreas[2]);
    toggleArea(FilterState.WorkShopAreas[0]);
    // City 1 is checked at this point, so the tap unchecks it and clears area 10. Area 20 belongs
    // to city 2 and stays.
    toggleCity(WORKSHOP, 1);
    expect(checked(payload().Areas, 'AreaID')).toEqual([20]);
    // City 1 is unchecked, so the first call checks all cities and keeps area 20. Only the second
    // call switches everything off and clears the areas.
    toggleAllCities(WORKSHOP);
    toggleAllCities(WORKSHOP);
    expect(checked(payload().Areas, 'AreaID')).toEqual([]);
  });
});

test('charging types and their sub-types follow each other', () => {
  FilterState.ChargingTypes = [{ ObjectTypeID: 1 }, { ObjectTypeID: 2 }];
  FilterState.ChargingSubTypes = [
    { TypeID: 10, ObjectTypeID: 1 },
    { TypeID: 11, ObjectTypeID: 1 },
  ];
  const isOpen = () => store.getState().expanded.expandedStates[1];
  // Ticking a sub-type checks its type without expanding it. The next tap on the type unchecks
  // both, and the one after that checks the type and expands it.
  toggleChargingSubType(FilterState.ChargingSubTypes[0]);
  expect(checked(payload().ChargingTypes, 'ObjectTypeID')).toEqual([1]);
  expect(isOpen()).toBeFalsy();
  toggleChargingType(1);
  expect(payload()).toMatchObject({ ChargingTypes: [], ChargingSubTypes: [] });
  toggleChargingType(1);
  expect(isOpen()).toBe(true);
});
