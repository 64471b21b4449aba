import type { ScreenID } from '@/data/constants';
import { currentLanguage } from '@/data/strings';
import { localName } from '@/data/utils/localName';

import { checkedIds, checkedOnly, withCheck, type IdKey } from './lists';
import type { SearchPayload } from './payload';
import { changeSearch, getFilters, listsOf, type Filters } from './state';
import type { FilterLists, FilterOption, ObjectKind } from './types';

type ChosenField = {
  [Key in keyof SearchPayload]-?: FilterOption[] extends SearchPayload[Key] ? Key : never;
}[keyof SearchPayload];
type NameKey = {
  [Key in keyof FilterOption]-?: FilterOption[Key] extends string | null | undefined ? Key : never;
}[keyof FilterOption];

/** Describes a list of options from the server. `field` names both that list and the selection in the search. */
export type ServerList = {
  field: keyof FilterLists & ChosenField;
  id: IdKey;
  names: readonly [english: NameKey, arabic: NameKey];
  /** Several filters can share a list: the `ObjectName` of this one's entries. */
  kind?: ObjectKind;
  /** The server expects every option with its `IsChecked`, not only the checked ones. */
  isSentWhole?: boolean;
};

/** One of the choices of a section. */
export type Choice = { id: string; name?: string | null; isChosen: boolean; option?: FilterOption };

const isOf = ({ kind }: ServerList, option: FilterOption) => !kind || option.ObjectName === kind;

const nameIn = ({ names: [english, arabic] }: ServerList, option: FilterOption) =>
  localName(currentLanguage() === 'arabic', option[arabic], option[english]);

/** The options checked in this filter, without those of other filters that share its list. */
export const chosenIn = (source: ServerList, search: SearchPayload) =>
  checkedOnly(search[source.field]).filter((option) => isOf(source, option));

/** The options checked in the other filters that share its list. */
export const othersIn = (source: ServerList, search: SearchPayload) =>
  checkedOnly(search[source.field]).filter((option) => !isOf(source, option));

export const chosenNames = (source: ServerList, search: SearchPayload) =>
  chosenIn(source, search).map((option) => nameIn(source, option));

export function choicesOf(source: ServerList, filters: Filters, screenID?: ScreenID): Choice[] {
  const { field, id } = source;
  const chosen = checkedIds(filters.search[field], id);
  return (listsOf(screenID, filters)[field] ?? [])
    .filter((option) => isOf(source, option))
    .map((option) => ({
      id: String(option[id]),
      name: nameIn(source, option),
      isChosen: chosen.has(String(option[id])),
      option,
    }));
}

export const areAllChosen = (choices: Choice[]) =>
  choices.length > 0 && choices.every((choice) => choice.isChosen);

/** Sets this filter's checks by `isOn`, in the order of the screen's list; other filters keep theirs. */
function choose(
  source: ServerList,
  screenID: ScreenID | undefined,
  isOn: (id: string, wasOn: boolean) => boolean,
) {
  const { field, id, isSentWhole } = source;
  const chosen = checkedIds(getFilters().search[field], id);
  const list = (listsOf(screenID)[field] ?? []).map((option) => {
    const own = String(option[id]);
    const wasOn = chosen.has(own);
    return withCheck(option, isOf(source, option) ? isOn(own, wasOn) : wasOn);
  });
  changeSearch({ [field]: isSentWhole ? list : checkedOnly(list) });
}

export const toggleIn = (source: ServerList, screenID: ScreenID | undefined, id: string) =>
  choose(source, screenID, (own, wasOn) => (own === id ? !wasOn : wasOn));

export const chooseAllIn = (source: ServerList, screenID: ScreenID | undefined, isOn: boolean) =>
  choose(source, screenID, () => isOn);

/** The entries that a link names by their ids; an id given twice cancels itself. */
export function entriesOf({ field, id }: ServerList, lists: FilterLists, values: string[]) {
  const ids = new Set<string>();
  for (const value of values) {
    const wanted = String(parseInt(value, 10));
    if (!ids.delete(wanted)) ids.add(wanted);
  }
  return (lists[field] ?? [])
    .filter((option) => ids.has(String(option[id])))
    .map((option) => ({ ...option, IsChecked: true }));
}
