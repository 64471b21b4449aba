import type { SearchSuggestion } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants';
import {
  changeSearch,
  getFilters,
  isChecked,
  listsOf,
  noModels,
  withCheck,
  type FilterOption,
} from '@/data/filters';

function checkHits(list: FilterOption[] = [], key: 'MakeID' | 'ModelID', hits: SearchSuggestion[]) {
  const ids = new Set(hits.map((hit) => hit[key]));
  return list.map((entry) => withCheck(entry, entry[key] != null && ids.has(entry[key])));
}

/**
 * Filters by the makes and models that a text matched, in place of the chosen ones and of prices, driving range
 * and types. False when none of them is in the lists.
 */
export function filterByHits(hits: SearchSuggestion[]) {
  const own = listsOf(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
  // All makes: a make that is not sold here finds nothing. They may not have been loaded yet.
  const all = listsOf(STATIC_SCREEN_ID.BUY_SCREEN).makes;
  const makes = checkHits(all?.length ? all : own.makes, 'MakeID', hits);
  const models = checkHits(own.models, 'ModelID', hits);
  changeSearch({
    ...noModels(getFilters().search),
    MinPrice: null,
    MaxPrice: null,
    MinRange: null,
    MaxRange: null,
    objectTypes: [],
    makes,
    models,
  });
  return [...makes, ...models].some(isChecked);
}
