/*
 * Works out the new option list after a tap on a type, colour or grade and stores it in the shared
 * FilterState. A row toggle reads the screen's current list through optionsOf, builds a changed
 * copy and hands it to the save function of its group, which stores the list, updates the search
 * payload and recomputes the "All" flag. The "All" toggles decide their direction from that flag,
 * so they must read it before the save rewrites it. Only toggleAiInspection goes without a save
 * function, as it leaves the list of grades alone.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import {
  changePayload,
  checkedOnly,
  FilterState,
  isChecked,
  metaSource,
  setDeepLinkingState,
  type FilterFields,
  type FilterOption,
  type MetaListKey,
  type ObjectName,
} from '@/data/filters';

/** Options that a screen's own filter lists hold. */
type OptionList = Extract<
  MetaListKey,
  'objectTypes' | 'exteriorColors' | 'interiorColors' | 'Gradix' | 'cities'
>;

export function optionsOf(
  key: OptionList,
  screenID?: ScreenID,
  state: Readonly<FilterFields> = FilterState,
): FilterOption[] {
  const source = metaSource(screenID);
  // A screen without a source gets an empty list, so callers can map and filter without a check
  // for null.
  if (!source) return [];
  return (source === 'FilterState' ? state[key] : state[source][key]) ?? [];
}

/**
 * The tapped option is found by identity, so it has to be an object out of the current list. An
 * equal copy matches nothing and no check changes.
 */
const flip = (list: FilterOption[], tapped: FilterOption) =>
  list.map((option) => (option === tapped ? { ...option, IsChecked: !isChecked(option) } : option));

const setAll = (list: FilterOption[], IsChecked: boolean) => list.map((option) => ({ ...option, IsChecked }));

// Fuel, body and condition: three kinds in one list.

export const ALL_FLAGS = {
  'Fuel Type': 'isAllFuelType',
  Body: 'isAllBodyTypes',
  'Car Condition': 'isAllCarCondition',
} as const satisfies Record<ObjectName, keyof FilterFields>;

function saveObjectTypes(screenID: ScreenID | undefined, kind: ObjectName, list: FilterOption[]) {
  setDeepLinkingState('objectTypes', screenID, list);
  const field = screenID === STATIC_SCREEN_ID.WORKSHOP ? 'FuelTypes' : 'objectTypes';
  changePayload({ [field]: checkedOnly(list) });
  // Options of other kinds pass the test, so only rows of this kind decide its flag. With fuel 1
  // unchecked, fuel 2 checked and body 23 checked, the fuel flag becomes false and the body flag
  // isn't touched.
  FilterState[ALL_FLAGS[kind]] = list.every((option) => option.ObjectName !== kind || isChecked(option));
}

export const toggleObjectType = (screenID: ScreenID | undefined, kind: ObjectName, tapped: FilterOption) =>
  saveObjectTypes(screenID, kind, flip(optionsOf('objectTypes', screenID), tapped));

export function toggleAllObjectTypes(screenID: ScreenID | undefined, kind: ObjectName) {
  const IsChecked = !FilterState[ALL_FLAGS[kind]];
  const list = optionsOf('objectTypes', screenID).map((option) =>
    option.ObjectName === kind ? { ...option, IsChecked } : option,
  );
  saveObjectTypes(screenID, kind, list);
}

// Colours: the search carries the whole list with its checks.

export type ColorList = 'exteriorColors' | 'interiorColors';
const COLOR_FLAGS = { exteriorColors: 'isAllExteriorColor', interiorColors: 'isAllInteriorColor' } as const;

function saveColors(screenID: ScreenID | undefined, key: ColorList, list: FilterOption[]) {
  setDeepLinkingState(key, screenID, list);
  changePayload({ [key]: list });
  FilterState[COLOR_FLAGS[key]] = list.every(isChecked);
}

export const toggleColor = (screenID: ScreenID | undefined, key: ColorList, tapped: FilterOption) =>
  saveColors(screenID, key, flip(optionsOf(key, screenID), tapped));

export const toggleAllColors = (screenID: ScreenID | undefined, key: ColorList) =>
  saveColors(screenID, key, setAll(optionsOf(key, screenID), !FilterState[COLOR_FLAGS[key]]));

// Scores: "All" means every grade and the AI inspection.

function saveGrades(screenID: ScreenID | undefined, list: FilterOption[], IsAIPost: boolean) {
  setDeepLinkingState('Gradix', screenID, list);
  changePayload({ Gradix: checkedOnly(list), IsAIPost });
  // Both grades checked with IsAIPost false still gives false.
  FilterState.isAllAutoGrades = IsAIPost && list.every(isChecked);
}

export const toggleGrade = (screenID: ScreenID | undefined, tapped: FilterOption) =>
  saveGrades(screenID, flip(optionsOf('Gradix', screenID), tapped), FilterState.apiObject.IsAIPost);

export function toggleAllGrades(screenID: ScreenID | undefined) {
  const isOn = !FilterState.isAllAutoGrades;
  saveGrades(screenID, setAll(optionsOf('Gradix', screenID), isOn), isOn);
}

export function toggleAiInspection(screenID: ScreenID | undefined) {
  const IsAIPost = !FilterState.apiObject.IsAIPost;
  changePayload({ IsAIPost });
  // While some grade is unchecked the inspection can't complete "All", so the flag stays as it is.
  if (optionsOf('Gradix', screenID).every(isChecked)) FilterState.isAllAutoGrades = IsAIPost;
}
