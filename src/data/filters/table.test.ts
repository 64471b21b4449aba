/*
 * Checks the filter table through the public functions of its folder: tests tap choices or write
 * to the search, then compare the request body, captions and pills. The selection, the option
 * lists and the saved searches live in module state that the tests share. Before a test the
 * selection is cleared and the Buy and free zone lists are filled again; a test for another screen
 * stores its own lists first. Expected texts are the English labels.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { setLanguage } from '@/data/strings';

import {
  changeSearch,
  checkedOnly,
  FILTERS,
  getFilters,
  joinIds,
  pillsOf,
  removePill,
  resetFilters,
  sectionCaption,
  sectionHeading,
  sectionsOf,
  setAside,
  setLists,
  takeBack,
  toggleArea,
  togglePlug,
  type FilterName,
  type FilterOption,
  type SearchPayload,
} from '.';

const {
  BUY_SCREEN,
  FREEZONE,
  SH_PUBLIC_PROFILE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  WORKSHOP,
  CHARGING_STATIONS,
} = STATIC_SCREEN_ID;

/**
 * `objectTypes` holds two kinds, as one server list serves several filters. The order matters too:
 * selections come back in list order, not in the order of the taps.
 */
const lists = {
  objectTypes: [
    { ObjectTypeID: 1, ObjectName: 'Fuel Type', TypeName: 'Petrol' },
    { ObjectTypeID: 2, ObjectName: 'Fuel Type', TypeName: 'Diesel' },
    { ObjectTypeID: 23, ObjectName: 'Body', TypeName: 'SUV' },
  ],
  exteriorColors: [{ ColorID: 1 }, { ColorID: 2 }],
  Gradix: [
    { GradixRatingID: 8, Grade: 'A' },
    { GradixRatingID: 9, Grade: 'B' },
  ],
  cities: [{ CityID: 1 }, { CityID: 2 }],
};

// A reset leaves the option lists alone, so they are stored again here. Lists that a test sets for
// other screens, and searches it sets aside, outlive it unless the test replaces or takes them
// back.
beforeEach(() => {
  setLanguage('english');
  resetFilters();
  setLists(BUY_SCREEN, lists);
  setLists(FREEZONE, lists);
});

const search = () => getFilters().search;
/**
 * Taps the given ids one after another, so a repeated id is a second tap that undoes the first.
 * `'all'` stands for the "All" row and works only for filters that have `chooseAll`. Range filters
 * have no choices and throw here.
 */
const choose = (name: FilterName, screenID: ScreenID, ...ids: unknown[]) => {
  const filter = FILTERS[name];
  if (!('choose' in filter)) throw new Error(`${name} has no choices`);
  ids.forEach((id) => (id === 'all' ? filter.chooseAll!(screenID) : filter.choose(screenID, String(id))));
};
const caption = (name: FilterName, screenID: ScreenID = BUY_SCREEN) =>
  sectionCaption(name, getFilters(), screenID);
const pills = (screenID: ScreenID = BUY_SCREEN) => pillsOf(getFilters(), screenID);
/**
 * List pills carry a count, which is added to the name as in "Fuel 1"; pills without one are
 * compared by name alone.
 */
const pillNames = (screenID?: ScreenID) =>
  pills(screenID).map(({ name, count }) => (count ? `${name} ${count}` : name));
const checked = (list: FilterOption[], key: keyof FilterOption) =>
  checkedOnly(list).map((entry) => entry[key]);

