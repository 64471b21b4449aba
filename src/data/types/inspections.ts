import type { Flag } from '@/data/filters/types';

import type { SliderItem } from './content';
import type { OfficeHour } from './profiles';

export type WorkshopBranch = {
  BranchID: number;
  BranchName: string;
  BranchNameAr: string;
  GoogleMapAddress?: string | null;
  GoogleMapEmbededLink?: string | null;
  WorkShopHours?: Omit<OfficeHour, 'Id'>[];
};

/** The page of the inspection workshop. */
export type WorkshopProfile = {
  /** A showroom's package has inspections left. */
  IsInspectionAllowed?: Flag;
  WorkshopSliders?: SliderItem[];
  SliderSpeed?: number | null;
  /** Percent. */
  AppointmentDiscPercentage?: number | null;
  DescriptionEn?: string | null;
  DescriptionAr?: string | null;
  WorkshopBranches?: WorkshopBranch[];
  PhoneNumber?: string | null;
  WhatsAppNumber?: string | null;
  Email?: string | null;
};

export type InspectionPackageOption = {
  PackageID: number;
  PackageName: string;
  PackageArabicName: string;
  /** Holds for the Electro package alone. */
  Price?: number | null;
};
export type InspectionBranch = { BranchID: number; BranchName: string; BranchArabicName: string };
type AppointmentMake = { MakeID: number; Name: string; ArabicName: string; ImageURL?: string | null };
type AppointmentModel = {
  MakeID: number;
  ModelID: number;
  ModelName: string;
  ModelArabicName: string;
  GroupName?: string | null;
};

/** What an inspection can be booked for, and the user's discounts. */
export type AppointmentMeta = {
  Packages?: InspectionPackageOption[];
  Branches?: InspectionBranch[];
  Make?: AppointmentMake[];
  Models?: AppointmentModel[];
  VehicleGroups?: { MakeID: number; GroupName: string }[];
  /** Percent, at times as text. */
  BuyerDiscPercentage?: number | string | null;
  SellerDiscPercentage?: number | string | null;
  /** The user's earlier inspections. */
  AppointmentCount?: number | null;
};

export type AppointmentSlot = {
  AppointmentSlotID: number;
  /** "13:30". */
  AppointmentTime: string;
  /** Its current bookings, and its capacity. */
  AppointmentCount: number;
  AppointmentTimeSlotCount: number;
  isTimePassed: number;
};

/** The car to inspect as the page that names it knows it, and its seller. */
export type BookedCar = {
  postId?: number | null;
  postSlug?: string | null;
  makeID?: number | null;
  makeName?: string | null;
  makeArabicName?: string | null;
  makeImageUrl?: string | null;
  modelID?: number | null;
  modelCode?: string | null;
  modelArabicCode?: string | null;
  groupName?: string | null;
  modelYear?: number | null;
  mileage?: number | string | null;
  /** 1 miles, 2 kilometres. */
  mileageUnitID?: number | null;
  carOptions?: string | null;
  reportVIN?: string | null;
  sellerId?: number | null;
  sellerName?: string | null;
  sellerNumber?: string | null;
};

/** What books or changes an inspection. */
export type AppointmentRequest = {
  /** The one to change, or the earlier one that is booked again. */
  AppointmentID?: number | null;
  AfterDiscountPrice: number | null;
  DiscountAmount: number | null;
  TarvAppointmentTypeID?: number;
  /** "YYYY-MM-DD" in Latin digits. */
  AppointmentDate: string;
  AppointmentSlotID: number | null;
  DrovikUserID: number | null;
  AppointmentTime: string | null;
  /** An ad of the car follows the inspection. */
  AutomateTarvAdPost: boolean;
  BranchID: number | null;
  CarOptions?: string | null;
  CarPrice: number | null;
  CarinspectionCount?: number | null;
  CategoryID: 1;
  CustomerPhone: string | null;
  TarvRoleID: number | null;
  EngineTypeID?: number;
  FirstName: string;
  GroupName?: string | null;
  /** The car is offered by somebody else. */
  IsBuyer: boolean;
  IsFirstAppointment: boolean;
  IsIndividual: boolean;
  Language: 'ar' | 'en';
  Make?: number | null;
  MakeName?: string | null;
  Mileage: number | null;
  MileageUnit: 'KM' | 'Miles' | null;
  Model?: number | null;
  ModelName?: string | null;
  Comment: string | null;
  Occupation: 'Private';
  NoOfCars: 1;
  PackageID: number;
  PackagePrice: number | null;
  PostID: number | null;
  ProductionYear?: number | null;
  PromoCode: string | null;
  RegionID: 1;
  SellerID: number | null;
  SellerName: string | null;
  SellerPhoneNumber: string | null;
  /** Where the car stands, when the inspector comes to it. */
  Location: string | null;
  VIN: string | null;
  VehicleIDPhotoFront: string | null;
  VehicleIDPhotoBack: string | null;
};

/** A booked inspection in the user's list, with the fields of its booking request. */
export type InspectionAppointment = Partial<Omit<AppointmentRequest, 'AppointmentDate' | 'IsBuyer'>> & {
  AppointmentID: number;
  ApplicantName?: string | null;
  CustomerPhone?: string | null;
  PackageID?: number | null;
  PackageName?: string | null;
  PackageArabicName?: string | null;
  BranchID?: number | null;
  BranchName?: string | null;
  BranchArabicName?: string | null;
  /** A date, with or without a time. */
  AppointmentDate: string;
  AppointmentTime?: string | null;
  AppointmentSlotID?: number | null;
  Comment?: string | null;
  Make?: number | null;
  MakeName?: string | null;
  MakeArabicName?: string | null;
  MakeImageURL?: string | null;
  Model?: number | null;
  ModelName?: string | null;
  ModelArabicName?: string | null;
  GroupName?: string | null;
  ProductionYear?: number | null;
  EngineTypeID?: number | null;
  IsBuyer?: Flag;
  StatusID: number;
  StatusName?: string | null;
  StatusArabicName?: string | null;
};

/** An inspected car of the user, with its report. */
export type InspectedReport = {
  ReportVin: string;
  GradixSerialNumber: string;
  ProductionYear?: number | null;
  CarMake?: string | null;
  CarMakeArabic?: string | null;
  CarModel?: string | null;
  CarModelArabic?: string | null;
  AdImageEncryptedName?: string | null;
  /** When it was inspected. */
  CreatedOn?: string | null;
  /** 1: the report can be read. */
  StatusID?: number | null;
  StatusName?: string | null;
  StatusArabicName?: string | null;
  /** It has a page on the inspection service's site. */
  IsReportPublished?: Flag;
  ReportUrl?: string | null;
};
