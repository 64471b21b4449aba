/*
 * Describes the search body that the list screens fill in, and builds its two starting values.
 * Both starting values spread one shared set of neutral settings and then add optional keys of
 * their own, so they differ in which keys exist as well as in values. That matters because a
 * missing key is not the same as null to the server. The filter code reads these fields to work
 * out captions and pills, and replaces single fields to switch a filter on or off.
 */
import type { FilterOption } from './types';

/** The body of a list search. The server tells null, an empty text and a missing field apart. */
export interface SearchPayload {
  AllowedImages: number;
  Areas: FilterOption[];
  ChargingTypes: FilterOption[];
  /**
   * Workshops keep their fuel choice here, while the car lists keep theirs among `objectTypes`.
   */
  FuelTypes: FilterOption[];
  CarOrigins: FilterOption[];
  ChargingSubTypes: FilterOption[];
  Services: FilterOption[];
  AreaName: string;
  IsOpenNow: boolean;
  Longitude: number | null;
  Latitude: number | null;
  IsNearMe: boolean;
  Gradix: FilterOption[];
  Condition_all: boolean;
  Custom_all: boolean;
  CustomerID: number | null;
  CompanyName: string;
  SearchQuery: string | null;
  IsAIPost: boolean;
  FilterMakeModels: string | null;
  FilterVehicleGroups: string | null;
  FilterMakes: string | null;
  FilterModels: string | null;
  FilterCities: string | null;
  FilterGradix: string | null;
  FilterExteriorColors: string | null;
  FilterInteriorColors: string | null;
  FilterObjectTypes: string | null;
  FilterServices: string | null;
  /**
   * These group and model lists count towards the models pill along with `models`, so a checked
   * entry in `SecondGroupNames` alone is enough to show it.
   */
  FirstGroupNames: FilterOption[];
  FirstMainModels: FilterOption[];
  FirstModels: FilterOption[];
  SecondGroupNames: FilterOption[];
  SecondModels: FilterOption[];
  MonthlyPayment: number | string | null;
  /** Showrooms: true verified only, null not verified only, false either. */
  IsAccountLabelVerified: boolean | null;
  IsHomePage: boolean;
  IsMobile: boolean;
  IsMobileApp: boolean;
  IsBiddingPage: boolean;
  /** True duty paid only, false duty free only, null either. */
  IsCustomPaid: boolean | null;
  IsCustomPaidFilter: boolean;
  IsNonCustomPaid: boolean;
  IsNonCustomPaidFilter: boolean;
  IsProfilePage: boolean;
  /**
   * The type admits null alone, as for `modelVersions`, `packages` and `years`; storing a value
   * means widening the type first.
   */
  IsVideo360: null;
  OfficeHours: unknown[];
  /** Page of the car lists, the showroom page and road assistance. */
  PageNO: number;
  /** Page of the directories, workshops and charging stations. */
  PageNumber: number;
  SortBy: string | null;
  RoleID: number | null;
  StatusID: number;
  cities: FilterOption[];
  colors: unknown[];
  MaxYear: number | null;
  MinYear: number | null;
  /** A string when it comes from the budget calculator. */
  MaxPrice: number | string | null;
  /**
   * Null leaves the bound open, but 0 is a real value: 0 with a maximum of 5000 gives the pill
   * "0-5000", while 0 alone gives none.
   */
  MinPrice: number | null;
  exteriorColors: FilterOption[];
  interiorColors: FilterOption[];
  filterCount: number;
  isBodyActive: boolean;
  isBudgetActive: boolean;
  isConditionActive: boolean;
  isCustomActive: boolean;
  isExteriorColorActive: boolean;
  isFuelActive: boolean;
  isInteriorColorActive: boolean;
  isLocationActive: boolean;
  isMakeActive: boolean;
  isMoreFilterActive: boolean;
  isScoreActive: boolean;
  isYearActive: boolean;
  /** False for the free zone. */
  isCustomPage: boolean;
  /** True under warranty only, null without only, false either. */
  VerifiedCars: boolean | null;
  /**
   * May hold unchecked options too, so a list that isn't empty doesn't prove that the filter is
   * active; count the entries with `IsChecked`.
   */
  makes: FilterOption[];
  modelVersions: null;
  models: FilterOption[];
  /**
   * Several kinds of option share this list and are told apart by `ObjectName`. Clearing one kind
   * must keep the rest: removing Body from a Body and a Fuel Type entry leaves the Fuel Type
   * entry.
   */
  objectTypes: FilterOption[];
  objectTypeArray: unknown[];
  packageFeatures: null;
  packages: null;
  showrooms: null;
  years: null;
  searchTags: unknown[];

