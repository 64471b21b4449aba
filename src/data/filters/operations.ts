/*
 * Changes the shared `FilterState` record, which holds the search payload, the server's lists and
 * the state of the Filters screen. Lists arrive through the meta setters, which also keep them as
 * defaults, so the functions that restore defaults need a meta setter to have run before. For a
 * list that belongs to a screen, `metaSource` decides whether it is kept in the Buy meta, the
 * other meta or the record itself, and reads and writes both follow that answer. Payload changes
 * and list updates store new objects and arrays instead of writing into the old ones, which the
 * defaults may still share.
 */
import { STATIC_SCREEN_ID, type PickerID, type ScreenID } from '@/data/constants';
import { isFlagSet } from '@/data/utils/values';

import { attempt } from './attempt';
import { FilterState, type FilterFields, type FilterKey } from './filterState';
import { uncheckObjectTypes, updateArray } from './lists';
import { defaultPayload, type SearchPayload } from './payload';
import {
  MODEL_TREE_LISTS,
  type DutyTag,
  type ElectricSize,
  type FilterOption,
  type FilterPill,
  type MobileMetaLists,
  type ModelTreeKey,
  type ScreenMeta,
} from './types';

/** Replaces the payload by a copy with these fields changed. */
export function changePayload(changes: Partial<SearchPayload>) {
  // The changes come last, so they win. A field that is passed as undefined also overwrites the
  // old value.
  FilterState.apiObject = { ...FilterState.apiObject, ...changes };
}

/** Puts the search back to nothing chosen; the screens' own lists stay checked. */
export function resetFilters(isAllFuelType = false) {
  FilterState.apiObject = defaultPayload();
  FilterState.pillsArray = [];
  FilterState.sortByArray = [];
  FilterState.sortByPillValue = {};
  FilterState.isFilterActive = false;
  FilterState.IsOpenNow = false;
  FilterState.isAllCarCondition = false;
  FilterState.isAllInteriorColor = false;
  FilterState.isAllExteriorColor = false;
  FilterState.isAllServiceType = false;
  FilterState.isAllLocation = false;
  FilterState.isAllCarCustom = false;
  FilterState.isAllCarVerified = false;
  FilterState.isAllBodyTypes = false;
  FilterState.isAllAutoGrades = false;
  // The one "all" flag that the caller decides; the others go to false.
  FilterState.isAllFuelType = isAllFuelType;
  // The payload no longer holds a duty choice at this point, so the tags that show it have to be
  // cleared too.
  clearVerifyCarCustom();
  // A counter, so that two resets in a row still give two different values.
  FilterState.IsClearTag += 1;
}

export function clearVerifyCarCustom() {
  FilterState.verifiedCarArray = updateArray(FilterState.verifiedCarArray);
  FilterState.carCustomArray = updateArray(FilterState.carCustomArray);
}

// The server's lists

const defaultKey = (key: ModelTreeKey) =>
  `default${key[0].toUpperCase()}${key.slice(1)}` as `default${Capitalize<ModelTreeKey>}`;

/**
 * Stores each list twice, for example under `models` and `defaultModels`. Both names point to the
 * same array, so the default stays intact only while changes replace the working list and never
 * write into it.
 */
function copyModelTree(meta: ScreenMeta) {
  for (const key of MODEL_TREE_LISTS) {
    // A list that the meta lacks becomes empty, so no models of an earlier meta remain.
    FilterState[key] = meta[key] ?? [];
    FilterState[defaultKey(key)] = FilterState[key];
  }
  // Only the default is set for the makes. The callers put the working makes in different fields,
  // so they do that themselves.
  FilterState.defaultMakesData = meta.makes ?? [];
}

function copyYearsAndCities(meta: ScreenMeta) {
  // Unlike the model tree, missing years or cities leave the present ones in place. An empty list
  // still replaces them.
  if (meta.years) FilterState.years = meta.years;
  if (meta.cities) FilterState.location = meta.cities;
}

