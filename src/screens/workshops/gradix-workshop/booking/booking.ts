/*
 * Holds the state of an inspection booking and turns it into the request that is sent. A booking
 * starts empty or from an appointment, each change is passed through followBooking to empty what
 * no longer fits, and checkBooking must find nothing missing before bookingRequest runs. The
 * appointment's status decides much of this: a booked one is changed, any other only lends its
 * data to a new booking. What the user sees no field for is taken from the appointment as far as
 * visit, car and package are still the same.
 */
import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import { inspectedCar } from '@/components/inspections/cars';
import { checkVisit, followVisit, hasSlots, type Visit } from '@/components/inspections/visit';
import { writtenDay } from '@/components/pickers/calendar';
import { appointmentDay } from '@/data/api/services/inspections';
import { APPOINTMENT_STATUS } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import type {
  AppointmentMeta,
  AppointmentRequest,
  InspectionAppointment,
  InspectionPackageOption,
  LoginUser,
} from '@/data/types';
import { displayName } from '@/data/utils/savedLogin';
import { isFlagSet } from '@/data/utils/values';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import type { PackagePrice } from './price';

/**
 * Null stands for a choice that is still to be made, which checkBooking reports for the car, the
 * fuel and the package.
 */
export type Booking = Visit &
  VehicleIdentity & {
    name: string;
    /**
     * Depends on the model: followBooking empties it whenever the model is set.
     */
    fuelType: FilterOption | null;
    /**
     * Null when the meta has no packages yet, or no longer has the one that was booked.
     */
    package: InspectionPackageOption | null;
    notes: string;
  };

/** Branch, day and time of a booked inspection stay; any other appointment is booked anew. */
export const isChange = (appointment?: InspectionAppointment) =>
  appointment?.StatusID === APPOINTMENT_STATUS.BOOKED;

/** Without the inspector's visits: those are booked in the form that asks for the car's location. */
export const branchesOf = ({ Branches = [] }: AppointmentMeta = {}) =>
  Branches.filter((branch) => hasSlots(branch));

/**
 * Applies only when no package is asked for; a number that isn't on offer falls back to the first
 * package instead.
 */
const DEFAULT_PACKAGE = 1;

/**
 * Can be called before the meta is there: Packages is then empty and the package null, so it has
 * to be filled in later. With packages 1 and 7 on offer, asking for 7 gives 7, and asking for 5
 * gives 1.
 */
export function newBooking(
  user: LoginUser,
  { Packages = [] }: AppointmentMeta = {},
  packageID = DEFAULT_PACKAGE,
): Booking {
  return {
    ...noVehicle,
    name: fieldValue('name', displayName(user)),
    fuelType: null,
    package: Packages.find(({ PackageID }) => PackageID === packageID) ?? Packages[0] ?? null,
    branch: null,
    day: null,
    slot: null,
    notes: '',
  };
}

/** Named as the price lists name it, whatever language it was booked in. */
const carOf = (appointment: InspectionAppointment, meta: AppointmentMeta) =>
  inspectedCar(
    {
      makeID: appointment.Make,
      makeName: appointment.MakeName,
      makeArabicName: appointment.MakeArabicName,
      modelID: appointment.Model,
      modelCode: appointment.ModelName,
      modelArabicCode: appointment.ModelArabicName,
      groupName: appointment.GroupName,
      modelYear: appointment.ProductionYear,
    },
    meta,
  );

/** An earlier appointment; its time is chosen once the day's times are known. */
export function bookingOf(
  appointment: InspectionAppointment,
  meta: AppointmentMeta = {},
  fuelTypes: FilterOption[] = [],
): Booking {
  // A booked visit at the car must find its branch again, so a change searches all branches. For a
  // new booking that branch is left out, and the user has to choose one.
  const branches = isChange(appointment) ? meta.Branches : branchesOf(meta);
  return {
    ...carOf(appointment, meta),
    name: fieldValue('name', appointment.ApplicantName),
    fuelType: fuelTypes.find(({ ObjectTypeID }) => ObjectTypeID === appointment.EngineTypeID) ?? null,
    package: meta.Packages?.find(({ PackageID }) => PackageID === appointment.PackageID) ?? null,
    branch: branches?.find(({ BranchID }) => BranchID === appointment.BranchID) ?? null,
    day: writtenDay(appointment.AppointmentDate),
    slot: null,
    notes: appointment.Comment ?? '',
  };
}

/** Each model was built with fuels of its own. */
export const followBooking = (change: Partial<Booking>, before: Booking): Partial<Booking> => ({
  ...followVisit(change, before),
  ...('model' in change && { fuelType: null }),
});

/**
 * Gives each field the key of its error text, or undefined when it is filled in. The appointment
 * matters for the visit only: a change may keep a time that looks full because the booking itself
 * takes up a place in it.
 */
export function checkBooking(booking: Booking, appointment?: InspectionAppointment): Errors<Booking> {
  // Goes by truthiness, so an empty name counts as missing just like null.
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
  return {
    name: missing(booking.name),
    make: missing(booking.make),
    year: missing(booking.year),
    // Where a make has groups, one leads to the models.
    group: missing(booking.model ?? booking.group),
    model: missing(booking.model),
    fuelType: missing(booking.fuelType),
    package: missing(booking.package),
    ...checkVisit(booking, isChange(appointment)),
  };
}

