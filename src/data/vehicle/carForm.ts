import type { FilterOption } from '@/data/filters/types';
import type { AdMeta, UserLocation } from '@/data/types';

import { noVehicle, type VehicleIdentity } from './identity';
import { allOptions, openSpecs, type Options, type VehicleSpecs } from './series';

export const DOLLARS = 1;
export const DINARS = 2;
export const MILES = 1;
export const KILOMETRES = 2;

/**
 * The car of an ad as its form holds it, and as the ad's draft keeps it. `adFields.ts` knows what the server
 * calls each field.
 */
export type CarForm = VehicleIdentity &
  VehicleSpecs &
  Options & {
    isDutyPaid: boolean;
    price: string;
    isPriceHidden: boolean;
    dutyFreePrice: string;
    priceUnit: number;
    city: FilterOption | null;
    mileage: string;
    mileageUnit: number;
    transmission: FilterOption | null;
    exteriorColor: FilterOption | null;
    interiorColor: FilterOption | null;
    vin: string;
  };

export const emptyCar = (meta: AdMeta): CarForm => ({
  ...noVehicle,
  ...openSpecs(meta),
  ...allOptions(meta),
  isDutyPaid: true,
  price: '',
  isPriceHidden: false,
  dutyFreePrice: '',
  priceUnit: DOLLARS,
  city: null,
  mileage: '',
  mileageUnit: KILOMETRES,
  transmission: null,
  exteriorColor: null,
  interiorColor: null,
  vin: '',
});

/** Where a new car stands. */
export type CarPlace = Pick<UserLocation, 'LocationName' | 'StreetAddress' | 'EmbededLink' | 'EncryptedLink'>;

/** A car that is listed by its report or its VIN, or whose ad is being edited. */
export type ListingForm = CarForm & {
  isBidding: boolean;
  isPreOwned: boolean;
  isBuyBack: boolean;
  offeredColors: FilterOption[];
  place: CarPlace | null;
  /** A known model, until its make's models have arrived. */
  soughtModelID?: number;
  /** What the car is known to be fitted with. */
  knownFeatures: number[];
  /** From the report or the ad: a used car's mileage can't be lower. */
  leastMileage: string;
  /** Fields that can't be changed. */
  locked: (keyof CarForm)[];
  hasDutyChoice: boolean;
  isVinKnown: boolean;
};
