import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AdMeta, Flag, PhotoSlot, PostRecord } from '@/data/types';
import type { ListingForm } from '@/data/vehicle/carForm';

import { replaceFields } from './helpers';

/** A car being listed from its report or by its VIN, or an ad being edited. */
export type GradixDraft = {
  /** True: a used car from its report; false: a new car by its VIN. */
  isUsed?: Flag;
  isGradixedNewCar: boolean | null;
  isAi?: Flag;
  vin?: string | null;
  reportNo?: string | null;
  isEdit?: boolean;
  /** Counts the listings begun, to tell two of the same car apart. */
  listingNumber: number;
  formerAd: PostRecord | null;
  adMeta: AdMeta | null;
  /** The inspected car of a new listing, or the ad being edited. */
  listedCar: PostRecord | null;
  newCar: Record<string, any> | null;
  /** The car, as the details step left it. */
  carDetails: ListingForm | null;
  /** Front, right, rear, left, mileage, then further photos. */
  carPhotos: PhotoSlot[] | null;
  /** Web, mobile. */
  coverImages: PhotoSlot[] | null;
  licensePhotos: PhotoSlot[] | null;
  /** HTML; null until something was written. */
  carNotes: string | null;
  /** The number that buyers call, once it is confirmed. */
  contact: string | null;
  /** Own profiles reload when it changes. */
  refreshCount: number;
  showAdviceNote: boolean;
};

const nothingEntered = {
  isUsed: null,
  vin: null,
  reportNo: null,
  listedCar: null,
  newCar: null,
  carDetails: null,
  carPhotos: null,
  licensePhotos: null,
  coverImages: null,
  carNotes: null,
  contact: null,
  formerAd: null,
  isEdit: false,
};

const initialState: GradixDraft = {
  ...nothingEntered,
  isGradixedNewCar: false,
  isAi: false,
  adMeta: null,
  listingNumber: 0,
  refreshCount: 0,
  showAdviceNote: false,
};

const slice = createSlice({
  name: 'gradixListing',
  initialState,
  reducers: {
    beginListing: (
      state,
      { payload }: PayloadAction<Pick<GradixDraft, 'vin' | 'reportNo' | 'isUsed' | 'isEdit' | 'isAi'>>,
    ) => {
      state.listingNumber += 1;
      state.vin = payload.vin;
      state.reportNo = payload.reportNo;
      state.isUsed = payload.isUsed;
      state.isEdit = payload.isEdit;
      state.isAi = payload.isAi;
    },
    setAdMeta: (state, { payload }: PayloadAction<AdMeta | null>) => {
      state.adMeta = payload;
    },
    setListedCar: (state, { payload }: PayloadAction<PostRecord | null>) => {
      state.listedCar = payload;
    },
    setListedNewCar: (
      state,
      { payload }: PayloadAction<Pick<GradixDraft, 'newCar' | 'isGradixedNewCar'>>,
    ) => {
      state.newCar = payload.newCar;
      state.isGradixedNewCar = payload.isGradixedNewCar;
    },
    setFormerAd: (state, { payload }: PayloadAction<PostRecord | null>) => {
      state.formerAd = payload;
    },
    setCarPhotos: (
      state,
      { payload }: PayloadAction<Record<'carPhotos' | 'coverImages' | 'licensePhotos', PhotoSlot[] | null>>,
    ) => {
      state.carPhotos = payload.carPhotos;
      state.coverImages = payload.coverImages;
      state.licensePhotos = payload.licensePhotos;
    },
    updateGradixDraft: replaceFields<GradixDraft>,
    refreshPost: (state) => {
      state.refreshCount += 1;
    },
    clearFormerAd: (state) => {
      state.formerAd = null;
    },
    clearGradixDraft: (state) => ({ ...state, ...nothingEntered, isGradixedNewCar: null }),
  },
});

/** There is a car to list, or an ad to edit. */
export const isListingBegun = ({ isEdit, reportNo }: GradixDraft) => !!(isEdit || reportNo);

/** Whether the draft is still that of the earlier one's listing. */
export const isSameListing = (now: GradixDraft, earlier: GradixDraft) =>
  isListingBegun(now) && now.listingNumber === earlier.listingNumber;

export const {
  beginListing,
  setAdMeta,
  setListedCar,
  setListedNewCar,
  setFormerAd,
  setCarPhotos,
  updateGradixDraft,
  refreshPost,
  clearFormerAd,
  clearGradixDraft,
} = slice.actions;
export default slice.reducer;
