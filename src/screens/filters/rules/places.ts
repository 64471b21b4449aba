/*
 * Checks cities and workshop areas and keeps their lists, the search payload and isAllLocation in
 * step. City toggles copy the list from citiesOf and pass it to saveCities, which sends only the
 * checked cities; saveAreas sends the whole list of areas. On the workshop list the two depend on
 * each other: unchecking a city clears its areas, and a tap on an area recomputes its city.
 * openCity only expands or collapses, so it leaves the payload alone.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  changePayload,
  checkedOnly,
  FilterState,
  isChecked,
  metaSource,
  setDeepLinkingState,
  type FilterFields,
  type FilterOption,
} from '@/data/filters';
import { isFlagSet } from '@/data/utils/values';

const { WORKSHOP, DEALERSHIP_SCREEN } = STATIC_SCREEN_ID;

/** The cities that a list screen can be narrowed to. */
export function citiesOf(screenID?: ScreenID, state: Readonly<FilterFields> = FilterState): FilterOption[] {
  const source = metaSource(screenID);
  if (source === 'buyAdMetaData') return state.location;
  if (source === 'adMetaData') return state.adMetaData.cities ?? [];
  return source && screenID !== DEALERSHIP_SCREEN ? state.cities : [];
}

function saveCities(screenID: ScreenID | undefined, cities: FilterOption[]) {
  setDeepLinkingState('cities', screenID, cities);
  // citiesOf reads this source from location, so without this line the next tap would start from
  // the old checks.
  if (metaSource(screenID) === 'buyAdMetaData') FilterState.location = cities;
  changePayload({ cities: checkedOnly(cities) });
  FilterState.isAllLocation = cities.every(isChecked);
}

function saveAreas(areas: FilterOption[]) {
  FilterState.WorkShopAreas = areas;
  changePayload({ Areas: areas });
}

/**
 * Without a cityID the areas of every city are cleared.
 */
const uncheckAreas = (cityID?: FilterOption['CityID']) =>
  FilterState.WorkShopAreas.map((area) =>
    cityID === undefined || area.CityID === cityID ? { ...area, IsChecked: false } : area,
  );

/** On the workshop list a checked city opens, and an unchecked one loses its areas. */
export function toggleCity(screenID: ScreenID | undefined, cityID: FilterOption['CityID']) {
  const cities = citiesOf(screenID).map((city) =>
    city.CityID === cityID ? { ...city, IsChecked: !isChecked(city), IsExpanded: !isChecked(city) } : city,
  );
  const isOn = cities.some((city) => city.CityID === cityID && city.IsChecked);
  if (screenID === WORKSHOP) saveAreas(isOn ? FilterState.WorkShopAreas : uncheckAreas(cityID));
  saveCities(screenID, cities);
}

export function toggleAllCities(screenID: ScreenID | undefined) {
  const isOn = !FilterState.isAllLocation;
  // Only switching off touches the areas; switching all cities on keeps the area checks as they
  // were.
  if (screenID === WORKSHOP && !isOn) saveAreas(uncheckAreas());
  saveCities(
    screenID,
    citiesOf(screenID).map((city) => ({ ...city, IsChecked: isOn, IsExpanded: isOn })),
  );
}

export function openCity(cityID: FilterOption['CityID']) {
  FilterState.cities = FilterState.cities.map((city) =>
    city.CityID === cityID ? { ...city, IsExpanded: !isFlagSet(city.IsExpanded) } : city,
  );
}

/** A city is checked and open exactly while any of its areas is checked. */
export function toggleArea(area: FilterOption) {
  const areas = FilterState.WorkShopAreas.map((entry) =>
    entry.AreaID === area.AreaID ? { ...entry, IsChecked: !isChecked(entry) } : entry,
  );
  // Looks at the new areas, not the stored ones. With areas 10 and 11 of city 1 checked,
  // unchecking 10 keeps the city checked, and unchecking 11 as well unchecks and closes it.
  const isOn = areas.some((entry) => entry.CityID === area.CityID && isChecked(entry));
  saveAreas(areas);
  saveCities(
    WORKSHOP,
    FilterState.cities.map((city) =>
      city.CityID === area.CityID ? { ...city, IsChecked: isOn, IsExpanded: isOn } : city,
    ),
  );
}
