import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ArticleListing } from '@/data/types';

/** The articles of all loaded pages, so that returning to a list shows the same ones. */
type Listed = Required<ArticleListing>;

const nothing: Listed = { SlidersData: [], TotalCount: 0, articleTags: [], articles: [] };

const createList = <Name extends string>(name: Name) =>
  createSlice({
    name,
    initialState: nothing,
    reducers: {
      show: (_, { payload }: PayloadAction<Listed>) => payload,
    },
  });

export const newsList = createList('news');
export const offersList = createList('offers');
