/*
 * Draws the sections for sorting, fuel, condition, score, duty and warranty as check lists. Each
 * one subscribes to the filter state, turns the options into rows and gives every row an onPress
 * that calls a toggle or a sort function. The components keep no checks of their own: a tap
 * changes the shared state, and the rows are built again from it. useWithAll adds the "All" row
 * for the sections that have one.
 */
import { useDirection, useStrings, useLocalName } from '@/components/base';
import { CheckList, type CheckRow } from '@/components/filters/CheckList';
import { AiInspectionIcon, Artwork, IMAGES } from '@/components/icons';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import {
  chooseSortBy,
  currentSortBy,
  defaultSortBy,
  isChecked,
  toggleCustomPaidTag,
  useFilterState,
  type FilterOption,
  type ObjectName,
} from '@/data/filters';

import {
  ALL_FLAGS,
  optionsOf,
  toggleAiInspection,
  toggleAllGrades,
  toggleAllObjectTypes,
  toggleGrade,
  toggleObjectType,
} from '../rules/options';
import { toggleAllDuties, toggleAllWarranties, toggleWarranty } from '../rules/tags';
import type { SectionProps } from './types';

/** The rows under an "All" row; no rows, no "All". */
function useWithAll(rows: CheckRow[], isAll: boolean, onPress: () => void): CheckRow[] {
  // This is a hook, so it runs before the test for empty rows, and callers must call useWithAll on
  // every render, even without rows.
  const name = useStrings().ALL;
  return rows.length ? [{ key: 'all', name, isChecked: isAll, onPress }, ...rows] : rows;
}

export function SortSection({ screenID }: SectionProps) {
  const localName = useLocalName();
  const chosen = useFilterState('sortByArray');
  // Until sort options are stored, the screen's defaults are shown.
  const options = chosen.length ? chosen : defaultSortBy(screenID);
  const rows = options.map((option): CheckRow => ({
    key: String(option.id),
    name: localName(option.displayName_ar, option.displayName_en).trim(),
    isChecked: option.IsChecked,
    // currentSortBy is called at the tap, not while drawing, so it sees the sort order of that
    // moment.
    onPress: () => chooseSortBy(option.id, currentSortBy(screenID)),
  }));
  return <CheckList rows={rows} />;
}

/**
 * The kind selects the rows, the "All" flag and the target of both toggles, so the three can't
 * drift apart.
 */
function ObjectTypeSection({ screenID, kind }: SectionProps & { kind: ObjectName }) {
  const localName = useLocalName();
  const filters = useFilterState();
  // Passing the subscribed filters makes the rows match the state of this render instead of
  // reading the shared default.
  const rows = optionsOf('objectTypes', screenID, filters)
    .filter((option) => option.ObjectName === kind)
    .map((option): CheckRow => ({
      key: String(option.ObjectTypeID),
      name: localName(option.TypeArabicName, option.TypeName),
      isChecked: isChecked(option),
      // The option is passed on as it came from the list, because toggleObjectType finds it by
      // identity; a copy would leave the checks unchanged.
      onPress: () => toggleObjectType(screenID, kind, option),
    }));
  return (
    <CheckList
      rows={useWithAll(rows, filters[ALL_FLAGS[kind]], () => toggleAllObjectTypes(screenID, kind))}
    />
  );
}

export const FuelSection = (props: SectionProps) => <ObjectTypeSection {...props} kind="Fuel Type" />;
export const ConditionSection = (props: SectionProps) => (
  <ObjectTypeSection {...props} kind="Car Condition" />
);

/**
 * Keyed by GradixRatingID, with one drawing for each language.
 */
const GRADES = {
  8: { name: 'EXCELLENT', english: 'EXCELENT_EN', arabic: 'EXCELENT_AR' },
  9: { name: 'VERY_GOOD_CAR', english: 'VERY_GOOD_EN', arabic: 'VERY_GOOD_AR' },
  10: { name: 'AVERAGE', english: 'AVERAGE_EN', arabic: 'AVERAGE_AR' },
} as const;

export function ScoreSection({ screenID }: SectionProps) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const filters = useFilterState();
  const rows = optionsOf('Gradix', screenID, filters).map((grade: FilterOption): CheckRow => {
    // The cast hides that an id may have no entry. Then look is undefined, and the row stays but
    // has neither name nor drawing.
    const look = GRADES[grade.GradixRatingID as keyof typeof GRADES];
    return {
      key: String(grade.GradixRatingID),
      name: look && strings[look.name],
      drawing: look && <Artwork name={IMAGES[isArabic ? look.arabic : look.english]} height={grw(30)} />,
      isChecked: isChecked(grade),
      onPress: () => toggleGrade(screenID, grade),
    };
  });
  // The inspection isn't among these rows, so it is shown even when there are no grades. "All"
  // still covers it, as toggleAllGrades switches both.
  const withAll = useWithAll(rows, filters.isAllAutoGrades, () => toggleAllGrades(screenID));
  const aiInspection: CheckRow = {
    key: 'ai',
    name: strings.AI_INSPECTION,
    drawing: <AiInspectionIcon width={grw(30)} height={grw(30)} />,
    isChecked: filters.apiObject.IsAIPost,
    onPress: () => toggleAiInspection(screenID),
  };
  return <CheckList rows={[...withAll, aiInspection]} />;
}

export function DutySection() {
  const strings = useStrings();
  const tags = useFilterState('carCustomArray');
  const rows = tags.map(({ tagID, IsChecked }): CheckRow => ({
    key: String(tagID),
    name: tagID === 12 ? strings.DUTY_PAID : strings.DUTY_FREE,
    isChecked: IsChecked,
    onPress: () => toggleCustomPaidTag(tagID),
  }));
  return <CheckList rows={useWithAll(rows, useFilterState('isAllCarCustom'), toggleAllDuties)} />;
}

/** Warranty of cars; on the showroom directory, showrooms that are verified. */
export function WarrantySection({ screenID }: SectionProps) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const tags = useFilterState('verifiedCarArray');
  // On the showroom list tag 14 reads as verified and any other as not verified. Elsewhere the
  // label is the tag's own name in the current language.
  const rows = tags.map(({ tagID, IsChecked, TypeName, TypeNameAr }): CheckRow => ({
    key: String(tagID),
    name:
      screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN
        ? strings[tagID === 14 ? 'VERIFIED' : 'NOT_VERIFIED']
        : (isArabic ? TypeNameAr : TypeName).trim(),
    isChecked: IsChecked,
    onPress: () => toggleWarranty(screenID, tagID),
  }));
  // Read before the return and outside the callback, as hooks may only run while drawing.
  const isAll = useFilterState('isAllCarVerified');
  return <CheckList rows={useWithAll(rows, isAll, () => toggleAllWarranties(screenID))} />;
}
