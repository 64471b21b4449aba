import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd } from '@/data/types';

type RouteTarget = {
  /** Where to go on after a sign-in. */
  currentScreenID: number | null;
  /** A route's name, or the marker "DrawerMenu" or "Appointment". */
  currentScreenName: string | null;
  routeParams: object | null;
};

type NavState = RouteTarget & {
  currentSellTab: unknown;
  currentSellPackage: unknown;
  /** Car pages opened one from another, oldest first. */
  currentAdsArray: CarAd[];
};

const initialState: NavState = {
  currentScreenID: null,
  currentScreenName: null,
  routeParams: null,
  currentSellTab: null,
  currentSellPackage: null,
  currentAdsArray: [],
};

const slice = createSlice({
  name: 'NavReducer',
  initialState,
  reducers: {
    /** Without `routeParams` the remembered ones stay; null empties them. */
    setCurrentScreen: (
      state,
      {
        payload,
      }: PayloadAction<
        Pick<RouteTarget, 'currentScreenID' | 'currentScreenName'> & Partial<Pick<RouteTarget, 'routeParams'>>
      >,
    ) => {
      state.currentScreenID = payload.currentScreenID;
      state.currentScreenName = payload.currentScreenName;
      if (payload.routeParams !== undefined) state.routeParams = payload.routeParams;
    },
    updateSellScreenData: (
      state,
      { payload }: PayloadAction<{ selectedTab: unknown; selectedPackage: unknown }>,
    ) => {
      state.currentSellTab = payload.selectedTab;
      state.currentSellPackage = payload.selectedPackage;
    },
    setCurrentAdsArray: (state, { payload }: PayloadAction<CarAd[]>) => {
      state.currentAdsArray = payload;
    },
  },
});

export const { setCurrentScreen, updateSellScreenData, setCurrentAdsArray } = slice.actions;
export default slice.reducer;
