/*
 * Checks how a car, the start lists and a series turn into form fields, validation errors and a
 * request. The functions under test mostly return just the fields they change, so `after` merges
 * them into a car as the form would. `say` then shortens the result to fuel, capacity, body and
 * engine, which makes a whole choice comparable as one string.
 */
import { bodiesOfCapacity, type VehicleSeries } from '@/data/vehicle/series';

import {
  checkGarage,
  chooseEngine,
  chooseGarageSpec,
  emptyForm,
  formOfCar,
  formOfKnownSeries,
  formOfSeries,
  garageRequest,
  listedVehicle,
  listsOf,
  type GarageForm,
} from './garageForm';

const petrol = { ObjectTypeID: 1, TypeName: 'Gasoline' };
const hybrid = { ObjectTypeID: 4, TypeName: 'Hybrid' };
const electric = { ObjectTypeID: 3, TypeName: 'Electric' };
const sedan = { ObjectTypeID: 23, TypeName: 'Sedan' };
const wagon = { ObjectTypeID: 25, TypeName: 'Wagon' };
const lists = listsOf([petrol, hybrid, electric], [sedan, wagon]);

/** A petrol sedan with one engine, a hybrid wagon with two. */
const series: VehicleSeries = {
  VehicleSeries: [
    { SerialNumber: 1, FuelType1: 'Gasoline', BodyType: 'Sedan', EngineCapacity: 1600 },
    { SerialNumber: 2, FuelType1: 'Hybrid', BodyType: 'Wagon', EngineCapacity: 1800 },
  ],
  EngineTypes: [{ TypeName: 'Gasoline' }, { TypeName: 'Hybrid' }],
  BodyTypes: [
    { BodyTypeName: 'Sedan', SerialNumber: 1 },
    { BodyTypeName: 'Wagon', SerialNumber: 2 },
  ],
  EngineCapacity: [
    { EngineCapacityName: 1600, FuelTypeName: 'Gasoline', SerialNumber: 1 },
    { EngineCapacityName: 1800, FuelTypeName: 'Hybrid', SerialNumber: 2 },
  ],
  EngineCodes: [
    { EngineCodeName: 'P16', FuelTypeName: 'Gasoline', EngineCapacity: 1600, SerialNumber: 1 },
    { EngineCodeName: 'H18', FuelTypeName: 'Hybrid', EngineCapacity: 1800, SerialNumber: 2 },
    { EngineCodeName: 'H18X', FuelTypeName: 'Hybrid', EngineCapacity: 1800, SerialNumber: 2 },
  ],
};
/**
 * The hybrid's second engine, H18X. Choosing it shows that the engine is taken from the choice and
 * not simply from the top of the list.
 */
const [, , sport] = series.EngineCodes!;
/**
 * The series determines only the technical fields, so the empty form supplies the others.
 */
const open: GarageForm = { ...emptyForm(lists, true), ...formOfSeries(series, lists) };
/**
 * Fields that are null or empty read as a dash, so "- - - -" means that nothing is chosen.
 */
const say = ({ fuelType, engineCapacity, bodyType, engineCode }: GarageForm) =>
  [fuelType?.TypeName, engineCapacity, bodyType?.TypeName, engineCode?.EngineCodeName]
    .map((part) => part || '-')
    .join(' ');
const after = (car: GarageForm, change: Partial<GarageForm>) => ({ ...car, ...change });
/**
 * Leaves one capacity and one body, which are filled in, but two engines, so the engine stays
 * open.
 */
const withHybrid = after(open, chooseGarageSpec(open, { fuelType: hybrid }));

// In the last case H18X is not among the petrol engines. P16 is the only one there and takes its
// place.
test.each([
  ['the model alone', open, '- - - -'],
  [
    'a fuel with one engine',
    after(open, chooseGarageSpec(open, { fuelType: petrol })),
    'Gasoline 1600 Sedan P16',
  ],
  ['a fuel with two', withHybrid, 'Hybrid 1800 Wagon -'],
  ['an engine tells the rest', after(open, chooseEngine(open, sport)), 'Hybrid 1800 Wagon H18X'],
  [
    'another fuel takes the engine away',
    after(
      withHybrid,
      chooseGarageSpec(after(withHybrid, chooseEngine(withHybrid, sport)), { fuelType: petrol }),
    ),
    'Gasoline 1600 Sedan P16',
  ],
])('%s', (_, car, expected) => expect(say(car)).toBe(expected));

