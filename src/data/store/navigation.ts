import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd } from '@/data/types';

type RouteTarget = {
  /** Where to go on after a sign-in. */
  currentScreenID: number | null;
  /** A route's name, or the marker "DrawerMenu" or "Here". */
  currentScreenName: string | null;
  routeParams: object | null;
};

const nowhere: RouteTarget = { currentScreenID: null, currentScreenName: null, routeParams: null };

const slice = createSlice({
  name: 'navigation',
  initialState: {
    ...nowhere,
    /** The package that the Sell tab shows again after a sign-in. */
    currentSellPackage: null as number | null,
    /** Car pages opened one from another, oldest first. */
    adChain: [] as CarAd[],
  },
  reducers: {
    /** Without `routeParams` the remembered ones stay; null empties them. */
    setCurrentScreen: (
      state,
      { payload }: PayloadAction<Omit<RouteTarget, 'routeParams'> & Partial<RouteTarget>>,
    ) => {
      state.currentScreenID = payload.currentScreenID;
      state.currentScreenName = payload.currentScreenName;
      if (payload.routeParams !== undefined) state.routeParams = payload.routeParams;
    },
    setSellPackage: (state, { payload }: PayloadAction<number | null>) => {
      state.currentSellPackage = payload;
    },
    setAdChain: (state, { payload }: PayloadAction<CarAd[]>) => {
      state.adChain = payload;
    },
  },
});

export const { setCurrentScreen, setSellPackage, setAdChain } = slice.actions;
export default slice.reducer;
