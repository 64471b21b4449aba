/** Flags of the server arrive as 1/0 or true/false. */
export type Flag = boolean | number | null;

/** The server sends several kinds of options in one list, `objectTypes`; `ObjectName` tells them apart. */
export type ObjectKind = 'Body' | 'Car Condition' | 'Fuel Type' | 'Transmission Type';

/** One choice of a selection list: the server's record and its check box. */
export interface FilterOption {
  IsChecked?: Flag;
  /** The make's models, or the city's areas, are shown. */
  IsExpanded?: Flag;

  MakeID?: number;
  MakeName?: string;
  MakeArabicName?: string;
  ImgURL?: string | null;
  IsTopMake?: Flag;
  AdsCount?: number;

  ModelID?: number;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
  GroupName?: string | null;
  GroupArabicName?: string | null;
  MainModelEnglishName?: string | null;
  MainModelArabicName?: string | null;

  /** A number from the server, a string from a link. */
  ObjectTypeID?: number | string;
  ObjectName?: string | null;
  TypeID?: number | string | null;
  TypeName?: string | null;
  TypeArabicName?: string | null;
  Icon?: string | null;

  GradixRatingID?: number;
  Grade?: string;
  GradeArabic?: string;

  CityID?: number;
  CityName?: string;
  CityArabicName?: string;
  AreaID?: number | string;
  AreaName?: string;
  AreaArabicName?: string;

  ColorID?: number;
  ColorName?: string;
  ColorArabicName?: string;
  ColorCode?: string | null;
}

export interface BudgetStep {
  MinPrice: number | null;
  MaxPrice: number | null;
}

export interface YearOption {
  YearCode: number;
}

export interface ElectricBudget {
  id: number;
  BudgetName: string;
  BudgetNameAr: string;
  MinPrice: number | null;
  MaxPrice: number | null;
  IsChecked?: Flag;
}

export interface ElectricRange {
  id: number;
  RangeName: string;
  RangeNameAr: string;
  MinRange: number | null;
  MaxRange: number | null;
  IsChecked?: Flag;
}

export interface ElectricSize {
  id: number;
  ObjectTypeID: number;
  TypeName: string;
  TypeArabicName: string;
  /** Body-type ids separated by ",". */
  BodyTypeIDs: string;
  IsChecked?: Flag;
}

export const MODEL_TREE_LISTS = [
  'models',
  'IndependentModels',
  'FirstGroupNames',
  'FirstMainModels',
  'FirstModels',
  'SecondGroupNames',
  'SecondModels',
  'ThirdMainModels',
  'ThirdModels',
  'VehicleGroups',
] as const;
export type ModelTreeKey = (typeof MODEL_TREE_LISTS)[number];
export type ModelTree = Record<ModelTreeKey, FilterOption[]>;

/** The filter options that the server sends for one list screen. */
export interface FilterLists extends Partial<ModelTree> {
  makes?: FilterOption[];
  cities?: FilterOption[];
  Gradix?: FilterOption[];
  objectTypes?: FilterOption[];
  exteriorColors?: FilterOption[];
  interiorColors?: FilterOption[];
  Services?: FilterOption[];
  Areas?: FilterOption[];
  CarOrigins?: FilterOption[];
  ChargingTypes?: FilterOption[];
  ChargingSubTypes?: FilterOption[];
  BudgetRange?: BudgetStep[];
  years?: YearOption[];
}

/** The lists that are loaded at app start. */
export interface MobileMetaLists extends FilterLists {
  ElectricBudgets?: ElectricBudget[];
  ElectricBodyTypes?: ElectricSize[];
  ElectricRanges?: ElectricRange[];
  FuelTypes?: FilterOption[];
  BodyTypes?: FilterOption[];
  ProfessionTypes?: unknown[];
  TarvFaceBookUrl?: string | null;
  TarvInstagramUrl?: string | null;
  TarvTwitterUrl?: string | null;
}
