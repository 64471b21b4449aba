import { getMobileScreenMeta, getUserListingMeta } from '@/data/api/services/home';
import { roadAssistanceMeta } from '@/data/api/services/workshops';
import { FiltersNames, ROLE_IDS, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  changePayload,
  FilterState,
  isChecked,
  setDeepLinkingState,
  toggleCustomPaidTag,
  type FilterOption,
  type ScreenMeta,
} from '@/data/filters';
import { store } from '@/data/store';
import { setFiltersArrays } from '@/data/store/filterReducer';
import { within } from '@/platform/within';

import { decodeText, type FilterEntry } from './address';

export type ListRoute = 'Buy' | 'FreeZone' | 'ShowRoom' | 'Workshops' | 'ChargingStations' | 'RoadAssistance';

type Target = { route: ListRoute; screenID: ScreenID; isLink: boolean };
type Context = Target & { entries: FilterEntry[]; meta?: ScreenMeta };

const OBJECT_TYPE_NAMES = ['BodyTypes', 'Conditions', 'FuelTypes'];

/** Joins body types, conditions and fuel types into one last entry: they are one list of the server. */
export function mergeObjectTypes(entries: FilterEntry[]) {
  const others = entries.filter((entry) => !OBJECT_TYPE_NAMES.includes(entry.name));
  const values = entries
    .filter((entry) => OBJECT_TYPE_NAMES.includes(entry.name))
    .flatMap((entry) => entry.values ?? []);
  return values.length ? [...others, { name: FiltersNames.objectType, values }] : others;
}

/** The list opens without them when they take longer. */
const META_LIMIT = 10_000;

/** Loads the lists that the target's choices are made from, as its screen would. */
async function loadMeta({ route, isLink }: Target): Promise<ScreenMeta | undefined> {
  const userID = store.getState().loginReducer.loginUser?.UserID ?? 0;
  if (route === 'ShowRoom') {
    const meta = await within(META_LIMIT, getUserListingMeta(userID, ROLE_IDS.SHOWROOM));
    if (meta?.makes) FilterState.makes = meta.makes;
    if (meta?.cities) FilterState.cities = meta.cities;
  }
  if (route === 'RoadAssistance') {
    const meta = await within(META_LIMIT, roadAssistanceMeta());
    if (meta?.Services) FilterState.Services = meta.Services;
    if (meta?.Cities) FilterState.cities = meta.Cities;
  }
  if (route !== 'Buy' && route !== 'FreeZone') return undefined;

  const meta = await within(META_LIMIT, getMobileScreenMeta(userID, route));
  if (!meta) return undefined;
  FilterState.budgetRange = meta.BudgetRange ?? [];
  if (route === 'FreeZone') {
    FilterState.adMetaData = meta;
    return meta;
  }
  FilterState.buyAdMetaData = meta;
  FilterState.location = store.getState().mobileMetaReducer.location ?? [];
  if (isLink && meta.makes) {
    FilterState.makesData = meta.makes;
    FilterState.selectBrandMakes = meta.makes;
  }
  return meta;
}

const wholeNumber = (value?: string) => {
  const number = parseInt(value ?? '', 10);
  return Number.isNaN(number) ? null : number;
};

type Id = 'MakeID' | 'ModelID' | 'CityID' | 'ColorID' | 'GradixRatingID' | 'ObjectTypeID';

/** The list with the values' entries checked; a value given twice unchecks its entry again. */
function precheck(list: FilterOption[] | undefined, id: Id, values: string[] = []) {
  const checked = new Set<unknown>();
  for (const value of values) {
    const number = wholeNumber(value);
    if (!checked.delete(number)) checked.add(number);
  }
  const whole = (list ?? []).map((entry) => ({ ...entry, IsChecked: checked.has(entry[id]) }));
  return { whole, selection: whole.filter((entry) => entry.IsChecked) };
}

const allValues = ({ entries }: Context, name: string) =>
  entries.flatMap((entry) => (entry.name === name ? (entry.values ?? []) : []));

