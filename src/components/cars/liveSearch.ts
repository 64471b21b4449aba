import type { SearchSuggestion } from '@/data/api/services/search';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { askForBrands, changeSearch, isChecked, listsOf, withCheck, type FilterOption } from '@/data/filters';
import { navigate, type RouteName } from '@/data/navigation';
import { textOf } from '@/data/utils/values';

/** A title that the server suggests for a typed text. */
export type Suggestion = SearchSuggestion & { VehicleTitle?: string; VehicleTitleAr?: string };

export const hasArabicLetters = (text: string) =>
  /[\u0600-\u06FF\u0750-\u077F\u08A0-\u08FF\uFB50-\uFDFF\uFE70-\uFEFF]/.test(text);

const plain = (text?: string | null) => textOf(text).toUpperCase().replace(/\s/g, '');

export const isExactMatch = (text: string, { VehicleTitle, VehicleTitleAr }: Suggestion) =>
  [VehicleTitle, VehicleTitleAr].some((title) => plain(title) === plain(text));

const LISTS: Partial<Record<ScreenID, RouteName>> = {
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: 'ShowRoom',
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: 'Dealership',
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: 'ShowroomScreen',
  [STATIC_SCREEN_ID.FREEZONE]: 'FreeZone',
};

function showResults(screenID: ScreenID) {
  askForBrands(false);
  navigate(LISTS[screenID] ?? 'Buy');
}

/** The make and model of one suggestion become the filter. */
export function pickSuggestion(suggestion: Suggestion, screenID: ScreenID) {
  const { MakeID, ModelID, ModelCode, ModelArabicCode } = suggestion;
  const { makes, models = [] } = listsOf(screenID);
  // The free zone does not have every model.
  const hasModel =
    Boolean(ModelID) &&
    (screenID !== STATIC_SCREEN_ID.FREEZONE || models.some((model) => model.ModelID === ModelID));
  changeSearch({
    // The list may lack the make, or not have loaded yet.
    makes: [{ ...makes?.find((make) => make.MakeID === MakeID), IsChecked: true, MakeID }],
    models: hasModel ? [{ IsChecked: true, MakeID, ModelArabicCode, ModelCode, ModelID }] : [],
  });
  showResults(screenID);
}

/** All suggested makes and models become the filter. */
export function pickAll(suggestions: Suggestion[], screenID: ScreenID) {
  const { makes, models } = listsOf(screenID);
  const check = (list: FilterOption[] = [], id: 'MakeID' | 'ModelID') => {
    const ids = new Set(suggestions.map((suggestion) => suggestion[id]).filter(Boolean));
    // Until the lists have loaded, the suggestions' own data is enough.
    return list.length
      ? list.map((entry) => withCheck(entry, ids.has(entry[id])))
      : [...ids].map((value) => ({ [id]: value, IsChecked: true }));
  };
  const known = check(makes, 'MakeID');
  changeSearch({
    // A list without any of the makes would filter nothing out.
    makes: known.some(isChecked) ? known : check([], 'MakeID'),
    models: check(models, 'ModelID'),
  });
  showResults(screenID);
}
