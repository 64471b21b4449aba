import { isFlagSet } from '@/data/utils/values';

import type { FilterOption, Flag } from './types';

type Checkable = { IsChecked?: Flag };

export const isChecked = (entry: Checkable) => isFlagSet(entry.IsChecked);

export const checkedOnly = <Entry extends Checkable>(list?: readonly Entry[] | null) =>
  (list ?? []).filter(isChecked);

/** Sets `IsChecked`; returns the same object if nothing changes. */
export const withCheck = <Entry extends Checkable>(entry: Entry, IsChecked: boolean): Entry =>
  isChecked(entry) === IsChecked && entry.IsChecked != null ? entry : { ...entry, IsChecked };

/** The list with nothing checked. */
export const uncheckAll = <Entry extends Checkable>(list?: readonly Entry[] | null): Entry[] =>
  (list ?? []).map((entry) => withCheck(entry, false));

export type IdKey =
  'MakeID' | 'ModelID' | 'CityID' | 'AreaID' | 'ObjectTypeID' | 'TypeID' | 'ColorID' | 'GradixRatingID';

/** Cache for `checkedIds`, which every row of a list calls. */
const known = new WeakMap<readonly FilterOption[], Set<string>>();

/** The IDs of the checked entries, as strings like those in links. Cached by list: always pass it the same `id`. */
export function checkedIds(list: readonly FilterOption[] | undefined, id: IdKey): ReadonlySet<string> {
  if (!list) return new Set();
  let ids = known.get(list);
  if (!ids) known.set(list, (ids = new Set(checkedOnly(list).map((entry) => String(entry[id])))));
  return ids;
}

/** Carries the checks over to a newly loaded list: the user may have chosen before the response arrived. */
export function keepChecks<List extends FilterOption[] | undefined>(
  list: List,
  before: readonly FilterOption[] | undefined,
  id: IdKey,
) {
  const chosen = checkedIds(before, id);
  if (!chosen.size) return list;
  return list?.map((entry) =>
    chosen.has(String(entry[id])) ? { ...entry, IsChecked: true } : entry,
  ) as List;
}

/**
 * The checked entries' values separated by ","; empty when none is checked,
 * null when there is no list or nothing in it.
 */
export const joinIds = <Entry extends Checkable>(
  list: readonly Entry[] | null | undefined,
  key: keyof Entry,
) =>
  list?.length
    ? checkedOnly(list)
        .map((entry) => entry[key])
        .join(',')
    : null;
