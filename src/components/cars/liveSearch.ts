import { searchLiveMakeModels, type SearchSuggestion } from '@/data/api/services/search';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  changePayload,
  FilterState,
  filterTags,
  setMobileMetaDefaultArrays,
  type FilterOption,
} from '@/data/filters';
import { navigate, type RouteName } from '@/data/navigation';

/** A title that the server suggests for a typed text. */
export type Suggestion = SearchSuggestion & { VehicleTitle?: string; VehicleTitleAr?: string };

export const hasArabicLetters = (text: string) =>
  /[\u0600-\u06FF\u0750-\u077F\u08A0-\u08FF\uFB50-\uFDFF\uFE70-\uFEFF]/.test(text);

const plain = (text?: string | null) => (text ?? '').toUpperCase().replace(/\s/g, '');

export const isExactMatch = (text: string, { VehicleTitle, VehicleTitleAr }: Suggestion) =>
  [VehicleTitle, VehicleTitleAr].some((title) => plain(title) === plain(text));

const LISTS: Partial<Record<ScreenID, RouteName>> = {
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: 'ShowRoom',
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: 'Dealership',
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: 'ShowroomScreen',
  [STATIC_SCREEN_ID.FREEZONE]: 'FreeZone',
};

function showResults(screenID: ScreenID) {
  FilterState.isShowBrandFilter = false;
  navigate(LISTS[screenID] ?? 'Buy');
}

/** The make and model of one suggestion become the filter. */
export function pickSuggestion(suggestion: Suggestion, screenID: ScreenID) {
  changePayload({ PageNO: 1 });
  searchLiveMakeModels(suggestion, screenID);
  showResults(screenID);
}

/** All suggested makes and models become the filter. */
export function pickAll(suggestions: Suggestion[], screenID: ScreenID) {
  const isFreeZone = screenID === STATIC_SCREEN_ID.FREEZONE;
  if (screenID === STATIC_SCREEN_ID.BUY_SCREEN || screenID === STATIC_SCREEN_ID.HOMEPAGE)
    setMobileMetaDefaultArrays();
  type Id = 'MakeID' | 'ModelID';
  const named = (id: Id) => new Set(suggestions.map((suggestion) => suggestion[id]).filter(Boolean));
  const check = (list: FilterOption[] = [], id: Id) => {
    const ids = named(id);
    return list.map((entry) => ({ ...entry, IsChecked: ids.has(entry[id]) }));
  };
  // Before the lists have come, the suggestions themselves tell enough.
  const orNamed = (list: FilterOption[], id: Id) =>
    list.length ? list : [...named(id)].map((value) => ({ [id]: value, IsChecked: true }));
  const source = isFreeZone
    ? FilterState.adMetaData
    : { makes: FilterState.makesData, models: FilterState.models };
  const makes = check(source.makes, 'MakeID');
  const models = check(source.models, 'ModelID');
  if (isFreeZone) FilterState.adMetaData = { ...FilterState.adMetaData, makes, models };
  else Object.assign(FilterState, { makesData: makes, models });
  changePayload({ makes: orNamed(makes, 'MakeID'), models: orNamed(models, 'ModelID'), PageNO: 1 });
  filterTags();
  showResults(screenID);
}
