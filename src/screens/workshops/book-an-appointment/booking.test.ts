/*
 * Tests the rules of a booking from the first values to the finished request. The fixtures are
 * shared and spread into new objects, never changed, so each test starts from the same state. The
 * kinds come from the real bookingKind, so a mistake there shows up in the other tests too.
 */
import type { AppointmentMeta, AppointmentSlot } from '@/data/types';

import {
  bookingKind,
  bookingRequest,
  branchesOf,
  checkBooking,
  firstBooking,
  followBooking,
  type Booking,
} from './booking';
import { discounted } from './price';

/**
 * There is one place per slot, so a count of 1 makes it full, which the check reports as
 * SLOT_NOT_AVAILABLE.
 */
const slot = (id: number, AppointmentCount = 0): AppointmentSlot => ({
  AppointmentSlotID: id,
  AppointmentTime: '11:00',
  AppointmentCount,
  AppointmentTimeSlotCount: 1,
  isTimePassed: 0,
});
const branch = (BranchID: number) => ({
  BranchID,
  BranchName: `B${BranchID}`,
  BranchArabicName: `ف${BranchID}`,
});
/**
 * Branch 1 comes first and is therefore the one firstBooking picks. The single make and model
 * match the IDs of the car below, so its names can be found.
 */
const meta: AppointmentMeta = {
  Branches: [1, 2, 3].map(branch),
  Make: [{ MakeID: 39, Name: 'Toyota', ArabicName: 'تويوتا' }],
  Models: [{ MakeID: 39, ModelID: 5, ModelName: 'Camry', ModelArabicName: 'كامري', GroupName: 'Camry' }],
  AppointmentCount: 0,
};
/**
 * The seller's ID differs from that of the individual, which makes the individual a buyer.
 */
const car = {
  makeID: 39,
  modelID: 5,
  modelYear: 2020,
  mileage: 4000,
  postId: 9,
  sellerId: 7,
  reportVIN: 'V',
};

const individual = { UserID: 1, RoleID: 1, FirstName: 'Ahmad', LastName: 'Haddad', PhoneNumber: '+962' };
const showroom = { UserID: 2, RoleID: 2, CompanyName: 'Star' };
const dealer = { UserID: 3, RoleID: 4, CompanyName: 'Motors' };
/**
 * The dealer is neither an individual nor booking for an ad, so this kind enters no car.
 */
const kinds = {
  individual: bookingKind(individual),
  ad: bookingKind(showroom, true),
  dealer: bookingKind(dealer),
};

/**
 * Months count from 0, so this is 10 January, sent as 2027-01-10.
 */
const day = new Date(2027, 0, 10);
const timed = { day, slot: slot(111) };
/**
 * Has no slot on purpose: branch 3 needs none, and the check must not ask for one.
 */
const atTheCar = { day, branch: branch(3) };
const ad = { ...timed, price: '5000', mileage: '10' };

// Each row gives a title, a kind, the changes to a first booking and the exact errors. The prices
// sit on both sides of each limit: 5000 and 300000 pass, 4999 and 300001 don't.
test.each<[string, keyof typeof kinds, Partial<Booking>, object]>([
  ['all is there', 'individual', timed, {}],
  ['neither day nor time', 'dealer', {}, { day: 'FIELD_REQUIRED', slot: 'FIELD_REQUIRED' }],
  ['a day without a time', 'dealer', { ...timed, slot: null }, { slot: 'FIELD_REQUIRED' }],
  ['a time taken meanwhile', 'individual', { day, slot: slot(111, 1) }, { slot: 'SLOT_NOT_AVAILABLE' }],
  ['an inspector sent nowhere', 'individual', atTheCar, { location: 'FIELD_REQUIRED' }],
  ['an inspector sent to a place', 'individual', { ...atTheCar, location: 'Abdoun' }, {}],
  ['a company that the inspector knows', 'dealer', atTheCar, {}],
  ['a lowest price', 'ad', ad, {}],
  ['a price below', 'ad', { ...ad, price: '4999' }, { price: 'PRICE_RANGE_5000_TO_300000' }],
  ['a highest price', 'ad', { ...ad, price: '300000' }, {}],
  ['a price above', 'ad', { ...ad, price: '300001' }, { price: 'PRICE_RANGE_5000_TO_300000' }],
  ['an ad without its figures', 'ad', timed, { price: 'FIELD_REQUIRED', mileage: 'FIELD_REQUIRED' }],
])('%s', (_, kind, change, errors) => {
  const first = firstBooking(individual, kinds[kind], {}, meta);
  // toEqual ignores keys that are undefined, so a checked field without an error still matches an
  // empty object.
  expect(checkBooking({ ...first, ...change }, kinds[kind])).toEqual(errors);
});

test('another branch or day has other times', () => {
  expect(followBooking({ day })).toEqual({ slot: null });
  expect(followBooking({ branch: branch(2) })).toEqual({ slot: null });
  expect(followBooking({ notes: 'x' })).toEqual({});
});

test('a promo code is accepted for one car', () => {
  // Clearing the car counts as a change too: the keys are present although their values are null.
  expect(followBooking({ make: null, year: null, group: null, model: null })).toEqual({ promoPercent: null });
  expect(followBooking({ year: 2021 })).toEqual({ promoPercent: null });
  // Storing an accepted percentage must not reset it at once.
  expect(followBooking({ promoPercent: 20 })).toEqual({});
});

test('the inspector comes to all but showrooms, who alone have the free zone', () => {
  const ids = (kind: keyof typeof kinds) => branchesOf(meta, kinds[kind]).map(({ BranchID }) => BranchID);
  expect([ids('individual'), ids('dealer'), ids('ad')]).toEqual([
    [1, 3],
    [1, 3],
    [1, 2],
  ]);
});

test('the request carries the car, its seller and the price', () => {
  const kind = kinds.individual;
  // 45 less 15 % is 38.25, rounded to 38, which leaves a discount of 7.
  const sender = { user: individual, kind, car, meta, price: discounted(45, 15), isArabic: true, photos: [] };
  const booking = { ...firstBooking(individual, kind, car, meta), ...timed, promoCode: 'TYPED' };
  // toMatchObject compares the listed fields only; others in the request go unchecked.
  expect(bookingRequest(booking, sender)).toMatchObject({
    AppointmentDate: '2027-01-10',
    AppointmentSlotID: 111,
    FirstName: 'Ahmad Haddad',
    Make: 39,
    MakeName: 'تويوتا',
    ModelName: 'كامري',
    GroupName: 'Camry',
    PostID: 9,
    IsBuyer: true,
    IsFirstAppointment: true,
    PackagePrice: 45,
    AfterDiscountPrice: 38,
    DiscountAmount: 7,
    // Typed, never accepted.
    PromoCode: null,
    CarPrice: null,
    Mileage: 4000,
    VIN: 'V',
  });
  // The booking still holds slot 111, but the request must leave it out for a visit at the car.
  // With the seller's ID equal to the user's, the user is no buyer.
  const visit = { ...booking, branch: branch(3), location: 'Abdoun', promoPercent: 20 };
  expect(bookingRequest(visit, { ...sender, car: { ...car, sellerId: 1 } })).toMatchObject({
    AppointmentSlotID: null,
    AppointmentTime: null,
    Location: 'Abdoun',
    PromoCode: 'TYPED',
    IsBuyer: false,
  });
});