const typeName = ({ entries }: Context, name: string) =>
  decodeText(entries.findLast((entry) => entry.name === name)?.values?.[0]);

type Effect = (context: Context, values?: string[]) => void;

const checkMetaList =
  (key: 'Gradix' | 'exteriorColors' | 'interiorColors' | 'objectTypes', id: Id): Effect =>
  ({ meta, screenID }, values) => {
    const { whole, selection } = precheck(meta?.[key], id, values);
    if (meta?.[key]) setDeepLinkingState(key, screenID, whole);
    if (key !== 'objectTypes') FilterState[key] = selection;
    changePayload({ [key]: selection });
  };

const setBound =
  (key: 'MinPrice' | 'MaxPrice' | 'MinYear' | 'MaxYear'): Effect =>
  (_, values) => {
    if (values) changePayload({ [key]: wholeNumber(values[0]) });
  };

const checkWarranty = () => {
  FilterState.verifiedCarArray = FilterState.verifiedCarArray.map((tag, index) =>
    index ? tag : { ...tag, IsChecked: true },
  );
};

type ListsOfRoutes = Partial<Record<ListRoute, FilterOption[]>>;

/** The start-up list, or the screen's own while the former is still on its way. */
const filled = (list?: FilterOption[], other?: FilterOption[]) => (list?.length ? list : other);

const checkCities: Effect = ({ route, screenID, meta }, values) => {
  const lists: ListsOfRoutes = { ShowRoom: FilterState.cities, FreeZone: FilterState.adMetaData.cities };
  const source = lists[route] ?? filled(store.getState().mobileMetaReducer.location, meta?.cities);
  const { whole, selection } = precheck(source, 'CityID', values);
  FilterState.location = whole;
  FilterState.cities = whole;
  if (screenID === STATIC_SCREEN_ID.FREEZONE || screenID === STATIC_SCREEN_ID.SH_PUBLIC_PROFILE) {
    setDeepLinkingState('cities', screenID, whole);
  }
  FilterState.isAllLocation = whole.length > 0 && whole.every(isChecked);
  // A link that starts the app may be faster than the list of cities.
  const ids = source?.length ? [] : (values ?? []).map(wholeNumber).filter((id) => id !== null);
  changePayload({ cities: [...selection, ...ids.map((CityID) => ({ CityID, IsChecked: true }))] });
};

const checkMakes: Effect = ({ route, screenID, entries, meta }, values) => {
  if (route === 'Workshops') {
    const first = entries.find((entry) => entry.name === FiltersNames.Make);
    const ids = (first?.values ?? []).map(Number).filter((id) => !Number.isNaN(id));
    changePayload({ makes: ids.map((MakeID) => ({ MakeID, IsChecked: true })) });
    return;
  }
  const lists: ListsOfRoutes = {
    ShowRoom: FilterState.makes,
    FreeZone: FilterState.adMetaData.makes,
    Buy: filled(FilterState.makesData, meta?.makes),
  };
  const source = lists[route] ?? store.getState().mobileMetaReducer.makesData;
  const { whole, selection } = precheck(source, 'MakeID', values);
  setDeepLinkingState('makes', screenID, whole);
  FilterState.makesData = whole;
  FilterState.makes = whole;
  changePayload({ makes: selection });
};

const checkModels: Effect = ({ screenID, meta }, values) => {
  const source = filled(store.getState().mobileMetaReducer.models, meta?.models);
  const { whole, selection } = precheck(source, 'ModelID', values);
  setDeepLinkingState('models', screenID, whole);
  FilterState.models = whole;
  changePayload({ models: selection });
};

const checkServices: Effect = (context, values) => {
  if (context.route === 'RoadAssistance') {
    const { whole } = precheck(FilterState.Services, 'ObjectTypeID', values);
    FilterState.Services = whole;
    FilterState.isAllServiceType = whole.length > 0 && whole.every(isChecked);
  }
  const TypeName = typeName(context, FiltersNames.ServiceName);
  const Services = allValues(context, FiltersNames.ServiceType).map((ObjectTypeID) => ({
    ObjectTypeID,
    IsChecked: true,
    TypeName,
    TypeArabicName: TypeName,
  }));
  changePayload({ Services });
  // The workshops' list has six kinds of service.
  if (context.route !== 'RoadAssistance') FilterState.isAllServiceType = Services.length === 6;
};

