/*
 * Checks the rules behind the details form without drawing it: which fields are shown, which are
 * wrong, what a report, a new car or an edited ad fills in, and what is locked. Every test uses
 * start, which takes the way of the real form from a draft through listingOf to startListing. The
 * result then goes through the rule in question, such as checkListing, renewedCar or completeCar.
 * One test renders a hook, to follow it while the listing in the store changes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { chooseCarSpec, toggleFeature } from '@/components/selling/car/carRules';
import { store } from '@/data/store';
import { beginListing, type GradixDraft } from '@/data/store/gradixListing';
import type { AdMeta, ListingSource } from '@/data/types';
import type { ListingForm } from '@/data/vehicle/carForm';
import { openSpecs, type VehicleSeries } from '@/data/vehicle/series';

import { listingOf, useListing } from '../listing';
import { completeCar, renewedCar, startListing } from './knownCar';
import { useKnownModel } from './useKnownModel';
import { checkListing, followListing, shownFields } from './listingForm';

/**
 * Fuels, bodies and transmissions are in one list, told apart by ObjectName.
 */
const type = (ObjectTypeID: number, ObjectName: string, TypeName: string) => ({
  ObjectTypeID,
  ObjectName,
  TypeName,
});
/**
 * The lists in which the rules look things up. What is absent counts too: there is no colour 99,
 * which the report below gives for the interior.
 */
const meta: AdMeta = {
  HiddenPrice: 50_000,
  makes: [{ MakeID: 1, MakeName: 'Kia' }],
  cities: [1, 17].map((CityID) => ({ CityID, CityName: `city ${CityID}` })),
  colors: [{ ColorID: 4, ColorName: 'White' }],
  objectTypes: [
    type(1, 'Fuel Type', 'Gasoline'),
    type(3, 'Fuel Type', 'Electric'),
    type(23, 'Body', 'Sedan'),
    type(24, 'Body', 'Coupe'),
    type(10, 'Transmission Type', 'Automatic'),
  ],
  features: [1, 2, 3, 56].map((FeatureID) => ({ FeatureID, CategoryID: 1 })),
  UserLocation: [
    {
      UserLocationID: 1,
      UserProfileID: 2,
      LocationName: 'Shop',
      StreetAddress: 'Street',
      EncryptedLink: 'k',
    },
  ],
};

const INDIVIDUAL = 1;
const SHOWROOM = 2;
const DEALERSHIP = 4;
type Start = Partial<GradixDraft>;

/**
 * Fields that are not in change come from the store as it is at that moment; the store itself is
 * not touched.
 */
const draftOf = (change: Start): GradixDraft => ({ ...store.getState().gradixListing, ...change });
function start(change: Start, role = INDIVIDUAL) {
  const draft = draftOf(change);
  const listing = listingOf(draft, role);
  return { listing, car: startListing(draft, listing, meta) };
}

const used: Start = { isUsed: true };
const fresh: Start = { isUsed: false, reportNo: '0' };
/**
 * more comes last, so it can replace even isEdit or listedCar.
 */
const editOf = (ad: ListingSource, more: Start = {}): Start => ({
  isEdit: true,
  listedCar: ad,
  ...more,
});
const aiEdit = editOf({}, { isAi: true, isUsed: false });

/**
 * The body is in capitals, while meta has 'Sedan': a report still finds it, but the same text for
 * a new car does not.
 */
const report: ListingSource = {
  MakeID: 1,
  ModelID: 7,
  ProductionYear: 2019,
  Transmission: 'Automatic',
  FuelTypeID: 1,
  BodyTypeName: 'SEDAN',
  EngineCapacity: 1600,
  Mileage: 50_000,
  MileageStandard: 'KM',
  ExteriorColorID: 4,
  InteriorColorID: 99,
  BranchID: 1,
};
/**
 * change alters the report itself, more the draft around it. Feature 2 is the one that the report
 * lists.
 */
const ofReport = (change: ListingSource = {}, more: Start = {}): Start => ({
  ...used,
  listedCar: { GradixReportObj: { ...report, ...change }, ReportFeatures: [{ FeatureID: 2 }] },
  ...more,
});

