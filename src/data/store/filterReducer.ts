/*
 * Keeps the option lists of the filters, their flags and a copy of the search body. Two generic
 * setters do most of the work: `setFiltersArrays` overwrites a field of the slice itself, and
 * `setFilters` a field of the search body in `apiObject`. Neither updates the other's side, so a
 * choice that concerns both needs both actions.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { PICKER_ID } from '@/data/constants/ids';
import { initialPayload, type SearchPayload } from '@/data/filters/payload';
import type { FilterOption, SortByPillValue, SortOption } from '@/data/filters/types';

import type { FieldChange } from './helpers';

/**
 * Makes a new array on each call, so that no two lists share one.
 */
const none = (): FilterOption[] => [];

/** The store's copy of the search body; it has the car finder's range, but no id lists and no position. */
function createPayload(): Partial<SearchPayload> {
  // The named fields are taken out just to leave them behind: `payload` collects the rest.
  const {
    Longitude,
    Latitude,
    IsNearMe,
    FilterVehicleGroups,
    FilterMakes,
    FilterModels,
    FilterCities,
    FilterGradix,
    FilterExteriorColors,
    FilterInteriorColors,
    FilterObjectTypes,
    FilterServices,
    ...payload
  } = initialPayload();
  // The range comes after the spread, so null wins over a value that `initialPayload` may give.
  return { ...payload, MinRange: null, MaxRange: null };
}

/**
 * Builds a second body instead of reusing the first, so that a field written to `apiObject`
 * doesn't change the defaults. The three fields taken out here exist in `apiObject` but not in the
 * defaults.
 */
function createDefaults() {
  const { ThirdMainModels, ThirdModels, ProfileSlug, ...defaults } = createPayload();
  return defaults;
}

const initialState = {
  /** Lists reload while it is above 0 and whenever it changes. */
  sliderCount: 0,
  sortByArray: [] as SortOption[],
  sortByPillValue: {} as SortByPillValue,
  WorkShopAreas: none(),
  ChargingSubTypes: none(),
  pillsArray: [] as unknown[],
  isAreatoggle: false,
  apiObject: createPayload(),
  defaultObject: createDefaults(),
  IsClearTag: 0,
  buyPageCount: 0,
  ChargingTypes: none(),
  CarOrigins: none(),
  Services: none(),
  cities: none(),
  defaultCitis: none(),
  defaultAreas: none(),
  objectTypes: none(),
  makes: none(),
  pickerTypeId: PICKER_ID.SORT_BY,
  label: null as string | null,
  isFilterActive: false,
  isAllCarCondition: false,
  isAllInteriorColor: false,
  isAllExteriorColor: false,
  isAllFuelType: false,
  isAllLocation: false,
  isAllCarCustom: false,
  isAllCarVerified: false,
  isAllAutoGrades: false,
  isAllBodyTypes: false,
  isAllServiceType: false,
  isMakeSelected: false,
  ProfileSlug: '',
  carFinderCount: '',
  carFinderFilterCount: 0,
};
type FilterSlice = typeof initialState;

const slice = createSlice({
  name: 'filterReducer',
  initialState,
  reducers: {
    setSliderCount: (state, { payload }: PayloadAction<number>) => {
      state.sliderCount = payload;
    },
    // `category` is the name of the field: `{ category: 'makes', values: list }` replaces `makes`.
    // The old value is not merged in, so `values` must be the complete new one.
    setFiltersArrays: (state, { payload }: PayloadAction<FieldChange<FilterSlice, 'category', 'values'>>) => {
      Object.assign(state, { [payload.category]: payload.values });
    },
    // `IsClearTag` counts the changes, even when the value is the same as before: three actions
    // take it from 0 to 3. Whoever watches it notices a change without comparing the bodies.
    setFilters: (state, { payload }: PayloadAction<FieldChange<SearchPayload, 'category', 'values'>>) => {
      Object.assign(state.apiObject, { [payload.category]: payload.values });
      state.IsClearTag += 1;
    },
    // Writes both IDs each time, so one left out of the payload becomes undefined instead of
    // keeping its value. `IsClearTag` stays, as this doesn't count as a filter change.
    setRollCustomerIds: (
      state,
      { payload }: PayloadAction<{ RoleID?: number | null; CustomerID?: number | null }>,
    ) => {
      state.apiObject.RoleID = payload.RoleID;
      state.apiObject.CustomerID = payload.CustomerID;
    },
  },
});

export const { setSliderCount, setFiltersArrays, setFilters, setRollCustomerIds } = slice.actions;
export default slice.reducer;
