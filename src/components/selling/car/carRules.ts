import type { Errors, Form } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import type { AdMeta, CarFeature } from '@/data/types';
import type { CarForm } from '@/data/vehicle/carForm';
import {
  allOptions,
  capacityError,
  chooseSpec,
  openSpecs,
  optionsOfModel,
  optionsOfSpecs,
  specsOfSeries,
  type Options,
  type SpecChoice,
  type VehicleSeries,
  type VehicleSpecs,
} from '@/data/vehicle/series';

/** A form that holds a car, perhaps with more. */
export type CarFormHandle = Pick<Form<CarForm>, 'values' | 'set' | 'ask' | 'mark' | 'field' | 'tick'>;

const isInRange = (price: string) => Number(price) >= 5000 && Number(price) <= 300_000;

/** The price may be hidden from a threshold that the server sets. */
export const canHidePrice = (price: string, HiddenPrice: AdMeta['HiddenPrice']) =>
  isInRange(price) && Number(price) >= Number(HiddenPrice ?? 0);

const KINDS = {
  price: 'wholeAmount',
  dutyFreePrice: 'wholeAmount',
  mileage: 'mileage',
  engineCapacity: 'engineCapacity',
  vin: 'vin',
} as const;

/** Cleans the texts of a prefilled car as its input fields would. */
export function withCleanTexts<Car extends Partial<CarForm>>(car: Car): Car {
  const fields = (Object.keys(KINDS) as (keyof typeof KINDS)[]).filter((field) => field in car);
  return {
    ...car,
    ...Object.fromEntries(fields.map((field) => [field, fieldValue(KINDS[field], car[field])])),
  };
}

/** A price stays hidden only while it may be. */
export const followCar = ({ price }: Partial<CarForm>, { HiddenPrice }: AdMeta): Partial<CarForm> =>
  price === undefined || canHidePrice(price, HiddenPrice) ? {} : { isPriceHidden: false };

export function wrongPrice(price: string, isOptional?: boolean) {
  if (!price) return isOptional ? undefined : 'FIELD_REQUIRED';
  return isInRange(price) ? undefined : 'PRICE_RANGE_5000_TO_300000';
}

/** Validation errors, in the order of the form. An individual sells duty paid. */
export function checkCar(car: CarForm, isIndividual: boolean): Errors<CarForm> {
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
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
    engineCapacity: capacityError(car),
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

/** The fields that the chosen model's series determines; without a series all stay open. */
export const carOfSeries = (series: VehicleSeries | undefined, meta: AdMeta): Partial<CarForm> =>
  series
    ? withOptions(specsOfSeries(series, meta), meta, optionsOfModel(series, meta))
    : { ...openSpecs(meta), ...allOptions(meta) };

const isSameSpecs = (a: VehicleSpecs, b: VehicleSpecs) =>
  a.fuelType?.ObjectTypeID === b.fuelType?.ObjectTypeID &&
  a.bodyType?.ObjectTypeID === b.bodyType?.ObjectTypeID &&
  a.engineCapacity === b.engineCapacity;

export function chooseCarSpec(car: CarForm, choice: SpecChoice, meta: AdMeta): CarForm {
  const next = { ...car, ...chooseSpec(car, choice) };
  return isSameSpecs(car, next) ? next : { ...next, ...optionsOfSpecs(next, meta) };
}

/** The feature that says "nothing beyond the standard": it rules out all others but one. */
const STANDARD = 1;
const BESIDE_STANDARD = 56;

export function toggleFeature(features: CarFeature[], id: number): CarFeature[] {
  return features.map((feature) => {
    if (feature.FeatureID === id) return { ...feature, IsSelected: !feature.IsSelected };
    const isFixed = feature.IsSelected && feature.IsFeatureDisabled;
    if (id !== STANDARD || feature.FeatureID === BESIDE_STANDARD || isFixed) return feature;
    return { ...feature, IsFeatureDisabled: !feature.IsFeatureDisabled, IsSelected: false };
  });
}
