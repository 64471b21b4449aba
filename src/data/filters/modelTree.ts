/*
 * Reads, draws, changes and saves the tree of car models below each make. readModelTree collects a
 * screen's lists, makeTree arranges one make's part of them into rows, and the toggle functions
 * work out the new lists after a tap without writing anything. saveModelTree then stores those
 * lists for the screen and passes part of them to the search. The checks of models live in the
 * models list alone; the layer lists only say which IDs belong to a layer. Lists are replaced,
 * never edited in place, because both the cache and FilterState rely on new objects.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';

import { FilterState, type FilterFields } from './filterState';
import { clearAllModels, isChecked } from './lists';
import { changePayload, metaSource } from './operations';
import type { SearchPayload } from './payload';
import { MODEL_TREE_LISTS, type FilterOption, type ModelTree, type ModelTreeKey } from './types';

/**
 * The model lists that a screen's make rows draw and change; empty where makes have no tree.
 * A component hands its `useFilterState()` over, so that it draws them again on a change.
 */
export function readModelTree(screenID?: ScreenID, state: Readonly<FilterFields> = FilterState): ModelTree {
  const source = metaSource(screenID);
  // With the source 'buyAdMetaData' the tree lies directly in the fields of FilterState, not
  // inside its buyAdMetaData; the other source keeps it nested in adMetaData.
  const lists = source === 'buyAdMetaData' ? state : source === 'adMetaData' ? state.adMetaData : {};
  return Object.fromEntries(MODEL_TREE_LISTS.map((key) => [key, lists[key] ?? []])) as ModelTree;
}

// Drawing

type ModelFamily = { entry: FilterOption; models: FilterOption[] };
/**
 * The first layer has three levels, the second and third have two, and independent models stand
 * alone.
 */
type MakeTree = {
  firstGroups: { entry: FilterOption; mainModels: ModelFamily[] }[];
  secondGroups: ModelFamily[];
  thirdMainModels: ModelFamily[];
  independentModels: FilterOption[];
};

function groupBy(list: FilterOption[], key: keyof FilterOption) {
  // A Map keeps the order of first appearance, and entries without the key gather under undefined.
  const groups = new Map<unknown, FilterOption[]>();
  for (const entry of list) {
    const group = groups.get(entry[key]);
    if (group) group.push(entry);
    else groups.set(entry[key], [entry]);
  }
  return groups;
}

/** Each list sorted by make once, however many makes are open. */
const listsByMake = new WeakMap<FilterOption[], Map<unknown, FilterOption[]>>();

function entriesOfMake(list: FilterOption[], makeID?: number) {
  // The cache goes by the identity of the list. An entry pushed into a list already seen here
  // would not show up; a changed copy is grouped anew, and the old grouping can be collected with
  // its list.
  let byMake = listsByMake.get(list);
  if (!byMake) listsByMake.set(list, (byMake = groupBy(list, 'MakeID')));
  return byMake.get(makeID) ?? [];
}

