/*
 * Finds ads by filters, suggests search terms, counts matches for the filter screen and toggles
 * favourites. The result list and the count both run searchAds over the ads in world, so equal
 * filters give equal numbers. The count route first turns its ticked rows into the comma-separated
 * form that the query uses.
 */
import type { FastifyInstance } from 'fastify';

import { carAd } from '../answers/carAd';
import { banner, banners, shapedBanners } from '../data/banners';
import { badRequest, forbidden, notFound } from '../http/failure';
import { requireOwner } from '../http/access';
import { type AdQuery, page, PAGE_SIZE, searchAds } from '../search/ads';
import { suggest } from '../search/suggestions';
import { favouritesOf, type World } from '../world';

type Checked = { MakeID?: number; ObjectTypeID?: number; IsChecked?: boolean | number };
/**
 * With ID 3 ticked, 5 unticked and 8 ticked the result is '3,8'. null, a missing list or no ticks
 * give empty text.
 */
const chosen = (rows: Checked[] | null | undefined, id: 'MakeID' | 'ObjectTypeID') =>
  (rows ?? [])
    .filter((row) => row.IsChecked)
    .map((row) => row[id])
    .join(',');

export function searchRoutes(app: FastifyInstance, world: World) {
  app.post<{ Body: AdQuery }>('/api/Post/SearchAds', async (request) => {
    const query = request.body;
    const found = searchAds(world.ads.values(), query);
    // Only an explicit false selects the free zone; a request that leaves isCustomPage out gets
    // the ordinary banners.
    const freeZone = query.isCustomPage === false;
    // AdsCount is taken before paging. request.user is handed to carAd as it is, since searching
    // doesn't require signing in.
    return {
      ads: page(found, query.PageNO, PAGE_SIZE).map((ad) => carAd(world, ad, request.user)),
      AdsCount: found.length,
      PostBanner: freeZone ? [banner('insurance', 5)] : [banner('inspection', 4), banner('finance', 10)],
      SlidersData: freeZone ? banners('freezone') : shapedBanners('strip', 'electric', 'compare'),
    };
  });

  app.post<{ Body: { SearchQuery?: string } }>('/api/Post/getSearchData', async (request) =>
    suggest(String(request.body.SearchQuery ?? '')),
  );

  app.post<{ Body: AdQuery & { makes?: Checked[]; objectTypes?: Checked[] } }>(
    '/api/Post/GetPostsFilterCount',
    async (request) => {
      // Takes the two lists out so that bounds holds just the remaining filters. The computed
      // texts are set after the spread and so replace fields of the same name in the body.
      const { makes, objectTypes, ...bounds } = request.body;
      const query = {
        ...bounds,
        FilterMakes: chosen(makes, 'MakeID'),
        FilterObjectTypes: chosen(objectTypes, 'ObjectTypeID'),
      };
      return { AdsCount: searchAds(world.ads.values(), query).length };
    },
  );

  app.get<{ Querystring: { PostID?: string; CustomerID?: string } }>(
    '/api/Post/AddToFavouriteAD',
    async (request) => {
      const user = requireOwner(request, request.query.CustomerID);
      const id = Number(request.query.PostID);
      // Refuses zero and text that isn't a number as well, since both are falsy after Number.
      if (!id) throw badRequest('PostID is missing');
      const ad = world.ads.get(id);
      if (!ad) throw notFound();
      // Sellers can't mark their own ads.
      if (ad.CustomerID === user.UserID) throw forbidden();
      const marks = favouritesOf(world, user.UserID);
      // delete tells whether the mark was there, which makes this a toggle: the first call adds it
      // and answers true, the second removes it and answers false. It relies on favouritesOf
      // returning the stored set and not a copy.
      const removed = marks.delete(id);
      if (!removed) marks.add(id);
      return { PostID: id, IsFavourite: !removed };
    },
  );
}
