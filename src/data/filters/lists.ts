import { isFlagSet } from '@/data/utils/values';

import type { FilterOption, Flag } from './types';

type Checkable = { IsChecked?: Flag };

export const isChecked = (entry: Checkable) => isFlagSet(entry.IsChecked);

export const checkedOnly = <Entry extends Checkable>(list?: readonly Entry[] | null) =>
  (list ?? []).filter(isChecked);

/** The list with nothing checked; entries that are unchecked already stay as they are. */
export const updateArray = <Entry extends Checkable>(list?: readonly Entry[] | null): Entry[] =>
  (list ?? []).map((entry) => (entry.IsChecked === false ? entry : { ...entry, IsChecked: false }));

type Id = 'MakeID' | 'CityID' | 'ObjectTypeID';

/** A list that has just come, with the checks of what was chosen before: the user may be faster than the server. */
export function keepChecks<List extends FilterOption[] | undefined>(
  list: List,
  before: readonly FilterOption[] | undefined,
  id: Id,
) {
  const chosen = new Set(checkedOnly(before).map((entry) => entry[id]));
  if (!chosen.size) return list;
  return list?.map((entry) => (chosen.has(entry[id]) ? { ...entry, IsChecked: true } : entry)) as List;
}

/** Unchecks the entries of one kind in place. */
export function uncheckObjectTypes<List extends FilterOption[] | null | undefined>(
  list: List,
  objectName: string,
): List {
  list?.forEach((entry) => {
    if (entry.ObjectName === objectName) entry.IsChecked = false;
  });
  return list;
}

/** Unchecks the entries of one make; with the flag the list stays as it is. */
export const clearAllModels = <Entry extends FilterOption>(
  list: readonly Entry[] | null | undefined,
  keepAll: unknown,
  makeID?: number,
) =>
  list?.map((entry) =>
    !keepAll && entry.MakeID === makeID && entry.IsChecked !== false ? { ...entry, IsChecked: false } : entry,
  );

/**
 * The checked entries' values separated by ","; empty when none is checked,
 * null when there is no list or nothing in it.
 */
export const convertStringCommaSeparated = <Entry extends Checkable>(
  list: readonly Entry[] | null | undefined,
  key: keyof Entry,
) =>
  list?.length
    ? checkedOnly(list)
        .map((entry) => entry[key])
        .join(',')
    : null;
