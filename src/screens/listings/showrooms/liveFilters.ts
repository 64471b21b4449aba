import type { SearchSuggestion } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants';
import {
  changePayload,
  clearFreeZoneShowroomProfileFilters,
  FilterState,
  filterTags,
  isChecked,
  setDeepLinkingState,
  type FilterOption,
} from '@/data/filters';

const screenID = STATIC_SCREEN_ID.SH_PUBLIC_PROFILE;

function checkHits(list: FilterOption[] | undefined, key: 'MakeID' | 'ModelID', hits: SearchSuggestion[]) {
  const ids = new Set(hits.map((hit) => hit[key]));
  return (list ?? []).map((entry) => ({ ...entry, IsChecked: entry[key] != null && ids.has(entry[key]) }));
}

/**
 * Makes the makes and models that a text was found to mean the only filters of the showroom's cars.
 * False when none of them is in the lists.
 */
export function filterByHits(hits: SearchSuggestion[]) {
  clearFreeZoneShowroomProfileFilters(screenID);
  const models = checkHits(FilterState.adMetaData.models, 'ModelID', hits);
  const makes = checkHits(FilterState.adMetaData.makes, 'MakeID', hits);
  // All makes: a make that is not sold here finds nothing. They may not have been loaded yet.
  const all = checkHits(FilterState.makesData, 'MakeID', hits);
  changePayload({ makes: all.length ? all : makes, models });
  setDeepLinkingState('models', screenID, models);
  setDeepLinkingState('makes', screenID, makes);
  filterTags();
  return [...FilterState.apiObject.makes, ...models].some(isChecked);
}
