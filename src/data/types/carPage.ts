import type { Flag } from '@/data/filters/types';

import type { AdImage, BoostDuration, BoostTexts, CarAd } from './ads';
import type { SliderItem } from './content';
import type { CarFeature } from './listing';

/** The seller as an ad's page knows them. */
export interface SellerProfile {
  UserID?: number;
  /** 1 individual, 2 showroom, 4 dealership. */
  RoleID?: number;
  EncryptedName?: string | null;
  CompanyName?: string;
  FirstName?: string | null;
  LastName?: string | null;
  PhoneNumber?: string | null;
  CityName?: string | null;
  CityArabicName?: string | null;
  IsAccountLabelVerified?: Flag;
  ProfileSlug?: string;
}

/** A picture of an ad's page; one with `MobileSliderImageEn` is a banner. */
export type PagePicture = Partial<AdImage> &
  Pick<SliderItem, 'MobileScreenName' | 'MobileFilterName' | 'MobileSliderImageEn'> & {
    GalleryID?: number;
    IsSliderImage?: Flag;
  };

/** The finance offer that pops up on a car's page after a delay. */
export interface FinancePopUp {
  /** Milliseconds. */
  PopupDuration?: number | null;
  MobileSliderImageEn?: string | null;
  TitleEn?: string | null;
  TitleAr?: string | null;
  DescriptionEn?: string | null;
  DescriptionAr?: string | null;
}

/** One car ad as its page gets it. */
export interface PublicAd extends Omit<CarAd, 'AdImages'> {
  SellRequestID?: number | null;
  NextPostSlug?: string | null;
  PreviousPostSlug?: string | null;

  MakeName?: string | null;
  MakeArabicName?: string | null;
  MakeImageURL?: string | null;
  ModelName?: string | null;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
  GroupArabicName?: string | null;
  VehicleTypeID?: number;
  VehicleTypeName?: string | null;
  VehicleTypeArabicName?: string | null;
  FuelTypeID?: number;
  FuelTypeName?: string | null;
  FuelTypeArabicName?: string | null;
  TransmissionTypeName?: string | null;
  TransmissionTypeArabicName?: string | null;
  EnginePowerCC?: number | string | null;
  ExteriorColorName?: string | null;
  ExteriorColorArabicName?: string | null;
  /** Six hexadecimal digits. */
  ExteriorColorCode?: string | null;
  ModelColors?: { ColorCode?: string | null }[] | null;
  ReportVin?: string | null;
  InternalVehicleNo?: string | null;
  GradixSerialNumber?: string | null;
  CityName?: string | null;
  CityArabicName?: string | null;
  /** The seller's note, HTML. */
  Description?: string | null;
  ContactPhoneNumber?: string | null;

  /** "JD"; anything else is dollars. */
  DutyFreePriceCurrency?: string | null;
  /** The insurance premium of a year, in dinars. */
  InstallmentFee?: number | null;
  /** 1: requests for finance go to the seller. */
  IsLeadGeneration?: Flag;
  AIPostCaseID?: string | number | null;

  SlidersData?: SliderItem[] | null;
  /** Milliseconds. */
  SliderSpeed?: number | null;
  FinanceData?: {
    BankID?: number;
    BankImageUrlMobileApp?: string | null;
    BankImageUrlMobileAppAr?: string | null;
  } | null;
  AppointmentDiscountObj?: {
    GradixDiscountImgMobileApp?: string | null;
    GradixDiscountImgMobileAppAr?: string | null;
  } | null;
  FinancePopUp?: FinancePopUp | null;
  BoostAdDuration?: BoostDuration[] | null;
  BoostAdPopUp?: BoostTexts | null;
  LicenseAnnualFee?: number | string | null;
  VehicleTransferFee?: number | string | null;
  LicenseExpiryDate?: string | null;
  GradixReport?: { LicenseExpiryDate?: string | null } | null;

  AdUserProfile?: SellerProfile;
  RelatedAds?: CarAd[] | null;
  AdImages?: PagePicture[] | null;
  Features?: CarFeature[] | null;
}

/** The finding on one panel or part of an inspected car. */
export interface ReportScore {
  SheetID?: number;
  /** Names the panel, as in the drawings of cars. */
  ScoreID: number;
  IsOptionIncluded?: Flag;
  Value?: string | number | null;
}

export interface DamagedPart {
  PartName?: string | null;
  PartNameArabic?: string | null;
  ListOfDamages?: string | null;
  ListOfDamagesArabic?: string | null;
  /** 0 to 100. */
  DamageSeverityScore?: number | null;
  LaborOperation?: string | null;
  LaborOperationAR?: string | null;
}

/** What the pictures of an AI-assisted ad tell about its damage. */
export interface AiReport {
  CaseDamageReport?: {
    ReportScores?: ReportScore[] | null;
    DamagedParts?: DamagedPart[] | null;
    RelevantImages?: PagePicture[] | null;
    /** Stored by the inspection service. */
    MakeImgURL?: string | null;
  } | null;
  VeduzedReport?: object | null;
}

/** What opens a car's page: a list's record, or the ad's address alone. */
export type CarPageItem = Partial<PublicAd> & { screenID?: number; linkCar?: boolean };