/** What the server receives for a search without any choice, field by field. */
const DEFAULT_BODY =
  '{"AllowedImages":0,"Areas":[],"ChargingTypes":[],"FuelTypes":[],"CarOrigins":[],"ChargingSubTypes":[],"Services":[],"AreaName":"","IsOpenNow":false,"Longitude":null,"Latitude":null,"IsNearMe":false,"Gradix":[],"Condition_all":false,"Custom_all":false,"CustomerID":null,"CompanyName":"","SearchQuery":null,"IsAIPost":false,"FilterMakeModels":null,"FilterVehicleGroups":null,"FilterMakes":null,"FilterModels":null,"FilterCities":null,"FilterGradix":null,"FilterExteriorColors":null,"FilterInteriorColors":null,"FilterObjectTypes":null,"FilterServices":null,"FirstGroupNames":[],"FirstMainModels":[],"FirstModels":[],"SecondGroupNames":[],"SecondModels":[],"MonthlyPayment":null,"IsAccountLabelVerified":false,"IsHomePage":true,"IsMobile":false,"IsMobileApp":true,"IsBiddingPage":false,"IsCustomPaid":null,"IsCustomPaidFilter":false,"IsNonCustomPaid":false,"IsNonCustomPaidFilter":false,"IsProfilePage":true,"IsVideo360":null,"OfficeHours":[],"PageNO":1,"PageNumber":1,"SortBy":null,"RoleID":null,"StatusID":38,"cities":[],"colors":[],"MaxYear":null,"MinYear":null,"MaxPrice":null,"MinPrice":null,"exteriorColors":[],"interiorColors":[],"filterCount":0,"isBodyActive":false,"isBudgetActive":false,"isConditionActive":false,"isCustomActive":false,"isExteriorColorActive":false,"isFuelActive":false,"isInteriorColorActive":false,"isLocationActive":false,"isMakeActive":false,"isMoreFilterActive":false,"isScoreActive":false,"isYearActive":false,"isCustomPage":true,"VerifiedCars":false,"makes":[],"modelVersions":null,"models":[],"objectTypes":[],"objectTypeArray":[],"packageFeatures":null,"packages":null,"showrooms":null,"years":null,"searchTags":[],"isAllLocation":false,"isAllServiceType":false}';

// The comparison is on the JSON text, so a field added, dropped or moved in the default payload
// fails it. `MinRange` must vanish entirely: a reset builds a new search instead of merging into
// the old one, and without a screen it sends no range.
test('each reset gives the same payload and tells the lists once', () => {
  changeSearch({ makes: [{ MakeID: 1 }], FilterMakes: '1', MinRange: 5 });
  const { turn } = getFilters();
  resetFilters();
  expect(JSON.stringify(search())).toBe(DEFAULT_BODY);
  expect(getFilters().turn).toBe(turn + 1);
});

// An empty list gives null, but a list with nothing checked gives an empty string. `IsChecked` may
// be 1 as well as true, and a missing flag counts as unchecked.
test.each<[FilterOption[] | undefined, string | null]>([
  [undefined, null],
  [[], null],
  [[{ MakeID: 4, IsChecked: false }, { MakeID: 9 }], ''],
  [[{ MakeID: 4, IsChecked: true }, { MakeID: 7 }, { MakeID: 9, IsChecked: 1 }], '4,9'],
])('id list of %j', (list, text) => {
  expect(joinIds(list, 'MakeID')).toBe(text);
});

// Runs over the table itself, so a new row is covered without a new test, as long as the lists
// below offer it at least one option.
test('every filter reads, removes and resets what it chooses, on each of its screens', () => {
  // For the filters that share `objectTypes`, one entry per kind is made from the rows. The row's
  // index serves as its id, which keeps the ids distinct.
  const everything = {
    ...lists,
    makes: [{ MakeID: 1 }, { MakeID: 2 }],
    interiorColors: lists.exteriorColors,
    objectTypes: Object.values(FILTERS).flatMap((filter, ObjectTypeID) =>
      'kind' in filter ? [{ ObjectTypeID, ObjectName: String(filter.kind) }] : [],
    ),
    Services: [{ ObjectTypeID: 201 }, { ObjectTypeID: 202 }],
    ChargingTypes: [{ ObjectTypeID: 401 }],
  };
  for (const name of Object.keys(FILTERS) as FilterName[]) {
    const filter = FILTERS[name];
    for (const screenID of filter.screens) {
      setLists(screenID, everything);
      resetFilters();
      const untouched = JSON.stringify(search());
      // A filter with choices gets its first one tapped. The others are ranges: a lower year and
      // an upper price are set together, and each range filter must still show a single pill, its
      // own.
      if ('choices' in filter) {
        const [first] = filter.choices(getFilters(), screenID);
        filter.choose(screenID, first.id);
        expect([name, filter.choices(getFilters(), screenID)[0].isChosen]).toEqual([name, true]);
      } else changeSearch({ MinYear: 2015, MaxPrice: 9000 });
      expect([name, JSON.stringify(search())]).not.toEqual([name, untouched]);
      const own = filter.pills(getFilters(), screenID);
      expect([name, own.length]).toEqual([name, 1]);
      // The pill's removal has to undo the choice fully: neither a pill nor a caption may remain.
      removePill(own[0]);
      expect([name, filter.pills(getFilters(), screenID)]).toEqual([name, []]);
      expect([name, filter.caption(getFilters(), screenID)]).toEqual([name, '']);
    }
  }
});

