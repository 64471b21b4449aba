/*
 * Keeps the dealership directory as its pages arrive. The first page's answer replaces the list,
 * the count and the banners, and further pages are appended to the list. `dealerShipRefreshing`
 * and `dealerDataLoading` raise a flag when a request begins, and a successful answer lowers both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DirectoryAnswer, DirectoryProfile, PostBanner } from '@/data/types';

import { before, noAnswer } from './helpers';

const initialState = {
  /** The first page's answer. */
  dealersData: noAnswer<DirectoryAnswer>(),
  dealersArray: [] as DirectoryProfile[] | undefined,
  dealersCount: 0 as number | undefined,
  postBanner: [] as PostBanner[] | undefined,
  isLoading: true,
  isShowRoomLoading: true,
  /** A next page is being loaded. */
  dealerShipDataoading: false,
  isRefreshing: false,
  errorMessage: null as unknown,
  recordNotFound: null as unknown,
  updateMakesArray: 0,
};

/**
 * Shared by the first page and the further ones. It also clears the error, so a success after a
 * failure removes the old message.
 */
const arrived = {
  isLoading: false,
  dealerShipDataoading: false,
  isRefreshing: false,
  errorMessage: null,
  recordNotFound: null,
};

const slice = createSlice({
  name: 'dealerShipReducer',
  initialState,
  reducers: {
    dealersApiSuccess: (state, { payload }: PayloadAction<DirectoryAnswer>) => {
      Object.assign(state, arrived, {
        dealersData: payload,
        dealersArray: payload.dealers,
        dealersCount: payload.UserCount,
        postBanner: payload.PostBanner,
      });
    },
    // `before` reads the list without proxies, which keeps copying a long list cheap. A missing
    // list counts as empty: 20 dealers and an answer without `dealers` stay 20. Dealers that come
    // twice are kept twice, and `dealersData` and `dealersCount` remain those of the first page.
    dealersApiDataAppend: (state, { payload }: PayloadAction<DirectoryAnswer>) => {
      Object.assign(state, arrived, {
        dealersArray: [...(before(state).dealersArray ?? []), ...(payload.dealers ?? [])],
      });
    },
    // Drops the pages loaded so far as well. The payload is kept as it comes, so `errorMessage`
    // may have any type.
    dealersApiFailure: (state, { payload }: PayloadAction<unknown>) => {
      Object.assign(state, {
        isLoading: false,
        isRefreshing: false,
        dealersArray: [],
        dealersData: noAnswer(),
        errorMessage: payload,
        recordNotFound: null,
      });
    },
    dealerShipRefreshing: (state) => {
      state.isRefreshing = true;
    },
    dealerDataLoading: (state) => {
      state.dealerShipDataoading = true;
    },
  },
});

export const {
  dealersApiSuccess,
  dealersApiDataAppend,
  dealersApiFailure,
  dealerShipRefreshing,
  dealerDataLoading,
} = slice.actions;
export default slice.reducer;