// The last column has the shown fields in the order of the object from shownFields, so reordering
// its keys breaks these strings.
test.each<[string, Start, number, string]>([
  ['an individual with a report', ofReport(), INDIVIDUAL, 'colors'],
  ['one from the free zone', ofReport({ BranchID: 2 }), INDIVIDUAL, 'dutyChoice colors'],
  ['a dealership with a report', ofReport({ BranchID: 3 }), DEALERSHIP, 'hiding colors'],
  ['its new car', fresh, DEALERSHIP, 'dutyChoice preOwned hiding offeredColors place'],
  ["a showroom's new car", fresh, SHOWROOM, 'dutyChoice hiding colors place'],
  ['an AI ad of an individual', aiEdit, INDIVIDUAL, 'colors vin'],
  ['of a showroom', aiEdit, SHOWROOM, 'dutyChoice hiding colors vin'],
  ['a bidding ad', editOf({ IsBidPost: 1 }, used), SHOWROOM, 'dutyChoice colors'],
])('fields of %s', (_, change, role, expected) => {
  const { listing, car } = start(change, role);
  // An empty array adds nothing in flatMap, so hidden fields drop out.
  const shown = Object.entries(shownFields(listing, car)).flatMap(([name, isShown]) => (isShown ? name : []));
  expect(shown.join(' ')).toBe(expected);
});

// Role and car are the same for both IDs: the account alone makes the difference.
test('one account may promise to buy back', () => {
  const { listing, car } = start(fresh, SHOWROOM);
  expect([257, 258].map((id) => shownFields(listing, car, id).buyBack)).toEqual([true, false]);
});

/**
 * Enough for a dealership's new car to pass, as the first row below shows. The colours are
 * missing, since only some listings ask for them. The fuel is electric and no engine capacity is
 * given, which passes as well.
 */
const whole: Partial<ListingForm> = {
  isDutyPaid: true,
  price: '9000',
  city: { CityID: 1 },
  make: { MakeID: 1 },
  year: 2020,
  model: { ModelID: 2 },
  mileage: '100',
  transmission: { ObjectTypeID: 10 },
  fuelType: { ObjectTypeID: 3 },
  bodyType: { ObjectTypeID: 23 },
};
const painted = { exteriorColor: { ColorID: 1 }, interiorColor: { ColorID: 1 } };
/**
 * The amount moves from price to dutyFreePrice. Whether price may then stay empty depends on the
 * seller: a dealership's new car passes, an individual's car does not.
 */
const dutyFree = { isDutyPaid: false, price: '', dutyFreePrice: '9000' };

// The rows stand on both sides of a limit: a new car passes with 500 and fails with 501, a used
// one with mileage 100 passes when the report had 100 and fails when it had 101. An AI ad passes
// with 90000 although its draft says isUsed: false. The last column lists the fields with an
// error.
test.each<[string, Start, number, Partial<ListingForm>, string]>([
  ['a new car in any colour', fresh, DEALERSHIP, {}, ''],
  ['a new car of a showroom', fresh, SHOWROOM, {}, 'exteriorColor interiorColor'],
  ['the most of a new car', fresh, DEALERSHIP, { mileage: '500' }, ''],
  ['one kilometre more', fresh, DEALERSHIP, { mileage: '501' }, 'mileage'],
  ['certified pre-owned', fresh, DEALERSHIP, { mileage: '', isPreOwned: true }, ''],
  ['the mileage of the report', used, DEALERSHIP, { ...painted, leastMileage: '100' }, ''],
  ['less than that', used, DEALERSHIP, { ...painted, leastMileage: '101' }, 'mileage'],
  ['a used car in no colour', used, DEALERSHIP, {}, 'exteriorColor interiorColor'],
  ['an AI ad, many kilometres', aiEdit, INDIVIDUAL, { ...painted, mileage: '90000' }, ''],
  ['an AI ad, none, a short VIN', aiEdit, INDIVIDUAL, { ...painted, mileage: '', vin: 'A' }, 'mileage vin'],
  ['duty free', fresh, DEALERSHIP, dutyFree, ''],
  ['with a wrong price on road', fresh, DEALERSHIP, { ...dutyFree, price: '3000' }, 'price'],
  ['by an individual', used, INDIVIDUAL, { ...painted, ...dutyFree }, 'price'],
  ['without its price', used, SHOWROOM, { ...painted, ...dutyFree, dutyFreePrice: '' }, 'dutyFreePrice'],
])('%s', (_, change, role, fields, expected) => {
  const { listing, car } = start(change, role);
  // Later spreads win: the fields of the row over whole, and whole over what start found.
  const errors = Object.entries(checkListing({ ...car, ...whole, ...fields }, listing));
  expect(errors.flatMap(([field, error]) => (error ? field : [])).join(' ')).toBe(expected);
});

