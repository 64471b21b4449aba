/*
 * Holds the loaded news page with a loading flag that is true until the first `setStoreNews`,
 * which replaces the state as a whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { articlesPage } from './articlesPage';

const initialState = { ...articlesPage, newsLoading: true };
type NewsState = typeof initialState;

const slice = createSlice({
  name: 'NewsReducer',
  initialState,
  reducers: {
    setStoreNews: (_, { payload }: PayloadAction<Omit<NewsState, 'newsLoading'>>) => ({
      ...payload,
      newsLoading: false,
    }),
  },
});

export const { setStoreNews } = slice.actions;
export default slice.reducer;
