/*
 * Keeps two-level choices consistent: a parent that is unchecked takes its children along, and a
 * child that is toggled decides whether its parent stays. The toggles read the current search,
 * work out the new state and hand callbacks to the save functions, which rebuild the chosen
 * records from the screen's full lists. A callback answers true, false or undefined, and undefined
 * keeps what was chosen before.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';

import { checkedIds, checkedOnly, isChecked, withCheck } from './lists';
import { changeSearch, getFilters, listsOf } from './state';
import type { FilterOption } from './types';

// Options with sub-options: cities with areas, plug types with plugs.

const hasAreas = (screenID?: ScreenID) => screenID === STATIC_SCREEN_ID.WORKSHOP;

/** Stores the chosen cities. `isOn` returns a city's new state, or undefined to keep it. */
function saveCities(screenID: ScreenID | undefined, isOn: (city: FilterOption) => boolean | undefined) {
  // Keyed by text, so that a numeric and a textual id match.
  const before = new Map(checkedOnly(getFilters().search.cities).map((city) => [String(city.CityID), city]));
  // The result follows the order of the screen's list, and a chosen city missing from that list
  // drops out of the search.
  const cities = (listsOf(screenID).cities ?? []).flatMap((city) => {
    const known = before.get(String(city.CityID));
    const change = isOn(city);
    // `??` lets an explicit false win over a known city; only undefined falls back to it.
    if (!(change ?? known)) return [];
    return [change ? { ...city, IsChecked: true, IsExpanded: true } : known!];
  });
  changeSearch({ cities });
}

/** The server expects every area, each with its `IsChecked`. */
function areasWith(isOn: (area: FilterOption) => boolean | undefined) {
  // Taken from the search before the change, for the areas that `isOn` leaves open.
  const chosen = checkedIds(getFilters().search.Areas, 'AreaID');
  return (listsOf(STATIC_SCREEN_ID.WORKSHOP).Areas ?? []).map((area) =>
    withCheck(area, isOn(area) ?? chosen.has(String(area.AreaID))),
  );
}

/** Unchecking a city unchecks its areas. */
export function toggleCity(screenID: ScreenID | undefined, id: string) {
  // Decided before anything is saved, since both steps below depend on the old state.
  const isOn = !checkedIds(getFilters().search.cities, 'CityID').has(id);
  if (hasAreas(screenID))
    changeSearch({ Areas: areasWith((area) => (!isOn && String(area.CityID) === id ? false : undefined)) });
  saveCities(screenID, (city) => (String(city.CityID) === id ? isOn : undefined));
}

/**
 * Checking all cities leaves the areas as they are; unchecking all clears them too.
 */
export function chooseCities(screenID: ScreenID | undefined, isOn: boolean) {
  if (hasAreas(screenID) && !isOn) changeSearch({ Areas: areasWith(() => false) });
  saveCities(screenID, () => isOn);
}

/** Also checks the area's city, or unchecks it with its last area. */
export function toggleArea({ AreaID, CityID }: FilterOption) {
  const isOn = !checkedIds(getFilters().search.Areas, 'AreaID').has(String(AreaID));
  const Areas = areasWith((area) => (area.AreaID === AreaID ? isOn : undefined));
  changeSearch({ Areas });
  // Looks at the new list, not the old search: with areas 7 and 8 of one city chosen, unchecking 7
  // keeps the city and unchecking 8 then drops it.
  const isSearched = Areas.some((area) => area.CityID === CityID && isChecked(area));
  saveCities(STATIC_SCREEN_ID.WORKSHOP, (city) => (city.CityID === CityID ? isSearched : undefined));
}

/**
 * Saves types and plugs in one change. Unlike areas, only checked plugs are stored, and a type
 * already chosen keeps its record, with its expanded state.
 */
function savePlugs(
  isTypeOn: (type: FilterOption) => boolean | undefined,
  isPlugOn: (plug: FilterOption) => boolean | undefined,
) {
  const { search } = getFilters();
  const { ChargingTypes = [], ChargingSubTypes = [] } = listsOf(STATIC_SCREEN_ID.CHARGING_STATIONS);
  const before = new Map(search.ChargingTypes.map((type) => [String(type.ObjectTypeID), type]));
  const plugs = checkedIds(search.ChargingSubTypes, 'TypeID');
  changeSearch({
    ChargingTypes: ChargingTypes.flatMap((type) => {
      const known = before.get(String(type.ObjectTypeID));
      if (!(isTypeOn(type) ?? known)) return [];
      return [known ?? { ...type, IsChecked: true, IsExpanded: true }];
    }),
    ChargingSubTypes: ChargingSubTypes.map((plug) =>
      withCheck(plug, isPlugOn(plug) ?? plugs.has(String(plug.TypeID))),
    ).filter(isChecked),
  });
}

/** Unchecking a type unchecks its plugs. */
export function togglePlugType(id: string) {
  // Checking a type does not check its plugs.
  const isOn = !checkedIds(getFilters().search.ChargingTypes, 'ObjectTypeID').has(id);
  savePlugs(
    (type) => (String(type.ObjectTypeID) === id ? isOn : undefined),
    (plug) => (!isOn && String(plug.ObjectTypeID) === id ? false : undefined),
  );
}

/** Also checks the plug's type, or unchecks it with its last plug. */
export function togglePlug({ TypeID, ObjectTypeID }: FilterOption) {
  const chosen = checkedIds(getFilters().search.ChargingSubTypes, 'TypeID');
  const isOn = !chosen.has(String(TypeID));
  const plugs = listsOf(STATIC_SCREEN_ID.CHARGING_STATIONS).ChargingSubTypes ?? [];
  // `chosen` still holds the plug being unchecked, so it is left out when looking for another
  // chosen plug of the same type.
  const isSearched =
    isOn ||
    plugs.some(
      (plug) =>
        plug.ObjectTypeID === ObjectTypeID && plug.TypeID !== TypeID && chosen.has(String(plug.TypeID)),
    );
  savePlugs(
    (type) => (type.ObjectTypeID === ObjectTypeID ? isSearched : undefined),
    (plug) => (plug.TypeID === TypeID ? isOn : undefined),
  );
}
