/*
 * Holds the user's permissions as one list; a new list replaces the old one completely, so a
 * permission that it lacks is gone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { UserPermission } from '@/data/types';

const slice = createSlice({
  name: 'permissions',
  initialState: {
    /** A sign-out leaves them; the next sign-in replaces them. */
    userPermissions: [] as UserPermission[],
  },
  reducers: {
    setPermissions: (state, { payload }: PayloadAction<UserPermission[]>) => {
      state.userPermissions = payload;
    },
  },
});

export const { setPermissions } = slice.actions;
export default slice.reducer;
