import { roadAssistanceMeta } from '@/data/api/services/workshops';
import { convertStringCommaSeparated, FilterState, updateArray } from '@/data/filters';
import type { RoadHelpAnswer } from '@/data/types';

import { nameChoices, queryOf, withChecks, type Directory } from '../directory/providers';

/** Its searches bring no lists for the filters: those have a request of their own. */
async function loadLists() {
  const meta = await roadAssistanceMeta();
  if (!meta?.Services) return false;
  const { Services, cities } = FilterState.apiObject;
  FilterState.defaultCitis = meta.Cities ?? [];
  FilterState.cities = withChecks(meta.Cities, cities, 'CityID');
  FilterState.Services = withChecks(meta.Services, Services, 'ObjectTypeID');
  return true;
}

/** `hasLists`: a link has loaded them already, to choose from. */
export function createHelperDirectory(hasLists: boolean): Directory<RoadHelpAnswer> {
  let isReady = hasLists;
  return {
    path: 'api/workshop/getRoadAssistance',
    async prepare() {
      if (!isReady) isReady = await loadLists();
    },
    fields(own, PageNO) {
      const { Services, cities, SearchQuery } = FilterState.apiObject;
      return {
        PageNO,
        FilterServices: convertStringCommaSeparated(Services, 'ObjectTypeID'),
        FilterCities: convertStringCommaSeparated(cities, 'CityID'),
        SearchQuery: queryOf(SearchQuery, own) || null,
        IsOpenNow: !!own.isOpenNow,
      };
    },
    read: ({ RoadAssistanceData, TotalCount }) => ({ items: RoadAssistanceData, total: TotalCount }),
    keepLists: () => nameChoices({ Services: FilterState.Services, cities: FilterState.cities }),
  };
}

export function dropChoices() {
  FilterState.cities = FilterState.defaultCitis;
  FilterState.isAllServiceType = false;
  FilterState.Services = updateArray(FilterState.Services);
  FilterState.apiObject = FilterState.defaultObject;
}