const checkChargingTypes: Effect = (context) => {
  const TypeName = typeName(context, FiltersNames.TypeName);
  changePayload({
    ChargingTypes: allValues(context, FiltersNames.Type).map((ObjectTypeID) => ({
      ObjectTypeID,
      IsChecked: true,
      TypeName,
      TypeArabicName: TypeName,
    })),
  });
};

const checkSubTypes: Effect = (context) => {
  const values = allValues(context, FiltersNames.SubType).map((TypeID) => ({ TypeID, IsChecked: true }));
  changePayload({ ChargingSubTypes: values });
  store.dispatch(setFiltersArrays({ category: 'ChargingSubTypes', values }));
};

const checkAreas: Effect = (context) => {
  const values = allValues(context, FiltersNames.Area).map((AreaID) => ({ AreaID, IsChecked: true }));
  changePayload({ Areas: values });
  store.dispatch(setFiltersArrays({ category: 'WorkShopAreas', values }));
};

const setPriceRange: Effect = ({ isLink }, values) => {
  if (isLink || !values) return;
  changePayload({
    MinPrice: wholeNumber(values[0]),
    ...(values.length > 1 && { MaxPrice: wholeNumber(values[1]) }),
  });
};

const EFFECTS = new Map<string, Effect>([
  [FiltersNames.AIInspection, () => changePayload({ IsAIPost: true })],
  [FiltersNames.Gradix, checkMetaList('Gradix', 'GradixRatingID')],
  [FiltersNames.City, checkCities],
  [FiltersNames.CustomPaid, () => toggleCustomPaidTag(12)],
  [FiltersNames.NonCustomPaid, () => toggleCustomPaidTag(13)],
  [FiltersNames.ExteriorColor, checkMetaList('exteriorColors', 'ColorID')],
  [FiltersNames.InteriorColors, checkMetaList('interiorColors', 'ColorID')],
  [FiltersNames.objectType, checkMetaList('objectTypes', 'ObjectTypeID')],
  [FiltersNames.Area, checkAreas],
  [FiltersNames.ServiceType, checkServices],
  [FiltersNames.Type, checkChargingTypes],
  [FiltersNames.SubType, checkSubTypes],
  [FiltersNames.Make, checkMakes],
  [FiltersNames.Model, checkModels],
  [FiltersNames.PRICE, setPriceRange],
  [FiltersNames.MinPrice, setBound('MinPrice')],
  [FiltersNames.MaxPrice, setBound('MaxPrice')],
  [FiltersNames.MinYear, setBound('MinYear')],
  [FiltersNames.MaxYear, setBound('MaxYear')],
  [FiltersNames.Year, setBound('MinYear')],
  [
    FiltersNames.WarrantyCar,
    () => {
      changePayload({ VerifiedCars: true });
      checkWarranty();
    },
  ],
  [
    'Verified',
    () => {
      changePayload({ IsAccountLabelVerified: true });
      checkWarranty();
    },
  ],
]);

const TOGGLES: string[] = [FiltersNames.CustomPaid, FiltersNames.NonCustomPaid];

/** Writes the entries into the filters; false when another list was asked for meanwhile. */
export async function applyEntries(entries: FilterEntry[], target: Target, isCurrent: () => boolean) {
  const meta = await loadMeta(target);
  if (!isCurrent()) return false;
  const context: Context = { ...target, entries, meta };
  const last = new Map(entries.map((entry, index) => [entry.name, index]));
  entries.forEach(({ name, values }, index) => {
    // A repeated choice replaces the earlier one.
    if (last.get(name) === index || TOGGLES.includes(name)) EFFECTS.get(name)?.(context, values);
  });
  return true;
}
