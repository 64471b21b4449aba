/*
 * Calls the operations on the shared filter record and reads the record, or the store, afterwards.
 * The record outlives a single test: the setup resets the search, but a reset leaves the screens'
 * lists as they are, so a test writes the lists that it depends on. Requests never leave the
 * process, because the client's `post` is replaced and answers with a count of 40. The car finder
 * tests also depend on timing, since they look at the state both before and after that answer
 * arrives.
 */
import { apiClient } from '@/data/api/clients';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { store } from '@/data/store';
import { setHomeData } from '@/data/store/home';

import {
  chooseSortBy,
  clearBuyFilters,
  clearCarFinderFilter,
  convertStringCommaSeparated,
  currentSortBy,
  defaultSortBy,
  FilterState,
  handleClearFilters,
  resetCarFinderData,
  resetFilters,
  setDeepLinkingState,
  setFiltersMobileMeta,
  setFiltersRoleID,
  setIsCheckedClear,
  setMobileMetaDefaultArrays,
  SortByArray,
  toggleCustomPaidTag,
  type FilterOption,
} from '.';

const { BUY_SCREEN, FREEZONE, WORKSHOP, DEALERSHIP_SCREEN } = STATIC_SCREEN_ID;
/**
 * Serves as an entry of any list here, models and groups included, because those tests look only
 * at the check.
 */
const checked = (id: number) => ({ MakeID: id, IsChecked: true });

let countCars: jest.SpyInstance;
// Clearing the mocks first makes the call count in a test cover that test alone.
beforeEach(() => {
  jest.clearAllMocks();
  resetFilters();
  countCars = jest.spyOn(apiClient, 'post').mockResolvedValue({ status: 200, data: { AdsCount: 40 } });
});

/** What the server receives for a search without any choice, field by field. */
const DEFAULT_BODY =
  '{"AllowedImages":0,"Areas":[],"ChargingTypes":[],"FuelTypes":[],"CarOrigins":[],"ChargingSubTypes":[],"Services":[],"AreaName":"","IsOpenNow":false,"Longitude":null,"Latitude":null,"IsNearMe":false,"Gradix":[],"Condition_all":false,"Custom_all":false,"CustomerID":null,"CompanyName":"","SearchQuery":null,"IsAIPost":false,"FilterMakeModels":null,"FilterVehicleGroups":null,"FilterMakes":null,"FilterModels":null,"FilterCities":null,"FilterGradix":null,"FilterExteriorColors":null,"FilterInteriorColors":null,"FilterObjectTypes":null,"FilterServices":null,"FirstGroupNames":[],"FirstMainModels":[],"FirstModels":[],"SecondGroupNames":[],"SecondModels":[],"MonthlyPayment":null,"IsAccountLabelVerified":false,"IsHomePage":true,"IsMobile":false,"IsMobileApp":true,"IsBiddingPage":false,"IsCustomPaid":null,"IsCustomPaidFilter":false,"IsNonCustomPaid":false,"IsNonCustomPaidFilter":false,"IsProfilePage":true,"IsVideo360":null,"OfficeHours":[],"PageNO":1,"PageNumber":1,"SortBy":null,"RoleID":null,"StatusID":38,"cities":[],"colors":[],"MaxYear":null,"MinYear":null,"MaxPrice":null,"MinPrice":null,"exteriorColors":[],"interiorColors":[],"filterCount":0,"isBodyActive":false,"isBudgetActive":false,"isConditionActive":false,"isCustomActive":false,"isExteriorColorActive":false,"isFuelActive":false,"isInteriorColorActive":false,"isLocationActive":false,"isMakeActive":false,"isMoreFilterActive":false,"isScoreActive":false,"isYearActive":false,"isCustomPage":true,"VerifiedCars":false,"makes":[],"modelVersions":null,"models":[],"objectTypes":[],"objectTypeArray":[],"packageFeatures":null,"packages":null,"showrooms":null,"years":null,"searchTags":[],"isAllLocation":false,"isAllServiceType":false}';

