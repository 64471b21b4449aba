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

/** The search below each open page with its own filters. A link may open another page or a list over one. */
const aside = new Map<string, Pick<Filters, 'search' | 'both'>>();

/** Saves the search before a page with its own filters opens; one that is open already keeps what it has. */
export function setAside(page: string) {
  const { search, both } = getFilters();
  if (!aside.has(page)) aside.set(page, { search, both });
}
/** Restores the search saved for the page, or clears the filters if there is none. */
export function takeBack(page: string) {
  const saved = aside.get(page);
  if (!saved) return resetFilters();
  filters.change(saved);
  aside.delete(page);
  followFilters();
}
/** Discards the saved search, when the page is closed other than by going back. */
export const forgetAside = (page: string) => void aside.delete(page);
onUserLeft(() => aside.clear());

export const lastSection = (screenID: ScreenID) => getFilters().sections[ownerOf(screenID)];
export const rememberSection = (screenID: ScreenID, section: string) =>
  filters.change({ sections: { ...getFilters().sections, [ownerOf(screenID)]: section } });

export const askForBrands = (isAskingBrands: boolean) => filters.change({ isAskingBrands });
