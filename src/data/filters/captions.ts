/*
 * Turns the chosen filters into one short text for each section. Most captions follow one pattern:
 * the word for all, a count for several choices, the name for a single one and an empty text for
 * none. Without a state argument they read the live FilterState. A failure inside `attempt` gives
 * undefined instead of stopping the drawing.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { formatLocale } from '@/data/utils/values';

import { attempt } from './attempt';
import { FilterState, type FilterFields } from './filterState';
import { checkedOnly } from './lists';
import type { FilterOption } from './types';

/**
 * Short captions of what is chosen in a section of Filters. A component hands its
 * `useFilterState()` over as the last argument, so that it draws them again on a change.
 */
type State = Readonly<FilterFields>;

/**
 * Read at each call without subscribing, so a component must redraw by itself when the language
 * changes.
 */
const isArabic = () => store.getState().localization.isArabic;
const selected = (count: number) => `${Strings.SELECTED_FILTERS} (${count})`;

/**
 * The keys of FilterOption that hold text. `-?` keeps undefined out of the resulting union.
 */
type NameField = {
  [Key in keyof FilterOption]-?: FilterOption[Key] extends string | null | undefined ? Key : never;
}[keyof FilterOption];

/**
 * `isAll` is tested first and wins even over an empty choice. Three makes give the count (3), one
 * gives its name, and a missing name gives an empty text.
 */
function caption(chosen: FilterOption[], names: [english: NameField, arabic: NameField], isAll = false) {
  if (isAll) return Strings.ALL;
  if (chosen.length > 1) return selected(chosen.length);
  return chosen[0]?.[names[isArabic() ? 1 : 0]] ?? '';
}

export const filterBarMakeName = (_screenID?: ScreenID, state: State = FilterState) =>
  attempt('filterBarMakeName', () =>
    caption(checkedOnly(state.apiObject.makes), ['MakeName', 'MakeArabicName']),
  );

/**
 * These are compared with the data's `ObjectName`, so they must not be translated.
 */
export type ObjectName = 'Fuel Type' | 'Body' | 'Car Condition';

export const filterBarObjectType = (name: ObjectName, screenID?: ScreenID, state: State = FilterState) =>
  attempt('filterBarObjectType', () => {
    const { FuelTypes, objectTypes } = state.apiObject;
    // The workshop screen keeps its fuels in a list of their own.
    const list = screenID === STATIC_SCREEN_ID.WORKSHOP ? FuelTypes : objectTypes;
    const isAll = {
      'Fuel Type': state.isAllFuelType,
      Body: state.isAllBodyTypes,
      'Car Condition': state.isAllCarCondition,
    }[name];
    // One list can mix fuels, bodies and conditions, so the name picks out the section. Being in
    // the list counts as chosen; `IsChecked` is not read.
    const chosen = (list ?? []).filter((entry) => entry.ObjectName === name);
    return caption(chosen, ['TypeName', 'TypeArabicName'], isAll);
  });

export const filterBarScore = (state: State = FilterState) =>
  attempt('filterBarScore', () => {
    const chosen = checkedOnly(state.apiObject.Gradix);
    const { IsAIPost } = state.apiObject;
    // The AI choice counts as one more grade: with it, two grades give (3) and one grade gives (2)
    // instead of its name. Without any grade its own label stands.
    if (state.isAllAutoGrades || !IsAIPost) {
      return caption(chosen, ['Grade', 'GradeArabic'], state.isAllAutoGrades);
    }
    if (!chosen.length) return Strings.AI_INSPECTED;
    return selected(chosen.length + 1);
  });

export const filterBarServiceType = (state: State = FilterState) =>
  attempt('filterBarServiceType', () =>
    caption(checkedOnly(state.apiObject.Services), ['TypeName', 'TypeArabicName'], state.isAllServiceType),
  );

export const filterBarColors = (isExterior: boolean, state: State = FilterState) =>
  attempt('filterBarColors', () =>
    caption(
      checkedOnly(isExterior ? state.apiObject.exteriorColors : state.apiObject.interiorColors),
      ['ColorName', 'ColorArabicName'],
      isExterior ? state.isAllExteriorColor : state.isAllInteriorColor,
    ),
  );

export const filterBarLocation = (_screenID?: ScreenID, state: State = FilterState) =>
  attempt('filterBarLocation', () =>
    caption(checkedOnly(state.apiObject.cities), ['CityName', 'CityArabicName'], state.isAllLocation),
  );

/**
 * There is no flag for all types here, so choosing every type still shows a count.
 */
export const filterBarChargingType = (state: State = FilterState) =>
  attempt('filterBarChargingType', () =>
    caption(checkedOnly(state.apiObject.ChargingTypes), ['TypeName', 'TypeArabicName']),
  );

/** Tags of which the first or the second is chosen, or both. */
function tagCaption(tags: { IsChecked: boolean }[], isAll: boolean, names: [first: string, second: string]) {
  const chosen = checkedOnly(tags);
  if (isAll) return Strings.ALL;
  if (chosen.length > 1) return selected(chosen.length);
  // The position in `tags` picks the name, so `names` must keep the order of the tags. `indexOf`
  // compares by identity and needs the very record from `tags`.
  return chosen.length ? names[tags.indexOf(chosen[0])] : '';
}

/**
 * The same two tags mean verified or not on the showroom screen, and with or without warranty
 * elsewhere.
 */
export const filterBarVerified = (screenID?: ScreenID, state: State = FilterState) =>
  attempt('filterBarVerified', () =>
    tagCaption(
      state.verifiedCarArray,
      state.isAllCarVerified,
      screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN
        ? [Strings.VERIFIED, Strings.NOT_VERIFIED]
        : [Strings.UNDER_WARRANTY, Strings.WITHOUT_WARRANTY],
    ),
  );

export const filterBarCarCustom = (state: State = FilterState) =>
  attempt('filterBarCarCustom', () =>
    tagCaption(state.carCustomArray, state.isAllCarCustom, [Strings.DUTY_PAID, Strings.DUTY_FREE]),
  );

/**
 * Runs outside `attempt`, so `sortByPillValue` must be set.
 */
export const filterBarSortBy = (state: State = FilterState) =>
  isArabic() ? state.sortByPillValue.displayName_Ar : state.sortByPillValue.displayName_En;

export const filterBarWorkShopArea = (state: State = FilterState) => state.apiObject.AreaName || '';

/** The year bounds, or the price bounds with grouped digits: "5,000-12,000". */
export const showBudgetYearValues = (isYears: boolean, state: State = FilterState) => {
  const { MinYear, MaxYear, MinPrice, MaxPrice } = state.apiObject;
  // Years stay ungrouped: 2015, not 2,015.
  const bounds = isYears ? [MinYear, MaxYear] : [formatLocale(MinPrice), formatLocale(MaxPrice)];
  // An open bound goes together with its dash: 2015 and null give "2015". Comparing with null and
  // '' keeps a year bound of 0.
  return bounds.filter((bound) => bound != null && bound !== '').join('-');
};
