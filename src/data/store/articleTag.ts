import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A tag to preselect; links and banners know only its id. */
type ArticlePill = { pillID?: number | string; pillSEOTag?: string | null };

const initialState = {
  articleObj: null as ArticlePill | null,
  pillID: undefined,
  pillSEOTag: null,
};

const slice = createSlice({
  name: 'ArticleReducer',
  initialState,
  reducers: {
    setStoreArticlePills: (state, { payload }: PayloadAction<ArticlePill>) => {
      state.articleObj = { pillID: payload.pillID, pillSEOTag: payload.pillSEOTag };
    },
    clearStoreArticlePills: (state) => {
      state.articleObj = null;
    },
  },
});

export const { setStoreArticlePills, clearStoreArticlePills } = slice.actions;
export default slice.reducer;
