/*
 * Holds the rules of the car picker: what a choice does to the pick, and which fields follow from
 * it. A pick carries the selections together with the filtered lists they were made from, so
 * `pickFields` can work from the pick and needs the catalogue for the makes alone. The order is
 * make, year, group, model, trim, and each step filters by the earlier ones. Neither function
 * changes its input.
 */
import { PICKER_ID, type PickerID } from '@/data/constants';
import type { YearOption } from '@/data/filters/types';
import type { CarPick, ComparisonMeta, ComparisonOption } from '@/data/store/comparison';
import type { StringKey } from '@/data/strings';
import { covers, isSame } from '@/data/utils/comparison';
import { localName } from '@/data/utils/localName';

/** The working copy of a slot; one that a link has emptied is null. */
export const copyPick = (car: CarPick | null): CarPick => ({
  ...car,
  filteredYears: car?.filteredYears ?? [],
  filteredGroups: car?.filteredGroups ?? [],
  filteredModels: car?.filteredModels ?? [],
  filteredTrims: car?.filteredTrims ?? [],
});

/**
 * One type for entries of each kind, because `choose` takes them through one parameter and reads
 * the properties that fit `kind`.
 */
type Option = ComparisonOption & Partial<YearOption>;

/** A choice clears those after it and builds the list of the next; the same choice again changes nothing. */
export function choose(
  pick: CarPick,
  kind: PickerID,
  option: Option,
  meta: ComparisonMeta | null,
  years: readonly YearOption[],
): CarPick {
  const { selectedMake: make, selectedYear: year, selectedGroup, selectedModel, selectedTrim } = pick;
  // The default year is that of the old pick, so the year's own case has to pass the new one. An
  // entry has to match both the make and the year: one that begins in 2022 is left out for 2021.
  const ofMake = (list: ComparisonOption[] | undefined, inYear = year) =>
    (list ?? []).filter((entry) => isSame(entry.MakeID, make?.MakeID) && covers(entry, inYear));

  switch (kind) {
    case PICKER_ID.MAKE:
      // Returning the same object keeps the later choices and lets React skip the update.
      if (isSame(option.MakeID, make?.MakeID)) return pick;
      // The lists of groups, models and trims stay as they were; their fields are closed until a
      // year or model is chosen again.
      return {
        ...pick,
        selectedMake: option,
        selectedYear: null,
        selectedModel: null,
        selectedGroup: null,
        selectedTrim: null,
        filteredYears: years.filter(({ YearCode }) => covers(option, YearCode)),
      };
    case PICKER_ID.YEAR:
      if (isSame(option.YearCode, year)) return pick;
      // The models are listed for the whole make at once. Without groups that list is offered as
      // it is; with groups the model field waits until a group narrows it.
      return {
        ...pick,
        selectedYear: option.YearCode,
        selectedModel: null,
        selectedGroup: null,
        selectedTrim: null,
        filteredGroups: ofMake(meta?.Groups, option.YearCode),
        filteredModels: ofMake(meta?.models, option.YearCode),
      };
    case PICKER_ID.GROUP:
      if (option.GroupName === selectedGroup?.GroupName) return pick;
      // Filters the catalogue again instead of `pick.filteredModels`, which may already be
      // narrowed to the former group: going from S to X would find nothing there.
      return {
        ...pick,
        selectedGroup: option,
        selectedModel: null,
        selectedTrim: null,
        filteredModels: ofMake(meta?.models).filter((entry) => entry.GroupName === option.GroupName),
      };
    case PICKER_ID.MODEL:
      if (isSame(option.ModelID, selectedModel?.ModelID)) return pick;
      // If no trim fits, the list is empty and `pickFields` leaves the trim out, so the model is
      // the last step.
      return {
        ...pick,
        selectedModel: option,
        selectedTrim: null,
        filteredTrims: ofMake(meta?.Trims).filter((entry) => isSame(entry.ModelID, option.ModelID)),
      };
    case PICKER_ID.TRIM:
      // The last step, with nothing after it to clear.
      return option.ModelTrims === selectedTrim?.ModelTrims ? pick : { ...pick, selectedTrim: option };
    default:
      // Other kinds of picker leave the pick as it is.
      return pick;
  }
}

type PickField = {
  kind: PickerID;
  label: StringKey;
  text?: string | number | null;
  isEnabled: boolean;
  options: readonly Option[];
};

/** The fields that a car needs, in the order of their choices. */
export function pickFields(pick: CarPick, meta: ComparisonMeta | null, isArabic: boolean): PickField[] {
  const { selectedMake: make, selectedYear: year, selectedGroup: group, selectedModel: model } = pick;
  // Depends on the year as well as the make, since the list was filtered by both.
  const hasGroups = pick.filteredGroups.length > 0;
  // Fields that don't apply are false at their place, which keeps the order. A group already
  // chosen is shown even if its list is empty. The model opens with the year alone when there are
  // no groups, and otherwise needs a group too.
  const fields: (PickField | false)[] = [
    {
      kind: PICKER_ID.MAKE,
      label: 'MAKE',
      text: localName(isArabic, make?.MakeArabicName, make?.MakeName),
      isEnabled: true,
      options: meta?.Makes ?? [],
    },
    {
      kind: PICKER_ID.YEAR,
      label: 'YEAR',
      text: year,
      isEnabled: !!make,
      options: pick.filteredYears,
    },
    (hasGroups || !!group) && {
      kind: PICKER_ID.GROUP,
      label: 'GROUP',
      text: localName(isArabic, group?.GroupArabicName, group?.GroupName),
      isEnabled: !!year,
      options: pick.filteredGroups,
    },
    {
      kind: PICKER_ID.MODEL,
      label: 'MODEL',
      text: localName(isArabic, model?.ModelArabicCode, model?.ModelCode),
      isEnabled: !!year && (!hasGroups || !!group),
      options: pick.filteredModels,
    },
    pick.filteredTrims.length > 0 && {
      kind: PICKER_ID.TRIM,
      label: 'TRIM',
      text: pick.selectedTrim?.ModelTrims,
      isEnabled: !!model,
      options: pick.filteredTrims,
    },
  ];
  return fields.filter((field) => field !== false);
}
