import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LoginUser } from '@/data/types';

/** The password sign-in returns all its fields as strings; roles and owners are compared as numbers. */
function withNumbers(user: LoginUser | null) {
  if (typeof user?.RoleID !== 'string' && typeof user?.UserID !== 'string') return user;
  return { ...user, UserID: Number(user.UserID), RoleID: Number(user.RoleID) };
}

const slice = createSlice({
  name: 'login',
  initialState: {
    /** An empty record before any sign-in of this run, null after a sign-out. */
    loginUser: {} as LoginUser | null,
  },
  reducers: {
    setLoginUser: (state, { payload }: PayloadAction<LoginUser | null>) => {
      state.loginUser = withNumbers(payload);
    },
    logout: (state) => {
      state.loginUser = null;
    },
  },
});

export const { setLoginUser, logout } = slice.actions;
export default slice.reducer;
