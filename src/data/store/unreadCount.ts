import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Count = number | null | undefined;

const slice = createSlice({
  name: 'unreadCount',
  initialState: {
    /** The bell's badge. */
    isReadLength: null as Count,
  },
  reducers: {
    setUnreadCount: (state, { payload }: PayloadAction<Count>) => {
      state.isReadLength = payload;
    },
  },
});

export const { setUnreadCount } = slice.actions;
export default slice.reducer;
