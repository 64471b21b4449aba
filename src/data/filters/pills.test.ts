/*
 * Checks the filters from the choice to what the user sees and what the search holds. A test puts
 * choices in with `changePayload` or by checking tags, calls `filterTags` to build the pills for a
 * screen, and may then remove one with `clearSingleTag`. Results are read from `FilterState`,
 * which the tests share, so each starts from a reset. The captions are read straight from the
 * state, without building pills first.
 */
import { apiClient } from '@/data/api/clients';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { english } from '@/data/store/localization';
import { store } from '@/data/store';
import { setLanguage } from '@/data/strings';

import {
  changePayload,
  clearSingleTag,
  filterBarLocation,
  filterBarMakeName,
  filterBarObjectType,
  filterBarScore,
  filterBarVerified,
  FilterState,
  filterTags,
  resetFilters,
  showBudgetYearValues,
  toggleCustomPaidTag,
  type PillKind,
  type SearchPayload,
} from '.';

const { BUY_SCREEN, FREEZONE, SHOWROOM_SCREEN, WORKSHOP, CHARGING_STATIONS } = STATIC_SCREEN_ID;

const make = (MakeID: number, IsChecked = true) => ({ MakeID, IsChecked, MakeName: `M${MakeID}` });
/**
 * `ObjectName` is the kind of option, such as Body; the caption of a single choice comes from
 * `TypeName`, which a test adds where it needs one.
 */
const type = (ObjectTypeID: number, ObjectName: string) => ({ ObjectTypeID, ObjectName, IsChecked: true });

// The expected names are English, and a choice left over from an earlier test or table row would
// add pills to the next.
beforeEach(() => {
  setLanguage('english');
  store.dispatch(english());
  resetFilters();
});

/**
 * Sets the whole list at once: tags that aren't named become unchecked. This changes the tags, not
 * the pills, so `filterTags` has to follow.
 */
function checkTag(list: 'verifiedCarArray' | 'carCustomArray', ...ids: number[]) {
  (FilterState[list] as { tagID: number }[]) = FilterState[list].map((tag) => ({
    ...tag,
    IsChecked: ids.includes(tag.tagID),
  }));
}

/**
 * Returns the first pill of a kind, which decides the one removed when two share a kind.
 */
const pill = (kind: PillKind) => FilterState.pillsArray.find((entry) => entry.searchType === kind)!;

test('pills stand in a fixed order, with their counts and ids', () => {
  // Given out of display order on purpose of the check: makes still come first and cities last.
  // Make 7 is unchecked, so the count is 2 and the ids are "5,9"; the empty `SortBy` gives no
  // pill.
  changePayload({
    cities: [{ CityID: 3, IsChecked: true }],
    models: [
      { ModelID: 8, IsChecked: true },
      { ModelID: 9, IsChecked: false },
    ],
    makes: [make(5), make(7, false), make(9)],
    SortBy: '',
  });
  filterTags(BUY_SCREEN);
  expect(FilterState.pillsArray).toEqual([
    { displayName: 'Makes', displayNameAr: 'Makes', tagID: 1, searchType: 'makes', length: 2, Id: '5,9' },
    { displayName: 'Models', displayNameAr: 'الموديل', tagID: 7, searchType: 'models', length: 1 },
    { displayName: 'Location', displayNameAr: 'الموقع', tagID: 6, searchType: 'cities', length: 1, Id: '3' },
  ]);
});

// Each row has the bounds and then the kind, name and id of the one pill expected, or undefined
// for none. Equal bounds collapse into a single value, so 2015 to 2015 shows 2015 rather than a
// range.
test.each<[Partial<SearchPayload>, [PillKind, string | number, number] | undefined]>([
  [{ MinYear: 2015, MaxYear: 2015 }, ['MinYear', 2015, 2015]],
  [{ MinYear: 2015, MaxYear: 2020 }, ['Year', '2015-2020', 2015]],
  [{ MaxYear: 2020 }, ['MaxYear', 2020, 2020]],
  [{ MinPrice: 0 }, undefined],
  [{ MinPrice: 0, MaxPrice: 5000 }, ['Budget', '0-5000', 5]],
  [{ MaxPrice: 5000 }, ['MaxPrice', 5000, 5000]],
])('bounds %j', (bounds, expected) => {
  changePayload(bounds);
  filterTags();
  const shown = FilterState.pillsArray.map((entry) => [entry.searchType, entry.displayName, entry.tagID]);
  expect(shown).toEqual(expected ? [expected] : []);
});

// Tag 14 stays checked throughout; the screen alone decides which field and name it stands for.
test('the warranty tags mean verified companies on the showroom list', () => {
  checkTag('verifiedCarArray', 14);
  filterTags(SHOWROOM_SCREEN);
  expect(pill('IsAccountLabelVerified').displayName).toBe('Verified');
  filterTags(BUY_SCREEN);
  expect(pill('VerifiedCars').displayName).toBe('Under warranty');
});

