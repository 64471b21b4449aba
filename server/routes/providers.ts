/*
 * Searches three directories: workshops, charging stations and road helpers. The handlers share
 * one path: chosenIDs reads the ticked rows of the request, searchProviders filters the static
 * list, page cuts out a piece and shown shapes each record. Workshop and station answers also send
 * the filter lists back through marked, so the app can redraw its filters with the user's choices.
 */
import type { FastifyInstance } from 'fastify';

import { banner, shapedBanners } from '../data/banners';
import { makes } from '../data/catalogue';
import { fuelTypes } from '../data/options';
import { areas, cities } from '../data/places';
import {
  carOrigins,
  chargingTypes,
  helpers,
  plugs,
  roadServices,
  stations,
  workshops,
  workshopServices,
  type Provider,
} from '../data/providers';
import { notFound } from '../http/failure';
import { page } from '../search/ads';
import { chosenIDs, marked, searchProviders, shown, type ProviderQuery } from '../search/providers';

/**
 * The directories have their own page size, apart from the one that the ad search exports.
 */
const PAGE_SIZE = 15;

/**
 * Keeps the cities that at least one of the given providers serves, in the order of the cities
 * list. The Set drops repeats, so a city with ten workshops appears once.
 */
const citiesOf = (providers: Provider[]) => {
  const served = new Set(providers.flatMap(({ CityIDs }) => CityIDs));
  return cities.filter(({ CityID }) => served.has(CityID));
};
/**
 * Worked out once when the module loads, which is enough as long as workshops doesn't change while
 * the server runs.
 */
const served = new Set(workshops.flatMap(({ makeIDs }) => makeIDs));
const servedMakes = makes.filter(({ MakeID }) => served.has(MakeID));

/** Directories of workshops, charging stations and road help. */
export function providerRoutes(app: FastifyInstance) {
  app.post<{ Body: ProviderQuery }>('/api/Account/SearchWorkShop', async ({ body }) => {
    const makeIDs = chosenIDs(body.makes, 'MakeID');
    const types = chosenIDs(body.Services, 'ObjectTypeID');
    const areaIDs = chosenIDs(body.Areas, 'AreaID');
    const found = searchProviders(workshops, body, { types, makes: makeIDs, areas: areaIDs });
    // UserCount is the number of all matches, while workshops holds a single page of them.
    return {
      workshops: page(found, body.PageNumber, PAGE_SIZE).map(shown),
      UserCount: found.length,
      makes: marked(servedMakes, 'MakeID', makeIDs),
      Services: marked(workshopServices, 'ObjectTypeID', types),
      Areas: marked(areas, 'AreaID', areaIDs),
      FuelTypes: fuelTypes,
      cities: marked(citiesOf(workshops), 'CityID', chosenIDs(body.cities, 'CityID')),
      SlidersData: shapedBanners('strip', 'service', 'inspection'),
      TarvSliders: [banner('parts', 3)],
    };
  });

  app.post<{ Body: object }>('/api/Account/GetServiceCities', async ({ body }) => {
    // The body is the bare array of service rows here, not an object with a Services field.
    // Anything else means no choice, and the cities of all workshops are returned.
    const types = Array.isArray(body) ? chosenIDs(body, 'ObjectTypeID') : null;
    return citiesOf(searchProviders(workshops, {}, { types }));
  });

  app.post<{ Body: ProviderQuery }>('/api/Mobile/GetChargingStation', async ({ body }) => {
    // These three groups are combined with AND below, and a group without a choice lets each plug
    // pass.
    const typeIDs = chosenIDs(body.ChargingTypes, 'ObjectTypeID');
    const origins = chosenIDs(body.CarOrigins, 'ObjectTypeID');
    const asked = chosenIDs(body.ChargingSubTypes, 'TypeID');
    // An origin stands for its plugs, and a plug narrows its way of charging.
    const fitting = plugs.filter(
      (plug) =>
        (!typeIDs || typeIDs.has(plug.ObjectTypeID)) &&
        (!origins || origins.has(plug.origin)) &&
        (!asked || asked.has(plug.TypeID)),
    );
    // Tells "nothing chosen" from "nothing fits". Without a choice the filter is null and no
    // station is excluded for its plugs. If the chosen type and origin have no plug in common,
    // wanted is an empty set and is still passed on as a filter.
    const isNarrowed = !!(typeIDs || origins || asked);
    const wanted = new Set(fitting.map(({ TypeID }) => TypeID));
    const found = searchProviders(stations, body, { types: isNarrowed ? wanted : null });
    // Plugs are marked when an origin or a plug was chosen: picking an origin thus ticks its plugs
    // in the answer. A way of charging on its own narrows the stations but marks no plug.
    return {
      ChargingStations: page(found, body.PageNumber, PAGE_SIZE).map(shown),
      StationCount: found.length,
      cities: marked(citiesOf(stations), 'CityID', chosenIDs(body.cities, 'CityID')),
      CarOrigins: marked(carOrigins, 'ObjectTypeID', origins),
      ChargingTypes: marked(chargingTypes, 'ObjectTypeID', typeIDs),
      ChargingSubTypes: marked(plugs, 'TypeID', origins || asked ? wanted : null),
      makes: [],
      SlidersData: shapedBanners('strip', 'electric', 'charging'),
      TarvSliders: [banner('electric', 4)],
    };
  });

  app.get('/api/workshop/getRoadAssistanceMeta', async () => ({
    Services: roadServices,
    Cities: citiesOf(helpers),
  }));

  app.post<{ Body: ProviderQuery }>('/api/workshop/getRoadAssistance', async ({ body }) => {
    // The page number of this request is called PageNO, not PageNumber as in the two searches
    // above.
    const found = searchProviders(helpers, body, { types: chosenIDs(body.Services, 'ObjectTypeID') });
    return {
      RoadAssistanceData: page(found, body.PageNO, PAGE_SIZE).map(shown),
      TotalCount: found.length,
      SlidersData: shapedBanners('strip', 'road', 'insurance'),
      TarvSliders: [banner('workshops', 3)],
    };
  });

  app.post<{ Body: { AssistanceID?: number } }>(
    '/api/workshop/getRoadAssistanceProfile',
    async ({ body }) => {
      // Compared with ===, so AssistanceID has to be sent as a number; the same ID as text ends as
      // not found.
      const helper = helpers.find(({ record }) => record.AssistanceID === body.AssistanceID);
      if (!helper) throw notFound();
      return shown(helper);
    },
  );
}
