/*
 * Answers with the lists and counts that the app's screens are built from. The start lists are
 * static catalogue data joined once at registration, while the other two handlers read ads and
 * users from the shared world on each request, so their counts follow what other routes change. A
 * screen or role narrows the ads first, and screenMeta or countedMakes then does the counting.
 */
import type { FastifyInstance } from 'fastify';

import { countedMakes, screenMeta } from '../answers/meta';
import {
  electricBudgets,
  electricRanges,
  electricSizes,
  makes,
  modelTree,
  models,
  years,
} from '../data/catalogue';
import { shapedBanners } from '../data/banners';
import { contacts } from '../data/contacts';
import { bodyTypes, fuelTypes } from '../data/options';
import { cities, countries } from '../data/places';
import { isPublic } from '../search/ads';
import type { World } from '../world';

/** Lists that start the app and fill the filters. */
export function metaRoutes(app: FastifyInstance, world: World) {
  // contacts is spread last, so a key it shared with an earlier list would win.
  const startLists = {
    TarvCountries: countries,
    makes,
    ...modelTree(models),
    years,
    cities,
    FuelTypes: fuelTypes,
    BodyTypes: bodyTypes,
    ElectricBudgets: electricBudgets,
    ElectricBodyTypes: electricSizes,
    ElectricRanges: electricRanges,
    ...contacts,
  };
  app.get('/api/Post/GetMobileMetaData', async () => startLists);

  app.get<{ Querystring: { ScreenName?: string } }>('/api/Post/GetMobileScreenMeta', async (request) => {
    // One parameter carries two values: 'ShowroomScreen?my-cars' splits into the screen
    // 'ShowroomScreen' and the slug 'my-cars'. Without a question mark slug is undefined.
    const [screen, slug] = (request.query.ScreenName ?? 'Buy').split('?');
    const ads = [...world.ads.values()];
    if (screen === 'FreeZone') {
      return screenMeta(
        ads.filter((ad) => !ad.IsCustomPaid),
        false,
      );
    }
    if (screen === 'ShowroomScreen') {
      // A slug that matches nobody isn't an error: the UserID compared below is then undefined,
      // and the meta is built from an empty list.
      const showroom = [...world.users.values()].find((user) => user.ProfileSlug === slug);
      return screenMeta(
        ads.filter((ad) => ad.CustomerID === showroom?.UserID),
        false,
      );
    }
    return screenMeta(ads, true);
  });

  app.get<{ Querystring: { RoleID?: string } }>('/api/Account/UserListingMeta', async (request) => {
    // A missing RoleID becomes NaN, which equals nothing, so makes and cities come back empty.
    const role = Number(request.query.RoleID);
    const ads = [...world.ads.values()].filter((ad) => isPublic(ad) && ad.RoleID === role);
    // Cities follow the users of the role, including users without a public ad, whereas makes
    // follow the ads.
    const places = new Set(
      [...world.users.values()].filter((user) => user.RoleID === role).map((user) => user.CityID),
    );
    return {
      makes: countedMakes(ads).filter((make) => make.AdsCount > 0),
      cities: cities.filter((city) => places.has(city.CityID)),
      SlidersData:
        role === 4
          ? shapedBanners('strip', 'finance', 'insurance')
          : shapedBanners('strip', 'showroom', 'inspection'),
    };
  });
}
