type Text = string | null;

export type ServicedCarNames = {
  EnglishMakeName?: Text;
  ArabicMakeName?: Text;
  EnglishModelName?: Text;
  ArabicModelName?: Text;
  ProductionYear?: number;
  PlateNumber?: Text;
};

/** A car that the centre knows for the user's phone number. */
export type BrevaneVehicle = ServicedCarNames & {
  VehicleID: number;
  VIN?: Text;
  MakeID?: number;
  ModelID?: number;
  EngineTypeID?: number;
  EngineTypeNameEnglish?: Text;
  /** A whole address. */
  MakeImgURL?: Text;
  StatusID?: number;
  StatusName?: Text;
  StatusNameArabic?: Text;
  IsAppointmentBooked?: boolean;
};

export type VehicleHistoryVisit = {
  HistoryDataID: number;
  ServiceDate?: Text;
  Mileage?: number | string | null;
  IsProfusionData?: boolean | null;
};

/** What was done at a visit. */
export type VisitDetail = {
  PartHistory?: { PartNameEnglish?: Text; PartNameArabic?: Text }[];
  RepairsHistory?: { LaborDescriptionEng?: Text }[];
};
