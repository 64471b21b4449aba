/*
 * Keeps the home page's answers, the car finder's lists and the state of the start-up requests.
 * Data comes in by two routes: the slice's own actions, and the 'home' and 'home/first' request
 * actions, which `extraReducers` recognises by their type. Both routes write `homeData` and
 * `HomeFirstData`. The request actions also move `fetchStatus`, but they leave the finder's lists
 * alone, which `setHomeData` fills.
 */
import { createAction, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import { FilterState } from '@/data/filters/FilterState';
import type { BudgetStep, FilterOption, ModelTree } from '@/data/filters/types';
import type { CarAd, HomeFirstAnswer, HomePageAnswer, SliderItem } from '@/data/types';

import { noAnswer, type FieldChange } from './helpers';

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
  /**
   * One value for both start-up requests, so the latest report decides: if both are pending and
   * one ends, it reads 'fulfilled'. It says that a request has ended, not that it brought an
   * answer.
   */
  fetchStatus: 'idle' | 'pending' | 'fulfilled';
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
  Makes: [],
  ObjectTypes: [],
  BudgetRange: [],
  carFinderTotalCount: 0,
  brandPickerArray: noAnswer(),
};

// The reports of `FetchHomePageData` and `FetchHomeFirstData`.
const homeStarted = isAnyOf(createAction('home/pending'), createAction('home/first/pending'));
/**
 * The type strings are the whole link to the requests. They must equal the dispatched types
 * exactly, or these cases silently stop running. An undefined payload stands for a failed request.
 */
const homePageEnded = createAction<HomePageAnswer | undefined>('home/fulfilled');
const homeFirstEnded = createAction<HomeFirstAnswer | undefined>('home/first/fulfilled');

const slice = createSlice({
  name: 'homeReducer',
  initialState,
  reducers: {
    // `adMetaData` is copied out of the answer, so the two must be set together to stay in step.
    homeApiSuccess: (state, { payload }: PayloadAction<HomePageAnswer>) => {
      state.homeData = payload;
      state.adMetaData = payload?.adMetaData;
      state.isLoading = false;
    },
    // Puts the empty placeholder back, so the page shown before is dropped.
    homeApiFailure: (state, { payload }: PayloadAction<unknown>) => {
      state.isLoading = false;
      state.errorMessage = payload;
      state.homeData = noAnswer();
      state.recordNotFound = null;
    },
    // Needs an answer, since the payload's fields are read directly; `homeFirstEnded` accepts a
    // missing one. The flag is flipped rather than set, so that each call is a change whatever its
    // value was.
    setHomeData: (state, { payload }: PayloadAction<HomeFirstAnswer>) => {
      // The car finder is drawn from the filters: this makes it follow the new lists.
      FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
      state.HomeFirstData = payload;
      state.Makes = payload.makes;
      state.ObjectTypes = payload.objectTypes;
      state.BudgetRange = payload.BudgetRange;
      state.carFinderTotalCount = payload.TotalAdCount;
      state.sliderImages = payload.SlidersData;
    },
    // `name` picks the field: `{ name: 'Makes', value: list }` replaces `Makes`. A field that
    // holds an object, such as `brandPickerArray`, is replaced whole, so pass its unchanged parts
    // too.
    updateHomeData: (state, { payload }: PayloadAction<FieldChange<HomeState>>) => {
      Object.assign(state, { [payload.name]: payload.value });
    },
    // Replaces the ads and copies the rest of the page. If `homeData` is absent after a failure,
    // the result holds just the ads.
    updateFavouriteHomeData: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.homeData = { ...state.homeData, ads: payload };
    },
    setApiRoute: (state, { payload }: PayloadAction<unknown>) => {
      state.isFromSplash = payload;
    },
  },
  // Redux Toolkit requires the cases for single types before the matchers, so `homeStarted`, which
  // covers two types, comes last.
  extraReducers: (builder) =>
    builder
      .addCase(homePageEnded, (state, { payload }) => {
        state.fetchStatus = 'fulfilled';
        // After a failed request this is undefined, which replaces the former page. Readers must
        // therefore expect `homeData` to be absent.
        state.homeData = payload;
        state.adMetaData = payload?.adMetaData;
        state.isLoading = false;
      })
      .addCase(homeFirstEnded, (state, { payload }) => {
        // Stores the answer and its sliders; the optional access lets a failed request through
        // with both undefined.
        state.fetchStatus = 'fulfilled';
        state.HomeFirstData = payload;
        state.sliderImages = payload?.SlidersData;
        state.isLoading = false;
      })
      .addMatcher(homeStarted, (state) => {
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