/** A choice, the pill that is removed, and what the search then holds. */
test.each<[PillKind, ScreenID, Partial<SearchPayload>, Partial<SearchPayload>]>([
  [
    'makes',
    BUY_SCREEN,
    { makes: [make(1)], models: [{ IsChecked: true }], FirstGroupNames: [{ IsChecked: true }], PageNO: 4 },
    { makes: [], models: [], FirstGroupNames: [], PageNO: 1 },
  ],
  ['models', FREEZONE, { SecondGroupNames: [{ IsChecked: true }] }, { SecondGroupNames: [], models: [] }],
  [
    'cities',
    BUY_SCREEN,
    { cities: [{ IsChecked: true }], Areas: [{ IsChecked: true }], PageNO: 4 },
    { cities: [], Areas: [], PageNO: 4 },
  ],
  [
    'cargingTypes',
    CHARGING_STATIONS,
    { ChargingTypes: [{ IsChecked: true }], CarOrigins: [{}], ChargingSubTypes: [{ IsChecked: true }] },
    { ChargingTypes: [], CarOrigins: [], ChargingSubTypes: [] },
  ],
  [
    'Body',
    BUY_SCREEN,
    { objectTypes: [type(1, 'Body'), type(2, 'Fuel Type')] },
    { objectTypes: [type(2, 'Fuel Type')] },
  ],
  [
    'Fuel Type',
    WORKSHOP,
    { FuelTypes: [type(2, 'Fuel Type')], PageNumber: 3 },
    { FuelTypes: [], PageNumber: 1 },
  ],
  ['SortBy', BUY_SCREEN, { SortBy: 'Newest' }, { SortBy: null }],
  ['MinYear', BUY_SCREEN, { MinYear: 2015, MaxYear: 2015 }, { MinYear: null, MaxYear: null }],
  ['MinPrice', SHOWROOM_SCREEN, { MinPrice: 5, PageNumber: 2 }, { MinPrice: null, PageNumber: 1 }],
  ['Budget', BUY_SCREEN, { MinPrice: 5, MaxPrice: 9 }, { MinPrice: null, MaxPrice: null }],
])('removing the pill "%s" on screen %i', async (kind, screenID, choice, rest) => {
  FilterState.sortByPillValue = { displayName_Ar: 'x' };
  changePayload(choice);
  filterTags(screenID);
  await clearSingleTag(pill(kind), screenID);
  // Checked twice: right after the removal, and again once the pills are rebuilt, which would
  // bring the pill back if the choice were still stored somewhere.
  expect(FilterState.pillsArray.some((entry) => entry.searchType === kind)).toBe(false);
  // Compares just the fields named in the row, but arrays must match in length, so an expected
  // empty list means that unchecked entries are gone too.
  expect(FilterState.apiObject).toMatchObject(rest);
  filterTags(screenID);
  expect(FilterState.pillsArray.some((entry) => entry.searchType === kind)).toBe(false);
});

// With both options checked, removing the first leaves the opposite one: false for duty, null for
// warranty. Removing that one as well gives the neutral values, null for duty and false for
// warranty.
test('of two duty or warranty pills the other one stays in force', async () => {
  [12, 13].forEach((tag) => toggleCustomPaidTag(tag));
  checkTag('verifiedCarArray', 14, 15);
  filterTags(BUY_SCREEN);
  await clearSingleTag(pill('IsCustomPaid'), BUY_SCREEN);
  await clearSingleTag(pill('VerifiedCars'), BUY_SCREEN);
  expect(FilterState.apiObject).toMatchObject({ IsCustomPaid: false, VerifiedCars: null });
  await clearSingleTag(pill('IsCustomPaid'), BUY_SCREEN);
  await clearSingleTag(pill('VerifiedCars'), BUY_SCREEN);
  expect(FilterState.apiObject).toMatchObject({ IsCustomPaid: null, VerifiedCars: false });
});

test('removing the monthly payment counts the cars again', async () => {
  // Stands in for the server's reply, so that the count of 12 can only come from a request made
  // during the removal.
  jest.spyOn(apiClient, 'post').mockResolvedValue({ status: 200, data: { AdsCount: 12 } });
  changePayload({ MonthlyPayment: 150 });
  filterTags(BUY_SCREEN);
  await clearSingleTag(pill('MonthlyPayment'), BUY_SCREEN);
  expect(FilterState.apiObject.MonthlyPayment).toBeNull();
  expect(FilterState.carFinderCount).toBe(12);
});

// The steps build on each other without a reset between them. An unchecked make doesn't count, so
// one of two checked shows its name and two show a number.
test('captions: all, one name, a count', () => {
  expect(filterBarMakeName()).toBe('');
  changePayload({ makes: [make(1), make(2, false)] });
  expect(filterBarMakeName()).toBe('M1');
  changePayload({ makes: [make(1), make(2)] });
  expect(filterBarMakeName()).toBe('selected (2)');
  FilterState.isAllLocation = true;
  expect(filterBarLocation()).toBe('All');
  changePayload({ FuelTypes: [{ ...type(1, 'Fuel Type'), TypeName: 'Diesel' }] });
  expect([filterBarObjectType('Fuel Type', WORKSHOP), filterBarObjectType('Fuel Type')]).toEqual([
    'Diesel',
    '',
  ]);
  checkTag('verifiedCarArray', 15);
  expect(filterBarVerified(SHOWROOM_SCREEN)).toBe('Not Verified');
  // A lower year of 0 still appears in the caption, though a zero bound alone gives no pill.
  // Prices get thousands separators.
  changePayload({ MinPrice: 5000, MaxPrice: 12000, MinYear: 0 });
  expect([showBudgetYearValues(false), showBudgetYearValues(true)]).toEqual(['5,000-12,000', '0']);
});

// AI inspection counts as one more choice beside the grades: two grades with it make 3, and one
// grade alone shows its own name.
test.each([
  [0, true, 'AI Inspection'],
  [1, false, 'A'],
  [1, true, 'selected (2)'],
  [2, true, 'selected (3)'],
  [2, false, 'selected (2)'],
  [0, false, ''],
])('score caption of %i grades, AI %s', (count, IsAIPost, caption) => {
  // The grades are identical, so the caption has to count entries, not distinct names.
  changePayload({ IsAIPost, Gradix: Array(count).fill({ Grade: 'A', IsChecked: true }) });
  expect(filterBarScore()).toBe(caption);
});