test('"All" of one kind of type leaves the other kinds, and follows its rows', () => {
  choose('body', BUY_SCREEN, 23);
  // The body type was tapped first, yet the result is 1, 2, 23, because `choose` walks the list
  // and keeps the checks of other kinds. Both captions read "All", since 23 is the sole body type
  // on offer.
  choose('fuel', BUY_SCREEN, 'all');
  expect(checked(search().objectTypes, 'ObjectTypeID')).toEqual([1, 2, 23]);
  expect([caption('fuel'), caption('body')]).toEqual(['All', 'All']);
  choose('fuel', BUY_SCREEN, 1);
  expect(search().objectTypes.map((type) => type.ObjectTypeID)).toEqual([2, 23]);
  expect([caption('fuel'), pillNames()]).toEqual(['Diesel', ['Body type 1', 'Fuel 1']]);
  // The body pill stands first (place 10, fuel 11). Removing it must leave Diesel, though both sit
  // in the same search field.
  removePill(pills()[0]);
  expect(checked(search().objectTypes, 'ObjectTypeID')).toEqual([2]);
});

// Tapping "All" and then 1 leaves only 2 checked, but colour 1 is still sent, with `IsChecked`
// false. Other lists would drop it.
test('a search carries all colours, checked or not', () => {
  choose('exteriorColor', FREEZONE, 'all', 1);
  expect(search().exteriorColors).toEqual([
    { ColorID: 1, IsChecked: false },
    { ColorID: 2, IsChecked: true },
  ]);
});

// The AI inspection counts as one more choice beside the two grades. All grades without it are
// therefore "selected (2)", and "All" needs three of three.
test.each<[string, number[], boolean, string]>([
  ['AI alone', [], true, 'AI Inspection'],
  ['one grade', [8], false, 'A'],
  ['one grade and AI', [8], true, 'selected (2)'],
  ['all grades', [8, 9], false, 'selected (2)'],
  ['all grades and AI', [8, 9], true, 'All'],
  ['nothing', [], false, ''],
])('score: %s', (_, grades, IsAIPost, expected) => {
  choose('score', BUY_SCREEN, ...grades, ...(IsAIPost ? ['ai'] : []));
  expect(caption('score')).toBe(expected);
});

test('"All" of the scores is all grades and the AI inspection', () => {
  choose('score', BUY_SCREEN, 'all');
  // The two empty objects only require that `Gradix` has exactly two entries, whatever they hold.
  expect(search()).toMatchObject({ Gradix: [{}, {}], IsAIPost: true });
  choose('score', BUY_SCREEN, 'all');
  expect(search()).toMatchObject({ Gradix: [], IsAIPost: false });
});

// The taps run in order, and the value is what the search then holds. With both options checked
// the field has the same value as with none, for example null for duty, so only the pills tell the
// two cases apart. "All" followed by 12 unchecks "Duty paid" and leaves false, the value of "Duty
// free".
test.each<[FilterName, ScreenID, keyof SearchPayload, unknown[], boolean | null, string[]]>([
  ['warranty', BUY_SCREEN, 'VerifiedCars', [14], true, ['Under warranty']],
  ['warranty', BUY_SCREEN, 'VerifiedCars', [15], null, ['Without warranty']],
  ['warranty', BUY_SCREEN, 'VerifiedCars', [14, 15], false, ['Under warranty', 'Without warranty']],
  ['warranty', BUY_SCREEN, 'VerifiedCars', [15, 15], false, []],
  ['verified', SHOWROOM_SCREEN, 'IsAccountLabelVerified', [14], true, ['Verified']],
  ['duty', BUY_SCREEN, 'IsCustomPaid', [12], true, ['Duty paid']],
  ['duty', BUY_SCREEN, 'IsCustomPaid', [13], false, ['Duty free']],
  ['duty', BUY_SCREEN, 'IsCustomPaid', ['all'], null, ['Duty paid', 'Duty free']],
  ['duty', BUY_SCREEN, 'IsCustomPaid', ['all', 12], false, ['Duty free']],
  ['duty', BUY_SCREEN, 'IsCustomPaid', ['all', 'all'], null, []],
])('%s on screen %i: %s after %j is %s', (name, screenID, field, taps, value, names) => {
  choose(name, screenID, ...taps);
  expect(search()[field]).toBe(value);
  // Case is ignored, so the table checks which pills appear and in what order, not their capitals.
  expect(pillNames(screenID).map((text) => text.toLowerCase())).toEqual(
    names.map((text) => text.toLowerCase()),
  );
});

