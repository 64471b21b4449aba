import type { PickerID } from '@/data/constants';

/** Flags of the server arrive as 1/0 or true/false. */
export type Flag = boolean | number | null;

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

  /** A number from the server, a text from a link. */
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

/** The filter lists of one list screen, as the server describes them. */
export interface ScreenMeta extends Partial<ModelTree> {
  makes?: FilterOption[];
  cities?: FilterOption[];
  Gradix?: FilterOption[];
  objectTypes?: FilterOption[];
  exteriorColors?: FilterOption[];
  interiorColors?: FilterOption[];
  Services?: FilterOption[];
  FilterMakeModels?: FilterOption[];
  BudgetRange?: BudgetStep[];
  years?: YearOption[];
}

/** What the filters copy from the start-up lists. */
export interface MobileMetaLists extends ScreenMeta {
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

export interface SortOption {
  id: number;
  /** Also the text that a search sends as `SortBy`. */
  displayName_en: string;
  displayName_ar: string;
  IsChecked: boolean;
}

export interface SortByPillValue {
  displayName_En?: string;
  displayName_Ar?: string;
}

/** One section of the Filters screen. */
export interface FilterBarItem {
  filterID: PickerID;
  filterName: string;
  filterNameAr: string;
}

export type PillKind =
  | 'MonthlyPayment'
  | 'makes'
  | 'models'
  | 'Service Type'
  | 'cargingTypes'
  | 'cargingSubTypes'
  | 'Gradix'
  | 'exteriorColors'
  | 'interiorColors'
  | 'Body'
  | 'Fuel Type'
  | 'Car Condition'
  | 'cities'
  | 'Areas'
  | 'IsAIPost'
  | 'SortBy'
  | 'VerifiedCars'
  | 'IsAccountLabelVerified'
  | 'IsCustomPaid'
  | 'MinYear'
  | 'MaxYear'
  | 'Year'
  | 'MinPrice'
  | 'MaxPrice'
  | 'Budget';

/** One removable chip under the search bar. */
export interface FilterPill {
  displayName: string | number;
  displayNameAr: string | number;
  tagID: number;
  searchType: PillKind;
  /** How many entries are checked. */
  length?: number;
  /** Their ids, separated by ",". */
  Id?: string;
  typeName?: string | null;
  typeArabicName?: string | null;
}

/** 14 under warranty, 15 without; on the showroom list verified and not verified. */
export interface WarrantyTag {
  IsVerifiedCars: true | null;
  TypeName: string;
  TypeNameAr: string;
  IsChecked: boolean;
  tagID: number;
}

/** 12 duty paid, 13 duty free. */
export interface DutyTag {
  IsCustomPaid: boolean;
  TypeName: string;
  IsChecked: boolean;
  tagID: number;
}
