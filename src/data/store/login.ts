import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LoginUser } from '@/data/types';

/**
 * The password sign-in returns all its fields as strings: roles and owners are compared as numbers, and "null"
 * is no phone number.
 */
function plainUser(user: LoginUser | null) {
  const { RoleID, UserID, PhoneNumber } = user ?? {};
  const hasNumbers = typeof RoleID !== 'string' && typeof UserID !== 'string';
  const plain = hasNumbers ? user : { ...user, UserID: Number(UserID), RoleID: Number(RoleID) };
  return PhoneNumber === 'null' || PhoneNumber === 'undefined' ? { ...plain, PhoneNumber: null } : plain;
}

const slice = createSlice({
  name: 'login',
  initialState: {
    /** An empty record before any sign-in of this run, null after a sign-out. */
    loginUser: {} as LoginUser | null,
  },
  reducers: {
    setLoginUser: (state, { payload }: PayloadAction<LoginUser | null>) => {
      state.loginUser = plainUser(payload);
    },
    logout: (state) => {
      state.loginUser = null;
    },
  },
});

export const { setLoginUser, logout } = slice.actions;
export default slice.reducer;
