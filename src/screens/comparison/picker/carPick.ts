import { PICKER_ID, type PickerID } from '@/data/constants';
import type { YearOption } from '@/data/filters/types';
import type { CarPick, ComparisonMeta, ComparisonOption } from '@/data/store/comparison';
import type { StringKey } from '@/data/strings';
import { covers, isSame } from '@/data/utils/comparison';
import { localName } from '@/data/utils/localName';

/** The working copy of a slot; one that a link has emptied is null. */
export const copyPick = (car: CarPick | null): CarPick => ({
  ...car,
  filtered_years: car?.filtered_years ?? [],
  filtered_groups: car?.filtered_groups ?? [],
  filtered_models: car?.filtered_models ?? [],
  filtered_trims: car?.filtered_trims ?? [],
});

type Option = ComparisonOption & Partial<YearOption>;

/** A choice clears those after it and builds the list of the next; the same choice again changes nothing. */
export function choose(
  pick: CarPick,
  kind: PickerID,
  option: Option,
  meta: ComparisonMeta | null,
  years: readonly YearOption[],
): CarPick {
  const { selected_make: make, selected_year: year, selected_group, selected_model, selected_trim } = pick;
  const ofMake = (list: ComparisonOption[] | undefined, inYear = year) =>
    (list ?? []).filter((entry) => isSame(entry.MakeID, make?.MakeID) && covers(entry, inYear));

  switch (kind) {
    case PICKER_ID.MAKE:
      if (isSame(option.MakeID, make?.MakeID)) return pick;
      return {
        ...pick,
        selected_make: option,
        selected_year: null,
        selected_model: null,
        selected_group: null,
        selected_trim: null,
        filtered_years: years.filter(({ YearCode }) => covers(option, YearCode)),
      };
    case PICKER_ID.YEAR:
      if (isSame(option.YearCode, year)) return pick;
      return {
        ...pick,
        selected_year: option.YearCode,
        selected_model: null,
        selected_group: null,
        selected_trim: null,
        filtered_groups: ofMake(meta?.Groups, option.YearCode),
        filtered_models: ofMake(meta?.models, option.YearCode),
      };
    case PICKER_ID.GROUP:
      if (option.GroupName === selected_group?.GroupName) return pick;
      return {
        ...pick,
        selected_group: option,
        selected_model: null,
        selected_trim: null,
        filtered_models: ofMake(meta?.models).filter((entry) => entry.GroupName === option.GroupName),
      };
    case PICKER_ID.MODEL:
      if (isSame(option.ModelID, selected_model?.ModelID)) return pick;
      return {
        ...pick,
        selected_model: option,
        selected_trim: null,
        filtered_trims: ofMake(meta?.Trims).filter((entry) => isSame(entry.ModelID, option.ModelID)),
      };
    case PICKER_ID.TRIM:
      return option.ModelTrims === selected_trim?.ModelTrims ? pick : { ...pick, selected_trim: option };
    default:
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
  const { selected_make: make, selected_year: year, selected_group: group, selected_model: model } = pick;
  const hasGroups = pick.filtered_groups.length > 0;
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
      options: pick.filtered_years,
    },
    (hasGroups || !!group) && {
      kind: PICKER_ID.GROUP,
      label: 'GROUP',
      text: localName(isArabic, group?.GroupArabicName, group?.GroupName),
      isEnabled: !!year,
      options: pick.filtered_groups,
    },
    {
      kind: PICKER_ID.MODEL,
      label: 'MODEL',
      text: localName(isArabic, model?.ModelArabicCode, model?.ModelCode),
      isEnabled: !!year && (!hasGroups || !!group),
      options: pick.filtered_models,
    },
    pick.filtered_trims.length > 0 && {
      kind: PICKER_ID.TRIM,
      label: 'TRIM',
      text: pick.selected_trim?.ModelTrims,
      isEnabled: !!model,
      options: pick.filtered_trims,
    },
  ];
  return fields.filter((field) => field !== false);
}
