import { useDeferredValue } from 'react';

import type { ScreenID } from '@/data/constants';

import type { Pill } from './rows';
import { changeSearch, useFilters, type Filters } from './state';
import { FILTERS } from './table';

/** All that narrows the search, in a fixed order. */
export const pillsOf = (filters: Filters, screenID?: ScreenID): Pill[] =>
  Object.values(FILTERS)
    .flatMap((filter) => filter.pills(filters, screenID))
    .sort((one, other) => one.place - other.place);

/** The pills of a list. Drawn after what the user sees of a tap: the list may lie below the Filters screen. */
export const usePills = (screenID?: ScreenID) =>
  pillsOf(useDeferredValue(useFilters((now) => now)), screenID);

export const removePill = ({ without }: Pill) => changeSearch(without);
