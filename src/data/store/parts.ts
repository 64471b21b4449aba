/*
 * Holds the state of the parts shop: the garage and its selected car, the part and tyre lists, and
 * the shop's meta data. `setPartsMeta` stores an answer both whole and split into fields of its
 * own, while `setPartsData` changes fields by name.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { FilterOption } from '@/data/filters/types';
import type { GarageCar, PartItem, PartsCategory, PartsMeta, SliderItem, TyresMeta } from '@/data/types';

import { noAnswer, replaceFields } from './helpers';

const initialState = {
  garageCars: [] as GarageCar[],
  /** The garage car that the shop works for. */
  selectedCar: null as GarageCar | null,
  carParts: [] as PartItem[],
  tyreParts: [] as PartItem[],
  partsMeta: null as PartsMeta | null,
  BannerSliders: [] as SliderItem[] | undefined,
  PartCategories: [] as PartsCategory[] | undefined,
  MainCategories: [] as PartsCategory[] | undefined,
  Makes: [] as FilterOption[] | undefined,
  UserRemainingCount: null as number | null | undefined,
  DeliveryFee: null as number | null | undefined,
  tyresMeta: noAnswer<TyresMeta>(),
};

const slice = createSlice({
  name: 'parts',
  initialState,
  reducers: {
    setPartsData: replaceFields<typeof initialState>,
    // Six fields of the answer are copied beside it. One that the answer lacks becomes undefined,
    // replacing the earlier value or the initial empty list, so readers must expect that.
    setPartsMeta: (state, { payload }: PayloadAction<PartsMeta>) => {
      state.partsMeta = payload;
      state.BannerSliders = payload.BannerSliders;
      state.PartCategories = payload.PartCategories;
      state.MainCategories = payload.MainCategories;
      state.Makes = payload.Makes;
      state.UserRemainingCount = payload.UserRemainingCount;
      state.DeliveryFee = payload.DeliveryFee;
    },
  },
});

export const { setPartsData, setPartsMeta } = slice.actions;
export default slice.reducer;