/** Filling in a field that was empty at the booking doesn't count as a change. */
const isSame = (now: unknown, before: unknown) => before == null || Number(now) === Number(before);
/**
 * Ids are compared as numbers, so '39' and 39 are the same. An emptied field counts as a change if
 * the appointment had a value: with EngineTypeID 4 and no fuel chosen, NaN is compared with 4. If
 * the appointment has no EngineTypeID, any fuel will do.
 */
const isSameCar = ({ model, year, fuelType }: Booking, booked: InspectionAppointment) =>
  isSame(model?.ModelID, booked.Model) &&
  isSame(year, booked.ProductionYear) &&
  isSame(fuelType?.ObjectTypeID, booked.EngineTypeID);

/** The price that was agreed holds until the car or the package changes. */
export const isAsAgreed = (
  booking: Booking,
  appointment?: InspectionAppointment,
): appointment is InspectionAppointment =>
  !!appointment &&
  isChange(appointment) &&
  isSameCar(booking, appointment) &&
  isSame(booking.package?.PackageID, appointment.PackageID);

/**
 * Belongs to the visit and not to the car, so it stays when a booked inspection gets another car,
 * and is dropped when an earlier appointment is booked anew.
 */
const OF_VISIT = ['Location', 'CarinspectionCount', 'IsFirstAppointment'] as const;
/**
 * Describes one particular car. It is carried over even to a new booking, but never to another
 * model, year or fuel, where a VIN or seller would be wrong.
 */
const OF_CAR = [
  'AutomateTarvAdPost',
  'CarOptions',
  'CarPrice',
  'Mileage',
  'MileageUnit',
  'PostID',
  'SellerID',
  'SellerName',
  'SellerPhoneNumber',
  'VIN',
  'VehicleIDPhotoFront',
  'VehicleIDPhotoBack',
] as const;

/**
 * Fields that the dialog doesn't show stay as booked; those that the appointment lacks are left to the
 * server.
 */
function keptOf(booking: Booking, appointment: InspectionAppointment): Partial<AppointmentRequest> {
  // The promo code is kept under the same condition as the agreed price, because the price was
  // worked out with it.
  const fields = [
    ...(isChange(appointment) ? OF_VISIT : []),
    ...(isAsAgreed(booking, appointment) ? (['PromoCode'] as const) : []),
    ...(isSameCar(booking, appointment) ? OF_CAR : []),
  ];
  // Each chosen field gets a key, even if the appointment has no value for it. That undefined then
  // replaces the null set in bookingRequest, and JSON.stringify leaves such a key out, whereas it
  // would write null.
  return Object.fromEntries(fields.map((field) => [field, appointment[field]]));
}

/**
 * The price is handed in ready made; nothing here compares it with the booking. Without an
 * appointment the request is for a first booking.
 */
type Sender = {
  user: LoginUser;
  price: PackagePrice;
  isArabic: boolean;
  appointment?: InspectionAppointment;
};

/**
 * Call it only once checkBooking finds no errors. The `!` marks check nothing at run time, so a
 * null fuelType or package throws here.
 */
export function bookingRequest(
  booking: Booking,
  { user, price, isArabic, appointment }: Sender,
): AppointmentRequest {
  const { make, model, group, branch, day, slot } = booking;
  // Order matters: keptOf is spread last so that its values win over the nulls above it, as when
  // Location goes from null to the booked address. A price part of 0 is sent as null: 35 without a
  // discount gives PackagePrice 35, DiscountAmount null and AfterDiscountPrice 35. agreedPrice can
  // read such nulls, taking no discount as 0 and working out a missing remainder.
  return {
    AppointmentID: appointment?.AppointmentID ?? null,
    AfterDiscountPrice: price.rest || null,
    DiscountAmount: price.discount || null,
    TarvAppointmentTypeID: 3,
    AppointmentDate: appointmentDay(day!).AppointmentDate,
    AppointmentSlotID: slot?.AppointmentSlotID ?? null,
    DrovikUserID: user.UserID ?? null,
    AppointmentTime: slot?.AppointmentTime ?? null,
    AutomateTarvAdPost: false,
    BranchID: branch?.BranchID ?? null,
    CarOptions: null,
    CarPrice: null,
    CarinspectionCount: null,
    CategoryID: 1,
    CustomerPhone: user.PhoneNumber || null,
    TarvRoleID: user.RoleID ?? null,
    EngineTypeID: Number(booking.fuelType!.ObjectTypeID),
    FirstName: booking.name,
    ...(group && { GroupName: group.GroupName }),
    IsBuyer: isFlagSet(appointment?.IsBuyer),
    IsFirstAppointment: false,
    IsIndividual: Number(user.RoleID) === 1,
    Language: isArabic ? 'ar' : 'en',
    Make: make?.MakeID,
    MakeName: make?.MakeName,
    Mileage: null,
    MileageUnit: null,
    Model: model?.ModelID,
    ModelName: model?.ModelCode,
    Comment: booking.notes,
    Occupation: 'Private',
    NoOfCars: 1,
    PackageID: booking.package!.PackageID,
    PackagePrice: price.full || null,
    PostID: null,
    ProductionYear: booking.year,
    PromoCode: null,
    RegionID: 1,
    SellerID: null,
    SellerName: null,
    SellerPhoneNumber: null,
    Location: null,
    VIN: null,
    VehicleIDPhotoFront: null,
    VehicleIDPhotoBack: null,
    ...(appointment && keptOf(booking, appointment)),
  };
}
