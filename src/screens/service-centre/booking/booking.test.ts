/*
 * Checks the booking rules without rendering a form. Two builders, `known` and `moved`, make
 * complete bookings from a car and from an appointment, and the tests change single fields of
 * these. The cases cover the services for a fuel, what a choice clears, what counts as wrong, and
 * what is sent.
 */
import type { FilterOption } from '@/data/filters/types';
import { store } from '@/data/store';
import { setMobileMeta } from '@/data/store/meta';

import type { BrevaneAppointment, BrevaneAppointmentSlot, BrevaneVehicle } from '../records';
import {
  bookingRequest,
  checkBooking,
  followBooking,
  innerMessage,
  servicesFor,
  startBooking,
  type ServiceBooking,
} from './booking';

/**
 * Only the IDs and names matter here: a known car finds its fuel by name, an appointment by ID.
 */
const [gasoline, electric]: FilterOption[] = [
  { ObjectTypeID: 1, TypeName: 'Gasoline' },
  { ObjectTypeID: 3, TypeName: 'Electric' },
];
/**
 * The ID 13 is there on purpose: electric has ID 3, and a mere text search would find it in
 * '1,13'. Gasoline fits two services and electric just one, which the follow rule fills in by
 * itself.
 */
const [oil, brakes, battery] = [
  { ObjectTypeID: 301, FuelTypesIDs: '1,13' },
  { ObjectTypeID: 302, FuelTypesIDs: '1' },
  { ObjectTypeID: 303, FuelTypesIDs: '3' },
];
const services = [oil, brakes, battery];
const toyota = { MakeID: 39, MakeName: 'Toyota', MakeArabicName: 'تويوتا' };
const lists = { makes: [toyota], fuelTypes: [gasoline, electric], serviceTypes: services };
/**
 * The number carries its country code; the request is expected to hold '+962' and '790000001'
 * apart.
 */
const user = { UserID: 1, RoleID: 1, FirstName: 'Ahmad', PhoneNumber: '+962790000001' };
const car: BrevaneVehicle = {
  VehicleID: 7,
  VIN: 'JTDKB20U893512401',
  MakeID: 39,
  ModelID: 3902,
  ProductionYear: 2021,
  PlateNumber: '20-48213',
  EngineTypeID: 1,
  EngineTypeNameEnglish: 'Gasoline',
  EnglishMakeName: 'Toyota',
  EnglishModelName: 'Corolla',
};
/**
 * The time is half an hour before midnight on the last day of the year, so a shift by time zone
 * would show as another day. The make has no name here, so the request must take it from the list.
 */
const appointment: BrevaneAppointment = {
  AppointmentID: 55,
  AppointmentStatusID: 2,
  MakeID: 39,
  ModelID: 3902,
  EnglishModelName: 'Corolla',
  ProductionYear: 2021,
  EngineTypeID: 1,
  ServiceTypeID: 302,
  PlateNumber: '20-48213',
  VIN: '',
  CustomerName: 'Ahmad',
  CustomerMobile: '790000001',
  AppointmentDateTime: '2026-12-31T23:30:00',
  AppointmentSlotID: 910,
};
/**
 * Has the ID of the appointment's own slot, which the test for taken times relies on.
 */
const slot: BrevaneAppointmentSlot = {
  AppointmentSlotID: 910,
  AppointmentTime: '10:00',
  BookingAllowed: true,
};
/**
 * Months count from zero, so 11 is December and this is the appointment's day.
 */
const day = new Date(2026, 11, 31);

// The phone's country is looked up among the store's countries, so one must be there before any
// booking is built. The cast lets metadata with this single list pass.
beforeAll(() => {
  const jordan = { CountryID: 1, CountryCode: '+962', RegExp: '/^7[0-9]{8}$/' };
  store.dispatch(setMobileMeta({ TarvCountries: [jordan] } as never));
});

/**
 * The fuel is already set by `startBooking`, which matches the car's engine name with Gasoline.
 */
const known = () => ({ ...startBooking({ car }, user, lists), serviceType: oil, day, slot });
/**
 * The slot is added by hand because `startBooking` leaves it empty for an appointment.
 */
const moved = () => ({ ...startBooking({ appointment }, user, lists), slot });

test.each([
  ['gasoline', gasoline, [oil, brakes]],
  ['electric', electric, [battery]],
  ['a fuel that none names', { ObjectTypeID: 9 }, services],
  ['no fuel', null, services],
])('services for %s', (_, fuel, expected) => expect(servicesFor(fuel, services)).toEqual(expected));