test('capacities that read the same belong to different bodies, each with its engine', () => {
  // Each row serves as body, capacity and engine at once. Fuel and capacity are equal in both, so
  // only `SerialNumber` ties an engine to its body.
  const rows = [
    { body: 'Sedan', SerialNumber: 1, EngineCodeName: 'S16' },
    { body: 'Wagon', SerialNumber: 2, EngineCodeName: 'W16' },
  ].map((row) => ({ ...row, BodyTypeName: row.body, FuelTypeName: 'Gasoline', EngineCapacity: 1600 }));
  const twins: VehicleSeries = {
    EngineTypes: [{ TypeName: 'Gasoline' }],
    BodyTypes: rows,
    EngineCapacity: rows.map((row) => ({ ...row, EngineCapacityName: 1600 })),
    EngineCodes: rows,
  };
  const start = after(open, formOfSeries(twins, lists));
  const [ofSedan, ofWagon] = start.capacities;
  expect(bodiesOfCapacity(start, ofWagon)).toMatchObject([wagon]);
  const first = after(start, chooseGarageSpec(start, { capacity: ofSedan }));
  expect(say(first)).toBe('Gasoline 1600 Sedan S16');
  // Choosing the sedan's capacity must not narrow the list of bodies, or the wagon could no longer
  // be picked in the last step below.
  expect(first.bodyTypes).toHaveLength(2);
  expect(say(after(first, chooseGarageSpec(first, { capacity: ofWagon })))).toBe('Gasoline 1600 Wagon W16');
  expect(say(after(first, chooseGarageSpec(first, { bodyType: wagon })))).toBe('Gasoline 1600 Wagon W16');
});

/**
 * `SeriesID` 2 leads to the hybrid wagon, and `FuelTypeID` 4 is the hybrid of the lists. The null
 * fields show what becomes of values that a record lacks.
 */
const kept = {
  GarageID: 7,
  MakeID: 28,
  MakeName: 'Mercedes',
  ModelID: 2801,
  ModelCode: 'E 200',
  Year: 2020,
  GroupName: null,
  FuelTypeID: 4,
  SeriesID: 2,
  Mileage: null,
  ReportVin: 'W1K2130421A000001',
  RegistrationNumber: '1234567890',
  PlateNumber: null,
};

test('a kept car fills the form with what its series still offers, and goes back as it was', () => {
  // The same two steps as in the form: first what the record itself holds, then what its series
  // adds.
  const first = formOfCar(kept, lists);
  const car = after(first, formOfKnownSeries(series, kept, first, lists));
  // Two engines belong to series 2. For a kept car the first of them, H18, is taken, whereas a
  // newly chosen fuel would leave the engine open.
  expect(say(car)).toBe('Hybrid 1800 Wagon H18');
  // A missing mileage or plate goes back as an empty text, but a missing group as null.
  expect(garageRequest(car, kept.GarageID)).toMatchObject({
    Make: 'Mercedes - Benz',
    Model: 'E 200',
    GroupName: null,
    EngineCapacity: '1800',
    EngineCode: 'H18',
    Mileage: '',
    PlateNumber: '',
    GarageID: 7,
  });
  // Without a series nothing is changed, so the fields from the record survive the merge.
  expect(formOfKnownSeries(undefined, kept, first, lists)).toEqual({});
});

