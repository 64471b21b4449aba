import { createAction, createReducer } from '@reduxjs/toolkit';

type RequestState = {
  loading: boolean;
  /** The last successful answer. */
  data: any;
  /** The server's answer to the last failed request; nothing when none came. */
  error: any;
};

const initialState: RequestState = { loading: false, data: null, error: null };

/** Follows the request of the asynchronous action with that type. */
export const requestReducer = (type: string) =>
  createReducer(initialState, (builder) =>
    builder
      .addCase(createAction(`${type}/pending`), (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(createAction<unknown>(`${type}/fulfilled`), (state, { payload }) => {
        state.loading = false;
        state.data = payload;
      })
      .addCase(createAction<unknown>(`${type}/rejected`), (state, { payload }) => {
        state.loading = false;
        state.error = payload;
      }),
  );
