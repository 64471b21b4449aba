/*
 * Describes how road assistance providers are requested and read. The filter lists are fetched in
 * `prepare`, and the request's fields are then built from the shared search filters together with
 * the page's own settings.
 */
import { getRoadAssistanceMeta } from '@/data/api/services/workshops';
import { PROVIDER } from '@/data/api/sharedShapes';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { getFilters, joinIds, listsOf } from '@/data/filters';
import type { RoadHelpAnswer } from '@/data/types';

import { keepLists, queryOf, type Directory } from '../directory/providers';

const screenID = STATIC_SCREEN_ID.ROAD_ASSISTANCE;

/** Its searches bring no lists for the filters: those have a request of their own. */
async function loadLists() {
  const meta = await getRoadAssistanceMeta();
  // Without `Services` nothing is kept and the load counts as not done. An empty array still
  // counts as loaded.
  if (!meta?.Services) return false;
  keepLists(screenID, { Services: meta.Services, cities: meta.Cities });
  return true;
}

/** `hasLists`: a link has loaded them already, to choose from. */
export function createHelperDirectory(hasLists: boolean): Directory<RoadHelpAnswer> {
  // Lives in the closure, so each directory remembers its own state.
  let isReady = hasLists;
  return {
    path: 'api/workshop/getRoadAssistance',
    shape: { RoadAssistanceData: [PROVIDER], SlidersData: [{}], TarvSliders: [{}] },
    async prepare() {
      // After a load without services the flag stays false and the next call asks again; after a
      // success no further request goes out.
      if (!isReady) isReady = await loadLists();
    },
    // The filters are read at each call, so a page carries the choices of that moment. A blank
    // query is sent as null.
    fields(own, PageNO) {
      const { Services, cities, SearchQuery } = getFilters().search;
      return {
        PageNO,
        FilterServices: joinIds(Services, 'ObjectTypeID'),
        FilterCities: joinIds(cities, 'CityID'),
        SearchQuery: queryOf(SearchQuery, own) || null,
        IsOpenNow: !!own.isOpenNow,
      };
    },
    read: ({ RoadAssistanceData, TotalCount }) => ({ items: RoadAssistanceData, total: TotalCount }),
    keepLists: () => keepLists(screenID, { Services: listsOf(screenID).Services }),
  };
}
