/*
 * Holds the search results of the Buy and free-zone lists, each as the last response plus the ads
 * gathered from its pages. A first page replaces the ads and a next page extends them, both
 * reserving places for banners at the page's end. The slice also keeps the grid settings and the
 * signal for a new search.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd, SearchAnswer } from '@/data/types';
import { keepUnchanged } from '@/data/utils/keepUnchanged';

import { before, noAnswer, replaceFields } from './helpers';

/**
 * The part of the state that a clear resets; the search signal and the grid settings stay outside
 * it and survive.
 */
const nothingFound = () => ({
  /** The last responses; paging uses their counts. */
  buyData: noAnswer<SearchAnswer>(),
  freeZoneData: noAnswer<SearchAnswer>(),
  /** All loaded pages; an empty record keeps the place of each banner. */
  ads: [] as CarAd[] | undefined,
});

const initialState = {
  ...nothingFound(),
  freeZoneAds: [] as CarAd[] | undefined,
  /** Each change makes the Buy and free-zone lists search again. */
  buyDataNavigation: false,
  freeZoneGridView: false,
  BuyGridView: false,
};
type GridViews = Pick<typeof initialState, 'BuyGridView' | 'freeZoneGridView'>;

const bannerPlaces = ({ PostBanner }: SearchAnswer) => (PostBanner ?? []).map(() => ({}) as CarAd);

/**
 * An answer without ads gets no banner places either: its empty or absent list is stored as it is.
 */
const firstPage = (loaded: CarAd[] | undefined, answer: SearchAnswer) =>
  answer.ads?.length ? [...keepUnchanged(loaded, answer.ads), ...bannerPlaces(answer)] : answer.ads;

/** A next page without ads is a malformed response: it throws and changes nothing. */
function withNextPage(loaded: CarAd[] = [], answer: SearchAnswer) {
  if (!Array.isArray(answer.ads)) throw new Error('The page has no ads');
  // With 20 ads loaded, a page of 20 ads and 2 banners makes 42 entries, the last two being empty
  // records.
  return [...loaded, ...answer.ads, ...bannerPlaces(answer)];
}

const slice = createSlice({
  name: 'carResults',
  initialState,
  reducers: {
    setBuyResults: (state, { payload }: PayloadAction<SearchAnswer>) => {
      state.ads = firstPage(before(state).ads, payload);
      state.buyData = payload;
    },
    appendBuyResults: (state, { payload }: PayloadAction<SearchAnswer>) => {
      // Runs before `buyData` is set. If it throws, Immer discards the draft, so ads and counts
      // still belong to the same page.
      state.ads = withNextPage(before(state).ads, payload);
      state.buyData = payload;
    },
    setFreeZoneResults: (state, { payload }: PayloadAction<SearchAnswer>) => {
      state.freeZoneAds = firstPage(before(state).freeZoneAds, payload);
      state.freeZoneData = payload;
    },
    appendFreeZoneResults: (state, { payload }: PayloadAction<SearchAnswer>) => {
      state.freeZoneAds = withNextPage(before(state).freeZoneAds, payload);
      state.freeZoneData = payload;
    },
    clearCarResults: (state) => {
      Object.assign(state, nothingFound());
    },
    updateAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.ads = payload;
    },
    updateFreeZoneAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.freeZoneAds = payload;
    },
    requestNewSearch: (state) => {
      // Only the change counts, not the value, so it is flipped; setting it to true would signal
      // just once.
      state.buyDataNavigation = !state.buyDataNavigation;
    },
    setGridViews: replaceFields<GridViews>,
  },
});

export const {
  setBuyResults,
  appendBuyResults,
  setFreeZoneResults,
  appendFreeZoneResults,
  clearCarResults,
  updateAds,
  updateFreeZoneAds,
  requestNewSearch,
  setGridViews,
} = slice.actions;
export default slice.reducer;
