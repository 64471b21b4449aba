import type { FilterOption, Flag, YearOption } from '@/data/filters/types';

import type { UserLocation } from './account';
import type { AdImage, CarAd } from './ads';
import type { SliderItem } from './content';

export interface CarFeature {
  FeatureID: number;
  CategoryID?: number;
  FeatureName?: string;
  FeatureArabicName?: string;
  FeatureIcon?: string | null;
  AIFeatureIcon?: string | null;
  IsSelected?: Flag;
  IsFeatureDisabled?: Flag;
}

export interface FeatureCategory {
  CategoryID: number;
  CategoryName?: string;
  CategoryArabicName?: string;
}

/** One of the reasons for the pro package. */
export interface ProReasonCard {
  Id: number;
  /** Paths under the main server's address. */
  Icon?: string | null;
  IconAr?: string | null;
  HeadingEn?: string;
  HeadingAr?: string;
  DescriptionEn?: string;
  DescriptionAr?: string;
}

/** What the intro of a selling package shows. */
export interface PackageSliderData {
  SlidersData?: SliderItem | null;
  TarvProSliders?: ProReasonCard[];
}

/** Lists and account facts of the listing forms. */
export interface AdMeta {
  /** The user's account status. */
  StatusID?: number;
  makes?: FilterOption[];
  years?: YearOption[];
  cities?: FilterOption[];
  colors?: FilterOption[];
  /** `ObjectName`: Body, Fuel Type or Transmission Type. */
  objectTypes?: FilterOption[];
  CarSources?: FilterOption[];
  features?: CarFeature[];
  featureCategories?: FeatureCategory[];
  HiddenPrice?: Flag;
  WhatsAppNumber?: string | null;
  UserLocation?: UserLocation[];
  SlidersData?: SliderItem[];
  /** The inspection report behind a private link. */
  GradixReportData?: Record<string, any> | null;
}

/** An ad as the listing steps load and change it. */
export interface PostRecord extends Partial<CarAd> {
  SellRequestID?: number | null;
  AppointmentID?: number | null;
  ConditionTypeID?: number | null;
  GradixSerialNumber?: string | null;
  ReportVin?: string | null;
  MakeName?: string;
  MakeArabicName?: string;
  MakeImageURL?: string | null;
  ModelCode?: string;
  ModelArabicCode?: string;
  ProductionYear?: number | null;
  ModelTrim?: string | null;
  TransmissionTypeID?: number | null;
  TransmissionTypeName?: string | null;
  FuelTypeID?: number;
  FuelTypeName?: string;
  FuelTypeArabicName?: string;
  VehicleTypeID?: number | null;
  EnginePowerCC?: number | string | null;
  MileageStandard?: string | null;
  DutyFreePriceCurrency?: number | string | null;
  CountryID?: number | null;
  CityID?: number | null;
  CityName?: string | null;
  CityArabicName?: string | null;
  BranchID?: number | null;
  BranchName?: string | null;
  PlateNo?: string | null;
  LocationName?: string | null;
  StreetAddress?: string | null;
  AddressEmbededLink?: string | null;
  ModelColors?: FilterOption[];
  ExteriorColorID?: number | null;
  InteriorColorID?: number | null;
  Features?: CarFeature[];
  CarOptions?: string | null;
  Description?: string | null;
  ContactPhoneNumber?: string | null;
  WhatsAppNumber?: string | null;
  InspectionDate?: string | null;
  ReportDetailID?: number | null;
  AIPostCaseID?: string | null;
  AIPostURL?: string | null;
  WebCoverImageEncryptedName?: string | null;
  WebCoverImageOriginalName?: string | null;
  MobileCoverImageOriginalName?: string | null;
  /** Photos of the inspection. */
  Gallery?: AdImage[];
  /** The options that the inspection found. */
  ReportFeatures?: CarFeature[];
  GradixReportObj?: Record<string, any> | null;
  GradixReport?: Record<string, any> | null;
}

/** The inspected car of a new listing or the ad being edited: each has fields of its own. */
export interface ListingSource extends PostRecord {
  SerialNumber?: string | null;
  FinalScore?: number | null;
  Transmission?: string | null;
  EngineCapacity?: number | string | null;
  BodyTypeID?: number | null;
  BodyTypeName?: string | null;
  PackageArabicName?: string | null;
  PackageEnglishName?: string | null;
  ReportStatus?: string | null;
}

/** The photos of a free ad as the server takes them, with its own spellings. */
export type FreeAdPhotos = { AdImages: PhotoSlot[] } & Record<
  | 'VehicleFrontEncryptedName'
  | 'VehicleRightEncryptedName'
  | 'VehicleReareEncryptedName'
  | 'VehicleLeftEncryptedName'
  | 'VehicleIMileageEncryptedName'
  | 'VehicleIDFrontEncryptedName'
  | 'VehicleIDBackEncryptedName',
  string | null
>;

/** One tile of a photo grid. */
export interface PhotoSlot {
  icon?: unknown;
  text?: string;
  /** Stored name of the photo in the tile; null while it is empty. */
  imageURI?: string | null;
  mandatory?: boolean;
  /** 98 front, 99 rear, 102 mileage, 103 right, 104 left, 0 more, 100 and 101 the licence. */
  AIImageTypeID?: number | null;
  OriginalName?: string | null;
  originalName?: string | null;
  EncryptedName?: string | null;
  ThumbnailName?: string | null;
  thumbnailName?: string | null;
  IsGradixImage?: Flag;
  AdImageId?: number | null;
  PostID?: number | null;
  IsIncluded?: boolean;
  IsPrimaryImage?: Flag;
  OrderBy?: number | null;
  AdImagesLog?: unknown[];
  TypeID?: number | null;
}
