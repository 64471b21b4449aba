/*
 * Keeps the home page's data, the car finder's lists and the brand picker. Two start-up requests
 * run independently: `homeRequested` marks one as pending, then `homePageEnded` or
 * `homeFirstEnded` settles it through `end` and stores the answer if there is one. `setHomePage`,
 * `homeRefreshFailed` and `setHomeFirst` store results without touching `coming`. Both ways of
 * taking the first answer go through `takeFirst`, so the finder's lists are treated alike.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { keepChecks } from '@/data/filters/lists';
import type { BudgetStep, FilterOption, ModelTree } from '@/data/filters/types';
import type { CarAd, HomeFirstAnswer, HomePageAnswer } from '@/data/types';

import { before, noAnswer, replaceFields } from './helpers';

type StartRequest = 'home' | 'home/first';

/** What the car finder and the brand picker change. */
type FinderState = {
  /** With the finder's check marks, as `ObjectTypes`. */
  Makes?: FilterOption[];
  ObjectTypes?: FilterOption[];
  carFinderTotalCount?: number;
  brandPickerArray: Partial<ModelTree> & { makes?: FilterOption[] };
};

/** Lists and records are absent after a failed request: read them like empty ones. */
type HomeState = FinderState & {
  homeData?: HomePageAnswer;
  HomeFirstData?: HomeFirstAnswer;
  BudgetRange?: BudgetStep[];
  isLoading: boolean;
  errorMessage: unknown;
  /** The start-up requests that are still pending. */
  coming: { [Request in StartRequest]: boolean };
};

/**
 * Both requests count as pending before they are sent, so the page isn't taken for loaded too
 * early.
 */
const initialState: HomeState = {
  homeData: noAnswer(),
  HomeFirstData: {},
  Makes: [],
  ObjectTypes: [],
  BudgetRange: [],
  carFinderTotalCount: 0,
  brandPickerArray: noAnswer(),
  isLoading: true,
  errorMessage: null,
  coming: { home: true, 'home/first': true },
};

/** Ends a start-up request; on failure the page keeps its cached data. */
function end(state: HomeState, request: StartRequest, answer: object | undefined) {
  // Lowers just this request's flag. `isLoading` already falls with the first of the two to end,
  // so ask `coming` whether the other is still out.
  state.coming = { ...state.coming, [request]: false };
  state.isLoading = false;
  // A missing answer means failure, and the error is the request's name. Example: 'home' fails, so
  // the error is 'home'; 'home/first' succeeds and leaves it; a repeated 'home' succeeds and
  // clears it.
  if (!answer) state.errorMessage = request;
  // The other request's error stays until that one succeeds.
  else if (state.errorMessage !== (request === 'home' ? 'home/first' : 'home')) state.errorMessage = null;
}

/**
 * Must get the reducer's own draft, because `before` works on Immer drafts and not on plain
 * objects.
 */
function takeFirst(state: HomeState, answer: HomeFirstAnswer) {
  state.HomeFirstData = answer;
  // The former list goes in with the new one, for its check marks; makes are paired by `MakeID`.
  // Assigning `answer.makes` directly would lose what the user has ticked.
  state.Makes = keepChecks(answer.makes, before(state).Makes, 'MakeID');
  state.ObjectTypes = keepChecks(answer.objectTypes, before(state).ObjectTypes, 'ObjectTypeID');
  state.BudgetRange = answer.BudgetRange;
  state.carFinderTotalCount = answer.TotalAdCount;
}

const slice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    setHomePage: (state, { payload }: PayloadAction<HomePageAnswer>) => {
      state.homeData = payload;
      state.isLoading = false;
    },
    // Empties the page's data, whereas `homePageEnded` without an answer keeps it.
    homeRefreshFailed: (state, { payload }: PayloadAction<unknown>) => {
      state.isLoading = false;
      state.errorMessage = payload;
      state.homeData = noAnswer();
    },
    setHomeFirst: (state, { payload }: PayloadAction<HomeFirstAnswer>) => takeFirst(state, payload),
    updateFinder: replaceFields<FinderState>,
    // `homeData` may be undefined or the empty placeholder. Spreading either gives an empty
    // object, so the ads can be set before a page has arrived.
    updateHomeAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.homeData = { ...state.homeData, ads: payload };
    },
    // Raises one flag and keeps the other: with both false, 'home' gives `home: true` and leaves
    // 'home/first' false.
    homeRequested: (state, { payload }: PayloadAction<StartRequest>) => {
      state.coming = { ...state.coming, [payload]: true };
      state.isLoading = true;
    },
    // `end` runs even without an answer, so that the flags fall after a failure too.
    homePageEnded: (state, { payload }: PayloadAction<HomePageAnswer | undefined>) => {
      end(state, 'home', payload);
      if (payload) state.homeData = payload;
    },
    homeFirstEnded: (state, { payload }: PayloadAction<HomeFirstAnswer | undefined>) => {
      end(state, 'home/first', payload);
      if (payload) takeFirst(state, payload);
    },
  },
});

export const {
  setHomePage,
  homeRefreshFailed,
  setHomeFirst,
  updateFinder,
  updateHomeAds,
  homeRequested,
  homePageEnded,
  homeFirstEnded,
} = slice.actions;
export default slice.reducer;