const emptied = { day: null, slot: null };
// Each change meets a booking with gasoline, the brakes service and 31 December. The last row
// differs from that day only by the hour, so nothing may be cleared.
test.each<[string, Partial<ServiceBooking>, Partial<ServiceBooking>]>([
  ['another make', { make: null, model: null }, { fuelType: null, serviceType: null, ...emptied }],
  ['the same model', { model: { ModelID: 3902 } }, {}],
  ['a fuel with one service', { fuelType: electric }, { serviceType: battery, ...emptied }],
  ['the same fuel', { fuelType: gasoline }, {}],
  ['another service', { serviceType: oil }, emptied],
  ['the same service', { serviceType: brakes }, {}],
  ['another day', { day: new Date(2027, 0, 2) }, { slot: null }],
  ['the same day', { day: new Date(2026, 11, 31, 8) }, {}],
])('%s takes along what hangs on it', (_, change, expected) =>
  expect(followBooking(change, moved(), services)).toEqual(expected),
);

/**
 * Lists the fields with an error in the order in which `checkBooking` returns them; the expected
 * arrays depend on that order.
 */
const wrong = (booking: ServiceBooking, of?: BrevaneAppointment) =>
  Object.entries(checkBooking(booking, of)).flatMap(([field, error]) => (error ? [field] : []));

test('a form is complete with a known car, a service and a free time', () => {
  expect(wrong(known())).toEqual([]);
  // The VIN is absent from this list because an empty one is allowed. The service, day and slot
  // are absent because `known` has filled them.
  expect(wrong({ ...known(), isNewCar: true, fuelType: null })).toEqual([
    'make',
    'year',
    'group',
    'model',
    'fuelType',
    'plateNumber',
  ]);
  // This VIN has 16 characters, one too few.
  expect(wrong({ ...moved(), vin: 'JTDKB20U89351240' })).toEqual(['vin']);
});

test('a taken time is refused, unless the appointment has it itself', () => {
  // The slot is free only for its own appointment: it fails without one, on another day, and when
  // the appointment is cancelled, as status 5 stands for here.
  const taken = { ...moved(), slot: { ...slot, BookingAllowed: false } };
  expect(wrong(taken)).toEqual(['slot']);
  expect(wrong(taken, appointment)).toEqual([]);
  expect(wrong({ ...taken, day: new Date(2027, 0, 2) }, appointment)).toEqual(['slot']);
  expect(wrong(taken, { ...appointment, AppointmentStatusID: 5 })).toEqual(['slot']);
});

test('what is sent names the known car, the typed one, or the appointment that changes', () => {
  const sender = { user, workshopID: 1, isArabic: false };
  expect(bookingRequest(known(), { ...sender, car })).toMatchObject({
    VINNumber: car.VIN,
    ModelID: 3902,
    CustomerCountryCode: '+962',
    CustomerMobile: '790000001',
    AppointmentDateTime: '2026-12-31 10:00',
    OldAppointmentID: null,
  });
  // The car is passed along as well, yet `isNewCar` must make the request use the typed plate and
  // the empty VIN.
  const typed = { ...moved(), isNewCar: true, plateNumber: '11-1' };
  expect(bookingRequest(typed, { ...sender, car })).toMatchObject({ PlateNumber: '11-1', VINNumber: '' });
  expect(bookingRequest(moved(), { ...sender, appointment })).toMatchObject({
    AppointmentID: 55,
    OldAppointmentID: null,
    EnglishMakeName: 'Toyota',
  });
  // A cancelled appointment is only referred to as the old one; an `AppointmentID` would turn the
  // request into a change.
  const again = bookingRequest(moved(), {
    ...sender,
    appointment: { ...appointment, AppointmentStatusID: 5 },
  });
  expect(again.OldAppointmentID).toBe(55);
  expect(again).not.toHaveProperty('AppointmentID');
});

// '0' is valid JSON but no object, so it counts as plain text just like "Closed", which can't be
// parsed at all.
test.each([
  ['{"Message":"Closed"}', 'Closed'],
  ['{"Code":4}', ''],
  ['Closed', undefined],
  ['0', undefined],
  [undefined, undefined],
])('the text inside %s is %s', (message, text) => expect(innerMessage(message)).toBe(text));
