/*
 * Holds the rules of a booking as functions that change nothing they are given. firstBooking makes
 * the starting values, followBooking tells what else a change resets, checkBooking finds the
 * errors and bookingRequest turns the values into what is sent. The kind, worked out once from the
 * user, steers which branches, checks and fields apply. A request needs a booking that passed the
 * check, because it relies on a chosen day.
 */
import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import { inspectedCar } from '@/components/inspections/cars';
import { checkVisit, hasSlots, type Visit } from '@/components/inspections/visit';
import { appointmentDay } from '@/data/api/services/inspections';
import { INSPECTION_BRANCH, INSPECTION_PACKAGE, ROLE_IDS } from '@/data/constants';
import type { PhotoTile } from '@/data/media/photoSlots';
import type { AppointmentMeta, AppointmentRequest, BookedCar, LoginUser } from '@/data/types';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import type { BookingPrice } from './price';

/**
 * These numbers are also compared with the car's own mileageUnitID. The request sends words
 * instead, and anything other than KM goes out as Miles.
 */
export const UNIT = { MILES: 1, KM: 2 } as const;

/**
 * Price and mileage stay text as typed, and become numbers only in the request.
 */
export type Booking = Visit &
  VehicleIdentity & {
    name: string;
    price: string;
    carOptions: string;
    mileage: string;
    mileageUnit: number;
    /** Where the car stands, when the inspector comes to it. */
    location: string;
    /**
     * Kept as typed, accepted or not; promoPercent tells the difference.
     */
    promoCode: string;
    /** Of an accepted code. */
    promoPercent: number | null;
    notes: string;
  };

export type BookingKind = {
  /** Sees the price, and may be visited by the inspector. */
  isIndividual: boolean;
  /** A showroom's car, for which an ad follows the inspection. */
  isForAd: boolean;
  /** Enters the car in the form; the others book for a car that is already known. */
  hasCar: boolean;
};

export function bookingKind(user: LoginUser, isForAd = false): BookingKind {
  // Converted first, so a role ID that arrives as text matches as well.
  const isIndividual = Number(user.RoleID) === ROLE_IDS.INDIVIDUAL;
  return { isIndividual, isForAd, hasCar: isIndividual || isForAd };
}

/**
 * The order matters: bookingRequest sends the first photo as the front and the second as the back.
 */
export const PHOTO_TILES: readonly PhotoTile[] = [
  { label: 'CAR_ID_FRONT', fileName: 'carFront.png' },
  { label: 'CAR_ID_BACK', fileName: 'carBack.png' },
];

// What can be chosen

/** The inspector drives to individuals and companies alone, the free zone is for showrooms' cars. */
export const branchesOf = ({ Branches = [] }: AppointmentMeta, { isForAd }: BookingKind) =>
  Branches.filter(
    ({ BranchID }) => BranchID !== (isForAd ? INSPECTION_BRANCH.AT_THE_CAR : INSPECTION_BRANCH.FREE_ZONE),
  );

// The form

export const nameOf = (user: LoginUser, { isIndividual }: BookingKind) =>
  fieldValue('name', isIndividual ? `${user.FirstName ?? ''} ${user.LastName ?? ''}` : user.CompanyName);

/**
 * The car may be an empty object: its mileage unit then falls back to kilometres. The branch is
 * the first of the unfiltered list, so that entry has to be one that branchesOf keeps for the
 * kind.
 */
export function firstBooking(
  user: LoginUser,
  kind: BookingKind,
  car: BookedCar,
  meta: AppointmentMeta,
): Booking {
  return {
    ...inspectedCar(car, meta),
    name: nameOf(user, kind),
    price: '',
    carOptions: fieldValue('text', car.carOptions),
    mileage: fieldValue('mileage', car.mileage),
    mileageUnit: car.mileageUnitID ?? UNIT.KM,
    branch: meta.Branches?.[0] ?? null,
    location: '',
    day: null,
    slot: null,
    promoCode: '',
    promoPercent: null,
    notes: '',
  };
}

/** Another branch has other times on the same day. A promo code is accepted for one car. */
export const followBooking = (change: Partial<Booking>): Partial<Booking> => ({
  ...((change.branch !== undefined || change.day !== undefined) && { slot: null }),
  ...(Object.keys(noVehicle).some((field) => field in change) && { promoPercent: null }),
});

/**
 * A field that passes may still be present with undefined as its value, so look at the values, not
 * at the number of keys.
 */
