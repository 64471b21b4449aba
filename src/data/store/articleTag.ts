import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Links and banners know only its id. */
type ArticlePill = { pillID?: number | string; pillSEOTag?: string | null };

const slice = createSlice({
  name: 'articleTag',
  initialState: {
    /** The tag that the car news are narrowed to. */
    articleObj: null as ArticlePill | null,
  },
  reducers: {
    setArticleTag: (state, { payload }: PayloadAction<ArticlePill>) => {
      state.articleObj = payload;
    },
    clearArticleTag: (state) => {
      state.articleObj = null;
    },
  },
});

export const { setArticleTag, clearArticleTag } = slice.actions;
export default slice.reducer;