// Comparing the text also fixes the order of the fields. `MinRange` is not in the default body, so
// it has to be gone after the reset.
test('each reset gives the same payload, whatever was written into the last one', () => {
  // Writes into the payload's own array, which would show up in the next payload if the two shared
  // it.
  FilterState.apiObject.makes.push(checked(1));
  FilterState.apiObject.FilterMakes = '1';
  FilterState.apiObject.MinRange = 5;
  const clearTag = FilterState.IsClearTag;
  resetFilters(true);
  expect(JSON.stringify(FilterState.apiObject)).toBe(DEFAULT_BODY);
  expect(FilterState.IsClearTag).toBe(clearTag + 1);
  expect([FilterState.isAllFuelType, FilterState.isAllBodyTypes]).toEqual([true, false]);
});

// No list and an empty list give null, while a list with nothing checked gives an empty text. A
// check of 1 counts like true, so the last row yields 4 and 9 without 7.
test.each<[FilterOption[] | undefined, string | null]>([
  [undefined, null],
  [[], null],
  [[{ MakeID: 4, IsChecked: false }, { MakeID: 9 }], ''],
  [[checked(4), { MakeID: 7, IsChecked: false }, { MakeID: 9, IsChecked: 1 }], '4,9'],
])('id list of %j', (list, text) => {
  expect(convertStringCommaSeparated(list, 'MakeID')).toBe(text);
});

test('a list is unchecked in its own screen only, makes with their models', () => {
  // A function, so that each place gets its own objects; with shared ones, a change in one list
  // would also change the expected value.
  const lists = () => ({ makes: [checked(1)], models: [checked(1)], VehicleGroups: [checked(1)] });
  FilterState.adMetaData = lists();
  FilterState.buyAdMetaData = lists();
  FilterState.models = lists().models;
  setIsCheckedClear('makes', FREEZONE);
  const { makes, models, VehicleGroups } = FilterState.adMetaData;
  expect([makes, models, VehicleGroups].map((list) => list![0].IsChecked)).toEqual([false, false, false]);
  expect(FilterState.buyAdMetaData).toEqual(lists());
  expect(FilterState.models).toEqual(lists().models);

  // This screen keeps its lists in the record itself, so the value lands in `FilterState.makes`.
  setDeepLinkingState('makes', WORKSHOP, [checked(8)]);
  expect(FilterState.makes).toEqual([checked(8)]);
  // A screen without a source of lists stores nothing, so make 8 from the call before is still
  // there.
  setDeepLinkingState('makes', STATIC_SCREEN_ID.SHOWROOM, [checked(9)]);
  expect(FilterState.makes).toEqual([checked(8)]);
});

test('one kind of object types is unchecked, also in lists that the store froze', () => {
  // Writing to a frozen object throws in strict mode, so the check can only be removed on a copy.
  const entry = (ObjectName: string) => Object.freeze({ ObjectName, IsChecked: true });
  FilterState.buyAdMetaData = { objectTypes: [entry('Body'), entry('Fuel Type')] };
  setIsCheckedClear('objectTypes', BUY_SCREEN, 'Body', true);
  expect(FilterState.buyAdMetaData.objectTypes!.map((type) => type.IsChecked)).toEqual([false, true]);
});

// Exactly one checked tag decides the search. Both tags, or the same tag tapped twice, leave no
// single one and give null. The rows rely on the reset in the setup to start with both tags
// unchecked.
test.each([
  [[12], true],
  [[13], false],
  [[12, 13], null],
  [[12, 12], null],
])('duty tags %j search for %s', (tags, choice) => {
  tags.forEach((tag) => toggleCustomPaidTag(tag));
  expect(FilterState.apiObject.IsCustomPaid).toBe(choice);
});

test('a sort choice is the only one, and tapped again it is none', () => {
  chooseSortBy(1, currentSortBy(BUY_SCREEN));
  chooseSortBy(2, currentSortBy(BUY_SCREEN));
  expect(FilterState.sortByArray.filter((option) => option.IsChecked).map(({ id }) => id)).toEqual([2]);
  expect(FilterState.apiObject.SortBy).toBe('Price: Descending');
  // Tapping the checked option again leaves an empty text in `SortBy`, not the null of a fresh
  // payload, and the options match the untouched `SortByArray` again.
  chooseSortBy(2, currentSortBy(BUY_SCREEN));
  expect(FilterState.apiObject.SortBy).toBe('');
  expect(FilterState.sortByArray).toEqual(SortByArray);
  expect(defaultSortBy(DEALERSHIP_SCREEN).map((option) => option.displayName_en)).toEqual([
    'Newest',
    'Oldest',
  ]);
});

