/*
 * Builds two separate directories, dealerships and showrooms, from one slice factory. In each, a
 * first page replaces the state and later pages only add companies.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DirectoryAnswer, DirectoryProfile, PostBanner } from '@/data/types';

const nothing = {
  /** From all loaded pages. */
  companies: [] as DirectoryProfile[],
  count: 0,
  /** Banners between the companies, as the first page named them. */
  banners: [] as PostBanner[],
};

/**
 * The name prefixes the action types, so an action of one directory leaves the other alone.
 */
const createDirectory = <Name extends string>(name: Name) =>
  createSlice({
    name,
    initialState: nothing,
    reducers: {
      showFirst: (_, { payload }: PayloadAction<DirectoryAnswer>) => ({
        companies: payload.dealers ?? [],
        count: payload.UserCount ?? 0,
        banners: payload.PostBanner ?? [],
      }),
      // The count and banners of the first page stay; a page without `dealers` adds nothing.
      showNext: (state, { payload }: PayloadAction<DirectoryAnswer>) => {
        state.companies = [...state.companies, ...(payload.dealers ?? [])];
      },
      empty: () => nothing,
    },
  });

export const dealerships = createDirectory('dealerships');
export const showrooms = createDirectory('showrooms');
