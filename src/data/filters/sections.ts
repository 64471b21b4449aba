import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants/ids';
import type { StringKey } from '@/data/strings';

import { on, type Filter } from './rows';
import { areAllChosen } from './serverList';
import { getFilters, openOnSection, useFilters, type Filters } from './state';
import { FILTERS, type FilterName } from './table';

/** The filters that a list screen offers, in their order. */
export const sectionsOf = (screenID?: ScreenID) =>
  (Object.keys(FILTERS) as FilterName[]).filter((name) =>
    FILTERS[name].screens.some((screen) => screen === screenID),
  );

export const sectionName = (name: FilterName, screenID?: ScreenID): StringKey =>
  on(FILTERS[name].name, screenID);
export const sectionHeading = (name: FilterName, screenID?: ScreenID): StringKey =>
  on(FILTERS[name].heading, screenID);
export const sectionCaption = (name: FilterName, filters: Filters, screenID?: ScreenID) =>
  FILTERS[name].caption(filters, screenID);

const isOfBuyList = (screenID?: ScreenID) =>
  screenID === STATIC_SCREEN_ID.BUY_SCREEN || screenID === STATIC_SCREEN_ID.HOMEPAGE;

/** The section that opens first when the caller asks for none; for the Buy list that of the last visit. */
export const firstSection = (screenID?: ScreenID): FilterName =>
  isOfBuyList(screenID) ? (getFilters().section as FilterName) : sectionsOf(screenID)[0];

export function rememberSection(screenID: ScreenID | undefined, section: FilterName) {
  if (isOfBuyList(screenID)) openOnSection(section);
}

/** The choices of a filter on a list screen, and the ways to change them. */
export function useChoices(name: FilterName, screenID?: ScreenID) {
  const filters = useFilters((now) => now);
  const filter: Filter = FILTERS[name];
  if (!('choices' in filter)) return { choices: [], isAll: false, choose: () => {} };
  const choices = filter.choices(filters, screenID);
  return {
    choices,
    isAll: areAllChosen(choices),
    choose: (id: string) => filter.choose(screenID, id),
    chooseAll: filter.chooseAll && (() => filter.chooseAll!(screenID)),
  };
}
