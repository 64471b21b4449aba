import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd, PublicProfile } from '@/data/types';

import { before, noAnswer } from './helpers';

const initialState = {
  /** The first page's answer. */
  publicProfile: noAnswer<PublicProfile>(),
  /** The ads of all loaded pages. */
  UserAds: [] as CarAd[] | undefined,
  AdsCount: 0 as number | undefined,
  isLoading: true,
  isRefreshing: false,
  isDataLoading: false,
  location: [] as unknown[],
  defaultLocation: [] as unknown[],
  addMetaData: [] as unknown[],
  defaultAddMetaData: [] as unknown[],
  data: undefined as unknown[] | undefined,
};

const slice = createSlice({
  name: 'showRoomPublicPReducer',
  initialState,
  reducers: {
    showRoomPublicProfileApi: (state, { payload }: PayloadAction<PublicProfile>) => {
      state.isRefreshing = false;
      state.AdsCount = payload.AdsCount;
      state.UserAds = payload.UserAds;
      state.publicProfile = payload;
      state.isDataLoading = false;
    },
    publicProfileDataAppend: (state, { payload }: PayloadAction<PublicProfile>) => {
      state.UserAds = [...(before(state).UserAds ?? []), ...(payload.UserAds ?? [])];
      state.isDataLoading = false;
      state.isRefreshing = false;
    },
    showRoomPProfileApiRecordNotFound: (state) => {
      state.isLoading = false;
      state.isRefreshing = false;
      state.UserAds = [];
      state.AdsCount = 0;
      state.data = [];
    },
    shPublicProfileRefreshing: (state, { payload }: PayloadAction<boolean>) => {
      state.isRefreshing = payload;
    },
    updateShowroomAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.UserAds = payload;
    },
  },
});

export const {
  showRoomPublicProfileApi,
  publicProfileDataAppend,
  showRoomPProfileApiRecordNotFound,
  shPublicProfileRefreshing,
  updateShowroomAds,
} = slice.actions;
export default slice.reducer;
