import type { ScreenID } from '@/data/constants';
import {
  changePayload,
  checkedOnly,
  countCheckedModels,
  FilterState,
  isChecked,
  metaSource,
  readModelTree,
  saveModelTree,
  setClearFilters,
  uncheckModelsOfMake,
  type FilterFields,
  type FilterOption,
} from '@/data/filters';

import type { TreeRow } from './modelRows';

/** The makes that a list screen is filtered by. */
export function makesOf(screenID?: ScreenID, state: Readonly<FilterFields> = FilterState): FilterOption[] {
  const source = metaSource(screenID);
  if (source === 'buyAdMetaData') return state.makesData;
  if (source === 'adMetaData') return state.adMetaData.makes ?? [];
  return source ? state.makes : [];
}

function saveMakes(screenID: ScreenID | undefined, makes: FilterOption[]) {
  const source = metaSource(screenID);
  if (source === 'buyAdMetaData') FilterState.makesData = makes;
  else if (source === 'adMetaData') FilterState.adMetaData = { ...FilterState.adMetaData, makes };
  else if (source) FilterState.makes = makes;
  changePayload({ makes: checkedOnly(makes) });
}

/** Checks a make and opens its models, or unchecks both. Gives the changed makes. */
export function toggleMake(screenID: ScreenID | undefined, makes: FilterOption[], makeID?: number) {
  const isOn = !makes.some((make) => make.MakeID === makeID && isChecked(make));
  const changed = makes.map((make) =>
    make.MakeID === makeID ? { ...make, IsChecked: isOn, IsExpanded: isOn } : make,
  );
  if (!isOn) uncheckModelsOfMake(screenID, makeID);
  saveMakes(screenID, changed);
  setClearFilters();
  return changed;
}

/** A model or family was tapped; gives how many models of its make are checked now. */
export function toggleTreeRow(screenID: ScreenID | undefined, row: TreeRow) {
  const changes = row.toggle(readModelTree(screenID));
  if (!changes) return undefined;
  saveModelTree(screenID, changes);
  return countCheckedModels(changes.models ?? [], row.entry.MakeID);
}

/** A make is searched for while any of its models is checked. */
export function followModels(
  screenID: ScreenID | undefined,
  makes: FilterOption[],
  makeID: number | undefined,
  count: number,
) {
  saveMakes(
    screenID,
    makes.map((make) => (make.MakeID === makeID ? { ...make, IsChecked: count > 0 } : make)),
  );
}
