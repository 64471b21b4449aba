/*
 * Checks how the request for a free ad follows from the car form in the draft. Each row changes a
 * few fields of an empty car and compares only the fields it names.
 */
import { emptyCar, type CarForm } from '@/data/vehicle/carForm';

import { freeAdRequest } from './freeAdRequest';

const sender = { UserID: 7, isArabic: true, contactNumber: '+962', caseID: '1', token: 't', link: 'l' };
const draft = { photos: null, notes: null };
/**
 * Both fuels get the same capacity, so a missing `EnginePowerCC` can only be due to the fuel type.
 */
const fuel = (ObjectTypeID: number) => ({ fuelType: { ObjectTypeID }, engineCapacity: '1600' });

// The price's field depends on the duty: '900' becomes the number 900 in `Price`, while a
// duty-free '700' goes to `PriceOnRoad` and leaves 0 in `Price`.
test.each<[string, Partial<CarForm>, object]>([
  ['a paid car', { price: '900', priceUnit: 1 }, { Price: 900, PriceOnRoad: undefined, IsCustomPaid: true }],
  [
    'a duty-free one',
    { isDutyPaid: false, dutyFreePrice: '700', priceUnit: 2 },
    { Price: 0, PriceOnRoad: 700, DutyFreePriceCurrency: 'JD' },
  ],
  ['a shown price', { isPriceHidden: false }, { IsPriceHidden: false }],
  ['a hidden price', { isPriceHidden: true }, { IsPriceHidden: true }],
  ['petrol', fuel(1), { EnginePowerCC: '1600', FuelTypeID: 1 }],
  ['an electric car', fuel(3), { EnginePowerCC: undefined, FuelTypeID: 3 }],
  ['no make, no VIN', {}, { MakeID: undefined, ReportVin: null }],
  [
    'the ticked options alone',
    { features: [{ FeatureID: 1, IsSelected: true }, { FeatureID: 2 }] },
    { Features: [{ FeatureID: 1, IsSelected: true }] },
  ],
])('%s', (_, change, expected) =>
  expect(freeAdRequest({ ...draft, car: { ...emptyCar({}), ...change } }, sender)).toMatchObject(expected),
);