test('a series may name its body in short: all that fit can be chosen', () => {
  const [single, double] = ['Single cab pickup', 'Double cab pickup'].map((TypeName, index) => ({
    ObjectTypeID: 30 + index,
    TypeName,
  }));
  const market = listsOf([petrol, hybrid], [sedan, single, double]);
  // "pickup" is contained in both cab names but equals neither, so one row has to stand for two
  // bodies.
  const short = { EngineTypes: [], BodyTypes: [{ BodyTypeName: 'pickup', SerialNumber: 2 }] };
  const car = after(open, formOfSeries(short, market));
  expect(car.bodyTypes).toMatchObject([single, double]);
  // Without an exact name the first body that fits is preselected; the next line leaves only the
  // double cab in the list, which is then chosen.
  expect(car.bodyType).toMatchObject(single);
  expect(formOfSeries(short, listsOf([petrol], [sedan, double])).bodyType).toMatchObject(double);
  expect(after(car, chooseGarageSpec(car, { bodyType: double })).bodyType).toBe(double);

  const engine = { EngineCodeName: 'D', SerialNumber: 2 };
  const capacity = { EngineCapacityName: 2400, SerialNumber: 2 };
  const diesel = after(
    car,
    formOfSeries({ ...short, EngineCapacity: [capacity], EngineCodes: [engine] }, market),
  );
  // Choosing the double cab first gives the next step a body other than the preselected single one
  // to hold on to.
  const withDouble = after(diesel, chooseGarageSpec(diesel, { bodyType: double }));
  // The engine is cleared because D, the only one, is chosen already, and choosing the same engine
  // again would return no changes. Its series number covers both cabs, so the double one stays.
  expect(after(withDouble, chooseEngine({ ...withDouble, engineCode: null }, engine)).bodyType).toBe(double);

  // A kept car's record doesn't say which of them it has.
  const bodyOf = (bodies: (typeof single)[]) => {
    const lists = listsOf([petrol, hybrid], bodies);
    return formOfKnownSeries(short, kept, formOfCar(kept, lists), lists).bodyType;
  };
  // Two cabs fit, so the body is left for the user to choose. With a single fitting one it can be
  // filled in, as the next line shows.
  expect(bodyOf([sedan, single, double])).toBeNull();
  expect(bodyOf([sedan, double])).toMatchObject(double);
});

/**
 * Both models share the code 200, so only the group or the number can tell them apart.
 */
const models = [
  { ModelID: 1, ModelCode: '200', GroupName: 'C-Class' },
  { ModelID: 2, ModelCode: '200', GroupName: 'E-Class' },
];
const ofMake = { models, VehicleGroups: [{ GroupName: 'C-Class' }, { GroupName: 'E-Class' }] };

// Undefined means that there is nothing to correct. With the number 99 the group and the code
// still lead to model 2; the code 300 is not listed at all, so the car keeps its own model.
test.each([
  ['a group in capitals', { GroupName: 'E-CLASS', ModelID: 2 }, 'E-Class 2'],
  ['a model without its number', { GroupName: 'E-Class', ModelID: undefined }, 'E-Class 2'],
  ['a model with another number', { GroupName: 'E-Class', ModelID: 99 }, 'E-Class 2'],
  ['a model without its group', { GroupName: null, ModelID: 2 }, undefined],
  ['a car as it is listed', { GroupName: 'E-Class', ModelID: 2 }, undefined],
  ['an unlisted model', { GroupName: 'E-Class', ModelCode: '300', ModelID: 3 }, undefined],
])('%s is found among those of its make', (_, car, expected) => {
  const found = listedVehicle(formOfCar({ ...kept, ModelCode: '200', ...car }, lists), ofMake);
  expect(found && `${found.group?.GroupName} ${found.model?.ModelID}`).toBe(expected);
});

/**
 * The kept record lacks mileage, body and capacity, all of which the check asks for. With them
 * added, each case below breaks just one thing.
 */
const complete = after(formOfCar({ ...kept, Mileage: 5 }, lists), {
  bodyType: sedan,
  engineCapacity: '1800',
});

// The short VIN has 16 characters, one less than needed. Either half of a plate demands the other,
// while a car with neither passes, as the first case shows.
test.each<[string, Partial<GarageForm>, object]>([
  ['all is there', {}, {}],
  ['a short VIN', { vin: 'W1K2130421A00000' }, { vin: 'MINIMUM_17_CHARACTERS_REQUIRED' }],
  [
    'a short registration',
    { registrationNumber: '123' },
    { registrationNumber: 'MINIMUM_10_DIGITS_REQUIRED' },
  ],
  ['a plate without its code', { plateNumber: '1' }, { plateCode: 'FIELD_REQUIRED' }],
  ['a code without its plate', { plateCode: '1' }, { plateNumber: 'FIELD_REQUIRED' }],
  ['a petrol car without capacity', { engineCapacity: '' }, { engineCapacity: 'FIELD_REQUIRED' }],
  ['an electric one', { engineCapacity: '', fuelType: electric }, {}],
])('%s', (_, change, errors) => {
  // The check returns a key for each field it looks at, undefined where all is well; the filter
  // leaves just the failing ones.
  const found = Object.entries(checkGarage({ ...complete, ...change })).filter(([, error]) => error);
  expect(Object.fromEntries(found)).toEqual(errors);
});
