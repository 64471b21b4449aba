import { useDeferredValue } from 'react';

import type { ScreenID } from '@/data/constants';

import type { Pill } from './rows';
import { changeSearch, useFilters, type Filters } from './state';
import { FILTERS } from './table';

/** The pills of all active filters, in a fixed order. */
export const pillsOf = (filters: Filters, screenID?: ScreenID): Pill[] =>
  Object.values(FILTERS)
    .flatMap((filter) => filter.pills(filters, screenID))
    .sort((one, other) => one.place - other.place);

/** The pills of a list. Deferred: the list may be hidden under the Filters screen, whose taps render first. */
export function usePills(screenID?: ScreenID) {
  // Their names also depend on the language, which the compiler doesn't see.
  'use no memo';
  return pillsOf(useDeferredValue(useFilters((now) => now)), screenID);
}

export const removePill = ({ without }: Pill) => changeSearch(without);
