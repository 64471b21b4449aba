import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AdMeta, Flag, PhotoSlot, PostRecord } from '@/data/types';
import type { ListingForm } from '@/data/vehicle/carForm';

import { replaceFields } from './helpers';

/** A car being listed from its report or by its VIN, or an ad being edited. */
export type GradixDraft = {
  /** True: a used car from its report; false: a new car by its VIN. */
  isCarConditionUsed?: Flag;
  isGradixedNewCar: boolean | null;
  IsAIPost?: Flag;
  VinNumber?: string | null;
  gradixReportNo?: string | null;
  isPostEdit?: boolean;
  /** Counts the listings begun, to tell two of the same car apart. */
  listingNumber: number;
  oldPostObj: PostRecord | null;
  GradixMetaData: AdMeta | null;
  /** The inspected car of a new listing, or the ad being edited. */
  GradixCarObj: PostRecord | null;
  GradixNewCarObj: Record<string, any> | null;
  /** The car, as the details step left it. */
  GradixCarDetail: ListingForm | null;
  /** Front, right, rear, left, mileage, then further photos. */
  GradixCarPhotos: PhotoSlot[] | null;
  /** Web, mobile. */
  GradixCoverImages: PhotoSlot[] | null;
  LicensePhotos: PhotoSlot[] | null;
  /** HTML; null until something was written. */
  GradixCarNotes: string | null;
  /** The number that buyers call, once it is confirmed. */
  contact: string | null;
  /** Own profiles reload when it changes. */
  isRefreshCount: number;
  showAdviceNote: boolean;
};

const nothingEntered = {
  isCarConditionUsed: null,
  VinNumber: null,
  gradixReportNo: null,
  GradixCarObj: null,
  GradixNewCarObj: null,
  GradixCarDetail: null,
  GradixCarPhotos: null,
  LicensePhotos: null,
  GradixCoverImages: null,
  GradixCarNotes: null,
  contact: null,
  oldPostObj: null,
  isPostEdit: false,
};

const initialState: GradixDraft = {
  ...nothingEntered,
  isGradixedNewCar: false,
  IsAIPost: false,
  GradixMetaData: null,
  listingNumber: 0,
  isRefreshCount: 0,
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
        Pick<GradixDraft, 'VinNumber' | 'gradixReportNo' | 'isCarConditionUsed' | 'isPostEdit' | 'IsAIPost'>
      >,
    ) => {
      state.listingNumber += 1;
      state.VinNumber = payload.VinNumber;
      state.gradixReportNo = payload.gradixReportNo;
      state.isCarConditionUsed = payload.isCarConditionUsed;
      state.isPostEdit = payload.isPostEdit;
      state.IsAIPost = payload.IsAIPost;
    },
    saveGradixMetaData: (state, { payload }: PayloadAction<AdMeta | null>) => {
      state.GradixMetaData = payload;
    },
    setListedCar: (state, { payload }: PayloadAction<PostRecord | null>) => {
      state.GradixCarObj = payload;
    },
    setListedNewCar: (
      state,
      { payload }: PayloadAction<Pick<GradixDraft, 'GradixNewCarObj' | 'isGradixedNewCar'>>,
    ) => {
      state.GradixNewCarObj = payload.GradixNewCarObj;
      state.isGradixedNewCar = payload.isGradixedNewCar;
    },
    setFormerAd: (state, { payload }: PayloadAction<PostRecord | null>) => {
      state.oldPostObj = payload;
    },
    saveGradixCarPhotos: (
      state,
      {
        payload,
      }: PayloadAction<Record<'carPhotosArray' | 'coverImagesArray' | 'licensePhotos', PhotoSlot[] | null>>,
    ) => {
      state.GradixCarPhotos = payload.carPhotosArray;
      state.GradixCoverImages = payload.coverImagesArray;
      state.LicensePhotos = payload.licensePhotos;
    },
    updateGradixDraft: replaceFields<GradixDraft>,
    refreshPost: (state) => {
      state.isRefreshCount += 1;
    },
    clearFormerAd: (state) => {
      state.oldPostObj = null;
    },
    clearGradixDraft: (state) => ({ ...state, ...nothingEntered, isGradixedNewCar: null }),
  },
});

/** There is a car to list, or an ad to edit. */
export const isListingBegun = ({ isPostEdit, gradixReportNo }: GradixDraft) =>
  !!(isPostEdit || gradixReportNo);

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
