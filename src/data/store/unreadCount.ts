/*
 * Holds one unread count, which `setUnreadCount` replaces as a whole; nothing here adds to it or
 * checks its range.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * Null until a count is first set.
 */
type Count = number | null | undefined;

const slice = createSlice({
  name: 'unreadCount',
  initialState: {
    /** The bell's badge. */
    count: null as Count,
  },
  reducers: {
    setUnreadCount: (state, { payload }: PayloadAction<Count>) => {
      state.count = payload;
    },
  },
});

export const { setUnreadCount } = slice.actions;
export default slice.reducer;
