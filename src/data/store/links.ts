import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type ReportLink = { privateUrl?: string; reportSummary?: boolean; IsUsed?: boolean };

const initialState = {
  /** A link or banner is being routed. */
  isLoading: false,
  /** The next provider list opens with its filter pop-up. */
  opensFilters: false,
  /** Filters preset from outside the Filters screen are in force. */
  checkDeepLinking: false,
  screenMetaLink: false,
  gradixReportDeepLinking: {} as ReportLink,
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
    setCheckDeepLinking: (state, { payload }: PayloadAction<boolean>) => {
      state.checkDeepLinking = payload;
    },
    setScreenMetaLink: (state, { payload }: PayloadAction<boolean>) => {
      state.screenMetaLink = payload;
    },
    setGradixReportDeepLinking: (state, { payload }: PayloadAction<ReportLink>) => {
      state.gradixReportDeepLinking = payload;
    },
  },
});

export const {
  setLinkLoading,
  setOpensFilters,
  setCheckDeepLinking,
  setScreenMetaLink,
  setGradixReportDeepLinking,
} = slice.actions;
export default slice.reducer;
