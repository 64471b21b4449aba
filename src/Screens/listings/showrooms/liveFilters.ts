/*
 * Turns search hits into checked entries of the make and model lists, then hands that choice to
 * the payload and the deep link state before filterTags runs.
 */
import type { SearchSuggestion } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants';
import {
  changePayload,
  clearFreeZoneShowroomProfileFilters,
  FilterState,
  filterTags,
  setDeepLinkingState,
  type FilterOption,
} from '@/data/filters';

const screenID = STATIC_SCREEN_ID.SH_PUBLIC_PROFILE;

function checkHits(list: FilterOption[] | undefined, key: 'MakeID' | 'ModelID', hits: SearchSuggestion[]) {
  const ids = new Set(hits.map((hit) => hit[key]));
  // Without the null test, a hit that lacks a ModelID would put undefined in the set and check the
  // entries that lack one too. A missing list gives an empty one.
  return (list ?? []).map((entry) => ({ ...entry, IsChecked: entry[key] != null && ids.has(entry[key]) }));
}

/** Makes the makes and models that a text was found to mean the only filters of the showroom's cars. */
export function filterByHits(hits: SearchSuggestion[]) {
  clearFreeZoneShowroomProfileFilters(screenID);
  const models = checkHits(FilterState.adMetaData.models, 'ModelID', hits);
  changePayload({ makes: checkHits(FilterState.makesData, 'MakeID', hits), models });
  setDeepLinkingState('models', screenID, models);
  setDeepLinkingState('makes', screenID, checkHits(FilterState.adMetaData.makes, 'MakeID', hits));
  filterTags();
}