/** Copies the start-up lists in. */
export function setFiltersMobileMeta(meta: MobileMetaLists) {
  FilterState.CarFinderMakesData = meta.makes ?? [];
  // Flipped on every call, so it is the change that carries the news; the value alone does not
  // tell whether there are makes.
  FilterState.isCarFinderMakeSet = !FilterState.isCarFinderMakeSet;
  FilterState.electricCarBudget = meta.ElectricBudgets ?? [];
  FilterState.electricCarSize = meta.ElectricBodyTypes ?? [];
  FilterState.electricCarDrivingRange = meta.ElectricRanges ?? [];
  FilterState.fuelTypes = meta.FuelTypes ?? [];
  FilterState.BodyTypes = meta.BodyTypes ?? [];
  FilterState.ProfessionTypes = meta.ProfessionTypes ?? [];
  FilterState.SocialLinks = {
    FacebookLink: meta.TarvFaceBookUrl ?? null,
    InstagramLink: meta.TarvInstagramUrl ?? null,
    TwitterLink: meta.TarvTwitterUrl ?? null,
  };
  copyYearsAndCities(meta);
  copyModelTree(meta);
}

/** Copies the Buy screen's lists in. */
export function setFiltersBuyMeta(meta: ScreenMeta) {
  FilterState.selectBrandMakes = meta.makes ?? [];
  FilterState.makesData = meta.makes ?? [];
  FilterState.isCarFinderMakeSet = !FilterState.isCarFinderMakeSet;
  copyYearsAndCities(meta);
  copyModelTree(meta);
}

/** Copies the brand picker's makes and models in; the makes of Filters stay. */
export function setBrandFiltersBuyMeta(meta: ScreenMeta) {
  // `makesData` is not touched, but `copyModelTree` also replaces the default makes, which
  // `setMobileMetaDefaultArrays` later copies into it.
  FilterState.selectBrandMakes = meta.makes ?? [];
  copyModelTree(meta);
}

export function setMobileModelsDefaultArrays() {
  for (const key of MODEL_TREE_LISTS) FilterState[key] = FilterState[defaultKey(key)];
}

export function setMobileMetaDefaultArrays() {
  // Without default makes the current ones stay, while the model lists are put back even when
  // their defaults are empty.
  if (FilterState.defaultMakesData.length) FilterState.makesData = FilterState.defaultMakesData;
  setMobileModelsDefaultArrays();
}

// The lists of one screen

type MetaSource = 'buyAdMetaData' | 'adMetaData' | 'FilterState';

/**
 * Screens with the same source share their lists: a make that is unchecked for the home page is
 * unchecked for the Buy screen too. A screen that is not listed has no source, and the setters
 * below then do nothing.
 */
const META_SOURCES: Partial<Record<ScreenID, MetaSource>> = {
  [STATIC_SCREEN_ID.BUY_SCREEN]: 'buyAdMetaData',
  [STATIC_SCREEN_ID.HOMEPAGE]: 'buyAdMetaData',
  [STATIC_SCREEN_ID.FREEZONE]: 'adMetaData',
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: 'adMetaData',
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: 'FilterState',
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: 'FilterState',
  [STATIC_SCREEN_ID.WORKSHOP]: 'FilterState',
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: 'FilterState',
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: 'FilterState',
};

/** Where a list screen keeps its filter lists; nothing for a screen without any. */
export const metaSource = (screenID?: ScreenID) =>
  screenID === undefined ? undefined : META_SOURCES[screenID];

/** A list that both a screen's meta and the record itself can hold. */
export type MetaListKey = {
  /**
   * Keeps a key only if its field in the record accepts a list of options. Other keys become never
   * and so vanish from the union, which lets one key serve all three sources.
   */
  [Key in keyof ScreenMeta & FilterKey]: FilterOption[] extends FilterFields[Key] ? Key : never;
}[keyof ScreenMeta & FilterKey];

const readMetaList = (key: MetaListKey, source: MetaSource) =>
  source === 'FilterState' ? FilterState[key] : FilterState[source][key];

/** Puts a list into the filter lists that the screen reads, and nowhere else. */
export function setDeepLinkingState(key: MetaListKey, screenID: ScreenID | undefined, value: FilterOption[]) {
  attempt('setDeepLinkingState', () => {
    const source = metaSource(screenID);
    if (source === 'FilterState') FilterState[key] = value;
    else if (source) FilterState[source] = { ...FilterState[source], [key]: value };
  });
}

