/*
 * Converts the pop-up's picks into one-entry checked lists, selected by screen, and merges them
 * into the search with a single change.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changeSearch, type FilterOption } from '@/data/filters';

/** What was picked in the pop-up; a field left empty keeps its part of the search. */
export type FinderPicks = {
  make?: FilterOption;
  city?: FilterOption;
  area?: FilterOption;
  carOrigin?: FilterOption;
  chargingType?: FilterOption;
};

/**
 * An empty pick stays undefined.
 */
const chosen = (option?: FilterOption) => option && [{ ...option, IsChecked: true }];

export function searchPicked(picks: FinderPicks, screenID: ScreenID) {
  const lists =
    screenID === STATIC_SCREEN_ID.WORKSHOP
      ? { makes: chosen(picks.make), Areas: chosen(picks.area), cities: chosen(picks.city) }
      : {
          ChargingTypes: chosen(picks.chargingType),
          CarOrigins: chosen(picks.carOrigin),
          cities: chosen(picks.city),
        };
  // Undefined lists are dropped here; with only a city picked, the change holds cities alone.
  changeSearch(Object.fromEntries(Object.entries(lists).filter(([, list]) => list)));
}
