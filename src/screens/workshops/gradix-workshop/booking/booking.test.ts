/*
 * Checks the rules of a booking and its price on plain data, without rendering anything. Small
 * fixtures build on one another: a booked appointment, the same one in an earlier status, and a
 * visit at the car with an agreed price. Tables of cases then change one thing at a time and
 * follow it through starting, checking, changing and sending a booking. The last tables look up a
 * price in a series, take a discount off it and read back an agreed price.
 */
import type { AppointmentMeta, AppointmentSlot, InspectionAppointment } from '@/data/types';

import {
  bookingOf,
  bookingRequest,
  checkBooking,
  followBooking,
  isAsAgreed,
  newBooking,
  type Booking,
} from './booking';
import { agreedPrice, packagePrice, seriesPrice } from './price';

/**
 * Package 1 is priced from the car's series, package 7 from the Price given here. Branch 3 stands
 * for the visit at the car, which has no times to choose from.
 */
const meta: AppointmentMeta = {
  Packages: [1, 7].map((PackageID) => ({ PackageID, PackageName: '', PackageArabicName: '', Price: 35 })),
  Branches: [1, 3].map((BranchID) => ({ BranchID, BranchName: '', BranchArabicName: '' })),
};
/**
 * One of two places is taken, so this time can still be booked.
 */
const slot = { AppointmentSlotID: 9, AppointmentCount: 1, AppointmentTimeSlotCount: 2 } as AppointmentSlot;
/**
 * Status 5 makes this a change of a standing booking for isChange; status 18 below makes the same
 * data an appointment that is booked anew.
 */
const booked = {
  StatusID: 5,
  BranchID: 1,
  PackageID: 7,
  AppointmentDate: '2027-01-04T00:00:00',
  ApplicantName: 'Rana',
  Make: 39,
  Model: 3902,
  ProductionYear: 2020,
  EngineTypeID: 4,
} as InspectionAppointment;
const earlier = { ...booked, StatusID: 18 };
const fuelTypes = [{ ObjectTypeID: 4, TypeName: 'Hybrid' }];
/**
 * bookingOf leaves the slot null, so a complete booking needs one put in afterwards.
 */
const filled = (appointment = booked): Booking => ({ ...bookingOf(appointment, meta, fuelTypes), slot });

// Package 5 isn't in the meta, so the first one on offer is taken; without a wish the default
// package 1 is looked up.
test.each([
  [7, 7],
  [5, 1],
  [undefined, 1],
])('a new booking for package %p starts with %p', (asked, first) =>
  expect(newBooking({}, meta, asked).package?.PackageID).toBe(first),
);

/**
 * Both places are taken: only the appointment that holds one of them may keep this time.
 */
const full = { ...slot, AppointmentCount: 2 };
// A field that passes has undefined as its error. The JSON round trip drops those keys, so {}
// means that nothing is wrong and each row lists just the errors it expects.
test.each<[string, Partial<Booking>, InspectionAppointment, object]>([
  ['all that is booked', {}, booked, {}],
  ['the own time, which its booking filled', { slot: full }, booked, {}],
  ['a time that others have filled', { slot: full }, earlier, { slot: 'SLOT_NOT_AVAILABLE' }],
  ['no time', { slot: null }, earlier, { slot: 'FIELD_REQUIRED' }],
  ['a visit at the car', { slot: null, branch: meta.Branches![1] }, booked, {}],
  [
    'no name and no fuel',
    { name: '', fuelType: null },
    booked,
    { name: 'FIELD_REQUIRED', fuelType: 'FIELD_REQUIRED' },
  ],
])('%s', (_, change, appointment, errors) =>
  expect(JSON.parse(JSON.stringify(checkBooking({ ...filled(), ...change }, appointment)))).toEqual(errors),
);

test('an earlier visit at the car starts without a branch; the day is the written one', () => {
  // Branch 3 exists in the meta, but an appointment that is booked anew is matched only against
  // branches with times, so nothing is found.
  expect(bookingOf({ ...earlier, BranchID: 3 }, meta).branch).toBeNull();
  // Date counts months from 0, so this is 4 January at local midnight, the same day as in the
  // appointment's string.
  expect(filled().day).toEqual(new Date(2027, 0, 4));
});

// seriesPrice compares the make with an English name, so a make that stayed Arabic would find no
// price.
test('a car that was booked in Arabic has the name under which prices are found', () => {
  const Make = [{ MakeID: 39, Name: 'Toyota', ArabicName: 'تويوتا' }];
  const { make } = bookingOf({ ...booked, MakeName: 'تويوتا' }, { ...meta, Make } as AppointmentMeta);
  expect(make?.MakeName).toBe('Toyota');
});

// Choosing the branch that is already set empties nothing; another one empties day and slot, and
// another day just the slot. The fuel goes as soon as the change has a model key, even with null
// in it, while the year has no such effect.
test.each<[Partial<Booking>, Partial<Booking>]>([
  [{ branch: meta.Branches![0] }, {}],
  [{ branch: meta.Branches![1] }, { day: null, slot: null }],
  [{ day: new Date() }, { slot: null }],
  [{ model: null, year: 2019 }, { fuelType: null }],
])('what a change empties %#', (change, emptied) => expect(followBooking(change, filled())).toEqual(emptied));

/**
 * A booked visit at the car with all that the request has to carry over: an agreed price with its
 * code, a location, and details of the car.
 */