/** One make's families and models as its rows show them; families without models are left out. */
export function makeTree(tree: ModelTree, makeID?: number): MakeTree {
  const ofMake = (key: ModelTreeKey) => entriesOfMake(tree[key], makeID);
  const models = ofMake('models');
  const membersOf = (key: ModelTreeKey) => {
    const members = new Set(ofMake(key).map((entry) => entry.ModelID));
    // Returns the entries of models and not those of the layer list, since only the former carry
    // the current checks. An ID that models lacks, like 99 in the tests, drops out.
    return models.filter((model) => members.has(model.ModelID));
  };
  const families = (entries: FilterOption[], members: FilterOption[], name: keyof FilterOption) => {
    const byName = groupBy(members, name);
    return entries.flatMap((entry) => {
      const found = byName.get(entry[name]);
      // The empty array makes flatMap leave the family out altogether.
      return found ? [{ entry, models: found }] : [];
    });
  };

  const firstMainModels = ofMake('FirstMainModels');
  const firstGroupNames = new Set(firstMainModels.map((entry) => entry.GroupName));
  // Built once for the make, then shared out among its groups by GroupName.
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

// Choosing. Families are tied to their members by name, over all makes.
// Each function gives the changed lists, or nothing when the tapped entry is unknown.

type Changes = Partial<ModelTree>;
type NameKey = 'GroupName' | 'MainModelEnglishName' | 'ModelID';

/**
 * Touches every entry with that value, whereas setFirst below changes one; entries that don't
 * match keep their identity.
 */
const setAll = (list: FilterOption[], key: NameKey, value: unknown, IsChecked: boolean) =>
  list.map((entry) => (entry[key] === value ? { ...entry, IsChecked } : entry));

function setFirst(list: FilterOption[], key: NameKey, value: unknown, IsChecked: boolean) {
  const first = list.find((entry) => entry[key] === value);
  // Compares objects, not names, so a second entry of the same name stays as it is. Without a
  // match the same list comes back.
  return first ? list.map((entry) => (entry === first ? { ...entry, IsChecked } : entry)) : list;
}

/** Checks a family exactly when all its members are checked. */
const followMembers = (families: FilterOption[], members: FilterOption[], key: NameKey, name: unknown) =>
  setFirst(
    families,
    key,
    name,
    members.every((entry) => entry[key] !== name || isChecked(entry)),
  );

/** The new state of the first entry with that value. */
function flipped(list: FilterOption[], key: NameKey, value: unknown) {
  const entry = list.find((item) => item[key] === value);
  // An unknown entry gives undefined, a checked one false. Callers must therefore compare with
  // undefined; a plain falsy test would block every unchecking.
  return entry && !isChecked(entry);
}

const members = (models: FilterOption[], membership: FilterOption[]) => {
  // The membership list supplies IDs only; the entries returned, with their checks, come from
  // models.
  const ids = new Set(membership.map((entry) => entry.ModelID));
  return models.filter((model) => ids.has(model.ModelID));
};

export function toggleFirstGroup(tree: ModelTree, groupName: FilterOption['GroupName']): Changes | undefined {
  const state = flipped(tree.VehicleGroups, 'GroupName', groupName);
  if (state === undefined) return undefined;
  // The group's new state goes down both levels by GroupName, whatever was checked there before.
  // If 'C' is unchecked and model 1 checked, a tap checks all of 'C' and leaves model 1 checked.
  return {
    VehicleGroups: setFirst(tree.VehicleGroups, 'GroupName', groupName, state),
    FirstMainModels: setAll(tree.FirstMainModels, 'GroupName', groupName, state),
    models: setAll(tree.models, 'GroupName', groupName, state),
  };
}

export function toggleFirstMainModel(
  tree: ModelTree,
  mainModelName: FilterOption['MainModelEnglishName'],
  groupName: FilterOption['GroupName'],
): Changes | undefined {
  const state = flipped(tree.FirstMainModels, 'MainModelEnglishName', mainModelName);
  if (state === undefined) return undefined;
  // Computed first, because the group must follow the new state of its main models. With 'C 200'
  // and 'C 300' in group 'C', checking 'C 200' alone leaves 'C' unchecked; checking 'C 300' as
  // well checks it.
  const FirstMainModels = setFirst(tree.FirstMainModels, 'MainModelEnglishName', mainModelName, state);
  return {
    VehicleGroups: followMembers(tree.VehicleGroups, FirstMainModels, 'GroupName', groupName),
    FirstMainModels,
    models: setAll(tree.models, 'MainModelEnglishName', mainModelName, state),
  };
}

export function toggleFirstModel(
  tree: ModelTree,
  modelID: FilterOption['ModelID'],
  groupName: FilterOption['GroupName'],
  mainModelName: FilterOption['MainModelEnglishName'],
): Changes | undefined {
  // Looked up among the first layer's models only, so an ID of another layer gives no change.
  const state = flipped(members(tree.models, tree.FirstModels), 'ModelID', modelID);
  if (state === undefined) return undefined;
  const models = setAll(tree.models, 'ModelID', modelID, state);
  // The change climbs one level at a time: the new models decide the main model, and the new main
  // models decide the group. Using the old lists at either step would leave the parent one tap
  // behind.
  const FirstMainModels = followMembers(
    tree.FirstMainModels,
    members(models, tree.FirstModels),
    'MainModelEnglishName',
    mainModelName,
  );
  return {
    VehicleGroups: followMembers(tree.VehicleGroups, FirstMainModels, 'GroupName', groupName),
    FirstMainModels,
    models,
  };
}

export function toggleSecondGroup(
  tree: ModelTree,
  groupName: FilterOption['GroupName'],
): Changes | undefined {
  const state = flipped(tree.SecondGroupNames, 'GroupName', groupName);
  if (state === undefined) return undefined;
  // This layer has no main models, so the state passes straight from the group to its models.
  return {
    SecondGroupNames: setFirst(tree.SecondGroupNames, 'GroupName', groupName, state),
    models: setAll(tree.models, 'GroupName', groupName, state),
  };
}

export function toggleSecondModel(
  tree: ModelTree,
  modelID: FilterOption['ModelID'],
  groupName: FilterOption['GroupName'],
): Changes | undefined {
  const state = flipped(members(tree.models, tree.SecondModels), 'ModelID', modelID);
  if (state === undefined) return undefined;
  const models = setAll(tree.models, 'ModelID', modelID, state);
  // With models 4 and 5 in group 'Z', tapping 4 leaves 'Z' unchecked; tapping 5 then completes and
  // checks it.
  return {
    SecondGroupNames: followMembers(
      tree.SecondGroupNames,
      members(models, tree.SecondModels),
      'GroupName',
      groupName,
    ),
    models,
  };
}

export function toggleThirdMainModel(
  tree: ModelTree,
  mainModelName: FilterOption['MainModelEnglishName'],
): Changes | undefined {
  const state = flipped(tree.ThirdMainModels, 'MainModelEnglishName', mainModelName);
  if (state === undefined) return undefined;
  return {
    ThirdMainModels: setFirst(tree.ThirdMainModels, 'MainModelEnglishName', mainModelName, state),
    models: setAll(tree.models, 'MainModelEnglishName', mainModelName, state),
  };
}

export function toggleThirdModel(tree: ModelTree, model: FilterOption): Changes | undefined {
  const name = model.MainModelEnglishName;
  const state = flipped(members(tree.models, tree.ThirdModels), 'ModelID', model.ModelID);
  const hasFamily = tree.ThirdMainModels.some((entry) => entry.MainModelEnglishName === name);
  // A model of this layer can be tapped only if its main model is listed; otherwise nothing
  // changes, not even the model itself.
  if (state === undefined || !hasFamily) return undefined;
  const models = setAll(tree.models, 'ModelID', model.ModelID, state);
  return {
    ThirdMainModels: followMembers(
      tree.ThirdMainModels,
      members(models, tree.ThirdModels),
      'MainModelEnglishName',
      name,
    ),
    models,
  };
}

export function toggleIndependentModel(
  tree: ModelTree,
  modelID: FilterOption['ModelID'],
): Changes | undefined {
  // Searches all models, without asking whether IndependentModels lists the ID. There is no family
  // to follow.
  const state = flipped(tree.models, 'ModelID', modelID);
  return state === undefined ? undefined : { models: setAll(tree.models, 'ModelID', modelID, state) };
}

/** Writes changed lists where the screen keeps its tree, and the models into the search. */
export function saveModelTree(screenID: ScreenID | undefined, changes: Changes) {
  // The changes must exist: a toggle's undefined would throw here, so the caller has to sort it
  // out first.
  const { models, ThirdMainModels } = changes;
  // Only these two lists go into the search. A list that the toggle did not return is left out, so
  // that it can't overwrite the search's own with undefined.
  changePayload({ ...(ThirdMainModels && { ThirdMainModels }), ...(models && { models }) });
  // On the Buy side each list is a field of its own and is assigned singly. Otherwise a new
  // adMetaData is built, which keeps its other keys, such as makes.
  if (metaSource(screenID) === 'buyAdMetaData') Object.assign(FilterState, changes);
  else FilterState.adMetaData = { ...FilterState.adMetaData, ...changes };
}

/**
 * Needs both the make and the check to match, each such model adding 1. Without a makeID it counts
 * checked models that have no MakeID.
 */
export const countCheckedModels = (models: FilterOption[], makeID?: number) =>
  models.reduce((count, model) => count + Number(model.MakeID === makeID && isChecked(model)), 0);

// Makes

/** Makes whose families have check boxes of their own on the Buy list. */
const MAKES_WITH_GROUPS: unknown[] = [5, 28];

const PAYLOAD_TREE = [
  'models',
  'SecondGroupNames',
  'ThirdMainModels',
  'FirstMainModels',
  'VehicleGroups',
  'SecondModels',
] as const;

/** Unchecks all models of an unchecked make, in the screen's tree and in the search. */
export function uncheckModelsOfMake(screenID: ScreenID | undefined, makeID?: number) {
  const tree = readModelTree(screenID);
  // The result holds only the keys asked for, despite its type; read no others from it.
  const clear = (keys: readonly ModelTreeKey[]) =>
    Object.fromEntries(keys.map((key) => [key, clearAllModels(tree[key], false, makeID)])) as ModelTree;

  if (metaSource(screenID) === 'buyAdMetaData') {
    const keys: ModelTreeKey[] = ['models', 'FirstMainModels', 'ThirdMainModels'];
    // For other makes the two group lists are neither cleared nor written.
    if (MAKES_WITH_GROUPS.includes(makeID)) keys.push('VehicleGroups', 'SecondGroupNames');
    const cleared = clear(keys);
    Object.assign(FilterState, cleared);
    // The search gets the models only, while the screen's fields get all the cleared lists.
    changePayload({ models: cleared.models });
  } else if (metaSource(screenID) === 'adMetaData') {
    const cleared = clear(MODEL_TREE_LISTS);
    FilterState.adMetaData = { ...FilterState.adMetaData, ...cleared };
    const changes: Partial<SearchPayload> = {};
    // Every key of PAYLOAD_TREE has to be among those cleared above, or the search would receive
    // undefined for it.
    for (const key of PAYLOAD_TREE) changes[key] = cleared[key];
    changePayload(changes);
  }
}

const SEARCHED_NAMES: [list: ModelTreeKey, english: keyof FilterOption, arabic: keyof FilterOption][] = [
  ['models', 'ModelCode', 'ModelArabicCode'],
  ['FirstGroupNames', 'GroupName', 'GroupArabicName'],
  ['SecondGroupNames', 'GroupName', 'GroupArabicName'],
  ['VehicleGroups', 'GroupName', 'GroupArabicName'],
  ['FirstModels', 'ModelCode', 'ModelArabicCode'],
  ['SecondModels', 'ModelCode', 'ModelArabicCode'],
  ['ThirdModels', 'ModelCode', 'ModelArabicCode'],
  ['ThirdMainModels', 'MainModelEnglishName', 'MainModelArabicName'],
];

/** The makes whose own name, or the name of one of whose models or families, holds the text. */
export function searchMakes(makes: FilterOption[], text: string, screenID?: ScreenID) {
  // Names are put in upper case as well, so case doesn't matter. Blank text becomes '', which any
  // name contains, so every make with a name stays.
  const query = text.trim().toUpperCase();
  // A missing name never matches, and the type test keeps toUpperCase from failing on it.
  const holds = (name: unknown) => typeof name === 'string' && name.toUpperCase().includes(query);
  const models = screenID === STATIC_SCREEN_ID.FREEZONE ? FilterState.adMetaData.models : FilterState.models;
  const found = new Set<unknown>();
  for (const [key, english, arabic] of SEARCHED_NAMES) {
    for (const entry of (key === 'models' ? models : FilterState[key]) ?? []) {
      // Once a make is found its further entries are skipped without comparing their names.
      if (!found.has(entry.MakeID) && (holds(entry[english]) || holds(entry[arabic])))
        found.add(entry.MakeID);
    }
  }
  // Filters the given list, so its order stays, and a make without any models can still be found
  // by its own English or Arabic name.
  return makes.filter((make) => found.has(make.MakeID) || holds(make.MakeName) || holds(make.MakeArabicName));
}