// The booleans are isDutyPaid and hasDutyChoice, the number is the city. Only branch 2 gives city
// 17 here. The last two rows differ in reportNo alone: 115 means unpaid duty and 215 paid.
test.each<[string, ListingSource, Start, boolean, boolean, number]>([
  ['branch 1', {}, {}, true, false, 1],
  ['branch 2 with a plate', { BranchID: 2, PlateNo: '10-1' }, { reportNo: '115' }, true, true, 17],
  ['branch 3, a free plate', { BranchID: 3, PlateNo: 'FREE 1' }, { reportNo: '115' }, false, false, 1],
  ['another branch', { BranchID: 9 }, { reportNo: '115' }, false, true, 1],
  ['another number', { BranchID: 9 }, { reportNo: '215' }, true, true, 1],
])('duty by the report: %s', (_, change, more, isDutyPaid, hasDutyChoice, CityID) =>
  expect(start(ofReport(change, more)).car).toMatchObject({ isDutyPaid, hasDutyChoice, city: { CityID } }),
);

test('a report fills the car; what it told stays, what it left out is open', () => {
  const { car } = start(ofReport());
  // The model is only sought: the report gives its ID 7, and the model itself is set when the
  // lists arrive. The reported mileage is also the least that may be entered. Colour 99 is unknown
  // to meta and stays null.
  expect(car).toMatchObject({
    make: { MakeName: 'Kia' },
    year: 2019,
    soughtModelID: 7,
    bodyType: { ObjectTypeID: 23 },
    engineCapacity: '1600',
    mileage: '50000',
    leastMileage: '50000',
    mileageUnit: 2,
    interiorColor: null,
    price: '',
    place: null,
  });
  // Compares the whole list with its order. The interior colour is not locked, since the seller
  // still has to choose it, and neither is the mileage, which leastMileage limits instead.
  expect(car.locked).toEqual(
    'make year transmission fuelType bodyType engineCapacity exteriorColor'.split(' '),
  );
  // Index 1 is feature 2 of the report: ticked, and not to be unticked.
  expect(car.features[1]).toMatchObject({ IsSelected: true, IsFeatureDisabled: true });
  expect(start(ofReport({ MileageStandard: 'Miles' })).car.mileageUnit).toBe(1);
});

test('a newer report changes what it tells; the rest stays as the seller left it', () => {
  const { car } = start(ofReport());
  // Feature 3 is the seller's own tick, beside feature 2 of the report.
  const features = toggleFeature(car.features, 3);
  const typed = { ...car, features, price: '9000', city: { CityID: 5 }, interiorColor: { ColorID: 4 } };
  // This report has another year and mileage and no longer tells the fuel. The fuel known before
  // must survive that, and not become empty.
  const draft = draftOf(ofReport({ ProductionYear: 2018, Mileage: 60_000, FuelTypeID: undefined }));
  // renewedCar returns only a part of the car; spreading it over the typed values does what
  // form.set does in DetailsForm.
  const next = { ...typed, ...renewedCar(typed, draft, listingOf(draft, INDIVIDUAL), meta) };
  expect(next).toMatchObject({
    price: '9000',
    city: { CityID: 5 },
    interiorColor: { ColorID: 4 },
    fuelType: { ObjectTypeID: 1 },
    year: 2018,
    mileage: '60000',
    leastMileage: '60000',
  });
  // The tick from the report stays fixed, while the seller's own can still be removed.
  const ticked = next.features.filter(({ IsSelected }) => IsSelected);
  expect(ticked.map(({ FeatureID, IsFeatureDisabled }) => [FeatureID, IsFeatureDisabled])).toEqual([
    [2, true],
    [3, false],
  ]);
});

