/*
 * Keeps the state of the offers list, including its refresh and scroll-arrow flags. One action
 * writes a whole page state at once and ends both kinds of loading, so a caller passes complete
 * values and not just what changed.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Article, ArticleTag, SliderItem } from '@/data/types';

const initialState = {
  SlidersData: [] as SliderItem[],
  TotalCount: 0,
  articleTags: [] as ArticleTag[],
  /** The offers of all loaded pages. */
  articles: [] as Article[],
  pageNumber: 1,
  showFlatListLoader: false,
  offersLoading: true,
  pillID: undefined as number | string | undefined,
  pillSEOTag: null as string | null | undefined,
  isRefreshing: false,
  showArrowUp: false,
  isWebViewLink: null,
  refreshCount: 0,
};
export type OffersState = typeof initialState;
/**
 * Leaves out the two loading flags, which the reducer sets itself, and `isWebViewLink`, which it
 * doesn't touch.
 */
type OffersPage = Omit<OffersState, 'showFlatListLoader' | 'offersLoading' | 'isWebViewLink'>;

const slice = createSlice({
  name: 'OffersReducer',
  initialState,
  reducers: {
    setStoreOffers: (state, { payload }: PayloadAction<OffersPage>) => {
      state.SlidersData = payload.SlidersData;
      state.TotalCount = payload.TotalCount;
      state.articleTags = payload.articleTags;
      // Replaces the list, so the payload must hold the articles of the earlier pages as well.
      state.articles = payload.articles;
      state.pageNumber = payload.pageNumber;
      state.pillID = payload.pillID;
      state.pillSEOTag = payload.pillSEOTag;
      state.isRefreshing = payload.isRefreshing;
      state.refreshCount = payload.refreshCount;
      state.showArrowUp = payload.showArrowUp;
      state.showFlatListLoader = false;
      state.offersLoading = false;
    },
  },
});

export const { setStoreOffers } = slice.actions;
export default slice.reducer;
