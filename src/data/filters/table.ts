/*
 * Defines the filters as one table, from which each gets its options, captions, pills and link
 * handling. Rows read the `Filters` they are given, and their choices and link handlers write to
 * the shared selection, directly or through helpers such as `toggleIn` and `chooseAllIn`. Plain
 * server lists, pairs and ranges are built by the `from…` helpers; rows with dependants or an
 * extra field are written out by hand. A pill's `without` holds the changes that undo it, and
 * `place` its position among all pills. The order of the rows is also the order of the sections on
 * a screen.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import { Strings } from '@/data/strings';

import { chooseCities, toggleCity, togglePlugType } from './branches';
import { noModels, toggleMake } from './models';
import {
  fromPair,
  fromRange,
  fromServer,
  listPill,
  shortCaption,
  takeBound,
  type Filter,
  type LinkValues,
} from './rows';
import {
  areAllChosen,
  choicesOf,
  chooseAllIn,
  chosenNames,
  entriesOf,
  toggleIn,
  type ServerList,
} from './serverList';
import { sortName, sortOptions, toggleSort } from './sort';
import { changeSearch, getFilters, type Filters } from './state';

const {
  BUY_SCREEN,
  HOMEPAGE,
  FREEZONE,
  SH_PUBLIC_PROFILE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  WORKSHOP,
  CHARGING_STATIONS,
  ROAD_ASSISTANCE,
} = STATIC_SCREEN_ID;

/**
 * The lists of cars. Home reads its options from the Buy list, as `listsOf` maps one screen to the
 * other.
 */
const CARS = [BUY_SCREEN, HOMEPAGE, FREEZONE, SH_PUBLIC_PROFILE];

const MAKES: ServerList = { field: 'makes', id: 'MakeID', names: ['MakeName', 'MakeArabicName'] };
/**
 * Models have no row of their own; the makes row uses this for its second pill and the `Model`
 * link.
 */
const MODELS: ServerList = { field: 'models', id: 'ModelID', names: ['ModelCode', 'ModelArabicCode'] };
const GRADES: ServerList = { field: 'Gradix', id: 'GradixRatingID', names: ['Grade', 'GradeArabic'] };
const CITIES: ServerList = { field: 'cities', id: 'CityID', names: ['CityName', 'CityArabicName'] };
const AREAS: ServerList = { field: 'Areas', id: 'AreaID', names: ['AreaName', 'AreaArabicName'] };
/**
 * `as const` keeps the id and the names as literal types; widened to plain strings they would no
 * longer fit `ServerList`.
 */
const TYPE = { id: 'ObjectTypeID', names: ['TypeName', 'TypeArabicName'] } as const;
const PLUG_TYPES: ServerList = { ...TYPE, field: 'ChargingTypes' };
/**
 * The `id` must come after the spread to replace the one from `TYPE`: plugs of one type share its
 * `ObjectTypeID` and differ only in `TypeID`.
 */
const PLUGS: ServerList = { ...TYPE, field: 'ChargingSubTypes', id: 'TypeID' };
/**
 * With `isSentWhole` the search field also holds unchecked colours, so its length says nothing
 * about the choice; count through `chosenIn` or `chosenNames`.
 */
const COLOR = { id: 'ColorID', names: ['ColorName', 'ColorArabicName'], isSentWhole: true } as const;

/** Options made from a link's bare IDs, for when the server's list hasn't loaded. */
const unknown = (id: 'MakeID' | 'CityID', values: string[]) =>
  values
    .map((value) => parseInt(value, 10))
    .filter((value) => !Number.isNaN(value))
    .map((value) => ({ [id]: value, IsChecked: true }));

/** For options that only arrive with the results: until then the name comes from the link. */
const named =
  (field: 'Services' | 'ChargingTypes', nameKey: string) =>
  ({ allValues, textOf }: LinkValues) => {
    // The link gives one name, which is used for all its ids and in both languages.
    const TypeName = textOf(nameKey);
    changeSearch({
      [field]: allValues.map((ObjectTypeID) => ({
        ObjectTypeID,
        IsChecked: true,
        TypeName,
        TypeArabicName: TypeName,
      })),
    });
  };

/** "AI inspection" is listed among the grades, but has a search field of its own. */
const AI = 'ai';
/**
 * The AI entry has no `option` behind it, so code that handles these choices must tell it by its
 * id. It counts for `areAllChosen` like a grade.
 */
const scores = (filters: Filters, screenID?: ScreenID) => [
  ...choicesOf(GRADES, filters, screenID),
  { id: AI, name: Strings.AI_INSPECTION, isChosen: filters.search.IsAIPost },
];

