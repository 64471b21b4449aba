/*
 * Holds one slider item as the description of the pro package; it is an empty record until
 * `setProDescription` replaces it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SliderItem } from '@/data/types';

const slice = createSlice({
  name: 'proPackage',
  initialState: { description: {} as SliderItem },
  reducers: {
    setProDescription: (state, { payload }: PayloadAction<SliderItem>) => {
      state.description = payload;
    },
  },
});

export const { setProDescription } = slice.actions;
export default slice.reducer;