export function checkBooking(booking: Booking, { isForAd, isIndividual }: BookingKind): Errors<Booking> {
  const { price, mileage, branch, location } = booking;
  const isMissing = (value: string) => (value ? undefined : 'FIELD_REQUIRED');
  // Written as a negated range so that text that is no number counts as outside: both comparisons
  // with NaN are false.
  const isOutOfRange = !(Number(price) >= 5000 && Number(price) <= 300000);
  // Emptiness is tested before the range, since an empty price would count as 0 and get the wrong
  // message. Parts that don't apply are false, which adds nothing when spread. Only an individual
  // has to give a location, and only for a branch without slots.
  return {
    ...(isForAd && {
      price: isMissing(price) ?? (isOutOfRange ? 'PRICE_RANGE_5000_TO_300000' : undefined),
      mileage: isMissing(mileage),
    }),
    ...(isIndividual && !hasSlots(branch) && { location: isMissing(location) }),
    ...checkVisit(booking),
  };
}

// The request

type Sender = {
  user: LoginUser;
  kind: BookingKind;
  car: BookedCar;
  meta: AppointmentMeta;
  price: BookingPrice;
  isArabic: boolean;
  /**
   * A gap stands for a photo that wasn't given and is sent as null.
   */
  photos: readonly ({ EncryptedName: string } | undefined)[];
};

/** The user looks at somebody else's car. */
export const isBuyer = ({ sellerId }: BookedCar, { UserID }: LoginUser) =>
  !!sellerId && Number(sellerId) !== Number(UserID);

/**
 * The day must be set: the exclamation mark quiets the type check but guards nothing at run time.
 * A promo code goes along whenever its percentage isn't null, so an accepted code of 0 % is sent
 * too. An unknown appointment count isn't 0 and so doesn't make it the first appointment. An empty
 * mileage becomes 0.
 */
export function bookingRequest(
  booking: Booking,
  { user, kind, car, meta, price, isArabic, photos }: Sender,
): AppointmentRequest {
  const { make, model, branch, day, slot } = booking;
  // The form may still hold a slot when the branch has none; it is dropped here for both the slot
  // ID and the time.
  const time = hasSlots(branch) ? slot : null;
  const [front, back] = photos.map((photo) => photo?.EncryptedName);
  // The price object is spread as it is, so its keys must keep the names the request uses.
  return {
    ...price,
    AppointmentDate: appointmentDay(day!).AppointmentDate,
    AppointmentSlotID: time?.AppointmentSlotID ?? null,
    DrovikUserID: user.UserID ?? null,
    AppointmentTime: time?.AppointmentTime ?? null,
    AutomateTarvAdPost: kind.isForAd,
    BranchID: branch?.BranchID ?? null,
    CarOptions: booking.carOptions,
    CarPrice: kind.isForAd ? Number(booking.price) : null,
    CarinspectionCount: meta.AppointmentCount,
    CategoryID: 1,
    CustomerPhone: user.PhoneNumber ?? null,
    TarvRoleID: user.RoleID ?? null,
    FirstName: booking.name,
    GroupName: booking.group?.GroupName,
    IsBuyer: isBuyer(car, user),
    IsFirstAppointment: meta.AppointmentCount === 0,
    IsIndividual: kind.isIndividual,
    Language: isArabic ? 'ar' : 'en',
    Make: make?.MakeID,
    MakeName: isArabic ? make?.MakeArabicName : make?.MakeName,
    Mileage: Number(booking.mileage),
    MileageUnit: booking.mileageUnit === UNIT.KM ? 'KM' : 'Miles',
    Model: model?.ModelID,
    ModelName: isArabic ? model?.ModelArabicCode : model?.ModelCode,
    Comment: (kind.hasCar && booking.notes) || null,
    Occupation: 'Private',
    NoOfCars: 1,
    PackageID: INSPECTION_PACKAGE.PREMIUM,
    PostID: car.postId ?? null,
    ProductionYear: booking.year,
    PromoCode: booking.promoPercent === null ? null : booking.promoCode,
    RegionID: 1,
    SellerID: car.sellerId ?? null,
    SellerName: car.sellerName ?? null,
    SellerPhoneNumber: car.sellerNumber ?? null,
    Location: (!hasSlots(branch) && booking.location) || null,
    VIN: car.reportVIN ?? null,
    VehicleIDPhotoFront: front ?? null,
    VehicleIDPhotoBack: back ?? null,
  };
}