test('of two duty or warranty pills the other one stays in force', () => {
  choose('duty', BUY_SCREEN, 'all');
  choose('warranty', BUY_SCREEN, 'all');
  // Four pills stand here, warranty (place 17) before duty (18). The first removal takes "Under
  // warranty", which leaves "Without warranty", stored as null.
  removePill(pills()[0]);
  // The pills are computed anew, so index 1 is now "Duty paid". Removing it leaves "Duty free",
  // stored as false.
  removePill(pills()[1]);
  expect(search()).toMatchObject({ IsCustomPaid: false, VerifiedCars: null });
  pills().forEach(removePill);
  expect(search()).toMatchObject({ IsCustomPaid: null, VerifiedCars: false });
});

// Equal bounds shrink to one value, and a lower price of 0 alone is no restriction. A driving
// range with only an upper bound is shown from 0, one with only a lower bound gets a plus sign.
test.each<[Partial<SearchPayload>, string[]]>([
  [{ MinYear: 2015, MaxYear: 2015 }, ['2015']],
  [{ MinYear: 2015, MaxYear: 2020 }, ['2015-2020']],
  [{ MaxYear: 2020 }, ['2020']],
  [{ MinPrice: 0 }, []],
  [{ MinPrice: 0, MaxPrice: 5000 }, ['0-5000']],
  [{ MaxPrice: 5000, MonthlyPayment: 150 }, ['Monthly payment 150', '5000']],
  [{ MinRange: 300, MaxRange: 450 }, ['Driving range 300-450 Km']],
  [{ MinRange: null, MaxRange: 300 }, ['Driving range 0-300 Km']],
  [{ MinRange: 450, MaxRange: null }, ['Driving range 450+ Km']],
  [{ MinRange: null, MaxRange: null }, []],
])('the pills of %j go one by one', (bounds, names) => {
  changeSearch(bounds);
  expect(pillNames()).toEqual(names);
  // Each removal changes the list, so the first pill is fetched again every time.
  names.forEach(() => removePill(pills()[0]));
  expect(pills()).toEqual([]);
});

// The fields are set in another order than the pills appear in, which shows that the order comes
// from `place`. Unchecked entries count neither in the number nor in the link: makes 5 and 9 give
// "5,9". Models have no query parameter and give an empty list; the sort pill has no `link` at
// all.
test('pills stand in a fixed order, with what links call them', () => {
  changeSearch({
    SortBy: 'Newest',
    cities: [{ CityID: 3, IsChecked: true }],
    models: [{ ModelID: 8, IsChecked: true }, { ModelID: 9 }],
    makes: [{ MakeID: 5, IsChecked: true }, { MakeID: 7 }, { MakeID: 9, IsChecked: true }],
  });
  expect(pillNames()).toEqual(['Makes 2', 'Models 1', 'Location 1', 'Newest']);
  expect(pills().map(({ link }) => link)).toEqual([[['Make', '5,9']], [], [['City', '3']], undefined]);
});

test('makes take their models along, cities their areas, plug types their plugs', () => {
  const one = [{ IsChecked: true }];
  changeSearch({ makes: one, models: one, FirstGroupNames: one, cities: one, Areas: one });
  changeSearch({ ChargingTypes: one, ChargingSubTypes: one, CarOrigins: one });
  // Pills are looked up by name just before removal, because taking one away can remove its
  // dependants' pills too.
  for (const name of ['Makes', 'Location', 'Types']) removePill(pills().find((pill) => pill.name === name)!);
  expect(search()).toMatchObject({ makes: [], models: [], FirstGroupNames: [], cities: [], Areas: [] });
  expect(search()).toMatchObject({ ChargingTypes: [], ChargingSubTypes: [], CarOrigins: [] });
});