test('the make and model lists go back to what the server sent', () => {
  setFiltersMobileMeta({ makes: [{ MakeID: 1 }], models: [{ ModelID: 2 }], cities: [{ CityID: 3 }] });
  // Stands for changes made after the lists arrived. The defaults were stored by
  // `setFiltersMobileMeta`, so they must bring back the make without its check and the model that
  // was removed.
  FilterState.makesData = [checked(1)];
  FilterState.models = [];
  setMobileMetaDefaultArrays();
  expect(FilterState.makesData).toEqual([{ MakeID: 1 }]);
  expect(FilterState.models).toEqual([{ ModelID: 2 }]);
  expect(FilterState.location).toEqual([{ CityID: 3 }]);
});

describe('the car finder', () => {
  beforeEach(() => {
    FilterState.CarFinderMakesData = [checked(1)];
    FilterState.CarFinderMaxPrice = 9000;
    // The store starts with a total of 7, so a 40 further down can only come from the mocked
    // answer.
    store.dispatch(setHomeData({ makes: [checked(1)], TotalAdCount: 7 }));
  });

  test('is emptied at once and counts all cars', async () => {
    // Nothing is awaited yet, so the next two assertions prove that the emptying does not wait for
    // the server. Both calls together must send one request.
    const done = Promise.all([resetCarFinderData(), clearCarFinderFilter()]);
    expect(FilterState.CarFinderMaxPrice).toBeNull();
    expect(store.getState().homeReducer.Makes).toEqual([{ MakeID: 1, IsChecked: false }]);
    await done;
    expect(countCars).toHaveBeenCalledTimes(1);
    // The second argument of `post` is the body, which has to hold the emptied choice.
    expect(countCars.mock.calls[0][1]).toMatchObject({ MaxPrice: null, makes: [], objectTypes: [] });
    expect(store.getState().homeReducer.carFinderTotalCount).toBe(40);
    expect(FilterState.carFinderCount).toBe(40);
  });

  test('drops a count that was asked for before a new choice', async () => {
    FilterState.carFinderCount = null;
    const done = resetCarFinderData();
    // Changes the choice while the request is still under way. The 40 then belongs to an outdated
    // choice, so the count has to stay null.
    FilterState.CarFinderMinPrice = 5000;
    await done;
    expect(FilterState.carFinderCount).toBeNull();
  });

  // The same call is tried three times: with the brand picker flag set, for the car finder screen
  // itself, and with neither. Only the last one may empty the price.
  test('stays as it is while the brand picker is still to come', () => {
    FilterState.isShowBrandFilter = true;
    clearBuyFilters();
    expect(FilterState.CarFinderMaxPrice).toBe(9000);
    FilterState.isShowBrandFilter = false;
    clearBuyFilters(STATIC_SCREEN_ID.CAR_FINDER);
    expect(FilterState.CarFinderMaxPrice).toBe(9000);
    clearBuyFilters();
    expect(FilterState.CarFinderMaxPrice).toBeNull();
  });
});

test('fresh filters leave the choices of the charging stations alone', () => {
  // Both lists start out checked, so the test shows that the clearing tells them apart.
  FilterState.ChargingTypes = [{ ObjectTypeID: 1, IsChecked: true }];
  FilterState.makes = [checked(1)];
  handleClearFilters();
  expect(FilterState.ChargingTypes[0].IsChecked).toBe(true);
  expect(FilterState.makes[0].IsChecked).toBe(false);
});

test('a directory searches by its role, also for guests', () => {
  setFiltersRoleID(DEALERSHIP_SCREEN);
  const { apiObject, sortByArray } = store.getState().filterReducer;
  // The default body has null as `CustomerID`, so undefined shows that the call wrote this field
  // as well.
  expect(apiObject).toMatchObject({ RoleID: ROLE_IDS.DEALERSHIP, CustomerID: undefined });
  expect(sortByArray).toHaveLength(2);
});
