import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Links and banners know only its id. */
type ArticlePill = { pillID?: number | string; pillSEOTag?: string | null };

const slice = createSlice({
  name: 'articleTag',
  initialState: {
    /** The tag that the car news are narrowed to. */
    tag: null as ArticlePill | null,
  },
  reducers: {
    setArticleTag: (state, { payload }: PayloadAction<ArticlePill>) => {
      state.tag = payload;
    },
    clearArticleTag: (state) => {
      state.tag = null;
    },
  },
});

export const { setArticleTag, clearArticleTag } = slice.actions;
export default slice.reducer;
