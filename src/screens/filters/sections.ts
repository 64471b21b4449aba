/*
 * Gives each filter section its heading and the caption of what is chosen in it, and picks the
 * section that opens first. SECTIONS maps a picker id to a heading and a caption function, and
 * HEADINGS_OF_SCREENS replaces single headings on some screens. sectionHeading tries the screen's
 * own heading before the general one. The filters are handed in by the caller and passed on to the
 * caption function.
 */
import { PICKER_ID, STATIC_SCREEN_ID, type PickerID, type ScreenID } from '@/data/constants';
import {
  filterBarCarCustom,
  filterBarChargingType,
  filterBarColors,
  filterBarLocation,
  filterBarMakeName,
  filterBarObjectType,
  filterBarScore,
  filterBarServiceType,
  filterBarSortBy,
  filterBarVerified,
  showBudgetYearValues,
  type FilterFields,
} from '@/data/filters';
import type { StringKey } from '@/data/strings';

/**
 * The common shape of the caption functions. Helpers that take the same arguments are used
 * directly in the table; the others are wrapped to drop the screen or to add a fixed argument. An
 * undefined result becomes an empty string in sectionCaption, while a 0 is kept.
 */
type Caption = (
  screenID: ScreenID | undefined,
  filters: Readonly<FilterFields>,
) => string | number | undefined;
type Section = { heading: StringKey; caption: Caption };

/**
 * Ids may be left out. For such an id sectionHeading gives undefined and sectionCaption an empty
 * string.
 */
const SECTIONS: Partial<Record<PickerID, Section>> = {
  [PICKER_ID.SORT_BY]: { heading: 'SORT_BY', caption: (_, filters) => filterBarSortBy(filters) },
  [PICKER_ID.MAKE]: { heading: 'MAKE', caption: filterBarMakeName },
  [PICKER_ID.YEAR]: { heading: 'YEAR', caption: (_, filters) => showBudgetYearValues(true, filters) },
  [PICKER_ID.BUDGET]: {
    heading: 'YOUR_BUDGET',
    // One helper serves years and prices: true asks for the years, false for the budget.
    caption: (_, filters) => showBudgetYearValues(false, filters),
  },
  [PICKER_ID.VERIFIED]: { heading: 'UNDER_WARRANTY_LABEL', caption: filterBarVerified },
  [PICKER_ID.CAR_CUSTOM]: { heading: 'CAR_CUSTOM', caption: (_, filters) => filterBarCarCustom(filters) },
  [PICKER_ID.CONDITION]: {
    heading: 'CONDITION',
    // The first argument picks one kind out of the mixed list of object types, so it has to match
    // an ObjectName exactly.
    caption: (screenID, filters) => filterBarObjectType('Car Condition', screenID, filters),
  },
  [PICKER_ID.GRADIX]: { heading: 'SCORE', caption: (_, filters) => filterBarScore(filters) },
  [PICKER_ID.LOCATION]: { heading: 'LOCATION', caption: filterBarLocation },
  [PICKER_ID.FUEL_TYPE_ID]: {
    heading: 'FUEL',
    caption: (screenID, filters) => filterBarObjectType('Fuel Type', screenID, filters),
  },
  [PICKER_ID.BODY_TYPE_ID]: {
    heading: 'BODY_TYPE',
    caption: (screenID, filters) => filterBarObjectType('Body', screenID, filters),
  },
  [PICKER_ID.EXTERIOR_COLOR]: {
    heading: 'EXTERIOR_COLOR',
    // True stands for the exterior colours and false for the interior ones.
    caption: (_, filters) => filterBarColors(true, filters),
  },
  [PICKER_ID.INTERIOR_COLOR]: {
    heading: 'INTERIOR_COLOR',
    caption: (_, filters) => filterBarColors(false, filters),
  },
  [PICKER_ID.TYPE]: { heading: 'CAR_ORIGIN', caption: (_, filters) => filterBarChargingType(filters) },
  [PICKER_ID.SERVICE_TYPE]: {
    heading: 'SERVICE_TYPE',
    caption: (_, filters) => filterBarServiceType(filters),
  },
};

const { BUY_SCREEN, SH_PUBLIC_PROFILE, SHOWROOM_SCREEN, WORKSHOP } = STATIC_SCREEN_ID;

/**
 * Only differences from SECTIONS belong here. FUEL_TYPE_ID is headed ENGINE on the workshop list
 * and FUEL on a screen without an entry.
 */
const HEADINGS_OF_SCREENS: Partial<Record<ScreenID, Partial<Record<PickerID, StringKey>>>> = {
  [BUY_SCREEN]: { [PICKER_ID.MAKE]: 'MAKE_AND_MODEL' },
  [SH_PUBLIC_PROFILE]: { [PICKER_ID.MAKE]: 'MAKE_AND_MODEL' },
  [SHOWROOM_SCREEN]: { [PICKER_ID.VERIFIED]: 'VERIFIED' },
  [WORKSHOP]: { [PICKER_ID.FUEL_TYPE_ID]: 'ENGINE' },
};

/** The title above a section's choices; none for an id that is no section. */
export const sectionHeading = (section: PickerID, screenID?: ScreenID): StringKey | undefined =>
  (screenID && HEADINGS_OF_SCREENS[screenID]?.[section]) ?? SECTIONS[section]?.heading;

/** What is chosen in a section; empty when nothing is. */
export const sectionCaption = (
  section: PickerID,
  screenID: ScreenID | undefined,
  filters: Readonly<FilterFields>,
) => SECTIONS[section]?.caption(screenID, filters) ?? '';

/** The section that opens first when the caller asks for none. */
export function firstSection(screenID: ScreenID | undefined, lastSection: PickerID): PickerID {
  switch (screenID) {
    case STATIC_SCREEN_ID.CHARGING_STATIONS:
    case STATIC_SCREEN_ID.ROAD_ASSISTANCE:
      return PICKER_ID.LOCATION;
    case SH_PUBLIC_PROFILE:
    case WORKSHOP:
      return PICKER_ID.MAKE;
    default:
      // Any other screen, and a missing one, gets lastSection back unchanged.
      return lastSection;
  }
}
