/*
 * Defines the car being advertised, its empty start and the pure rules around it: cleaning, hiding
 * the price, validation, and what a chosen specification or feature changes. Nothing here holds
 * state; the functions return new values and leave their arguments as they were. Cleaning comes
 * before the price is judged, and both carOfSeries and chooseCarSpec let optionsOfSpecs settle the
 * option lists.
 */
import type { Errors, Form } from '@/components/forms/useForm';
import { MAX_LENGTH } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import type { AdMeta, CarFeature } from '@/data/types';
import { validateOnlyNumeric, validateVINNumber } from '@/data/utils/fieldRules';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';
import {
  allOptions,
  chooseSpec,
  isElectric,
  openSpecs,
  optionsOfModel,
  optionsOfSpecs,
  specsOfSeries,
  type Options,
  type SpecChoice,
  type VehicleSeries,
  type VehicleSpecs,
} from '@/data/vehicle/series';

/**
 * The currency and distance units are plain numbers that overlap: DOLLARS equals MILES, so the
 * type checker cannot tell a priceUnit from a mileageUnit.
 */
export const DOLLARS = 1;
export const DINARS = 2;
export const MILES = 1;
export const KILOMETRES = 2;

export type CarForm = VehicleIdentity &
  VehicleSpecs &
  Options & {
    isDutyPaid: boolean;
    /**
     * Amounts stay text as typed, with '' for an empty field.
     */
    price: string;
    isPriceHidden: boolean;
    /**
     * Validated only while isDutyPaid is false.
     */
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

/** A form that holds a car, perhaps with more. */
export type CarFormHandle = Pick<Form<CarForm>, 'values' | 'set' | 'mark' | 'field' | 'tick'>;

/**
 * Needs the meta because the open specifications and option lists are built from it.
 */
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

/**
 * Both ends count: '5000' and '300000' pass, '4999' does not. Empty text becomes 0 and other text
 * NaN, and both fail.
 */
const isInRange = (price: string) => Number(price) >= 5000 && Number(price) <= 300_000;

/** From the server's amount on the price may be hidden. */
export const canHidePrice = (price: string, HiddenPrice: AdMeta['HiddenPrice']) =>
  isInRange(price) && Number(price) >= Number(HiddenPrice ?? 0);

/**
 * The length limit applies to the cleaned text, so characters that the cleaner drops do not use it
 * up.
 */
const CLEANERS: { [Field in keyof CarForm]?: (text: string) => string } = {
  price: (text) => validateOnlyNumeric(text).slice(0, MAX_LENGTH.PRICE),
  dutyFreePrice: (text) => validateOnlyNumeric(text).slice(0, MAX_LENGTH.PRICE),
  mileage: (text) => validateOnlyNumeric(text).slice(0, MAX_LENGTH.MILEAGE),
  engineCapacity: (text) => validateOnlyNumeric(text).slice(0, MAX_LENGTH.ENGINE_CAPACITY),
  vin: validateVINNumber,
};

/** Keeps the texts clean, and a price hidden only while it may be. */
export function followCar(change: Partial<CarForm>, { HiddenPrice }: AdMeta): Partial<CarForm> {
  // Gets only fields present in the change, so the result does not overwrite the rest of the car.
  const cleaned: Partial<Record<keyof CarForm, string>> = {};
  for (const [field, clean] of Object.entries(CLEANERS) as [keyof CarForm, (text: string) => string][]) {
    const text = change[field];
    if (typeof text === 'string') cleaned[field] = clean(text);
  }
  // The cleaned price is judged, not the raw one, because that is what the form will hold.
  const { price } = cleaned;
  // With a threshold of 50000, '49999' clears the flag and '60000' leaves it alone. It is never
  // set to true here, and a change without a price does not touch it.
  const isShown = price !== undefined && !canHidePrice(price, HiddenPrice);
  return { ...(cleaned as Partial<CarForm>), ...(isShown && { isPriceHidden: false }) };
}

export function wrongPrice(price: string, isOptional?: boolean) {
  // Optional excuses only an empty price: '4000' is out of range either way.
  if (!price) return isOptional ? undefined : 'FIELD_REQUIRED';
  return isInRange(price) ? undefined : 'PRICE_RANGE_5000_TO_300000';
}

/** What is wrong, in the order of the form. An individual sells duty paid. */
export function checkCar(car: CarForm, isIndividual: boolean): Errors<CarForm> {
  // Tests truthiness, so null and '' are missing while the text '0' passes as a mileage. A numeric
  // 0 would count as missing.
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
  // Each checked field gets a key, with undefined where nothing is wrong, so look at the values
  // and not at the keys.
  return {
    price: wrongPrice(car.price, !car.isDutyPaid),
    dutyFreePrice: car.isDutyPaid ? undefined : wrongPrice(car.dutyFreePrice, isIndividual),
    make: missing(car.make),
    year: missing(car.year),
    // Where a make has groups, one leads to the models.
    group: missing(car.model ?? car.group),
    model: missing(car.model),
    city: missing(car.city),
    mileage: missing(car.mileage),
    transmission: missing(car.transmission),
    fuelType: missing(car.fuelType),
    engineCapacity: isElectric(car.fuelType) ? undefined : missing(car.engineCapacity),
    bodyType: missing(car.bodyType),
    exteriorColor: missing(car.exteriorColor),
    interiorColor: missing(car.interiorColor),
    vin: car.vin && car.vin.length < 17 ? 'MINIMUM_17_CHARACTERS_REQUIRED' : undefined,
  };
}

/** Once fuel, body and capacity name one series, its options replace the others. */
const withOptions = (specs: VehicleSpecs, meta: AdMeta, others?: Options) => ({
  ...specs,
  ...(optionsOfSpecs(specs, meta) ?? others),
});

/** What the chosen model's series settles; without one all stays open. */
export const carOfSeries = (series: VehicleSeries | undefined, meta: AdMeta): Partial<CarForm> =>
  series
    ? withOptions(specsOfSeries(series, meta), meta, optionsOfModel(series, meta))
    : { ...openSpecs(meta), ...allOptions(meta) };

/**
 * Compares IDs, so a fresh object for the same fuel or body counts as unchanged, and so do two
 * nulls.
 */
const isSameSpecs = (a: VehicleSpecs, b: VehicleSpecs) =>
  a.fuelType?.ObjectTypeID === b.fuelType?.ObjectTypeID &&
  a.bodyType?.ObjectTypeID === b.bodyType?.ObjectTypeID &&
  a.engineCapacity === b.engineCapacity;

export function chooseCarSpec(car: CarForm, choice: SpecChoice, meta: AdMeta): CarForm {
  const next = { ...car, ...chooseSpec(car, choice) };
  // Unchanged specifications keep the current option lists. If optionsOfSpecs gives nothing, the
  // spread adds nothing and the old lists stay too.
  return isSameSpecs(car, next) ? next : { ...next, ...optionsOfSpecs(next, meta) };
}

/** The feature that says "nothing beyond the standard": it rules out all others but one. */
const STANDARD = 1;
/**
 * Toggling STANDARD leaves this feature's tick and lock as they are.
 */
const BESIDE_STANDARD = 56;

/**
 * Toggling STANDARD twice locks and then frees the others, but their earlier ticks do not return.
 */
export function toggleFeature(features: CarFeature[], id: number): CarFeature[] {
  return features.map((feature) => {
    if (feature.FeatureID === id) return { ...feature, IsSelected: !feature.IsSelected };
    // The lock set below also clears the tick, so a feature that is both ticked and disabled is
    // told apart from one locked here and stays as it is.
    const isFixed = feature.IsSelected && feature.IsFeatureDisabled;
    if (id !== STANDARD || feature.FeatureID === BESIDE_STANDARD || isFixed) return feature;
    return { ...feature, IsFeatureDisabled: !feature.IsFeatureDisabled, IsSelected: false };
  });
}
