import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import { onUserLeft } from '@/data/userLeft';
import { createRecord } from '@/data/utils/record';

import { defaultPayload, initialPayload, type SearchPayload } from './payload';
import type { FilterLists } from './types';

/** Search fields with three states: one option, its opposite, or no restriction. */
export type PairField = 'IsCustomPaid' | 'VerifiedCars' | 'IsAccountLabelVerified';

const { BUY_SCREEN, HOMEPAGE, FREEZONE, SH_PUBLIC_PROFILE } = STATIC_SCREEN_ID;

type ByScreen<Value> = Readonly<Partial<Record<ScreenID, Value>>>;

export type Filters = Readonly<{
  /** The selection, as the body of the next search request. Checks, captions and pills are derived from it. */
  search: Readonly<SearchPayload>;
  /** Pairs with both options checked; `search` can't tell that from neither. */
  both: readonly PairField[];
  /** The options as the server sent them. By screen, since one list may be open below another. */
  lists: ByScreen<FilterLists>;
  /** The section of the Filters screen that was open last. */
  sections: ByScreen<string>;
  /** The Buy list opens with the brand picker. */
  isAskingBrands: boolean;
  /** A counter that the lists watch: `followFilters` raises it to make them search again. */
  turn: number;
}>;

const filters = createRecord<Filters>({
  search: initialPayload(),
  both: [],
  lists: {},
  sections: {},
  isAskingBrands: true,
  turn: 0,
});

export const getFilters = filters.get;
export const useFilters = filters.use;

/** Home shows its results on the Buy list, so the two share their options and their last section. */
const ownerOf = (screenID: ScreenID) => (screenID === HOMEPAGE ? BUY_SCREEN : screenID);

const NO_LISTS: FilterLists = {};

/** The filter options of a list screen. */
export const listsOf = (screenID?: ScreenID, { lists }: Pick<Filters, 'lists'> = getFilters()) =>
  (screenID && lists[ownerOf(screenID)]) || NO_LISTS;

/** Stores a screen's filter options; lists that `changes` leaves out are kept. */
export function setLists(screenID: ScreenID, changes: FilterLists) {
  const own = { ...listsOf(screenID), ...changes };
  filters.change({ lists: { ...getFilters().lists, [ownerOf(screenID)]: own } });
}

export const forgetLists = (screenID: ScreenID) =>
  filters.change({ lists: { ...getFilters().lists, [ownerOf(screenID)]: NO_LISTS } });

/** The lists that show only some of the cars: the free zone and a showroom's page. */
export const isPartOfMarket = (screenID?: ScreenID) =>
  screenID === FREEZONE || screenID === SH_PUBLIC_PROFILE;

/** Changes the selection. No request is sent until `followFilters` is called or a list refreshes. */
export function changeSearch(changes: Partial<SearchPayload>) {
  const { search, both } = getFilters();
  filters.change({
    search: { ...search, ...changes },
    both: both.filter((field) => !(field in changes)),
  });
}

/** Checks both options of a pair. */
export function chooseBoth(field: PairField) {
  changeSearch({ [field]: defaultPayload()[field] });
  filters.change({ both: [...getFilters().both, field] });
}

/** Applies the filters: each list searches once, if its query has changed. */
export const followFilters = () => filters.change({ turn: getFilters().turn + 1 });

/**
 * Clears all choices. For a list of cars the driving range is then sent as null, which the server tells apart
 * from a missing field. Without a screen, as when a list is left, the last sections are forgotten too, except
 * the Buy tab's.
 */
export function resetFilters(screenID?: ScreenID) {
  const { isAskingBrands, sections } = getFilters();
  const isBuy = !!screenID && ownerOf(screenID) === BUY_SCREEN;
  const sendsRange = isPartOfMarket(screenID) || (isBuy && !isAskingBrands);
  filters.change({
    search: { ...defaultPayload(), ...(sendsRange && { MinRange: null, MaxRange: null }) },
    both: [],
    sections: screenID ? sections : { [BUY_SCREEN]: sections[BUY_SCREEN] },
  });
  followFilters();
}

let aside: Pick<Filters, 'search' | 'both'> | undefined;

/** Saves the search before a page with its own filters opens. Of nested pages only the first saves. */
export function setAside() {
  const { search, both } = getFilters();
  aside ??= { search, both };
}
/** Open pages with their own filters: a link may open one over another. */
let pages = 0;
/** The same for as long as such a page is open; returns what ends it. */
export function keepAside() {
  setAside();
  pages += 1;
  return () => {
    pages -= 1;
    if (!pages) forgetAside();
  };
}
/** Restores the saved search, or clears the filters if none was saved or a page below still has its own. */
export function takeBack() {
  if (!aside || pages > 1) return resetFilters();
  filters.change(aside);
  aside = undefined;
  followFilters();
}
/** Discards the saved search, when the page is closed other than by going back. */
const forgetAside = () => void (aside = undefined);
onUserLeft(forgetAside);

export const lastSection = (screenID: ScreenID) => getFilters().sections[ownerOf(screenID)];
export const rememberSection = (screenID: ScreenID, section: string) =>
  filters.change({ sections: { ...getFilters().sections, [ownerOf(screenID)]: section } });

export const askForBrands = (isAskingBrands: boolean) => filters.change({ isAskingBrands });