/**
 * Kept apart from the table because the budget row reuses it and calls its `pills` from its own.
 */
const prices = fromRange({
  screens: CARS,
  name: 'BUDGET_FILTER',
  heading: 'YOUR_BUDGET',
  look: 'prices',
  bounds: ['MinPrice', 'MaxPrice'],
  place: 20,
  links: {
    Price(link) {
      // Only a banner's `Price` is read, and that one parameter feeds both bounds. From other
      // links it changes nothing.
      if (!link.isBanner) return;
      takeBound('MinPrice')(link);
      takeBound('MaxPrice', 1)(link);
    },
  },
});

/** The driving range is chosen among the electric cars on Home; here it is only shown and removed. */
const withRange = (fuel: Filter): Filter => ({
  ...fuel,
  pills(filters, screenID) {
    const { MinRange, MaxRange } = filters.search;
    // A range of 300 to 450 reads "300-450", an upper bound of 300 alone "0-300", a lower bound of
    // 450 alone "450+". With neither bound the text is meaningless, but the pill is then left out
    // below.
    const bounds = MaxRange ? `${MinRange ?? 0}-${MaxRange}` : `${MinRange}+`;
    // Shares place 11 with the fuel pill, so the two stand together. Removing it clears both
    // bounds at once and leaves the fuel types alone.
    const range = {
      key: 'range',
      place: 11,
      name: `${Strings.DRIVING_RANGE} ${bounds} ${Strings.KM}`,
      without: { MinRange: null, MaxRange: null },
    };
    return [...fuel.pills(filters, screenID), ...(MinRange || MaxRange ? [range] : [])];
  },
});

/**
 * Returns the rows unchanged. It checks each against `Filter` while the compiler still infers the
 * exact row names, which `FilterName` depends on.
 */
const table = <Name extends string>(rows: Record<Name, Filter>) => rows;

/**
 * The filters of the app. A row holds the options of one, its fields in the search request, its labels, its
 * pills and its query parameters in links; its `look` names the section that draws it.
 */
