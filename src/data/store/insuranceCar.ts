import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A car handed to the insurance calculator; names in the display language. */
export type InsuranceCar = {
  quoteID?: number | null;
  annualFees?: number | null;
  fuelTypeID?: number;
  fuelTypeName?: string;
  carPrice?: string;
  makeName?: string;
  makeID?: number;
  group?: string | null;
  modelName?: string;
  modelID?: number;
  year?: number | string;
  reportVin?: string | null;
  postID?: number;
  /** It comes from the car's page. */
  isFromDetailScreen?: boolean;
};

const slice = createSlice({
  name: 'insuranceCar',
  initialState: { car: null as InsuranceCar | null },
  reducers: {
    setInsuranceCar: (state, { payload }: PayloadAction<InsuranceCar>) => {
      state.car = payload;
    },
    clearInsuranceCar: (state) => {
      state.car = null;
    },
  },
});

export const { setInsuranceCar, clearInsuranceCar } = slice.actions;
export default slice.reducer;
