import type { ScreenID } from '@/data/constants';
import { asTyped } from '@/data/utils/fieldRules';
import { textOf } from '@/data/utils/values';

import { checkedIds, checkedOnly, isChecked, uncheckAll, withCheck } from './lists';
import type { SearchPayload } from './payload';
import { changeSearch, getFilters, isPartOfMarket, listsOf } from './state';
import type { FilterLists, FilterOption, ModelTreeKey } from './types';

// A make's models are grouped into families, which the server lists in three layers. Only models are chosen:
// a family is checked while all its models are. Families are tied to their models by name, over all makes.

type ModelFamily = { entry: FilterOption; models: FilterOption[] };
type MakeTree = {
  firstGroups: { entry: FilterOption; mainModels: ModelFamily[] }[];
  secondGroups: ModelFamily[];
  thirdMainModels: ModelFamily[];
  independentModels: FilterOption[];
};

function groupBy(list: FilterOption[], key: keyof FilterOption) {
  const groups = new Map<unknown, FilterOption[]>();
  for (const entry of list) {
    const group = groups.get(entry[key]);
    if (group) group.push(entry);
    else groups.set(entry[key], [entry]);
  }
  return groups;
}

/** Cache of each list grouped by make. */
const listsByMake = new WeakMap<FilterOption[], Map<unknown, FilterOption[]>>();

function entriesOfMake(list: FilterOption[] = [], makeID?: number) {
  let byMake = listsByMake.get(list);
  if (!byMake) listsByMake.set(list, (byMake = groupBy(list, 'MakeID')));
  return byMake.get(makeID) ?? [];
}

/** One make's families and models as its rows show them; families without models are left out. */
export function makeTree(lists: FilterLists, makeID?: number): MakeTree {
  const ofMake = (key: ModelTreeKey) => entriesOfMake(lists[key], makeID);
  const models = ofMake('models');
  const membersOf = (key: ModelTreeKey) => {
    const members = new Set(ofMake(key).map((entry) => entry.ModelID));
    return models.filter((model) => members.has(model.ModelID));
  };
  const families = (entries: FilterOption[], members: FilterOption[], name: keyof FilterOption) => {
    const byName = groupBy(members, name);
    return entries.flatMap((entry) => {
      const found = byName.get(entry[name]);
      return found ? [{ entry, models: found }] : [];
    });
  };

  const firstMainModels = ofMake('FirstMainModels');
  const firstGroupNames = new Set(firstMainModels.map((entry) => entry.GroupName));
  const firstFamilies = families(firstMainModels, membersOf('FirstModels'), 'MainModelEnglishName');
  return {
    firstGroups: ofMake('VehicleGroups')
      .filter((entry) => firstGroupNames.has(entry.GroupName))
      .map((entry) => ({
        entry,
        mainModels: firstFamilies.filter((family) => family.entry.GroupName === entry.GroupName),
      })),
    secondGroups: families(ofMake('SecondGroupNames'), membersOf('SecondModels'), 'GroupName'),
    thirdMainModels: families(ofMake('ThirdMainModels'), membersOf('ThirdModels'), 'MainModelEnglishName'),
    independentModels: membersOf('IndependentModels'),
  };
}

const FAMILIES = [
  ['SecondGroupNames', 'GroupName'],
  ['ThirdMainModels', 'MainModelEnglishName'],
  ['FirstMainModels', 'MainModelEnglishName'],
  ['VehicleGroups', 'GroupName'],
] as const;

/** The families with their checks; the search body includes some of them besides the models. */
function checkedFamilies(lists: FilterLists, models: FilterOption[]) {
  const families: Partial<SearchPayload> = {};
  for (const [key, name] of FAMILIES) {
    const checked = new Map<unknown, boolean>();
    for (const model of models)
      checked.set(model[name], isChecked(model) && checked.get(model[name]) !== false);
    families[key] = lists[key]?.map((entry) => withCheck(entry, checked.get(entry[name]) ?? false)) ?? [];
  }
  return families;
}

/** All models of a screen, with the chosen ones checked. */
function modelsNow(lists: FilterLists) {
  const chosen = checkedIds(getFilters().search.models, 'ModelID');
  return (lists.models ?? []).map((model) => withCheck(model, chosen.has(String(model.ModelID))));
}