  /**
   * Optional because the starting values differ: one sets the `Third` lists and `ProfileSlug`, the
   * other the two `isAll` flags. The range bounds and `VehicleGroups` are in neither and stay
   * absent until something adds them.
   */
  ThirdMainModels?: FilterOption[];
  ThirdModels?: FilterOption[];
  ProfileSlug?: string;
  isAllLocation?: boolean;
  isAllServiceType?: boolean;
  MinRange?: number | null;
  MaxRange?: number | null;
  VehicleGroups?: FilterOption[];
}

/**
 * A function, not a constant, so that each call creates new arrays. The neutral value depends on
 * the field: null means no restriction for `IsCustomPaid`, but false does for `VerifiedCars` and
 * `IsAccountLabelVerified`, where null would itself be a filter.
 */
const common = (): SearchPayload => ({
  AllowedImages: 0,
  Areas: [],
  ChargingTypes: [],
  FuelTypes: [],
  CarOrigins: [],
  ChargingSubTypes: [],
  Services: [],
  AreaName: '',
  IsOpenNow: false,
  Longitude: null,
  Latitude: null,
  IsNearMe: false,
  Gradix: [],
  Condition_all: false,
  Custom_all: false,
  CustomerID: null,
  CompanyName: '',
  SearchQuery: null,
  IsAIPost: false,
  FilterMakeModels: null,
  FilterVehicleGroups: null,
  FilterMakes: null,
  FilterModels: null,
  FilterCities: null,
  FilterGradix: null,
  FilterExteriorColors: null,
  FilterInteriorColors: null,
  FilterObjectTypes: null,
  FilterServices: null,
  FirstGroupNames: [],
  FirstMainModels: [],
  FirstModels: [],
  SecondGroupNames: [],
  SecondModels: [],
  MonthlyPayment: null,
  IsAccountLabelVerified: false,
  IsHomePage: true,
  IsMobile: false,
  IsMobileApp: true,
  IsBiddingPage: false,
  IsCustomPaid: null,
  IsCustomPaidFilter: false,
  IsNonCustomPaid: false,
  IsNonCustomPaidFilter: false,
  IsProfilePage: true,
  IsVideo360: null,
  OfficeHours: [],
  PageNO: 1,
  PageNumber: 1,
  SortBy: null,
  RoleID: null,
  StatusID: 38,
  cities: [],
  colors: [],
  MaxYear: null,
  MinYear: null,
  MaxPrice: null,
  MinPrice: null,
  exteriorColors: [],
  interiorColors: [],
  filterCount: 0,
  isBodyActive: false,
  isBudgetActive: false,
  isConditionActive: false,
  isCustomActive: false,
  isExteriorColorActive: false,
  isFuelActive: false,
  isInteriorColorActive: false,
  isLocationActive: false,
  isMakeActive: false,
  isMoreFilterActive: false,
  isScoreActive: false,
  isYearActive: false,
  isCustomPage: true,
  VerifiedCars: false,
  makes: [],
  modelVersions: null,
  models: [],
  objectTypes: [],
  objectTypeArray: [],
  packageFeatures: null,
  packages: null,
  showrooms: null,
  years: null,
  searchTags: [],
});

/** The payload at app start. */
export const initialPayload = (): SearchPayload => ({
  ...common(),
  ThirdMainModels: [],
  ThirdModels: [],
  ProfileSlug: '',
});

/** A fresh payload with nothing chosen; it shares no arrays with earlier ones. */
export const defaultPayload = (): SearchPayload => ({
  ...common(),
  isAllLocation: false,
  isAllServiceType: false,
});
