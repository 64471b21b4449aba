import type { ScreenID } from '@/data/constants/ids';
import type { StringKey } from '@/data/strings';

import { on, type Filter } from './rows';
import { areAllChosen } from './serverList';
import { lastSection, useFilters, type Filters } from './state';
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

/** The section to open when the caller names none. Lists that can be sorted reopen the last one. */
export function firstSection(screenID: ScreenID): FilterName {
  const sections = sectionsOf(screenID);
  const last = sections.includes('sort') ? lastSection(screenID) : undefined;
  return sections.find((name) => name === last) ?? sections[0];
}

/** A filter's options on a list screen, and the functions that toggle them. */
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
