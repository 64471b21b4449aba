/*
 * Checks the car rules against one valid car. Each validation row overrides a few of its fields
 * and lists the fields that must then fail, in form order; the later tests cover hiding the price
 * and the "standard only" feature.
 */
import { emptyCar, type CarForm } from '@/data/vehicle/carForm';

import { canHidePrice, checkCar, followCar, toggleFeature } from './carRules';

const meta = { HiddenPrice: 50_000 };
/**
 * The mileage '0' is deliberate: as text it counts as filled in. The model also satisfies the
 * group check.
 */
const right: CarForm = {
  ...emptyCar(meta),
  price: '12000',
  make: { MakeID: 1 },
  year: 2020,
  model: { ModelID: 2 },
  city: { CityID: 3 },
  mileage: '0',
  transmission: { ObjectTypeID: 6 },
  fuelType: { ObjectTypeID: 1 },
  engineCapacity: '1600',
  bodyType: { ObjectTypeID: 23 },
  exteriorColor: { ColorID: 1 },
  interiorColor: { ColorID: 5 },
};
/**
 * The empty price passes because a car that is not duty paid needs only its duty free price.
 */
const free = { isDutyPaid: false, price: '', dutyFreePrice: '9000' };

test.each<[string, Partial<CarForm>, string]>([
  ['all that is needed', {}, ''],
  [
    'nothing',
    emptyCar(meta),
    'price make year group model city mileage transmission fuelType engineCapacity bodyType exteriorColor interiorColor',
  ],
  ['the lowest price', { price: '5000' }, ''],
  ['a price below', { price: '4999' }, 'price'],
  ['the highest price', { price: '300000' }, ''],
  ['a price above', { price: '300001' }, 'price'],
  ['duty free without a price on road', free, ''],
  ['duty free with a wrong one', { ...free, price: '4000' }, 'price'],
  ['duty free without its own price', { ...free, dutyFreePrice: '' }, 'dutyFreePrice'],
  ['an electric car has no capacity', { fuelType: { ObjectTypeID: 3 }, engineCapacity: '' }, ''],
  ['a short VIN', { vin: 'A'.repeat(16) }, 'vin'],
  ['a whole VIN', { vin: 'A'.repeat(17) }, ''],
])('%s', (_, change, wrong) => {
  // False means not an individual, for whom an empty duty free price would be allowed.
  const errors = checkCar({ ...right, ...change }, false);
  // Valid fields are present with undefined, and the empty array makes flatMap drop them.
  const names = Object.entries(errors).flatMap(([field, error]) => (error ? field : []));
  expect(names.join(' ')).toBe(wrong);
});

test('a price stays hidden only while it is high enough', () => {
  expect(followCar({ price: '60000' }, meta)).toEqual({});
  expect(followCar({ price: '49999' }, meta)).toEqual({ isPriceHidden: false });
  // '300001' is above the threshold but fails the general price range.
  expect(['50000', '49999', '300001', ''].map((price) => canHidePrice(price, 50_000))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('"standard only" unticks and locks all options but one, and frees them again', () => {
  // Features 2 and 56 start ticked, so the lock has a tick to remove and one to spare.
  const features = [1, 2, 56].map((FeatureID) => ({
    FeatureID,
    IsSelected: FeatureID !== 1,
    IsFeatureDisabled: false,
  }));
  const locked = toggleFeature(features, 1);
  expect(locked.map(({ IsSelected, IsFeatureDisabled }) => [IsSelected, IsFeatureDisabled])).toEqual([
    [true, false],
    [false, true],
    [true, false],
  ]);
  // Feature 2 is free again but stays unticked, although it was ticked at the start.
  expect(toggleFeature(locked, 1)[1]).toMatchObject({ IsSelected: false, IsFeatureDisabled: false });
});
