import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type ReportLink = { privateUrl?: string; reportSummary?: boolean; IsUsed?: boolean };

const initialState = {
  /** A link or banner is being routed. */
  isLoading: false,
  /** The next provider list opens with its filter pop-up. */
  opensFilters: false,
  /** Filters preset from outside the Filters screen are in force. */
  hasPreset: false,
  hasLinkFilters: false,
  reportLink: {} as ReportLink,
};

const slice = createSlice({
  name: 'links',
  initialState,
  reducers: {
    setLinkLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.isLoading = payload;
    },
    setOpensFilters: (state, { payload }: PayloadAction<boolean>) => {
      state.opensFilters = payload;
    },
    setHasPreset: (state, { payload }: PayloadAction<boolean>) => {
      state.hasPreset = payload;
    },
    setHasLinkFilters: (state, { payload }: PayloadAction<boolean>) => {
      state.hasLinkFilters = payload;
    },
    setReportLink: (state, { payload }: PayloadAction<ReportLink>) => {
      state.reportLink = payload;
    },
  },
});

export const { setLinkLoading, setOpensFilters, setHasPreset, setHasLinkFilters, setReportLink } =
  slice.actions;
export default slice.reducer;