test('a new car comes with what its maker says, and stands at the first saved place', () => {
  // Differs from report only in the spelling of the body, which for a new car has to match meta:
  // the last line of this test leaves 'SEDAN' unfound.
  const info = { ...report, BodyTypeName: 'Sedan' };
  const { car } = start({ ...fresh, newCar: { vehicleInfo: info, ReportFeatures: [] } }, SHOWROOM);
  // The maker's data fills fields but locks none, unlike a report.
  expect(car).toMatchObject({ soughtModelID: 7, bodyType: { ObjectTypeID: 23 }, locked: [] });
  expect(car.place?.EncryptedLink).toBe('k');
  expect(start({ ...fresh, newCar: { vehicleInfo: report } }).car.bodyType).toBeNull();
});

test('an edited ad comes back as it was', () => {
  // Some values change their form on the way: IsBidPost 1 becomes true, an engine of 0 an empty
  // field. The place is not among the saved ones, so it is rebuilt from the ad's own address, with
  // AddressEmbededLink as its EncryptedLink. The ad names no city, so that stays null.
  const ad: ListingSource = {
    MakeID: 1,
    ModelID: 7,
    ModelYearCode: 2021,
    VehicleTypeID: 23,
    FuelTypeID: 3,
    EnginePowerCC: 0,
    IsCustomPaid: false,
    IsBidPost: 1,
    Price: 60_000,
    PriceOnRoad: 45_000,
    IsPriceHidden: true,
    Mileage: 20,
    MileageUnitTypeID: 1,
    ReportVin: 'V',
    LocationName: 'Gone',
    StreetAddress: 'Far',
    AddressEmbededLink: 'old',
    Features: [{ FeatureID: 1 }],
    DutyFreePriceCurrency: 'JD',
  };
  const { car } = start(editOf(ad, fresh), SHOWROOM);
  expect(car).toMatchObject({
    isDutyPaid: false,
    isBidding: true,
    price: '60000',
    dutyFreePrice: '45000',
    priceUnit: 2,
    isPriceHidden: true,
    mileageUnit: 1,
    engineCapacity: '',
    isVinKnown: true,
    city: null,
    place: { LocationName: 'Gone', EncryptedLink: 'old' },
  });
  // "Standard only" locks all but one other.
  expect(car.features.map(({ IsFeatureDisabled }) => IsFeatureDisabled)).toEqual([false, true, true, false]);
  // A link equal to that of a saved place selects the saved one, whose name replaces 'Gone' from
  // the ad.
  expect(start(editOf({ ...ad, AddressEmbededLink: 'k' }, fresh), SHOWROOM).car.place?.LocationName).toBe(
    'Shop',
  );
  // The car was bidding until now; a change to unpaid duty ends that.
  expect(followListing({ isDutyPaid: false }, meta, car)).toMatchObject({ isBidding: false });
});

/**
 * Two cars of one model, a gasoline one with 1600 and an electric one with 0, both sedans. Both
 * engine sizes and feature 3 belong to serial number 1. Later rows replace BodyTypes to leave the
 * body undecided.
 */
const series: VehicleSeries = {
  VehicleSeries: [
    { SerialNumber: 1, FuelType1: 'Gasoline', BodyType: 'Sedan', EngineCapacity: 1600 },
    { SerialNumber: 2, FuelType1: 'Electric', BodyType: 'Sedan', EngineCapacity: 0 },
  ],
  EngineTypes: [{ TypeName: 'Gasoline' }, { TypeName: 'Electric' }],
  BodyTypes: [1, 2].map((SerialNumber) => ({ BodyTypeName: 'Sedan', SerialNumber })),
  EngineCapacity: [1600, 2000].map((size) => ({
    EngineCapacityName: size,
    FuelTypeName: 'Gasoline',
    SerialNumber: 1,
  })),
  Feature: [{ FeatureID: 3, CarSeriesID: 1 }],
};

test('the series of a known car keeps what is known and offers the rest', () => {
  const { car, listing } = start(ofReport());
  const done = { ...car, ...completeCar({ ...car, model: { ModelID: 7 } }, series, listing, meta) };
  expect(done).toMatchObject({ engineCapacity: '1600', fuelType: { ObjectTypeID: 1 } });
  // Its model has no group: one would lead to another model.
  expect(done.locked).toEqual(expect.arrayContaining(['group', 'model']));
  // What the car has is never dropped, whatever its series offers.
  expect(done.features.map(({ FeatureID, IsSelected }) => [FeatureID, IsSelected])).toEqual([
    [2, true],
    [3, false],
  ]);
  // Without a series only the locks are returned, so nothing that the report filled in is
  // overwritten.
  const alone = completeCar(car, undefined, listing, meta);
  expect(Object.keys(alone)).toEqual(['locked']);
});