/** What a tapped row stands for: one model, or a family by its name. */
export type ModelPick = Pick<FilterOption, 'ModelID' | 'GroupName' | 'MainModelEnglishName'>;

/** Checks the models of a row, or unchecks them when all are. The make stays checked while any of its models is. */
export function toggleModels(
  screenID: ScreenID | undefined,
  makeID: number | undefined,
  pick: ModelPick,
  keepsMake = false,
) {
  const lists = listsOf(screenID);
  const [key, value] = Object.entries(pick)[0] as [keyof ModelPick, unknown];
  const before = modelsNow(lists);
  const isOn = before.some((model) => model[key] === value && !isChecked(model));
  const models = before.map((model) => (model[key] === value ? withCheck(model, isOn) : model));
  const thirdLayer = new Set(lists.ThirdModels?.map((model) => model.ModelID));
  const isThirdLayer = models.some((model) => model[key] === value && thirdLayer.has(model.ModelID));
  changeSearch({
    ...(isThirdLayer && { ThirdMainModels: checkedFamilies(lists, models).ThirdMainModels }),
    models,
  });
  if (keepsMake) return;
  const isSearched = models.some((model) => model.MakeID === makeID && isChecked(model));
  chooseMakes(screenID, (make) => (make.MakeID === makeID ? isSearched : undefined));
}

/** Stores the chosen makes. `change` returns a make's new state, or undefined to keep it. */
function chooseMakes(screenID: ScreenID | undefined, change: (make: FilterOption) => boolean | undefined) {
  const chosen = new Map(
    checkedOnly(getFilters().search.makes).map((make) => [String(make.MakeID), make] as const),
  );
  const makes = (listsOf(screenID).makes ?? []).flatMap((make) => {
    const before = chosen.get(String(make.MakeID));
    const isOn = change(make) ?? Boolean(before);
    return isOn ? [before ?? { ...make, IsChecked: true, IsExpanded: true }] : [];
  });
  changeSearch({ makes });
}

/** Checks a make, or unchecks it together with its models. */
export function toggleMake(screenID: ScreenID | undefined, makeID?: number) {
  const isOn = !checkedIds(getFilters().search.makes, 'MakeID').has(String(makeID));
  const lists = listsOf(screenID);
  if (!isOn && lists.models) {
    const models = modelsNow(lists).map((model) =>
      model.MakeID === makeID ? withCheck(model, false) : model,
    );
    changeSearch({
      models,
      ...(isPartOfMarket(screenID) && {
        ...checkedFamilies(lists, models),
        SecondModels: uncheckAll(lists.SecondModels),
      }),
    });
  }
  chooseMakes(screenID, (make) => (make.MakeID === makeID ? isOn : undefined));
}

const MODEL_FIELDS = [
  'models',
  'FirstGroupNames',
  'FirstMainModels',
  'SecondGroupNames',
  'SecondModels',
  'ThirdMainModels',
  'VehicleGroups',
] as const;

/** The change that clears all models and model families from a search. */
export const noModels = (search: SearchPayload): Partial<SearchPayload> =>
  Object.fromEntries(MODEL_FIELDS.filter((key) => search[key]).map((key) => [key, []]));

const NAMES: [list: ModelTreeKey, english: keyof FilterOption, arabic: keyof FilterOption][] = [
  ['models', 'ModelCode', 'ModelArabicCode'],
  ['FirstGroupNames', 'GroupName', 'GroupArabicName'],
  ['SecondGroupNames', 'GroupName', 'GroupArabicName'],
  ['VehicleGroups', 'GroupName', 'GroupArabicName'],
  ['ThirdMainModels', 'MainModelEnglishName', 'MainModelArabicName'],
];

/** The makes whose own name, or the name of one of whose models or families, contains the text. */
export function searchMakes(makes: FilterOption[], text: string, screenID?: ScreenID) {
  const query = asTyped(text).trim();
  const holds = (name: unknown) => asTyped(textOf(name)).includes(query);
  const lists = listsOf(screenID);
  const found = new Set<unknown>();
  for (const [key, english, arabic] of NAMES) {
    for (const entry of lists[key] ?? []) {
      if (!found.has(entry.MakeID) && (holds(entry[english]) || holds(entry[arabic])))
        found.add(entry.MakeID);
    }
  }
  return makes.filter((make) => found.has(make.MakeID) || holds(make.MakeName) || holds(make.MakeArabicName));
}
