/*
 * Keeps the state of the news list in one slice, with a single action that replaces the loaded
 * content, the page number and the chosen tag together. The loading flag is true until that action
 * first runs.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Article, ArticleTag, SliderItem } from '@/data/types';

const initialState = {
  SlidersData: [] as SliderItem[],
  TotalCount: 0,
  articleTags: [] as ArticleTag[],
  /** The articles of all loaded pages. */
  articles: [] as Article[],
  pageNumber: 1,
  showFlatListLoader: false,
  newsLoading: true,
  pillID: undefined as number | string | undefined,
  pillSEOTag: null as string | null | undefined,
};
export type NewsState = typeof initialState;

const slice = createSlice({
  name: 'NewsReducer',
  initialState,
  reducers: {
    // Nothing is merged: after a further page, `articles` must carry the earlier ones too. The
    // payload type leaves out `newsLoading`, since any stored result ends the loading.
    setStoreNews: (state, { payload }: PayloadAction<Omit<NewsState, 'newsLoading'>>) => {
      state.SlidersData = payload.SlidersData;
      state.TotalCount = payload.TotalCount;
      state.articleTags = payload.articleTags;
      state.articles = payload.articles;
      state.pageNumber = payload.pageNumber;
      state.showFlatListLoader = payload.showFlatListLoader;
      state.pillID = payload.pillID;
      state.pillSEOTag = payload.pillSEOTag;
      state.newsLoading = false;
    },
  },
});

export const { setStoreNews } = slice.actions;
export default slice.reducer;
