import type { Flag } from '@/data/filters/types';

import type { ReportScore } from './carPage';

/** One inspected item with the option that the inspector chose. */
export interface InspectionScore extends ReportScore {
  SheetColumnID?: number;
  EnglishName?: string;
  ArabicName?: string;
  /** Weight. */
  Points?: number;
  ScoreOptionNameEng?: string | null;
  ScoreOptionNameAr?: string | null;
  ExplanationEn?: string | null;
  ExplanationAr?: string | null;
}

/** A group of items of a sheet; on sheet 8 a fact of the car's history. */
export interface ReportSheetColumn {
  SheetColumnID: number;
  SheetID: number;
  EnglishName?: string;
  ArabicName?: string;
  Value?: number | null;
  Points?: number;
  IsTable?: Flag;
  IsIncluded?: Flag;
  TextValue?: string;
  ExplanationEn?: string | null;
  ExplanationAr?: string | null;
}

export interface ReportMedium {
  GalleryID: number;
  EncryptedName: string;
  IsVideo?: boolean;
  /** 0 when it shows no item. */
  ScoreID?: number;
}

/** The inspection of one car. */
export interface InspectionReport {
  ReportDetailID?: number;
  SerialNumber?: string | null;
  AppointmentID?: number | null;
  ReportCreationMinutes?: number;
  /** 1 to 8. */
  BodyTypeID?: number;
  BodyTypeName?: string | null;
  CarOptions?: string | null;
  InspectionDate?: string | null;
  PlateNo?: string | null;
  Mileage?: number | null;
  MileageStandard?: string | null;
  MakeName?: string | null;
  ModelName?: string | null;
  ProductionYear?: string | null;
  EngineCapacity?: number | null;
  EngineTypeID?: number | null;
  ExteriorColorArabicName?: string | null;
  VIN?: string | null;
  FinalScore?: number;
  LicenseAnnualFee?: number | null;
  VehicleTransferFee?: number | null;
  LicenseExpiryDate?: string | null;
  CarFront?: string | null;
  CarRear?: string | null;
  CarLeftSide?: string | null;
  CarRightSide?: string | null;
  ReportScores?: InspectionScore[] | null;
  ReportSheetColumns?: ReportSheetColumn[] | null;
  ReportGallery?: ReportMedium[] | null;
  ReportNotes?: { NoteInfo?: string; SheetID?: number; ScoreID?: number; SheetColumnID?: number }[] | null;
  ReportImageMarkers?:
    { SheetID?: number; Latitude: number; Longitude: number; MarkerColor: string }[] | null;
  ReportRecords?: { RecordDate?: string; Location?: string; Description?: string }[] | null;
}

/** A car that the inspection service inspected for a showroom, with its latest report. */
export interface InspectedCar {
  ReportVin: string;
  GradixSerialNumber?: number | string | null;
  /** The report that this one renews. */
  ParentSerialNumber?: number | string | null;
  ProductionYear?: number;
  CarMake?: string;
  CarMakeArabic?: string;
  CarModel?: string;
  CarModelArabic?: string;
  /** Stored by the inspection service. */
  AdImageEncryptedName?: string | null;
  Mileage?: number | null;
  /** 2 kilometres, anything else miles. */
  MileageUnitTypeID?: number | null;
  /** 1 when an ad was made from the report, 0 when not. */
  IsTarvPostCreated?: number | null;
  /** Of that ad. */
  PostID?: number | null;
  PostSlug?: string | null;
}
