/*
 * Holds the display language as one flag, which starts as Arabic.
 */
import { createSlice } from '@reduxjs/toolkit';

const slice = createSlice({
  name: 'localization',
  initialState: { isArabic: true },
  reducers: {
    // Returns a new state, so a field added to this slice must be repeated here.
    english: () => ({ isArabic: false }),
    arabic: () => ({ isArabic: true }),
  },
});

export const { english, arabic } = slice.actions;
export default slice.reducer;
