/*
 * Keeps two cars side by side and the catalogue from which they are picked. Each car is a
 * `CarPick`: the chosen make, year, model, group and trim, next to the lists narrowed for it. The
 * narrowing is done by the caller, and the finished lists come in through `setComparison`.
 */
import { createSlice } from '@reduxjs/toolkit';

import type { FilterOption, YearOption } from '@/data/filters/types';
import type { SliderItem } from '@/data/types';

import { replaceFields } from './helpers';

/** A record of the comparison catalogue, with the years that it covers. */
export interface ComparisonOption extends FilterOption {
  Name?: string;
  ArabicName?: string;
  ModelName?: string;
  ModelArabicName?: string;
  ModelTrims?: string;
  MinYear?: number;
  MaxYear?: number;
}

export interface ComparisonMeta {
  Makes?: ComparisonOption[];
  models?: ComparisonOption[];
  Groups?: ComparisonOption[];
  Trims?: ComparisonOption[];
  BannerSliders?: SliderItem[];
  SliderSpeed?: number | null;
}

/**
 * A null choice means that nothing is picked yet. The filtered lists are required, so a list
 * without entries is an empty array.
 */
export interface CarPick {
  selectedMake?: ComparisonOption | null;
  selectedYear?: number | string | null;
  selectedModel?: ComparisonOption | null;
  selectedGroup?: ComparisonOption | null;
  selectedTrim?: ComparisonOption | null;
  filteredModels: ComparisonOption[];
  filteredGroups: ComparisonOption[];
  filteredYears: YearOption[];
  filteredTrims: ComparisonOption[];
}

const emptyPick: CarPick = {
  selectedMake: null,
  selectedYear: null,
  selectedModel: null,
  selectedGroup: null,
  selectedTrim: null,
  filteredModels: [],
  filteredGroups: [],
  filteredYears: [],
  filteredTrims: [],
};

/**
 * Both cars share the one `emptyPick` object, and a reset puts it back. The store doesn't freeze
 * its state, so writing into a pick outside a reducer would alter both cars and later resets.
 */
const noCars = {
  // Null while a saved comparison is being opened.
  firstCar: emptyPick as CarPick | null,
  secondCar: emptyPick as CarPick | null,
};
const initialState = { ...noCars, catalogue: null as ComparisonMeta | null };

/**
 * `setComparison` overwrites top-level fields without merging inside them: a new `firstCar` must
 * be a complete pick, with its unchanged choices copied in.
 */
const slice = createSlice({
  name: 'comparison',
  initialState,
  reducers: {
    setComparison: replaceFields<typeof initialState>,
    // `noCars` has no `catalogue`, so the loaded catalogue survives a reset.
    resetComparison: (state) => {
      Object.assign(state, noCars);
    },
  },
});

export const { setComparison, resetComparison } = slice.actions;
export default slice.reducer;
