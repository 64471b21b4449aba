/*
 * Holds the profile of the dealership page that is open. Another dealership replaces it whole,
 * while its ads can also be exchanged alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd, PublicProfile } from '@/data/types';

const slice = createSlice({
  name: 'dealershipPage',
  initialState: {
    /** The open dealership page with its ads in `UserAds`. */
    data: {} as Partial<PublicProfile>,
  },
  reducers: {
    setDealershipPage: (state, { payload }: PayloadAction<PublicProfile>) => {
      state.data = payload;
    },
    // Copies the other profile fields, so that they stay as they are. An undefined payload leaves
    // the page without a list of ads.
    updateDealershipAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.data = { ...state.data, UserAds: payload };
    },
  },
});

export const { setDealershipPage, updateDealershipAds } = slice.actions;
export default slice.reducer;
