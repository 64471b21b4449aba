/*
 * Holds one showroom's public page: the first answer replaces everything, and further pages just
 * add their ads.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd, PublicProfile } from '@/data/types';

import { before, noAnswer } from './helpers';

const slice = createSlice({
  name: 'showroomPage',
  initialState: {
    /** The first page's answer. */
    publicProfile: noAnswer<PublicProfile>(),
    /** The ads of all loaded pages. */
    UserAds: [] as CarAd[] | undefined,
    AdsCount: 0 as number | undefined,
  },
  reducers: {
    setShowroomPage: (_, { payload }: PayloadAction<PublicProfile>) => ({
      publicProfile: payload,
      UserAds: payload.UserAds,
      AdsCount: payload.AdsCount,
    }),
    // The profile and `AdsCount` stay those of the first page. A missing list counts as empty on
    // either side, so a page without ads changes nothing visible.
    appendShowroomAds: (state, { payload }: PayloadAction<PublicProfile>) => {
      state.UserAds = [...(before(state).UserAds ?? []), ...(payload.UserAds ?? [])];
    },
    updateShowroomAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.UserAds = payload;
    },
  },
});

export const { setShowroomPage, appendShowroomAds, updateShowroomAds } = slice.actions;
export default slice.reducer;
