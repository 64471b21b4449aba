import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppVersion, LoginUser } from '@/data/types';

import { storeLoginData } from './loginStorage';

type LoginState = {
  /** An empty record before any sign-in of this run, null after a sign-out. */
  loginUser: LoginUser | null;
  isLogeIn: boolean;
  accessToken: string | null;
  errorMessage: unknown;
  recordNotFound: unknown;
  isSocialLogIn: boolean;
  isPhoneVerified: boolean;
  appVersion?: AppVersion;
};

const initialState: LoginState = {
  loginUser: {},
  isLogeIn: true,
  accessToken: null,
  errorMessage: null,
  recordNotFound: null,
  isSocialLogIn: false,
  isPhoneVerified: false,
};

/** The password sign-in answers all its fields as texts; roles and owners are compared as numbers. */
function withNumbers(user: LoginUser | null) {
  if (typeof user?.RoleID !== 'string' && typeof user?.UserID !== 'string') return user;
  return { ...user, UserID: Number(user.UserID), RoleID: Number(user.RoleID) };
}

const withUser = (state: LoginState, loginUser: LoginUser | null, isLogeIn: boolean): LoginState => ({
  ...state,
  loginUser: withNumbers(loginUser),
  isLogeIn,
  errorMessage: null,
  recordNotFound: null,
});

const slice = createSlice({
  name: 'loginReducer',
  initialState,
  reducers: {
    /** Every change of the signed-in user goes through here, so that the saved record follows it. */
    loginApiSuccess: (state, { payload }: PayloadAction<LoginUser>) => {
      storeLoginData(payload);
      return withUser(state, payload, true);
    },
    saveLoginData: (state, { payload }: PayloadAction<LoginUser | null>) => withUser(state, payload, true),
    logout: (state) => withUser(state, null, false),
    setAppVersion: (state, { payload }: PayloadAction<AppVersion>) => {
      state.appVersion = payload;
    },
  },
});

export const { loginApiSuccess, saveLoginData, logout, setAppVersion } = slice.actions;
export default slice.reducer;
