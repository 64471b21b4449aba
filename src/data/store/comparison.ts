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

export interface CarPick {
  selected_make?: ComparisonOption | null;
  selected_year?: number | string | null;
  selected_model?: ComparisonOption | null;
  selected_group?: ComparisonOption | null;
  selected_trim?: ComparisonOption | null;
  filtered_models: ComparisonOption[];
  filtered_groups: ComparisonOption[];
  filtered_years: YearOption[];
  filtered_trims: ComparisonOption[];
}

const emptyPick: CarPick = {
  selected_make: null,
  selected_year: null,
  selected_model: null,
  selected_group: null,
  selected_trim: null,
  filtered_models: [],
  filtered_groups: [],
  filtered_years: [],
  filtered_trims: [],
};

const noCars = {
  // Null while a saved comparison is being opened.
  FirstCarData: emptyPick as CarPick | null,
  SecondCarData: emptyPick as CarPick | null,
};
const initialState = { ...noCars, ComparisonMeta: null as ComparisonMeta | null };

const slice = createSlice({
  name: 'comparison',
  initialState,
  reducers: {
    setComparisonData: replaceFields<typeof initialState>,
    resetCarsData: (state) => {
      Object.assign(state, noCars);
    },
  },
});

export const { setComparisonData, resetCarsData } = slice.actions;
export default slice.reducer;