export const FILTERS = table({
  sort: {
    screens: [BUY_SCREEN, HOMEPAGE, FREEZONE, SHOWROOM_SCREEN, DEALERSHIP_SCREEN],
    name: 'SORT_LABEL',
    heading: 'SORT_BY',
    look: 'list',
    // The id is the English label in either language, since that is what `SortBy` holds; only the
    // name is translated.
    choices: ({ search }, screenID) =>
      sortOptions(screenID).map(([id]) => ({ id, name: sortName(id), isChosen: search.SortBy === id })),
    choose: (_, id) => toggleSort(id),
    caption: ({ search }) => sortName(search.SortBy),
    // Null and the empty string left by a second tap both mean no sorting, so neither gives a
    // pill. Removing the pill goes back to null, the default.
    pills: ({ search: { SortBy } }) =>
      SortBy ? [{ key: 'sort', place: 16, name: sortName(SortBy), without: { SortBy: null } }] : [],
    links: {},
  },
  verified: fromPair({
    screens: [SHOWROOM_SCREEN],
    name: 'VERIFIED_SHOWROOMS',
    heading: 'VERIFIED',
    field: 'IsAccountLabelVerified',
    pair: [
      { id: '14', name: 'VERIFIED', value: true, link: 'Verified' },
      { id: '15', name: 'NOT_VERIFIED', value: null },
    ],
    place: 17,
  }),
  makes: {
    screens: [...CARS, SHOWROOM_SCREEN, DEALERSHIP_SCREEN, WORKSHOP],
    // The name and the heading differ on purpose of screen: the free zone and Home have the name
    // "MAKE_AND_MODEL" but the heading "MAKE".
    name: (screenID) => (CARS.some((id) => id === screenID) ? 'MAKE_AND_MODEL' : 'MAKES'),
    heading: (screenID) =>
      screenID === BUY_SCREEN || screenID === SH_PUBLIC_PROFILE ? 'MAKE_AND_MODEL' : 'MAKE',
    look: 'makes',
    choices: (filters, screenID) => choicesOf(MAKES, filters, screenID),
    choose: (screenID, id) => toggleMake(screenID, Number(id)),
    // The makes have no "All" row, so no second argument is passed here, unlike for scores and
    // cities.
    caption: ({ search }) => shortCaption(chosenNames(MAKES, search)),
    // Models depend on their makes, so removing the makes pill clears them too. Removing the
    // models pill leaves the makes in place.
    pills: ({ search }) => [
      ...listPill(MAKES, search, { pill: 'MAKES', place: 2, link: 'Make', without: noModels(search) }),
      ...listPill(MODELS, search, { pill: 'MODELS_FILTER', place: 3, without: noModels(search) }),
    ],
    links: {
      // With a loaded list, ids that it lacks are dropped. Without one, the bare ids are kept, so
      // that a link opened early still restricts the search; values that aren't numbers are
      // skipped.
      Make: ({ lists, values }) =>
        changeSearch({
          makes: lists.makes?.length ? entriesOf(MAKES, lists, values) : unknown('MakeID', values),
        }),
      // Models are taken from the loaded list only; if it is missing, the selection becomes empty.
      Model: ({ lists, values }) => changeSearch({ models: entriesOf(MODELS, lists, values) }),
    },
  },
  year: fromRange({
    screens: CARS,
    name: 'SPEC_YEAR',
    heading: 'YEAR',
    look: 'years',
    bounds: ['MinYear', 'MaxYear'],
    place: 19,
    links: { Year: takeBound('MinYear') },
  }),
  budget: {
    ...prices,
    // The monthly payment is a field beside the price bounds with a pill of its own, first among
    // all pills, while the price stands at place 20. Null or 0 gives none.
    pills(filters) {
      const { MonthlyPayment } = filters.search;
      const name = `${Strings.PAYMENT_FILTER} ${MonthlyPayment}`;
      const payment = { key: 'payment', place: 1, name, without: { MonthlyPayment: null } };
      return [...(MonthlyPayment ? [payment] : []), ...prices.pills(filters)];
    },
  },
  warranty: fromPair({
    screens: CARS,
    name: 'WARRANTY',
    heading: 'UNDER_WARRANTY_LABEL',
    field: 'VerifiedCars',
    pair: [
      { id: '14', name: 'UNDER_WARRANTY', rowName: 'WARRANTY_ROW', value: true, link: 'WarrantyCar' },
      { id: '15', name: 'WITHOUT_WARRANTY', rowName: 'NO_WARRANTY_ROW', value: null },
    ],
    place: 17,
  }),
  duty: fromPair({
    screens: CARS,
    name: 'CUSTOMS_FILTER',
    heading: 'CAR_CUSTOM',
    field: 'IsCustomPaid',
    pair: [
      { id: '12', name: 'DUTY_PAID', value: true, link: 'CustomPaid' },
      { id: '13', name: 'DUTY_FREE', value: false, link: 'NonCustomPaid' },
    ],
    place: 18,
  }),
  condition: fromServer({
    ...TYPE,
    screens: CARS,
    name: 'CONDITION',
    heading: 'CONDITION',
    field: 'objectTypes',
    kind: 'Car Condition',
    pill: 'CAR_CONDITION',
    place: 12,
    link: 'Conditions',
  }),
  score: {
    screens: CARS,
    name: 'SCORE_FILTER',
    heading: 'SCORE',
    look: 'scores',
    choices: scores,
    choose(screenID, id) {
      // The AI entry isn't in the server's list, so `toggleIn` would find nothing to toggle for
      // it.
      if (id === AI) changeSearch({ IsAIPost: !getFilters().search.IsAIPost });
      else toggleIn(GRADES, screenID, id);
    },
    chooseAll(screenID) {
      // Decided once, before anything changes, and then applied to both fields. With all grades
      // but no AI inspection the result is true, so the tap completes the choice; the next tap
      // clears everything.
      const IsAIPost = !areAllChosen(scores(getFilters(), screenID));
      chooseAllIn(GRADES, screenID, IsAIPost);
      changeSearch({ IsAIPost });
    },
    caption(filters, screenID) {
      const names = chosenNames(GRADES, filters.search);
      // `chosenNames` returns a new array, so adding to it doesn't touch the selection.
      if (filters.search.IsAIPost) names.push(Strings.AI_INSPECTED);
      return shortCaption(names, areAllChosen(scores(filters, screenID)));
    },
    // The grades and the AI inspection are removed separately, hence two pills, at places 7 and
    // 15.
    pills: ({ search }) => [
      ...listPill(GRADES, search, { pill: 'GRADIX', place: 7 }),
      ...(search.IsAIPost
        ? [{ key: AI, place: 15, name: Strings.AI_FILTER, without: { IsAIPost: false } }]
        : []),
    ],
    links: {
      Gradix: ({ lists, values }) => changeSearch({ Gradix: entriesOf(GRADES, lists, values) }),
      // The parameter's value is ignored.
      AIInspection: () => changeSearch({ IsAIPost: true }),
    },
  },
  location: {
    screens: [...CARS, SHOWROOM_SCREEN, WORKSHOP, CHARGING_STATIONS, ROAD_ASSISTANCE],
    name: 'LOCATION',
    heading: 'LOCATION',
    look: 'places',
    choices: (filters, screenID) => choicesOf(CITIES, filters, screenID),
    choose: toggleCity,
    // Checks all cities unless all are checked already. It goes through `chooseCities` rather than
    // `chooseAllIn`, because areas must follow their cities.
    chooseAll: (screenID) => chooseCities(screenID, !areAllChosen(choicesOf(CITIES, getFilters(), screenID))),
    caption: (filters, screenID) =>
      shortCaption(chosenNames(CITIES, filters.search), areAllChosen(choicesOf(CITIES, filters, screenID))),
    // Removing the cities also empties `Areas`, as an area can't stay without its city; removing
    // the areas keeps the cities.
    pills: ({ search }) => [
      ...listPill(CITIES, search, { pill: 'LOCATION', place: 13, link: 'City', without: { Areas: [] } }),
      ...listPill(AREAS, search, { pill: 'AREA', place: 14, link: 'Area' }),
    ],
    links: {
      City: ({ lists, values }) =>
        changeSearch({
          cities: lists.cities?.length ? entriesOf(CITIES, lists, values) : unknown('CityID', values),
        }),
      // Areas are taken from the link without looking at the loaded list. The entries have no
      // names, which is enough for the request and for a pill that shows a count.
      Area: ({ allValues }) =>
        changeSearch({ Areas: allValues.map((AreaID) => ({ AreaID, IsChecked: true })) }),
    },
  },
  fuel: withRange(
    fromServer({
      ...TYPE,
      screens: CARS,
      name: 'FUEL',
      heading: 'FUEL',
      field: 'objectTypes',
      kind: 'Fuel Type',
      pill: 'FUEL',
      place: 11,
      link: 'FuelTypes',
    }),
  ),
  body: fromServer({
    ...TYPE,
    screens: CARS,
    name: 'BODY_FILTER',
    heading: 'BODY_TYPE',
    look: 'bodies',
    field: 'objectTypes',
    kind: 'Body',
    pill: 'BODY_TYPE',
    place: 10,
    link: 'BodyTypes',
  }),
  exteriorColor: fromServer({
    ...COLOR,
    screens: CARS,
    name: 'EXTERIOR_COLOR',
    heading: 'EXTERIOR_COLOR',
    look: 'colors',
    field: 'exteriorColors',
    pill: 'EXTERIOR_COLOR',
    place: 8,
    link: 'ExteriorColors',
  }),
  interiorColor: fromServer({
    ...COLOR,
    screens: CARS,
    name: 'INTERIOR_COLOR',
    heading: 'INTERIOR_COLOR',
    look: 'colors',
    field: 'interiorColors',
    pill: 'INTERIOR_COLOR',
    place: 9,
    link: 'InteriorColors',
  }),
  plugType: {
    screens: [CHARGING_STATIONS],
    name: 'ORIGIN_FILTER',
    heading: 'CAR_ORIGIN',
    look: 'plugs',
    choices: (filters, screenID) => choicesOf(PLUG_TYPES, filters, screenID),
    choose: (_, id) => togglePlugType(id),
    caption: ({ search }) => shortCaption(chosenNames(PLUG_TYPES, search)),
    // Removing the types clears their plugs and also `CarOrigins`, which has no pill of its own.
    // `linkName` is the same key that the `Type` link below reads the name from.
    pills: ({ search }) => [
      ...listPill(PLUG_TYPES, search, {
        pill: 'PLUG_TYPES_FILTER',
        place: 5,
        link: 'Type',
        linkName: 'TypeName',
        without: { ChargingSubTypes: [], CarOrigins: [] },
      }),
      ...listPill(PLUGS, search, { pill: 'PLUGS_FILTER', place: 6, link: 'SubType' }),
    ],
    links: {
      Type: named('ChargingTypes', 'TypeName'),
      // Keyed by `TypeID`, the id that `PLUGS` reads; under `ObjectTypeID` the pill would find no
      // ids.
      SubType: ({ allValues }) =>
        changeSearch({ ChargingSubTypes: allValues.map((TypeID) => ({ TypeID, IsChecked: true })) }),
    },
  },
  service: {
    ...fromServer({
      ...TYPE,
      screens: [WORKSHOP, ROAD_ASSISTANCE],
      name: 'SERVICE_TYPE',
      heading: 'SERVICE_TYPE',
      look: 'services',
      field: 'Services',
      pill: 'SERVICE_TYPE',
      place: 4,
      link: 'ServiceType',
      linkName: 'ServiceName',
    }),
    links: { ServiceType: named('Services', 'ServiceName') },
  },
});

export type FilterName = keyof typeof FILTERS;
