import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { FieldChange } from './helpers';

const initialState = {
  /** The bell's badge. */
  isReadLength: null as number | null | undefined,
  notificationsData: [],
  notificationCount: null,
  isLoading: false,
  isRefreshing: false,
};

const slice = createSlice({
  name: 'ListNotificationReducer',
  initialState,
  reducers: {
    setNotificationState: (
      state,
      { payload }: PayloadAction<FieldChange<typeof initialState, 'category', 'values'>>,
    ) => {
      Object.assign(state, { [payload.category]: payload.values });
    },
  },
});

export const { setNotificationState } = slice.actions;
export default slice.reducer;
