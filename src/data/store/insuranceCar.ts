import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A car handed to the insurance calculator; names in the display language. */
export type InsuranceCar = {
  insuranceCalculatorLogId?: number | null;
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
  isFromDetailScreen?: boolean;
};

type InsuranceState = {
  carInformationObj: InsuranceCar | null;
  /** The calculator was opened from a car's page. */
  isFromDetailScreen?: boolean;
};
const initialState: InsuranceState = { carInformationObj: null, isFromDetailScreen: false };

const slice = createSlice({
  name: 'insuranceReducer',
  initialState,
  reducers: {
    saveCarInfoObj: (_, { payload }: PayloadAction<InsuranceCar>): InsuranceState => ({
      carInformationObj: payload,
      isFromDetailScreen: payload.isFromDetailScreen,
    }),
    clearCarInfoObj: () => initialState,
  },
});

export const { saveCarInfoObj, clearCarInfoObj } = slice.actions;
export default slice.reducer;
