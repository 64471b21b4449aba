import { STATIC_SCREEN_ID } from '@/data/constants';
import { changePayload, checkedOnly, FilterState, filterTags } from '@/data/filters';
import type { StationsAnswer } from '@/data/types';

import { nameChoices, queryOf, withChecks, type Directory } from '../directory/providers';

/** The server knows the plugs that fit a car's origin: from then on they stand for it. */
function replaceOrigins({ ChargingTypes, ChargingSubTypes }: StationsAnswer) {
  const types = checkedOnly(ChargingTypes);
  const plugs = checkedOnly(ChargingSubTypes);
  changePayload({
    CarOrigins: [],
    ...(types.length && { ChargingTypes: types }),
    ...(plugs.length && { ChargingSubTypes: plugs }),
  });
  filterTags(STATIC_SCREEN_ID.CHARGING_STATIONS);
}

function keepLists(answer: StationsAnswer) {
  const { cities, CarOrigins = [] } = answer;
  if (checkedOnly(FilterState.apiObject.CarOrigins).length) replaceOrigins(answer);
  const payload = FilterState.apiObject;
  FilterState.cities = withChecks(cities, payload.cities, 'CityID');
  FilterState.CarOrigins = CarOrigins;
  FilterState.ChargingTypes = withChecks(answer.ChargingTypes, payload.ChargingTypes, 'ObjectTypeID');
  FilterState.ChargingSubTypes = withChecks(answer.ChargingSubTypes, payload.ChargingSubTypes, 'TypeID');
  nameChoices({
    cities: FilterState.cities,
    ChargingTypes: FilterState.ChargingTypes,
    ChargingSubTypes: FilterState.ChargingSubTypes,
  });
  FilterState.isAllLocation = !!cities?.length && checkedOnly(payload.cities).length === cities.length;
}

export const stationDirectory: Directory<StationsAnswer> = {
  path: 'api/Mobile/GetChargingStation',
  fields: (own, PageNumber) => ({
    PageNumber,
    IsOpenNow: !!own.isOpenNow,
    SearchQuery: queryOf(FilterState.apiObject.SearchQuery, own),
    IsNearMe: !!own.isNearMe,
    Longitude: own.position?.longitude ?? null,
    Latitude: own.position?.latitude ?? null,
  }),
  read: ({ ChargingStations, StationCount }) => ({ items: ChargingStations, total: StationCount }),
  keepLists,
};
