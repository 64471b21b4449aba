import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { FilterOption } from '@/data/filters/types';
import type { GarageCar, PartItem, PartsCategory, PartsMeta, SliderItem, TyresMeta } from '@/data/types';

import { noAnswer, type FieldChange } from './helpers';

const initialState = {
  GarageCars: [] as GarageCar[],
  /** The garage car that the shop works for. */
  SelectedCar: null as GarageCar | null,
  CarParts: [] as PartItem[],
  TyreParts: [] as PartItem[],
  /** Flips whenever the parts are replaced. */
  IsDataUpdated: false,
  PartsMeta: null as PartsMeta | null,
  BannerSliders: [] as SliderItem[] | undefined,
  PartCategories: [] as PartsCategory[] | undefined,
  MainCategories: [] as PartsCategory[] | undefined,
  PartSubCategories: [] as PartsCategory[] | undefined,
  Makes: [] as FilterOption[] | undefined,
  UserRemainingCount: null as number | null | undefined,
  DeliveryFee: null as number | null | undefined,
  TyresMeta: noAnswer<TyresMeta>(),
  Categories: [] as PartsCategory[],
};

const slice = createSlice({
  name: 'PartsReducer',
  initialState,
  reducers: {
    setPartsData: (state, { payload }: PayloadAction<FieldChange<typeof initialState>>) => {
      Object.assign(state, { [payload.name]: payload.value });
    },
    setCarPartsData: (state, { payload }: PayloadAction<PartItem[] | null | undefined>) => {
      if (!Array.isArray(payload)) return;
      state.CarParts = payload;
      state.IsDataUpdated = !state.IsDataUpdated;
    },
    setPartsMeta: (state, { payload }: PayloadAction<PartsMeta>) => {
      state.PartsMeta = payload;
      state.BannerSliders = payload.BannerSliders;
      state.PartCategories = payload.PartCategories;
      state.MainCategories = payload.MainCategories;
      state.PartSubCategories = payload.PartSubCategories;
      state.Makes = payload.Makes;
      state.UserRemainingCount = payload.UserRemainingCount;
      state.DeliveryFee = payload.DeliveryFee;
    },
    setTyresMeta: (state, { payload }: PayloadAction<TyresMeta>) => {
      state.TyresMeta = payload;
    },
    resetPartsData: (state) => {
      state.CarParts = [];
      state.GarageCars = [];
      state.SelectedCar = null;
    },
  },
});

export const { setPartsData, setCarPartsData, setPartsMeta, setTyresMeta, resetPartsData } = slice.actions;
export default slice.reducer;