const homeVisit = {
  ...booked,
  AppointmentID: 4,
  BranchID: 3,
  PackagePrice: 45,
  DiscountAmount: 9,
  AfterDiscountPrice: 36,
  PromoCode: 'TARV20',
  Location: 'Jabal Amman',
  PostID: 12,
  SellerID: 2,
  VIN: 'JTDKB20U893512401',
  IsBuyer: 1,
} as InspectionAppointment;
const ofCar = { PostID: 12, SellerID: 2, VIN: 'JTDKB20U893512401' };
/**
 * What the request holds when the car is no longer the booked one.
 */
const noCar = { PostID: null, SellerID: null, VIN: null };
const agreed = { PromoCode: 'TARV20' };
const anew = { PromoCode: null };

// Three things are kept independently. The location stays while the booking is a change, the car's
// details while the car is the same, and the code only while car and package are both as booked.
// So package 1 instead of 7 loses just the code, 2019 instead of 2020 also loses the car's
// details, and status 18 loses code and location.
test.each<[string, Partial<Booking>, InspectionAppointment, object]>([
  ['other notes', { notes: 'Ring twice' }, homeVisit, { ...agreed, ...ofCar, Location: 'Jabal Amman' }],
  ['another package', { package: meta.Packages![0] }, homeVisit, { ...anew, ...ofCar }],
  ['another year', { year: 2019 }, homeVisit, { ...anew, ...noCar, Location: 'Jabal Amman' }],
  ['the same car again', {}, { ...homeVisit, StatusID: 18 }, { ...anew, ...ofCar, Location: null }],
])('a booking keeps what the dialog does not show: %s', (_, change, appointment, kept) => {
  const booking = { ...filled(appointment), ...change };
  const price = { full: 1, discount: 0, rest: 1 };
  const request = bookingRequest(booking, { user: {}, price, isArabic: false, appointment });
  expect(request).toMatchObject({ ...kept, IsBuyer: true });
  // The code and the agreed price must stand or fall together, so isAsAgreed has to be true in
  // exactly the rows that expect a code.
  expect(isAsAgreed(booking, appointment)).toBe('PromoCode' in kept && kept.PromoCode !== null);
});

/**
 * Upper and lower case differ from the car below on purpose, and the fuel is one of two in its
 * text: Hybrid must be found in Gasoline/Hybrid.
 */
const series = {
  VehicleSeries: [
    { SerialNumber: 1, EnglishMakeName: 'TOYOTA', ModelVariant: 'Yaris', FuelType1: 'Hybrid' },
    { SerialNumber: 2, EnglishMakeName: 'TOYOTA', ModelVariant: 'corolla', FuelType1: 'Gasoline/Hybrid' },
  ],
  InspectionPricings: [
    { SerialNumber: 2, StartYear: 2010, EndYear: 2014, PremiumPrice: 90 },
    { SerialNumber: 2, StartYear: 2015, EndYear: 2020, PremiumPrice: 100 },
  ],
};
// Both ends of a range of years belong to it: 2014 still costs 90, 2015 already 100, and 2021 lies
// outside both ranges.
test.each([
  [2015, 100],
  [2014, 90],
  [2021, undefined],
])('the price of a car of %p', (year, price) => {
  const car = { make: { MakeName: 'Toyota' }, year, group: null, model: { ModelCode: 'Corolla' } };
  expect(seriesPrice(series, car, fuelTypes[0])?.PremiumPrice).toBe(price);
});

// The discount is rounded to whole dinars: 12.5 % of 100 becomes 13 and leaves 87. Package 7
// ignores the series price of 100 and costs its own 35. An unknown price gives zeros, not
// undefined.
test.each([
  [1, 150, 10, { full: 150, discount: 15, rest: 135 }],
  [1, 100, '12.5', { full: 100, discount: 13, rest: 87 }],
  [1, 100, undefined, { full: 100, discount: 0, rest: 100 }],
  [7, 100, 0, { full: 35, discount: 0, rest: 35 }],
  [1, undefined, 10, { full: 0, discount: 0, rest: 0 }],
])('package %p at %p less %p %%', (PackageID, PremiumPrice, percent, price) => {
  const kind = meta.Packages!.find((one) => one.PackageID === PackageID)!;
  const row = { SerialNumber: 1, StartYear: 0, EndYear: 0, PremiumPrice };
  expect(packagePrice(kind, row, percent)).toEqual(price);
});

// Prices may arrive as text. Where the remainder is missing it is worked out, 45 - 9 = 36, and
// without a full price there is no agreed price at all.
test.each([
  [
    { PackagePrice: '45', DiscountAmount: '9', AfterDiscountPrice: '36' },
    { full: 45, discount: 9, rest: 36 },
  ],
  [
    { PackagePrice: '45', DiscountAmount: '9', AfterDiscountPrice: null },
    { full: 45, discount: 9, rest: 36 },
  ],
  [
    { PackagePrice: '45', DiscountAmount: '', AfterDiscountPrice: '' },
    { full: 45, discount: 0, rest: 45 },
  ],
  [
    { PackagePrice: 45, DiscountAmount: 45, AfterDiscountPrice: 0 },
    { full: 45, discount: 45, rest: 0 },
  ],
  [{ PackagePrice: null }, undefined],
])('the price agreed as %j', (prices, price) =>
  expect(agreedPrice({ ...homeVisit, ...(prices as object) })).toEqual(price),
);
