import { PICKER_ID, type PickerID } from '@/data/constants';
import { Strings } from '@/data/strings';

import { defaultPayload, initialPayload, type SearchPayload } from './payload';
import type {
  BudgetStep,
  DutyTag,
  ElectricBudget,
  ElectricRange,
  ElectricSize,
  FilterOption,
  FilterPill,
  ScreenMeta,
  SortByPillValue,
  SortOption,
  WarrantyTag,
  YearOption,
} from './types';

const none = (): FilterOption[] => [];

const createFields = () => ({
  /** The search being edited. To change it, replace it by a changed copy. */
  apiObject: initialPayload(),
  /** A fresh payload with nothing chosen at each reading. */
  get defaultObject(): SearchPayload {
    return defaultPayload();
  },

  pillsArray: [] as FilterPill[],
  sortByArray: [] as SortOption[],
  sortByPillValue: {} as SortByPillValue,

  /** The section that the Filters screen opens on, and its title. */
  pickerTypeId: PICKER_ID.SORT_BY as PickerID,
  label: null as string | null,

  isFilterActive: false,
  IsOpenNow: false,
  isAllCarCondition: false,
  isAllInteriorColor: false,
  isAllExteriorColor: false,
  isAllFuelType: false,
  isAllLocation: false,
  isAllCarCustom: false,
  isAllCarVerified: false,
  isAllAutoGrades: false,
  isAllBodyTypes: false,
  isAllServiceType: false,

  // Change signals: only their changing means something.
  IsClearTag: 0,
  isFilterAppLied: false,
  clearFilters: false,
  isCarFinderMakeSet: false,
  isAreatoggle: false,

  verifiedCarArray: [
    {
      IsVerifiedCars: true,
      TypeName: 'Under Warranty',
      TypeNameAr: ' مكفولة ',
      IsChecked: false,
      tagID: 14,
    },
    {
      IsVerifiedCars: null,
      TypeName: 'WithOut Warranty',
      TypeNameAr: 'غير مكفولة',
      IsChecked: false,
      tagID: 15,
    },
  ] as WarrantyTag[],
  carCustomArray: [
    { IsCustomPaid: true, TypeName: Strings.DUTY_PAID, IsChecked: false, tagID: 12 },
    { IsCustomPaid: false, TypeName: Strings.DUTY_FREE, IsChecked: false, tagID: 13 },
  ] as DutyTag[],

  /** Filter lists of the Buy and Home screens. */
  buyAdMetaData: {} as ScreenMeta,
  /** Filter lists of the free zone or the open showroom page. */
  adMetaData: {} as ScreenMeta,
  budgetRange: [] as BudgetStep[],
  // Filter lists of the directories, workshops, charging stations and road assistance.
  makes: none(),
  cities: none(),
  objectTypes: none(),
  Services: none(),
  WorkShopAreas: none(),
  CarOrigins: none(),
  ChargingTypes: none(),
  ChargingSubTypes: none(),
  Gradix: none(),
  exteriorColors: none(),
  interiorColors: none(),
  defaultCitis: none(),
  defaultAreaArray: none(),
  /** Cities of the Buy screen. */
  location: none(),
  /** The showroom whose public page is open. */
  ProfileSlug: '',

  makesData: none(),
  selectBrandMakes: none(),
  models: none(),
  IndependentModels: none(),
  FirstGroupNames: none(),
  FirstMainModels: none(),
  FirstModels: none(),
  SecondGroupNames: none(),
  SecondModels: none(),
  ThirdMainModels: none(),
  ThirdModels: none(),
  VehicleGroups: none(),
  // The same lists as the server last sent them.
  defaultMakesData: none(),
  defaultModels: none(),
  defaultIndependentModels: none(),
  defaultFirstGroupNames: none(),
  defaultFirstMainModels: none(),
  defaultFirstModels: none(),
  defaultSecondGroupNames: none(),
  defaultSecondModels: none(),
  defaultThirdMainModels: none(),
  defaultThirdModels: none(),
  defaultVehicleGroups: none(),
  years: [] as YearOption[],
  fuelTypes: none(),
  BodyTypes: none(),
  ProfessionTypes: [] as unknown[],
  SocialLinks: {
    FacebookLink: null as string | null,
    InstagramLink: null as string | null,
    TwitterLink: null as string | null,
  },
  isShowBrandFilter: true,

  CarFinderMakesData: none(),
  CarFinderBodyTypesData: none(),
  CarFinderMaxPrice: null as number | null,
  CarFinderMinPrice: null as number | null,
  carFinderCount: null as number | null | undefined,
  monthlyPayment: null as number | string | null,
  isEditableTextInput: true,
  electricCarBudget: [] as ElectricBudget[],
  electricCarSize: [] as ElectricSize[],
  electricCarDrivingRange: [] as ElectricRange[],
});

export type FilterFields = ReturnType<typeof createFields>;
export type FilterKey = keyof FilterFields;

const fields = createFields();
const listeners = new Set<() => void>();
/** How many turns changed each field. */
const revisions = new Map<FilterKey, number>();
const changedThisTurn = new Set<FilterKey>();
let snapshot: Readonly<FilterFields> | undefined;

/** Tells the subscribers what was written so far, for a field that somebody types in: it can't wait. */
export function tell() {
  if (!changedThisTurn.size) return;
  changedThisTurn.clear();
  listeners.forEach((listener) => listener());
}

function set(_: FilterFields, key: string | symbol, value: unknown) {
  const name = key as FilterKey;
  if (Object.is(fields[name], value)) return true;
  (fields as Record<FilterKey, unknown>)[name] = value;
  snapshot = undefined;
  if (!changedThisTurn.has(name)) {
    if (!changedThisTurn.size) queueMicrotask(tell);
    changedThisTurn.add(name);
    revisions.set(name, (revisions.get(name) ?? 0) + 1);
  }
  return true;
}

/**
 * The one filter record of the app, shared by all list screens: read and write its fields
 * directly. All writes of one turn reach the subscribers as one change.
 */
export const FilterState: FilterFields = new Proxy(fields, { set });

/** Calls back once for each turn that changed a field; returns the way to stop it. */
export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** All fields as they are now; the same object until one of them changes. */
export const filterSnapshot = () => (snapshot ??= { ...fields });

/**
 * A number that grows by one for each turn that changed one of the signals,
 * even when a flag was flipped twice and reads as before.
 */
export const filterRevision = (...signals: FilterKey[]) =>
  signals.reduce((sum, key) => sum + (revisions.get(key) ?? 0), 0);
