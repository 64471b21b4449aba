import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { UserPermission } from '@/data/types';

const slice = createSlice({
  name: 'permissions',
  initialState: {
    /** A sign-out leaves them; the next sign-in replaces them. */
    userPermissions: [] as UserPermission[],
  },
  reducers: {
    getUserPermissionsData: (state, { payload }: PayloadAction<UserPermission[]>) => {
      state.userPermissions = payload;
    },
  },
});

export const { getUserPermissionsData } = slice.actions;
export default slice.reducer;
