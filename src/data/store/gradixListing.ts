import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AdMeta, Flag, PhotoSlot, PostRecord } from '@/data/types';
import type { ListingForm } from '@/data/vehicle/carForm';

import { replaceFields } from './helpers';

/** A car being listed from its report or by its VIN, or an ad being edited. */
export type GradixDraft = {
  /** True: a used car from its report; false: a new car by its VIN. */
  isCarConditionUsed?: Flag;
  isGradixedNewCar: boolean | null;
  isAiPost?: Flag;
  vin?: string | null;
  gradixReportNo?: string | null;
  isPostEdit?: boolean;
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
  isCarConditionUsed: null,
  vin: null,
  gradixReportNo: null,
  listedCar: null,
  newCar: null,
  carDetails: null,
  carPhotos: null,
  licensePhotos: null,
  coverImages: null,
  carNotes: null,
  contact: null,
  formerAd: null,
  isPostEdit: false,
};

const initialState: GradixDraft = {
  ...nothingEntered,
  isGradixedNewCar: false,
  isAiPost: false,
  adMeta: null,
  listingNumber: 0,
  refreshCount: 0,
  showAdviceNote: false,
};

const slice = createSlice({
  name: 'gradixListing',
  initialState,
  reducers: {
    saveGradixReportNoAndVin: (
      state,
      {
        payload,
      }: PayloadAction<
        Pick<GradixDraft, 'vin' | 'gradixReportNo' | 'isCarConditionUsed' | 'isPostEdit' | 'isAiPost'>
      >,
    ) => {
      state.listingNumber += 1;
      state.vin = payload.vin;
      state.gradixReportNo = payload.gradixReportNo;
      state.isCarConditionUsed = payload.isCarConditionUsed;
      state.isPostEdit = payload.isPostEdit;
      state.isAiPost = payload.isAiPost;
    },
    saveGradixMetaData: (state, { payload }: PayloadAction<AdMeta | null>) => {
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
    saveGradixCarPhotos: (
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
export const isListingBegun = ({ isPostEdit, gradixReportNo }: GradixDraft) =>
  !!(isPostEdit || gradixReportNo);

/** Whether the draft is still that of the earlier one's listing. */
export const isSameListing = (now: GradixDraft, earlier: GradixDraft) =>
  isListingBegun(now) && now.listingNumber === earlier.listingNumber;

export const {
  saveGradixReportNoAndVin,
  saveGradixMetaData,
  setListedCar,
  setListedNewCar,
  setFormerAd,
  saveGradixCarPhotos,
  updateGradixDraft,
  refreshPost,
  clearFormerAd,
  clearGradixDraft,
} = slice.actions;
export default slice.reducer;
