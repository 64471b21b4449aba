import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BudgetStep, DutyTag, FilterOption, WarrantyTag } from '@/data/filters/types';
import type { CarAd, SearchAnswer } from '@/data/types';
import { keepUnchanged } from '@/data/utils/keepUnchanged';

import { before, noAnswer, type FieldChange } from './helpers';

const none = (): FilterOption[] => [];

const initialState = {
  /** The last answers; paging goes by their counts. */
  buyData: noAnswer<SearchAnswer>(),
  freeZoneData: noAnswer<SearchAnswer>(),
  /** All loaded pages; an empty record keeps the place of each banner. */
  ads: [] as CarAd[] | undefined,
  freeZoneAds: [] as CarAd[] | undefined,
  adMetaData: [] as unknown,
  buyAdMetaData: [] as unknown,
  defaultAdMetaData: none(),
  location: none(),
  objectTypes: none(),
  gradixArray: none(),
  defaultLocation: none(),
  related: [] as CarAd[],
  BudgetRange: [] as BudgetStep[],
  features: [] as unknown[],
  exteriorColors: none(),
  interiorColors: none(),
  bodyTypesData: none(),
  fuelTypesData: none(),
  makesData: none(),
  isLoading: true,
  errorMessage: null as unknown,
  recordNotFound: null as string | null,
  isRefreshing: false,
  isLoadingData: false,
  MaxPrice: null as number | null,
  MinPrice: null as number | null,
  clearFilters: false,
  isBuyDataFromSplash: null as boolean | null,
  isEditableTextInput: true,
  monthlyPayment: null as number | null,
  /** Each change makes the Buy and free-zone lists search again. */
  buyDataNavigation: false,
  freeZoneGridView: false,
  BuyGridView: false,
  linkingReducer: [] as unknown[],
  carCustomArray: undefined as DutyTag[] | undefined,
  verifiedCarArray: undefined as WarrantyTag[] | undefined,
};
type BuyState = typeof initialState;

const bannerPlaces = ({ PostBanner }: SearchAnswer) => (PostBanner ?? []).map(() => ({}) as CarAd);

const firstPage = (loaded: CarAd[] | undefined, answer: SearchAnswer) =>
  answer.ads?.length ? [...keepUnchanged(loaded, answer.ads), ...bannerPlaces(answer)] : answer.ads;

/** A next page without ads is a broken answer: it throws and changes nothing. */
function withNextPage(loaded: CarAd[] = [], answer: SearchAnswer) {
  if (!Array.isArray(answer.ads)) throw new Error('The page has no ads');
  return [...loaded, ...answer.ads, ...bannerPlaces(answer)];
}

const arrived = {
  isLoading: false,
  isRefreshing: false,
  isLoadingData: false,
  errorMessage: null,
  recordNotFound: null,
};

const emptied = () => ({
  isLoading: false,
  isLoadingData: false,
  buyData: noAnswer<SearchAnswer>(),
  freeZoneData: noAnswer<SearchAnswer>(),
  ads: [],
  features: [],
  adMetaData: [],
  objectTypes: [],
});

const setField = (
  state: BuyState,
  { payload }: PayloadAction<FieldChange<BuyState, 'category', 'values'>>,
) => ({
  ...state,
  [payload.category]: payload.values,
});

const slice = createSlice({
  name: 'buyReducer',
  initialState,
  reducers: {
    searchAdsApiSuccess: (state, { payload }: PayloadAction<SearchAnswer>) => {
      Object.assign(state, arrived, { buyData: payload, ads: firstPage(before(state).ads, payload) });
    },
    searchAdsAppendData: (state, { payload }: PayloadAction<SearchAnswer>) => {
      Object.assign(state, arrived, { buyData: payload, ads: withNextPage(before(state).ads, payload) });
    },
    searchAdsFreeZoneApiSuccess: (state, { payload }: PayloadAction<SearchAnswer>) => {
      Object.assign(state, arrived, {
        freeZoneData: payload,
        freeZoneAds: firstPage(before(state).freeZoneAds, payload),
      });
    },
    searchAdsFreeZoneAppendData: (state, { payload }: PayloadAction<SearchAnswer>) => {
      Object.assign(state, arrived, {
        freeZoneData: payload,
        freeZoneAds: withNextPage(before(state).freeZoneAds, payload),
      });
    },
    searchAdsApiRecordNotFound: (state, { payload }: PayloadAction<string>) => {
      Object.assign(state, emptied(), { recordNotFound: payload, errorMessage: null });
    },
    searchAdsApiFailure: (state, { payload }: PayloadAction<unknown>) => {
      Object.assign(state, emptied(), {
        isRefreshing: false,
        errorMessage: payload,
        recordNotFound: null,
        BudgetRange: [],
      });
    },
    searchAdsIsLoading: (state) => {
      state.isLoading = true;
    },
    stopIsLoading: (state) => {
      state.isLoading = false;
    },
    searchAdsRefreshing: (state) => {
      state.isRefreshing = true;
    },
    updateAds: (state, { payload }: PayloadAction<CarAd[] | undefined>) => {
      state.ads = payload;
    },
    setBuyDataNavigation: (state) => {
      state.buyDataNavigation = !state.buyDataNavigation;
    },
    setBuyApiRequest: (state, { payload }: PayloadAction<boolean>) => {
      state.isBuyDataFromSplash = payload;
    },
    setFilterDefaultState: setField,
    setHomeFirstData: setField,
    setCarCustomData: (state, { payload }: PayloadAction<DutyTag[] | undefined>) => {
      state.carCustomArray = payload;
    },
    setCarVerifiedData: (state, { payload }: PayloadAction<WarrantyTag[] | undefined>) => {
      state.verifiedCarArray = payload;
    },
  },
});

export const {
  searchAdsApiSuccess,
  searchAdsAppendData,
  searchAdsFreeZoneApiSuccess,
  searchAdsFreeZoneAppendData,
  searchAdsApiRecordNotFound,
  searchAdsApiFailure,
  searchAdsIsLoading,
  stopIsLoading,
  searchAdsRefreshing,
  updateAds,
  setBuyDataNavigation,
  setBuyApiRequest,
  setFilterDefaultState,
  setHomeFirstData,
  setCarCustomData,
  setCarVerifiedData,
} = slice.actions;
export default slice.reducer;
