/*
 * Holds the loaded offers page together with its loading, refresh and scroll-arrow fields; storing
 * a page merges it into the state and ends the loading.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { articlesPage } from './articlesPage';

const initialState = {
  ...articlesPage,
  offersLoading: true,
  isRefreshing: false,
  showArrowUp: false,
  isWebViewLink: null,
  refreshCount: 0,
};
type OffersState = typeof initialState;
type OffersPage = Omit<OffersState, 'showFlatListLoader' | 'offersLoading' | 'isWebViewLink'>;

const slice = createSlice({
  name: 'OffersReducer',
  initialState,
  reducers: {
    // The old state comes first, so `isWebViewLink` survives; both flags come last to win over it.
    setStoreOffers: (state, { payload }: PayloadAction<OffersPage>) => ({
      ...state,
      ...payload,
      showFlatListLoader: false,
      offersLoading: false,
    }),
  },
});

export const { setStoreOffers } = slice.actions;
export default slice.reducer;
