import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { UserPermission } from '@/data/types';

type PermissionsState = {
  /** A sign-out leaves them; the next sign-in replaces them. */
  userPermissions: UserPermission[];
  isLoading: boolean;
  errorMessage: unknown;
  recordNotFound: unknown;
};

const initialState: PermissionsState = {
  userPermissions: [],
  isLoading: true,
  errorMessage: null,
  recordNotFound: null,
};

const slice = createSlice({
  name: 'getUserPermissionsReducer',
  initialState,
  reducers: {
    getUserPermissionsData: (_, { payload }: PayloadAction<UserPermission[]>) => ({
      userPermissions: payload,
      isLoading: false,
      errorMessage: null,
      recordNotFound: null,
    }),
  },
});

export const { getUserPermissionsData } = slice.actions;
export default slice.reducer;
