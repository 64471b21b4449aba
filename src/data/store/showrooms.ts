/*
 * Holds the showroom directory: the profiles loaded so far, their total count, the banners, and
 * the flags for loading and refreshing. A first page replaces the list and a next page is appended
 * to it; both end the loading and clear an earlier error through the same set of fields. A failure
 * empties the list and keeps the error.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DirectoryAnswer, DirectoryProfile, PostBanner } from '@/data/types';

import { before } from './helpers';

const initialState = {
  showRoomData: [] as DirectoryProfile[] | undefined,
  totalCount: 0 as number | undefined,
  postBanner: [] as PostBanner[] | undefined,
  isShowRoomLoading: true,
  /** A next page is being loaded. */
  isLoadingData: false,
  isRefreshing: false,
  errorMessage: null as unknown,
  recordNotFound: null as unknown,
  shDeepLinkData: [] as unknown[],
};

/**
 * Assigned first in both success reducers, so an answer of either kind resets the three flags and
 * both messages.
 */
const arrived = {
  isShowRoomLoading: false,
  isLoadingData: false,
  isRefreshing: false,
  errorMessage: null,
  recordNotFound: null,
};

const slice = createSlice({
  name: 'showRoomReducer',
  initialState,
  reducers: {
    showRoomApiSuccess: (state, { payload }: PayloadAction<DirectoryAnswer>) => {
      Object.assign(state, arrived, {
        totalCount: payload.UserCount,
        showRoomData: payload.dealers,
        postBanner: payload.PostBanner,
      });
    },
    // Leaves `postBanner` alone, so the first page's banners stay while more profiles are added.
    showRoomApiApendData: (state, { payload }: PayloadAction<DirectoryAnswer>) => {
      Object.assign(state, arrived, {
        totalCount: payload.UserCount,
        showRoomData: [...(before(state).showRoomData ?? []), ...(payload.dealers ?? [])],
      });
    },
    showRoomApiFailure: (state, { payload }: PayloadAction<unknown>) => {
      Object.assign(state, {
        isShowRoomLoading: false,
        isRefreshing: false,
        showRoomData: [],
        errorMessage: payload,
        recordNotFound: null,
      });
    },
    // Only raises the flag; the next answer or failure lowers it.
    isRefreshing: (state) => {
      state.isRefreshing = true;
    },
    showRoomDataLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isLoadingData = payload;
    },
  },
});

export const {
  showRoomApiSuccess,
  showRoomApiApendData,
  showRoomApiFailure,
  isRefreshing,
  showRoomDataLoading,
} = slice.actions;
export default slice.reducer;
