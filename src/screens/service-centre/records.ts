/*
 * Describes the data that the service centre's screens exchange with the server: the centre with
 * its services, the appointments, the free slots, and the request that books or changes one. These
 * are types alone and add nothing at run time. Texts mostly come in an English and an Arabic
 * field, and a reader has to cope with either being absent or null.
 */
import type { FilterOption } from '@/data/filters/types';
import type { ServiceProvider, WorkshopProfile as InspectionProfile } from '@/data/types';
import type { ServicedCarNames } from '@/data/types/serviceCentre';

export type { BrevaneVehicle } from '@/data/types/serviceCentre';

type Text = string | null;

export type BrevaneService = {
  /** Picks the picture. */
  ServiceID: number;
  ServiceName?: Text;
  ServiceNameAr?: Text;
  DescriptionEn?: Text;
  DescriptionAr?: Text;
};

/** A service that can be booked. */
export type WorkshopServiceType = FilterOption & {
  /** Ids of the fuels that it is for, separated by commas. */
  FuelTypesIDs?: Text;
};

export type WarrantyTexts = {
  WarrantyTitleEn?: Text;
  WarrantyTitleAr?: Text;
  WarrantyTitle1En?: Text;
  WarrantyTitle1Ar?: Text;
};

/** The service centre itself. */
export type WorkshopProfile = Omit<InspectionProfile, 'IsInspectionAllowed' | 'WorkshopBranches'> &
  WarrantyTexts &
  Pick<
    ServiceProvider,
    | 'WorkShopID'
    | 'CompanyName'
    | 'CompanyNameEn'
    | 'WorkShopHours'
    | 'LocationName'
    | 'GoogleMapAddress'
    | 'LocationEmbededLink'
  > & {
    /**
     * These are the tiles of the services tab, whereas the next list holds what can be chosen in a
     * booking.
     */
    BrevaneServices?: BrevaneService[];
    WorkshopServiceTypes?: WorkshopServiceType[];
  };

export type BrevaneAppointment = ServicedCarNames & {
  AppointmentID: number;
  /**
   * `saveAppointment` compares this number to recognise a booked appointment; the two texts after
   * it are the status in words.
   */
  AppointmentStatusID: number;
  AppointmentEnglishStatus?: Text;
  AppointmentArabicStatus?: Text;
  /** An absolute URL. */
  MakeImgUrl?: Text;
  MakeID?: number;
  ModelID?: number;
  EngineTypeID?: number;
  VIN?: Text;
  CustomerName?: Text;
  CustomerCountryCode?: Text;
  CustomerMobile?: Text;
  ServiceTypeID?: number;
  ServiceTypeName?: Text;
  ServiceTypeNameArabic?: Text;
  AppointmentTime?: Text;
  AppointmentDateTime?: Text;
  AppointmentSlotID?: number;
  Note?: Text;
};

export type BrevaneAppointmentSlot = {
  AppointmentSlotID: number;
  /** "13:00" */
  AppointmentTime: string;
  BookingAllowed: boolean;
};

/**
 * One body serves both requests: a new booking goes without `AppointmentID`, and a change carries
 * it. Fields typed with `undefined` but without a question mark must still be named by the code
 * that builds the request.
 */
export type BrevaneAppointmentRequest = {
  Note: string;
  CustomerCountryCode: string | undefined;
  /**
   * Must be written just as the server begins `AppointmentDateTime`, since `saveAppointment` finds
   * an earlier booking by that prefix.
   */
  AppointmentDate: string;
  CustomerFirstName: string;
  CustomerMobile: string;
  PlateNumber: Text | undefined;
  ServiceTypeID: number | undefined;
  AppointmentSlotID: number;
  EngineTypeID: number | undefined;
  VINNumber: Text | undefined;
  ModelID: number | undefined;
  ProductionYear: number | null | undefined;
  MakeID: number | undefined;
  WorkshopID: number | undefined;
  TarvUserID: number | undefined;
  IsArabic: boolean;
  ArabicMakeName: Text | undefined;
  ArabicModelName: Text | undefined;
  EnglishModelName: Text | undefined;
  EnglishMakeName: Text | undefined;
  /** The appointment that is booked again. */
  OldAppointmentID: number | null;
  AppointmentDateTime: string;
  /** The appointment that is changed. */
  AppointmentID?: number;
};
