/*
 * Describes the charging station list to the code that directories share: where to ask, what to
 * send, which parts of an answer are the items and the total, and which lists to keep for the
 * filters. A request draws on both the list's own state and the global filters. An answer can
 * change those filters in turn, when a car's origin was checked.
 */
import { PROVIDER } from '@/data/api/sharedShapes';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, checkedOnly, getFilters } from '@/data/filters';
import type { StationsAnswer } from '@/data/types';

import { keepLists, queryOf, type Directory } from '../directory/providers';

/** The server maps a car's origin to its plugs, which then replace the origin in the filters. */
function replaceOrigins({ ChargingTypes, ChargingSubTypes }: StationsAnswer) {
  const types = checkedOnly(ChargingTypes);
  const plugs = checkedOnly(ChargingSubTypes);
  // An empty result spreads as 0, which adds no key, so the plugs chosen before stay as they are.
  changeSearch({
    CarOrigins: [],
    ...(types.length && { ChargingTypes: types }),
    ...(plugs.length && { ChargingSubTypes: plugs }),
  });
}

export const stationDirectory: Directory<StationsAnswer> = {
  path: 'api/Mobile/GetChargingStation',
  shape: {
    ChargingStations: [PROVIDER],
    cities: [{}],
    CarOrigins: [{}],
    ChargingTypes: [{}],
    ChargingSubTypes: [{}],
    SlidersData: [{}],
    TarvSliders: [{}],
  },
  // A known position is sent even while isNearMe is false; without one, both coordinates are null.
  fields: (own, PageNumber) => ({
    PageNumber,
    IsOpenNow: !!own.isOpenNow,
    SearchQuery: queryOf(getFilters().search.SearchQuery, own),
    IsNearMe: !!own.isNearMe,
    Longitude: own.position?.longitude ?? null,
    Latitude: own.position?.latitude ?? null,
  }),
  read: ({ ChargingStations, StationCount }) => ({ items: ChargingStations, total: StationCount }),
  keepLists(answer) {
    if (checkedOnly(getFilters().search.CarOrigins).length) replaceOrigins(answer);
    const { cities, CarOrigins, ChargingTypes, ChargingSubTypes } = answer;
    // This is the imported function, not the method around it, so nothing recurses.
    keepLists(STATIC_SCREEN_ID.CHARGING_STATIONS, { cities, CarOrigins, ChargingTypes, ChargingSubTypes });
  },
};