test('a workshop city follows its areas, and they follow its unchecking', () => {
  const Areas = [
    { AreaID: 10, CityID: 1 },
    { AreaID: 11, CityID: 1 },
    { AreaID: 20, CityID: 2 },
  ];
  setLists(WORKSHOP, { cities: lists.cities, Areas });
  // Checking an area checks its city and expands it. Unchecking the city's last area takes the
  // city away again.
  toggleArea(Areas[0]);
  expect(search().cities).toMatchObject([{ CityID: 1, IsExpanded: true }]);
  toggleArea(Areas[0]);
  expect(search().cities).toEqual([]);

  choose('location', WORKSHOP, 'all');
  toggleArea(Areas[2]);
  toggleArea(Areas[0]);
  // City 1 is checked at this point, so the tap unchecks it and drops area 10 with it; area 20
  // belongs to city 2 and stays.
  choose('location', WORKSHOP, 1);
  expect(checked(search().Areas, 'AreaID')).toEqual([20]);
  // City 1 is unchecked, so the first "All" checks every city, and the second clears them together
  // with their areas.
  choose('location', WORKSHOP, 'all', 'all');
  expect(checked(search().Areas, 'AreaID')).toEqual([]);
});

test('charging types and their plugs follow each other', () => {
  // A plug has its own id in `TypeID`, while `ObjectTypeID` names the charging type it belongs to.
  const plugs = [
    { TypeID: 10, ObjectTypeID: 1 },
    { TypeID: 11, ObjectTypeID: 1 },
  ];
  setLists(CHARGING_STATIONS, {
    ChargingTypes: [{ ObjectTypeID: 1 }, { ObjectTypeID: 2 }],
    ChargingSubTypes: plugs,
  });
  togglePlug(plugs[0]);
  expect(checked(search().ChargingTypes, 'ObjectTypeID')).toEqual([1]);
  // Type 1 was checked by its plug, so this tap unchecks it, and the plug must go too.
  choose('plugType', CHARGING_STATIONS, 1);
  expect(search()).toMatchObject({ ChargingTypes: [], ChargingSubTypes: [] });
});

test('a sort choice is the only one, and tapped again it is none', () => {
  choose('sort', BUY_SCREEN, 'Date: Newest', 'Price: Descending');
  expect([search().SortBy, caption('sort')]).toEqual(['Price: Descending', 'Price: Descending']);
  choose('sort', BUY_SCREEN, 'Price: Descending');
  // A second tap leaves an empty string, not the null of an untouched search.
  expect(search().SortBy).toBe('');
});

// Sections follow the order of the table's rows, without those whose `screens` leave out the list.
// Moving a row therefore changes the screen.
test('each list has its sections and titles', () => {
  expect(sectionsOf(BUY_SCREEN).slice(0, 4)).toEqual(['sort', 'makes', 'year', 'budget']);
  expect(sectionsOf(SHOWROOM_SCREEN)).toEqual(['sort', 'verified', 'makes', 'location']);
  expect(sectionsOf(DEALERSHIP_SCREEN)).toEqual(['sort', 'makes']);
  expect(sectionsOf(SH_PUBLIC_PROFILE)[0]).toBe('makes');
  expect(sectionHeading('makes', BUY_SCREEN)).toBe('MAKE_AND_MODEL');
  expect(sectionHeading('makes', FREEZONE)).toBe('MAKE');
});

test('a page with filters of its own leaves the search below as it was', () => {
  changeSearch({ MinYear: 2018 });
  const before = getFilters().search;
  setAside('page');
  resetFilters(SH_PUBLIC_PROFILE);
  // It leads to another such page.
  setAside('page');
  changeSearch({ MinYear: 2022 });
  takeBack('page');
  expect(getFilters().search).toEqual(before);
  // The first call used up the saved search, so this one finds none and falls back to a full
  // reset.
  takeBack('page');
  expect(getFilters().search.MinYear).toBeNull();
});

// Searches are saved by page name, so two open pages don't overwrite each other, and going back
// from the upper one must not touch what the lower one saved.
test('each such page gives back its own search, also one below a list that a link opened', () => {
  changeSearch({ MinYear: 2018 });
  setAside('lower');
  changeSearch({ MinYear: 2020 });
  setAside('upper');
  changeSearch({ MinYear: 2022 });
  takeBack('upper');
  expect(getFilters().search.MinYear).toBe(2020);
  takeBack('lower');
  expect(getFilters().search.MinYear).toBe(2018);
});
