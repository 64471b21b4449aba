import { createAction, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import { FilterState } from '@/data/filters/filterState';
import { keepChecks } from '@/data/filters/lists';
import type { BudgetStep, FilterOption, ModelTree } from '@/data/filters/types';
import type { CarAd, HomeFirstAnswer, HomePageAnswer, SliderItem } from '@/data/types';

import { before, noAnswer, type FieldChange } from './helpers';

type StartRequest = 'home' | 'home/first';

/** Lists and records are absent after a failed request: read them like empty ones. */
type HomeState = {
  homeData?: HomePageAnswer;
  adMetaData?: unknown;
  isLoading: boolean;
  errorMessage: unknown;
  recordNotFound: unknown;
  isFromSplash: unknown;
  sliderImages?: SliderItem[];
  gridAdImages: unknown;
  HomeFirstData?: HomeFirstAnswer;
  fetchStatus: 'idle' | 'pending' | 'fulfilled';
  /** The requests at start that are still on their way. */
  coming: { [Request in StartRequest]: boolean };
  // The car finder's lists, with its check marks.
  Makes?: FilterOption[];
  ObjectTypes?: FilterOption[];
  BudgetRange?: BudgetStep[];
  carFinderTotalCount?: number;
  brandPickerArray: Partial<ModelTree> & { makes?: FilterOption[] };
};

const initialState: HomeState = {
  homeData: noAnswer(),
  adMetaData: [],
  isLoading: true,
  errorMessage: null,
  recordNotFound: null,
  isFromSplash: null,
  sliderImages: [],
  gridAdImages: null,
  HomeFirstData: {},
  fetchStatus: 'idle',
  coming: { home: true, 'home/first': true },
  Makes: [],
  ObjectTypes: [],
  BudgetRange: [],
  carFinderTotalCount: 0,
  brandPickerArray: noAnswer(),
};

// The reports of `FetchHomePageData` and `FetchHomeFirstData`.
const homeStarted = isAnyOf(createAction('home/pending'), createAction('home/first/pending'));
const homePageEnded = createAction<HomePageAnswer | undefined>('home/fulfilled');
const homeFirstEnded = createAction<HomeFirstAnswer | undefined>('home/first/fulfilled');

/** The end of a request at start; without an answer the page keeps what the device has stored. */
function end(state: HomeState, request: StartRequest, answer: object | undefined) {
  state.coming = { ...state.coming, [request]: false };
  state.fetchStatus = 'fulfilled';
  state.isLoading = false;
  if (!answer) state.errorMessage = request;
  // The other request's failure stands until that one succeeds.
  else if (state.errorMessage !== (request === 'home' ? 'home/first' : 'home')) state.errorMessage = null;
}

const slice = createSlice({
  name: 'homeReducer',
  initialState,
  reducers: {
    homeApiSuccess: (state, { payload }: PayloadAction<HomePageAnswer>) => {
      state.homeData = payload;
      state.adMetaData = payload?.adMetaData;
      state.isLoading = false;
    },
    homeApiFailure: (state, { payload }: PayloadAction<unknown>) => {
      state.isLoading = false;
      state.errorMessage = payload;
      state.homeData = noAnswer();
      state.recordNotFound = null;
    },
    setHomeData: (state, { payload }: PayloadAction<HomeFirstAnswer>) => {
      // The car finder is drawn from the filters: this makes it follow the new lists.
      FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
      state.HomeFirstData = payload;
      state.Makes = keepChecks(payload.makes, before(state).Makes, 'MakeID');
      state.ObjectTypes = keepChecks(payload.objectTypes, before(state).ObjectTypes, 'ObjectTypeID');
      state.BudgetRange = payload.BudgetRange;
      state.carFinderTotalCount = payload.TotalAdCount;
      state.sliderImages = payload.SlidersData;
    },
    updateHomeData: (state, { payload }: PayloadAction<FieldChange<HomeState>>) => {
      Object.assign(state, { [payload.name]: payload.value });
    },
    updateFavouriteHomeData: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.homeData = { ...state.homeData, ads: payload };
    },
    setApiRoute: (state, { payload }: PayloadAction<unknown>) => {
      state.isFromSplash = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(homePageEnded, (state, { payload }) => {
        end(state, 'home', payload);
        if (!payload) return;
        state.homeData = payload;
        state.adMetaData = payload.adMetaData;
      })
      .addCase(homeFirstEnded, (state, { payload }) => {
        end(state, 'home/first', payload);
        if (!payload) return;
        state.HomeFirstData = payload;
        state.sliderImages = payload.SlidersData;
      })
      .addMatcher(homeStarted, (state, { type }) => {
        state.coming = { ...state.coming, [type.replace('/pending', '')]: true };
        state.fetchStatus = 'pending';
        state.isLoading = true;
      }),
});

export const {
  homeApiSuccess,
  homeApiFailure,
  setHomeData,
  updateHomeData,
  updateFavouriteHomeData,
  setApiRoute,
} = slice.actions;
export default slice.reducer;
