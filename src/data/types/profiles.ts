import type { FilterOption, Flag, YearOption } from '@/data/filters/types';

import type { LoginUser } from './account';
import type { BoostDuration, BoostTexts, CarAd, OwnAd, PostBanner } from './ads';

/** A dealership or showroom as lists show it. */
export interface DirectoryProfile {
  ProfileSlug: string;
  CompanyName?: string;
  TotalAds?: number;
  CityName?: string | null;
  CityArabicName?: string | null;
  IsAccountLabelVerified?: Flag;
  EncryptedName?: string | null;
  DealerCoverImageEncryptedName?: string | null;
  ListingMobileCoverImageEncryptedName?: string | null;
  ListingMobileProfileImageEncryptedName?: string | null;
}

/** One page of the dealership or showroom directory. */
export interface DirectoryAnswer {
  dealers?: DirectoryProfile[];
  UserCount?: number;
  PostBanner?: PostBanner[];
}

export interface OfficeHour {
  /** Missing until the server has stored the day. */
  Id?: number;
  Day: string;
  ArabicDay: string;
  IsOpened: Flag;
  StartTime: string | null;
  EndTime: string | null;
}

export interface ProfileLocation {
  UserLocationID?: number;
  LocationName?: string;
  StreetAddress?: string;
  EmbededLink?: string | null;
}

export interface DealerModel {
  DealerModelId?: number;
  MakeID?: number;
  ModelID?: number;
  GroupName?: string | null;
  MakeName?: string;
  MakeArabicName?: string;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
  EncryptedName?: string | null;
}

/** The public page of a dealership or showroom. */
export interface PublicProfile extends DirectoryProfile {
  UserID?: number;
  DealerMobileCoverImageEncryptedName?: string | null;
  /** HTML. */
  AboutUs?: string | null;
  OfficeHours?: OfficeHour[];
  Locations?: ProfileLocation[];
  PhoneNumber?: string | null;
  WhatsAppNumber?: string | null;
  Email?: string | null;
  DealerModels?: DealerModel[];
  UserAds?: CarAd[];
  AdsCount?: number;
  /** The key of the page that it was loaded for, added by the app. */
  pageKey?: string;
}

export interface BiddingCar {
  BiddingCarID: number;
  MakeID?: number;
  MakeName?: string;
  MakeArabicName?: string;
  ModelID?: number;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
  StartYear?: number;
  EndYear?: number;
  /** Stored by the inspection service. */
  ImgURL?: string | null;
}

/** Ads and inspections that a showroom has bought. */
export interface UserPackage {
  PackageName?: string | null;
  UsedCarsLeft?: number;
  UsedCarsLimit?: number;
  NewCarsLeft?: number;
  NewCarsLimit?: number;
  InspectionsLeft?: number;
  InspectionsLimit?: number;
  /** 12 is in force. */
  PackageStatusID?: number;
  /** 0 not decided yet, 1 approved. */
  AdminRequestStatus?: number;
  PkgExpiryDate?: string | null;
}

/** Somebody who asked about one of the user's ads. */
export interface InterestedBuyer {
  ID: number;
  PostID: number;
  FirstName?: string | null;
  PhoneNumber?: string | null;
  Note?: string | null;
  CreatedOn?: string | null;
}

/** The signed-in user's own profile. */
export interface PrivateProfile extends Omit<LoginUser, 'access_token'> {
  UserAccountID?: number | string | null;
  ProfileSlug?: string | null;
  IsAccountLabelVerified?: Flag;
  UserAds?: OwnAd[];
  FavoriteAds?: OwnAd[];
  BiddingAds?: OwnAd[];
  /** Ads that the user bid for. */
  UserBiddingAds?: OwnAd[];
  InterestedBuyers?: InterestedBuyer[];
  DealerModels?: DealerModel[];
  BiddingCars?: BiddingCar[];
  makes?: FilterOption[];
  years?: YearOption[];
  cities?: FilterOption[];
  /** Ids of the makes that a dealership sells, with commas between them. */
  DealerMakes?: string | null;
  UserPackages?: UserPackage[];
  CreditAmount?: number | null;
  BoostAdDuration?: BoostDuration[] | null;
  BoostAdPopUp?: BoostTexts | null;
  IsFinanceRequestSubmitted?: Flag;

  Title?: string | null;
  AboutUs?: string | null;
  WhatsAppNumber?: string | null;
  CityID?: number | null;
  CityName?: string | null;
  CityArabicName?: string | null;
  CountryID?: number | null;
  Address1?: string | null;
  Address2?: string | null;
  OperatingSince?: string | null;
  IsAlwaysOpen?: Flag;
  OfficeHours?: OfficeHour[];
  IsCompanyAccredited?: Flag;
  IsTransferToBank?: Flag;
  JoiningDate?: string | null;
  DealerAttachments?: unknown[];
  DealerAnnouncements?: unknown[];

  // The server's own spellings.
  OriginalName?: string | null;
  ProfileThumbnail?: string | null;
  CoverThumbnail?: string | null;
  DealerCoverImageEncryptedName?: string | null;
  DealerCoverImageOrignalName?: string | null;
  DealerMobileCoverImageEncryptedName?: string | null;
  DealerMobileCoverImageOrignalName?: string | null;
  DealerMobileProfileImageEncryptedName?: string | null;
  DealerMobileProfileImageOriginalName?: string | null;
  ListingMobileCoverImageEncryptedName?: string | null;
  ListingMobileCoverImageOrignalName?: string | null;
  ListingMobileProfileImageEncryptedName?: string | null;
  ListingMobileProfileImageOrignalName?: string | null;
  ListingWebCoverImageEncryptedName?: string | null;
  ListingWebCoverImagOrignalName?: string | null;
  ListingWebProfileImageEncryptedName?: string | null;
  ListingWebProfileImageOrignalName?: string | null;
  LicenceImageEncryptedName?: string | null;
  LicenceImageOrignalName?: string | null;
  LicenceImageEXT?: string | null;
  CommercialImageEncryptedName?: string | null;
  CommercialImageOrignalName?: string | null;
  CommercialImageEXT?: string | null;
}
