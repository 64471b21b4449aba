import { useSyncExternalStore } from 'react';

import {
  filterRevision,
  filterSnapshot,
  FilterState,
  subscribe,
  type FilterFields,
  type FilterKey,
} from './filterState';

/** One field, or all of them, drawn again when they change. */
export function useFilterState(): Readonly<FilterFields>;
export function useFilterState<Key extends FilterKey>(key: Key): FilterFields[Key];
export function useFilterState(key?: FilterKey) {
  const read = () => (key ? FilterState[key] : filterSnapshot());
  return useSyncExternalStore(subscribe, read, read);
}

/**
 * A number that changes whenever one of the signals does: follow it in one effect and each change
 * causes one search. A screen that changes the filters itself and then searches notes
 * `filterRevision(...signals)` as already seen.
 */
export function useFilterSignal(...signals: FilterKey[]) {
  const read = () => filterRevision(...signals);
  return useSyncExternalStore(subscribe, read, read);
}
