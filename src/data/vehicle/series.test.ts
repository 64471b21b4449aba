/*
 * Checks how fuel, body and engine choices narrow one another, and which features the result
 * offers. One small catalogue runs through `specsOfSeries` to give a shared starting state, and
 * the cases fold choices over it with `chooseSpec`. The outcome is compared as a short string, or
 * as feature ids from `optionsOfSpecs`.
 */
import { chooseSpec, openSpecs, optionsOfSpecs, specsOfSeries, type VehicleSeries } from './series';

const type = (ObjectTypeID: number, ObjectName: string, TypeName: string) => ({
  ObjectTypeID,
  ObjectName,
  TypeName,
});
const petrol = type(1, 'Fuel Type', 'Gasoline');
const electric = type(3, 'Fuel Type', 'Electric');
const hybrid = type(4, 'Fuel Type', 'Hybrid');
const sedan = type(23, 'Body', 'Sedan');
const wagon = type(25, 'Body', 'Wagon');
const van = type(37, 'Body', 'Van');
/**
 * Vans are in no series below, so a body count of 3 means that nothing was narrowed.
 */
const meta = {
  objectTypes: [petrol, electric, hybrid, sedan, wagon, van],
  features: [1, 2, 3].map((FeatureID) => ({ FeatureID, CategoryID: FeatureID, IsSelected: false })),
};

/** A petrol sedan with two engines, a petrol wagon, a hybrid wagon and an electric sedan. */
const series: VehicleSeries = {
  VehicleSeries: [
    { SerialNumber: 1, FuelType1: 'Gasoline', BodyType: 'Sedan', EngineCapacity: 1600 },
    { SerialNumber: 2, FuelType1: 'Gasoline', BodyType: 'Sedan/Wagon', EngineCapacity: 2000 },
    { SerialNumber: 3, FuelType1: 'Hybrid', BodyType: 'Wagon', EngineCapacity: 1800 },
    { SerialNumber: 4, FuelType1: 'Electric', BodyType: 'Sedan', EngineCapacity: null },
  ],
  EngineTypes: [{ TypeName: 'Gasoline' }, { TypeName: 'Hybrid' }, { TypeName: 'Electric' }],
  BodyTypes: [
    { BodyTypeName: ' sedan', SerialNumber: 1 },
    { BodyTypeName: 'Sedan', SerialNumber: 2 },
    { BodyTypeName: 'Wagon', SerialNumber: 2 },
    { BodyTypeName: 'Wagon', SerialNumber: 3 },
    { BodyTypeName: 'Sedan', SerialNumber: 4 },
  ],
  EngineCapacity: [
    { EngineCapacityName: 1600, FuelTypeName: 'gasoline', SerialNumber: 1 },
    { EngineCapacityName: 2000, FuelTypeName: 'Gasoline', SerialNumber: 2 },
    { EngineCapacityName: 1800, FuelTypeName: 'Hybrid', SerialNumber: 3 },
  ],
  Feature: [
    { FeatureID: 2, CarSeriesID: 3 },
    { FeatureID: 3, CarSeriesID: 1 },
  ],
};
/**
 * Taken by position: 1600 is of serial 1, 2000 of serial 2 and 1800 of serial 3.
 */
const [small, large, mild] = series.EngineCapacity!;
const start = specsOfSeries(series, meta);
/**
 * Applies the choices from left to right. Cases can share `start` because `chooseSpec` returns a
 * new object instead of changing the one it gets.
 */
const after = (...choices: Parameters<typeof chooseSpec>[1][]) => choices.reduce(chooseSpec, start);
/**
 * Fuel, body, capacity, then the numbers of bodies and capacities left. `||` turns an empty
 * capacity into "-", while `??` keeps a count of 0.
 */
const say = ({ fuelType, bodyType, engineCapacity, bodyTypes, capacities }: typeof start) =>
  [fuelType?.TypeName, bodyType?.TypeName, engineCapacity || undefined, bodyTypes.length, capacities.length]
    .map((part) => part ?? '-')
    .join(' ');

// A fuel filters the capacities, but a capacity only filters the bodies: 1600 belongs to serial 1,
// a sedan, so one body remains beside both petrol engines. 2000 belongs to serial 2, built as
// sedan and wagon, so the body stays open.
test.each([
  ['the model alone', start, '- - - 2 3'],
  ['a fuel with several engines', after({ fuelType: petrol }), 'Gasoline - - 2 2'],
  ['a fuel that settles the rest', after({ fuelType: hybrid }), 'Hybrid Wagon 1800 1 1'],
  ['an electric car', after({ fuelType: electric }), 'Electric Sedan - 1 0'],
  ['another fuel', after({ fuelType: hybrid }, { fuelType: petrol }), 'Gasoline - - 2 2'],
  ['an engine of one body', after({ fuelType: petrol }, { capacity: small }), 'Gasoline Sedan 1600 1 2'],
  ['an engine of two bodies', after({ fuelType: petrol }, { capacity: large }), 'Gasoline - 2000 2 2'],
  ['an engine before its fuel', after({ capacity: mild }), 'Hybrid Wagon 1800 1 3'],
  [
    'a body after them',
    after({ fuelType: petrol }, { capacity: large }, { bodyType: wagon }),
    'Gasoline Wagon 2000 2 2',
  ],
])('%s', (_, specs, expected) => expect(say(specs)).toBe(expected));

test('the same choice again changes nothing; without a series nothing is narrowed', () => {
  const chosen = after({ fuelType: petrol });
  // The copy shows that fuels are compared by `TypeName`; `toBe` demands the very same object
  // back.
  expect(chooseSpec(chosen, { fuelType: { ...petrol } })).toBe(chosen);
  const open = chooseSpec(chooseSpec(openSpecs(meta), { fuelType: petrol }), { bodyType: van });
  expect(say(open)).toBe('Gasoline Van - 3 0');
});

test('a series with one of each is chosen at once; a fuel in other letters narrows nothing', () => {
  const one: VehicleSeries = {
    EngineTypes: [{ TypeName: 'Gasoline' }],
    BodyTypes: [{ BodyTypeName: 'Van', SerialNumber: 1 }],
    EngineCapacity: [small],
  };
  expect(say(specsOfSeries(one, meta))).toBe('Gasoline Van 1600 1 1');
  // Engine types are matched letter by letter, unlike bodies. No fuel fits, so all three stay on
  // offer and none is preselected.
  const odd = specsOfSeries({ ...one, EngineTypes: [{ TypeName: 'GASOLINE' }] }, meta);
  expect([odd.fuelType, odd.fuelTypes.length]).toEqual([null, 3]);
});

// Hybrid settles on serial 3, which has feature 2. Electric finds serial 4, as its null capacity
// equals an empty one, but no features, so all are offered. Petrol leaves the body open.
test.each([
  ['a series with its own', after({ fuelType: hybrid }), [2]],
  ['a series without any', after({ fuelType: electric }), [1, 2, 3]],
  ['no series yet', after({ fuelType: petrol }), undefined],
])('options of %s', (_, specs, ids) => {
  const options = optionsOfSpecs(specs, meta);
  expect(options?.features.map(({ FeatureID }) => FeatureID)).toEqual(ids);
});
