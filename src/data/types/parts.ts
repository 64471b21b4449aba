import type { FilterOption, Flag } from '@/data/filters/types';

import type { SliderItem } from './content';

/** A part or tyre of the catalogue. */
export interface PartItem {
  /** What a cart row calls `PartID`. */
  Code: string;
  Name?: string;
  NameArabic?: string;
  Condition?: string | null;
  ConditionAr?: string | null;
  /** Arabic. */
  Information?: string | null;
  InformationEng?: string | null;
  Manufacturer?: string | null;
  Family?: string | null;
  FamilyArabic?: string | null;
  PicturePath?: string | null;
  /** Dinars; only a part above 0 can be bought. */
  Price5?: number | null;
  MainCategoryID?: number;
  IsStockAvailable?: Flag;
  AutomotivePartID?: number;
  AvgPrice?: number;
  UsedAvgPrice?: number;
  AftermarketAvgPrice?: number;
  /** The part's cart row; null when it is not in the cart. */
  CartItemID?: number | null;
}

/** A cart row; one added in this visit also carries the fields of its part. */
export interface CartItem extends Partial<PartItem> {
  PartID: string;
  PartTypeID?: number;
  PartName?: string;
  PartNameAr?: string;
  PartDescription?: string | null;
  PartDescriptionAr?: string | null;
  ImgUrl?: string | null;
  UnitPrice?: number;
  PurchasedQuantity: number;
}

export interface GarageCar {
  GarageID: number;
  CarTitle?: string;
  MakeID?: number;
  MakeName?: string;
  MakeArabicName?: string;
  ModelID?: number;
  ModelCode?: string;
  ModelArabicCode?: string;
  Year?: number;
  GroupName?: string | null;
  FuelTypeID?: number;
  FuelTypeName?: string;
  SeriesID?: number;
  /** The series of the body-parts catalogue. */
  MVSeriesID?: number;
  IsMultipleMirvelSeries?: Flag;
  /** The series at the parts supplier. */
  ZorvikSeriesID?: number;
  /** Not set for a car that was only searched for. */
  IsShowGarage?: Flag;
  ImgURL?: string | null;
  ReportVin?: string | null;
  Mileage?: number | null;
  MileageUnitTypeID?: number;
  RegistrationNumber?: string | null;
  PlateNumberCode?: string | null;
  PlateNumber?: string | null;
  LicenseAnnualFee?: number | null;
  OwnerShipFee?: number | null;
  /** The request that made a searched car; it is sent along when the garage takes the car in. */
  payload?: GarageCarRequest;
  EngineSize?: string | null;
  EngineCode?: string | null;
}

/** The request that saves a garage car and matches it to its series. */
export interface GarageCarRequest {
  Make?: string | null;
  MakeID?: number;
  Model?: string | null;
  ModelID?: number;
  Year: number | null;
  GroupName: string | null;
  FuelType1?: string | null;
  FuelTypeID?: number | string;
  EngineCapacity: string | null;
  EngineCode: string | null;
  IsShowGarage: boolean;
  BodyTypeID?: number | string;
  Mileage: string;
  MileageUnitTypeID: number;
  ReportVin: string;
  RegistrationNumber: string;
  PlateNumberCode: string;
  PlateNumber: string;
  /** The id of the car being edited; null for a new one. */
  GarageID: number | null;
}

export interface GarageSaveAnswer {
  /** The car with its series; absent when it wasn't saved. */
  CarSeries?: GarageCar | null;
  /** The garage has this car already. */
  IsExist?: Flag;
}

/** A series of the body-parts catalogue that a garage car may belong to. */
export interface CatalogueSeries {
  CorrectSeriesID: number;
  /** Full address of its picture. */
  EncryptedName?: string | null;
}

/** In dinars. */
export interface MarketValueEstimate {
  EstimateDescription1En?: string | null;
  EstimateDescription1Ar?: string | null;
  StartValue?: number | null;
  EndValue?: number | null;
  EstimateDescription2En?: string | null;
  EstimateDescription2Ar?: string | null;
}

export interface PartsCategory {
  MainCategoryID?: number;
  CategoryID: number;
  CategoryName: string;
  CategoryNameAr: string;
  SubCategoryID?: number | null;
  SubCategoryName?: string | null;
  SubCategoryNameAr?: string | null;
  EncryptedName?: string | null;
  IsChecked?: Flag;
}

/** An area of the car's body, numbered 1 to 17. */
export interface DamagePoint {
  DamagePointID: number;
  PointName?: string;
  PointNameArabic?: string;
}

/** A part of an area, or one of its variants. */
export interface DamagePointPart {
  AutomotivePartID: number;
  DamagePointID: number;
  ItemNumber?: string | number;
  /** The main part's name, also on a variant; surrounding spaces don't count. */
  Name1?: string;
  Name1English?: string;
  PartName?: string;
  PartNameEnglish?: string;
  /** How many variants there are; only a part with exactly 0 can be chosen itself. */
  OptionCount?: number;
  /** It is a variant of a part. */
  IsSubPart?: Flag;
}

/** A notice that the server wants shown with the parts of an answer. */
export interface PartPopup {
  Heading?: string | null;
  HeadingAr?: string | null;
  Description1?: string | null;
  Description1Ar?: string | null;
  Description2?: string | null;
  Description2Ar?: string | null;
  ButtonName?: string | null;
  ButtonNameAr?: string | null;
}

/** A way to pay. */
export interface PaymentMethod {
  vendorId: number;
  vendorNameEn: string;
  vendorNameAr: string;
  /** The balance in dinars. */
  credit?: number;
}

export interface PartsMeta {
  BannerSliders?: SliderItem[];
  PartCategories?: PartsCategory[];
  MainCategories?: PartsCategory[];
  PartSubCategories?: PartsCategory[];
  Makes?: FilterOption[];
  UserRemainingCount?: number | null;
  DeliveryFee?: number | null;
  FreeDeliveryAmount?: number | null;
  ZorvikPhoneNumber?: string | null;
  ZorvikWhatsAppNumber?: string | null;
  CarLicenseInfo?: {
    DescriptionRegistrationFeeEn?: string;
    DescriptionRegistrationFeeAr?: string;
    DescriptionTransferFeeEn?: string;
    DescriptionTransferFeeAr?: string;
  } | null;
}

/** The server writes sizes as numbers or as text. */
export interface TyreSize {
  TireWidth: number | string;
  TireHeight: number | string;
  TireDiameter: number | string;
}

export interface TyresMeta {
  TiresData?: TyreSize[];
  BannerSliders?: SliderItem[];
  /** Milliseconds. */
  SliderSpeed?: number | null;
}

export interface PurchaseOrderItem {
  /** A full address. */
  ImgUrl?: string | null;
  PartName?: string | null;
  PartNameAr?: string | null;
  Manufacturer?: string | null;
  ModelYearCode?: number | null;
  MakeName?: string | null;
  MakeArabicName?: string | null;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
  PurchasedQuantity?: number;
  UnitPrice?: number;
  /** For the whole quantity. */
  NetPriceWithTax?: number;
}

/** An order of the parts shop, in dinars. */
export interface PurchaseOrder {
  PurchaseOrderID: number;
  TotalAmount?: number;
  POItems?: PurchaseOrderItem[] | null;
}
