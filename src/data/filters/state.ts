import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import { onUserLeft } from '@/data/userLeft';
import { createRecord } from '@/data/utils/record';

import { defaultPayload, initialPayload, type SearchPayload } from './payload';
import type { FilterLists } from './types';

/** Fields of the search that choose one of two opposites, or either. */
export type PairField = 'IsCustomPaid' | 'VerifiedCars' | 'IsAccountLabelVerified';

/** Whose lists: the Buy list's, the free zone's or a showroom page's, a directory's. */
type Owner = 'cars' | 'page' | 'directory';

export type Filters = Readonly<{
  /** What is chosen, as the body of the next search. Ticks, captions and pills are worked out from it. */
  search: Readonly<SearchPayload>;
  /** Pairs of which both are ticked: they find the same as neither. */
  both: readonly PairField[];
  /** What can be chosen, as the server sent it. */
  lists: Readonly<Record<Owner, FilterLists>>;
  /** The section that the Filters screen opens on. */
  section: string;
  /** The Buy list first asks for brands. */
  isAskingBrands: boolean;
  /** Grows each time that the lists are to follow the filters. */
  turn: number;
}>;

const filters = createRecord<Filters>({
  search: initialPayload(),
  both: [],
  lists: { cars: {}, page: {}, directory: {} },
  section: 'sort',
  isAskingBrands: true,
  turn: 0,
});

export const getFilters = filters.get;
export const useFilters = filters.use;

const OWNERS: Partial<Record<ScreenID, Owner>> = {
  [STATIC_SCREEN_ID.BUY_SCREEN]: 'cars',
  [STATIC_SCREEN_ID.HOMEPAGE]: 'cars',
  [STATIC_SCREEN_ID.FREEZONE]: 'page',
  [STATIC_SCREEN_ID.SH_PUBLIC_PROFILE]: 'page',
  [STATIC_SCREEN_ID.SHOWROOM_SCREEN]: 'directory',
  [STATIC_SCREEN_ID.DEALERSHIP_SCREEN]: 'directory',
  [STATIC_SCREEN_ID.WORKSHOP]: 'directory',
  [STATIC_SCREEN_ID.CHARGING_STATIONS]: 'directory',
  [STATIC_SCREEN_ID.ROAD_ASSISTANCE]: 'directory',
};
const NO_LISTS: FilterLists = {};

/** What a list screen can be filtered by. */
export function listsOf(screenID?: ScreenID, { lists }: Pick<Filters, 'lists'> = getFilters()) {
  const owner = screenID && OWNERS[screenID];
  return owner ? lists[owner] : NO_LISTS;
}

/** Keeps the lists that a screen's filters are chosen from; the ones left out stay. */
export function setLists(screenID: ScreenID, changes: FilterLists) {
  const owner = OWNERS[screenID];
  const { lists } = getFilters();
  if (owner) filters.change({ lists: { ...lists, [owner]: { ...lists[owner], ...changes } } });
}

/** Searches for something else from now on; the lists follow when they are told to. */
export function changeSearch(changes: Partial<SearchPayload>) {
  const { search, both } = getFilters();
  filters.change({
    search: { ...search, ...changes },
    both: both.filter((field) => !(field in changes)),
  });
}

/** Ticks both of a pair. */
export function chooseBoth(field: PairField) {
  changeSearch({ [field]: defaultPayload()[field] });
  filters.change({ both: [...getFilters().both, field] });
}

/** Tells the lists that the filters stand: each searches once, if that leads to other results. */
export const followFilters = () => filters.change({ turn: getFilters().turn + 1 });

/**
 * Nothing is chosen any more. Cleared for a list of cars, the search says by itself that no driving range is
 * asked for: the server tells that from a search that knows of none.
 */
export function resetFilters(screenID?: ScreenID) {
  const owner = screenID && OWNERS[screenID];
  const knowsRange = owner === 'page' || (owner === 'cars' && !getFilters().isAskingBrands);
  const range = knowsRange ? { MinRange: null, MaxRange: null } : {};
  filters.change({ search: { ...defaultPayload(), ...range }, both: [] });
  followFilters();
}

let aside: Pick<Filters, 'search' | 'both'> | undefined;

/** Keeps the search for when a page with filters of its own is left; one such page may lead to the next. */
export function setAside() {
  const { search, both } = getFilters();
  aside ??= { search, both };
}
/** The search is as it was before that page. */
export function takeBack() {
  if (!aside) return resetFilters();
  filters.change(aside);
  aside = undefined;
  followFilters();
}
/** The person went on elsewhere. */
export const forgetAside = () => void (aside = undefined);
onUserLeft(forgetAside);

export const openOnSection = (section: string) => filters.change({ section });
export const askForBrands = (isAskingBrands: boolean) => filters.change({ isAskingBrands });
