/*
 * Holds the entries of the simple finance form as one draft. Each update replaces the draft, and
 * null discards it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd } from '@/data/types';

/** The simple finance form, kept while the user signs in. */
type SimpleFinanceDraft = {
  firstName?: string;
  /** Dialling code and number. */
  phone?: string;
  cashSelected?: boolean;
  /**
   * May be text or a number, so convert it before calculating.
   */
  monthlyIncome?: number | string | null;
  notes?: string;
  savedPriceData?: Partial<CarAd> | null;
  savedAdUserProfileObj?: Record<string, any> | null;
  city?: any;
  isFromLogin?: boolean;
  postID?: number;
  bankID?: number | null;
};

const initialState = {
  simplefinanceInformation: null as SimpleFinanceDraft | null,
  customerInformation: null,
  WorkInformation: null,
  carInformation: null,
};

const slice = createSlice({
  name: 'financingReducer',
  initialState,
  reducers: {
    // Nothing is merged: after `{ firstName, notes }`, a payload with just `notes` loses the first
    // name. Pass the whole draft, or null to drop it.
    updateFinanceData: (state, { payload }: PayloadAction<SimpleFinanceDraft | null>) => {
      state.simplefinanceInformation = payload;
    },
  },
});

export const { updateFinanceData } = slice.actions;
export default slice.reducer;