test('the fields of a report stay locked when its models arrive after another listing was begun', () => {
  const begin = (isUsed: boolean) => void store.dispatch(beginListing({ reportNo: '1', isUsed }));
  begin(true);
  const { car } = start(ofReport());
  // Just enough of a form for the hook; the sought model 7 is what it waits to find in the lists.
  const form = { values: { ...car, soughtModelID: 7 }, set: jest.fn(), ask: jest.fn() };
  const loaded = jest.fn();
  // The last argument takes the place of loadSeries: it settles at once without a series, and
  // loaded records the changes to the car.
  const { rerender } = renderHook(
    (lists: object) =>
      useKnownModel(form as never, useListing(), meta, lists as never, (_, settle) =>
        loaded(settle(undefined)),
      ),
    { initialProps: {}, wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  // The store now describes a new car, while the values of the form still come from a report.
  act(() => begin(false));
  // Only now do the models arrive, with the sought one among them.
  rerender({ known: { models: [{ ModelID: 7 }], VehicleGroups: [] } });
  // The lock has to follow the listing with which the form was opened, not the one that is in the
  // store by now.
  expect(loaded.mock.lastCall[0].locked).toContain('model');
});

/**
 * Both bodies share one serial number, so the choice of an engine does not settle the body.
 */
const bodies = ['Sedan', 'Coupe'].map((BodyTypeName) => ({ BodyTypeName, SerialNumber: 1 }));
const sizes = series.EngineCapacity!;
const petrol = { ObjectTypeID: 1, TypeName: 'Gasoline' };

// Each row has a change to the report, a change to the series, the seller's choice and the fields
// that must be empty afterwards. In the last row gasoline comes in 1600 and 2000, so the engine is
// asked for, while Sedan is the only body and stays.
test.each<[string, ListingSource, VehicleSeries, (car: ListingForm) => Partial<ListingForm>, string]>([
  [
    'a model that the report names unlisted',
    {},
    {},
    () => ({ model: { ModelID: 8 }, ...openSpecs(meta) }),
    'fuelType engineCapacity bodyType',
  ],
  [
    'a fuel that the report lacks',
    { FuelTypeID: undefined },
    { BodyTypes: bodies },
    (car) => chooseCarSpec(car, { fuelType: petrol }, meta),
    'engineCapacity bodyType',
  ],
  [
    'an engine of two bodies',
    {},
    { BodyTypes: bodies },
    (car) => chooseCarSpec(car, { capacity: sizes[1] }, meta),
    'bodyType',
  ],
  [
    'a fuel of two engines',
    { FuelTypeID: undefined },
    {},
    (car) => chooseCarSpec(car, { fuelType: petrol }, meta),
    'engineCapacity',
  ],
])('%s: what the choice empties is asked for and can be chosen', (_, change, more, choose, emptied) => {
  // Colour 4 replaces the unknown 99; otherwise the interior colour would be an error in every
  // row.
  const { car, listing } = start(ofReport({ InteriorColorID: 4, ...change }));
  const reported = { ...car, price: '9000', model: { ModelID: 7 } };
  // The order is that of the form: first the report, then the series, then the choice.
  const known = { ...reported, ...completeCar(reported, { ...series, ...more }, listing, meta) };
  const choice = choose(known);
  // followListing gets the choice and the car from before it, and what it returns is laid over
  // both.
  const chosen = { ...known, ...choice, ...followListing(choice, meta, known) };
  const wrong = Object.entries(checkListing(chosen, listing)).flatMap(([field, error]) =>
    error ? field : [],
  );
  expect(wrong.join(' ')).toBe(emptied);
  // The transmission came from the report and no row touches it, so its lock must outlast the
  // choice.
  expect(chosen.locked).toContain('transmission');
  // A field that is asked for must not be locked, or the seller could never complete the form.
  expect(chosen.locked.filter((field) => wrong.includes(field))).toEqual([]);
});
