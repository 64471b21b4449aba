import type { Flag } from '@/data/filters/types';

import type { SliderItem } from './content';

export type { Flag };

export interface AdImage {
  EncryptedName: string;
  ThumbnailName?: string | null;
  OriginalName?: string | null;
  /** 1 marks the cover. */
  IsPrimaryImage?: Flag;
  IsGradixImage?: Flag;
  AdImageId?: number;
  PostID?: number;
  /** 100 and 101 are the two sides of the licence. */
  AIImageTypeID?: number | null;
  OrderBy?: number;
}

export interface BoostAdRequest {
  BoostRequestID?: number;
  /** 9 waiting for approval, 10 boosted, 11 ended. */
  StatusID?: number;
  StartDate?: string | null;
  ExpiryDate?: string | null;
  Price?: number | null;
}

/** A boost that can be bought: the time for which an ad is listed first. */
export type BoostDuration = {
  DurationID: number;
  NoOFDays?: number;
  NameEn?: string;
  NameAr?: string;
  Price?: number;
};

/** The server's texts for buying one. */
export type BoostTexts = {
  BoostHeadingEn?: string | null;
  BoostHeadingAr?: string | null;
  BoostSubHeadingEn?: string | null;
  BoostSubHeadingAr?: string | null;
  BoostBtnTextEn?: string | null;
  BoostBtnTextAr?: string | null;
};

/** One car ad. Lists hold records without any field where a banner is drawn. */
export interface CarAd {
  PostID: number;
  PostSlug?: string | null;
  /** The seller. */
  CustomerID?: number;
  RoleID?: number;
  /** Own ads: 15 pending, 16 approved, 17 declined, 18 deleted for good, 19 deleted, 38 draft. */
  StatusID?: number;
  IsActive?: Flag;

  MakeID?: number;
  ModelID?: number;
  GroupName?: string | null;
  ModelYearCode?: number;
  CarMake?: string;
  CarMakeArabic?: string;
  CarModel?: string;
  CarModelArabic?: string;
  VehicleFullName?: string;
  /** The trim line. */
  PriceTitleEN?: string | null;
  PriceTitleAR?: string | null;
  Mileage?: number | string | null;
  /** 2 kilometres, anything else miles. */
  MileageUnitTypeID?: number;

  AdImageEncryptedName?: string | null;
  AdImages?: AdImage[];
  MobileCoverImageEncryptedName?: string | null;
  IsVideo360?: Flag;

  Price?: number | null;
  /** "USD" is dollars, anything else dinars. */
  Currency?: string | null;
  FinancePrice?: number | null;
  IsPriceHidden?: Flag;
  PriceOnRoad?: number | null;
  /** 1 duty paid, 2 duty free. */
  DutyPaidLabel?: number | null;
  IsCustomPaid?: Flag;
  sellerPhoneNumber?: string | null;

  IsGradixed?: Flag;
  IsGradixedNew?: Flag;
  CarInspectionScore?: number | null;
  IsAIPost?: Flag;
  IsPreOwn?: Flag;
  IsTarvVerified?: Flag;
  IsBuyBack?: Flag;
  /** The ad's own id while it is a favourite of the user. */
  FavouritePostID?: number | null;
  BoostRequestID?: number | null;
  BoostAdRequest?: BoostAdRequest | null;

  IsBidPost?: Flag;
  IsBidStopped?: Flag;
  /** Seconds. */
  ExpiresIn?: number;
}

/** An ad in the lists of the user's own profile. */
export interface OwnAd extends CarAd {
  /** HTML. */
  DeclinedNote?: string | null;
  /** 64: nobody won before the time ran out. */
  BiddingStatusID?: number | null;
  BidWinnerUserID?: number | null;
}

/** A banner among the rows of a list. */
export interface PostBanner extends SliderItem {
  id?: number;
  SliderID?: number;
  BannerPosition: number;
  SliderSpeed?: number | null;
}

/** One page of a car search. */
export interface SearchAnswer {
  ads?: CarAd[];
  AdsCount?: number;
  PostBanner?: PostBanner[] | null;
  SlidersData?: SliderItem[];
  /** The key of the search that it belongs to, added by the app. */
  key?: string;
}
