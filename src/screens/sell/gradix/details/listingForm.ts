import { checkCar, followCar, wrongPrice, type CarFormHandle } from '@/components/selling/car/carRules';
import type { Errors, Form } from '@/components/forms/useForm';
import { BUY_BACK_USER_ID } from '@/data/constants';
import type { AdMeta } from '@/data/types';
import type { CarForm, ListingForm } from '@/data/vehicle/carForm';

import type { Listing } from '../listing';

export type ListingFormHandle = CarFormHandle & Pick<Form<ListingForm>, 'values' | 'set' | 'ask'>;

type Kind = Omit<Listing, 'source'>;

/** The fields that depend on the car, the seller and the choices so far. */
export function shownFields(
  { isAi, isUsed, isIndividual, isDealership }: Kind,
  car: Partial<ListingForm>,
  userID?: number,
) {
  const hasTerms = !(isAi && isIndividual);
  return {
    dutyChoice: hasTerms && !!car.hasDutyChoice,
    preOwned: hasTerms && isDealership && !isUsed,
    buyBack: hasTerms && !car.isBidding && Number(userID) === BUY_BACK_USER_ID,
    hiding: !isIndividual && !car.isBidding,
    /** A dealership chooses the colours in which it sells a new car. */
    offeredColors: isDealership && !isUsed,
    colors: isAi || isUsed || !isDealership,
    vin: isAi,
    place: !isAi && !isUsed && !isIndividual,
  };
}

const REPORTED = [
  'make',
  'year',
  'group',
  'model',
  'transmission',
  'fuelType',
  'bodyType',
  'engineCapacity',
  'exteriorColor',
  'interiorColor',
] as const;

/**
 * The fields from a used car's report are locked; those it lacks can be chosen. Another group would lead to
 * another model.
 */
export const reportedFields = (car: CarForm, isUsed: boolean): (keyof CarForm)[] =>
  isUsed ? REPORTED.filter((field) => isFilled(car, field)) : [];

const isFilled = (car: CarForm, field: keyof CarForm) => !!car[field === 'group' ? 'model' : field];

export function followListing(
  change: Partial<ListingForm>,
  meta: AdMeta,
  before: ListingForm,
): Partial<ListingForm> {
  const car = { ...before, ...change };
  const locked = car.locked.filter((field) => isFilled(car, field));
  return {
    ...followCar(change, meta),
    // A duty-free car isn't sold by bids.
    ...(change.isDutyPaid === false && { isBidding: false }),
    // What a choice empties can be chosen anew.
    ...(locked.length < car.locked.length && { locked }),
  };
}

const MOST_OF_NEW = 500;

function wrongMileage({ mileage, leastMileage, isPreOwned }: ListingForm, { isNew, isAi }: Kind) {
  if (isNew && isPreOwned) return undefined;
  if (isNew && isAi) return mileage ? undefined : 'FIELD_REQUIRED';
  if (isNew) return mileage && Number(mileage) <= MOST_OF_NEW ? undefined : 'MILEAGE_SHOULD_BE_LESS_THAN_500';
  if (!mileage) return 'FIELD_REQUIRED';
  return Number(mileage) < Number(leastMileage) ? 'LESS_MILEAGE_ERROR' : undefined;
}

/** The errors, in the form's order. Companies may sell a duty-free car without a price on road. */
export function checkListing(car: ListingForm, listing: Kind): Errors<ListingForm> {
  const { colors, vin } = shownFields(listing, car);
  const errors = checkCar(car, false);
  return {
    ...errors,
    price: wrongPrice(car.price, !car.isDutyPaid && !listing.isIndividual),
    mileage: wrongMileage(car, listing),
    engineCapacity:
      car.engineCapacity && car.locked.includes('engineCapacity') ? undefined : errors.engineCapacity,
    exteriorColor: colors ? errors.exteriorColor : undefined,
    interiorColor: colors ? errors.interiorColor : undefined,
    vin: vin ? errors.vin : undefined,
  };
}