/** Unchecks a list of the screen, or only its entries of one kind. */
export function setIsCheckedClear(
  key: MetaListKey,
  screenID: ScreenID | undefined,
  objectName?: string,
  isByObjectName?: boolean,
) {
  attempt('setIsCheckedClear', () => {
    const source = metaSource(screenID);
    if (!source) return;
    // Read from the same source that `setDeepLinkingState` writes to below, so the lists of other
    // screens do not get mixed in.
    const list = readMetaList(key, source);
    const unchecked =
      isByObjectName && objectName
        ? uncheckObjectTypes(
            list?.map((entry) => ({ ...entry })),
            objectName,
          )
        : updateArray(list);
    if (unchecked) setDeepLinkingState(key, screenID, unchecked);
    // Models must not stay checked under makes that were just cleared. The home page is the
    // exception and keeps its models, although it shares its source with the Buy screen.
    if (key === 'makes' && screenID !== STATIC_SCREEN_ID.HOMEPAGE) clearModelsFilter(screenID);
  });
}

/** Unchecks the model tree of the screen. */
export function clearModelsFilter(screenID?: ScreenID) {
  attempt('clearModelsFilter', () => {
    const source = metaSource(screenID);
    if (source === 'buyAdMetaData') {
      // For the Buy source, the tree that is unchecked is the record's own, not the one inside
      // `buyAdMetaData`. Screens that keep their lists in the record match neither branch and keep
      // their models.
      for (const key of MODEL_TREE_LISTS) FilterState[key] = updateArray(FilterState[key]);
    } else if (source === 'adMetaData') {
      // The loop assigns to this copy, so the stored meta is replaced once, with all lists already
      // unchecked.
      const meta = { ...FilterState.adMetaData };
      for (const key of [...MODEL_TREE_LISTS, 'FilterMakeModels'] as const)
        meta[key] = updateArray(meta[key]);
      FilterState.adMetaData = meta;
    }
  });
}

export function setAddMetaData(meta: ScreenMeta) {
  FilterState.adMetaData = meta;
}

export function setBuyAddMetaData(meta: ScreenMeta) {
  FilterState.buyAdMetaData = meta;
}

/**
 * Takes over a single field from another record; the shared type parameter ties the key to the
 * type of its value.
 */
export function reSetFrontEndStates<Key extends FilterKey>(record: Pick<FilterFields, Key>, key: Key) {
  (FilterState as Record<Key, FilterFields[Key]>)[key] = record[key];
}

// Pills and the Filters screen

export function reSetPillsArray() {
  FilterState.pillsArray = [];
}

export function setPillsArray(pill: FilterPill) {
  FilterState.pillsArray = [...FilterState.pillsArray, pill];
}

export function filterPillsArray(pills: FilterPill[]) {
  FilterState.pillsArray = pills;
}

export function setClearFilters() {
  // The flag has no resting value: each call flips it, and the change is the signal.
  FilterState.clearFilters = !FilterState.clearFilters;
}

/** Chooses the section that the Filters screen opens on, and its title. */
export function setFilterPickerId({ pickerTypeId, label }: { pickerTypeId: PickerID; label: string | null }) {
  FilterState.pickerTypeId = pickerTypeId;
  FilterState.label = label;
}

export function setElectricCarArray({
  MinPrice,
  MaxPrice,
  MinRange,
  MaxRange,
  objectTypes,
}: Pick<SearchPayload, 'MinPrice' | 'MaxPrice' | 'MinRange' | 'MaxRange'> & {
  objectTypes: (FilterOption | ElectricSize)[];
}) {
  // Replaces the earlier object types as a whole, and a bound that is undefined clears the earlier
  // bound.
  changePayload({ MinPrice, MaxPrice, MinRange, MaxRange, objectTypes });
}

/** Flips a duty tag (12 paid, 13 free) and searches for what the two tags then say. */
export function toggleCustomPaidTag(tagID: number, tags: DutyTag[] = FilterState.carCustomArray) {
  const toggled = tags.map((tag) =>
    tag.tagID === tagID ? { ...tag, IsChecked: !isFlagSet(tag.IsChecked) } : tag,
  );
  FilterState.carCustomArray = toggled;
  // True once no tag is unchecked, which also holds for an empty list.
  FilterState.isAllCarCustom = toggled.every((tag) => tag.IsChecked);
  // Works from the toggled tags. Tapping 12 and then 13 gives true first and null after that,
  // because both are then checked.
  changePayload({ IsCustomPaid: dutyChoice(toggled) });
}
export const toggleDutyTag = toggleCustomPaidTag;

/** True: duty paid only; false: duty free only; null: either. */
export function dutyChoice(tags: DutyTag[]) {
  const checked = tags.filter((tag) => tag.IsChecked);
  // Two checked tags mean the same as none. A single tag other than 12 gives false.
  return checked.length === 1 ? checked[0].tagID === 12 : null;
}
