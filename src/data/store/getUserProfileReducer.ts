/*
 * Keeps the user's own profile with its loading state. Each action builds the whole state anew
 * through `loaded`, so no profile or error of an earlier user or request lingers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PrivateProfile } from '@/data/types';

type ProfileState = {
  userProfile: PrivateProfile;
  isLoading: boolean;
  errorMessage: unknown;
  recordNotFound: unknown;
};

/**
 * Loading is true from the start, until the first action reports a result.
 */
const initialState: ProfileState = {
  userProfile: {},
  isLoading: true,
  errorMessage: null,
  recordNotFound: null,
};

const loaded = (userProfile: PrivateProfile, errorMessage: unknown = null): ProfileState => ({
  userProfile,
  isLoading: false,
  errorMessage,
  recordNotFound: null,
});

const slice = createSlice({
  name: 'getUserProfileReducer',
  initialState,
  reducers: {
    getUserProfileData: (_, { payload }: PayloadAction<PrivateProfile>) => loaded(payload),
    getUserProfileFailure: (_, { payload }: PayloadAction<unknown>) => loaded({}, payload),
    // Differs from the initial state in `isLoading`: after signing out there is no profile to wait
    // for.
    logOutUserProfile: () => loaded({}),
  },
});

export const { getUserProfileData, getUserProfileFailure, logOutUserProfile } = slice.actions;
export default slice.reducer;
