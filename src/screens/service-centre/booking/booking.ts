/*
 * Holds the rules of a service booking apart from any screen. `startBooking` makes the form's
 * first values, `followBooking` says what a change takes along, `checkBooking` finds the errors,
 * and `bookingRequest` builds what is sent. `isChange` runs through the last two: it separates an
 * appointment that is moved from a cancelled one that is booked again. The functions share no
 * state, but a request may be built only from a booking that has passed the check.
 */
import { phoneError, savedPhone, type Phone } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { isSameDay, writtenDay } from '@/components/pickers/calendar';
import { isUnavailable } from '@/components/pickers/kinds';
import { appointmentDay } from '@/data/api/services/inspections';
import { MAX_LENGTH, PICKER_ID, ROLE_IDS } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import type { LoginUser } from '@/data/types';
import { countryOfNumber } from '@/data/utils/phoneCountry';
import { textOf } from '@/data/utils/values';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import { APPOINTMENT } from '../appointments/status';
import type {
  BrevaneAppointment,
  BrevaneAppointmentRequest,
  BrevaneAppointmentSlot,
  BrevaneVehicle,
  WorkshopServiceType,
} from '../records';

/** What the form is opened for: a known car, an appointment to change or to repeat, or neither. */
export type Opening = { car?: BrevaneVehicle; appointment?: BrevaneAppointment };

/**
 * The identity part brings make, year, group and model. For a known car these stay empty, and the
 * request reads them from the car instead.
 */
export type ServiceBooking = VehicleIdentity & {
  /** The car is described here; else it is one that the centre knows. */
  isNewCar: boolean;
  fuelType: FilterOption | null;
  serviceType: WorkshopServiceType | null;
  plateNumber: string;
  vin: string;
  day: Date | null;
  /**
   * The whole slot is kept, not just its ID, since the check needs its availability and the
   * request its time.
   */
  slot: BrevaneAppointmentSlot | null;
  /** Of the account; both are only shown. */
  name: string;
  phone: Phone;
  notes: string;
};

/** A cancelled appointment is booked anew. */
export const isChange = (appointment?: BrevaneAppointment) =>
  !!appointment && appointment.AppointmentStatusID !== APPOINTMENT.CANCELLED;

/**
 * Each list may be absent; `startBooking` then treats it as empty and finds nothing in it.
 */
type Lists = { makes?: FilterOption[]; fuelTypes?: FilterOption[]; serviceTypes?: WorkshopServiceType[] };

/**
 * Individuals go by their first name, other roles by the company's. `Number` lets a role ID that
 * comes as text compare equal.
 */
export const customerOf = (user: LoginUser) => ({
  name: (Number(user.RoleID) === ROLE_IDS.INDIVIDUAL ? user.FirstName : user.CompanyName) ?? '',
  phone: savedPhone(user.PhoneNumber),
});

/** The model's group and the booked time follow once they are known. */
export function startBooking(
  { car, appointment }: Opening,
  user: LoginUser,
  { makes = [], fuelTypes = [], serviceTypes = [] }: Lists,
): ServiceBooking {
  // The car's fuel is matched by its English name. The test for `car` comes first so that a fuel
  // without a name can't match a missing car's undefined.
  const empty: ServiceBooking = {
    ...noVehicle,
    isNewCar: !car,
    fuelType: fuelTypes.find(({ TypeName }) => !!car && TypeName === car.EngineTypeNameEnglish) ?? null,
    serviceType: null,
    plateNumber: '',
    vin: '',
    day: null,
    slot: null,
    ...customerOf(user),
    notes: '',
  };
  // Without an appointment the account supplies the name and phone, and a missing car makes it a
  // new one.
  if (!appointment) return empty;
  const { MakeID, ModelID, EngineTypeID, ServiceTypeID, CustomerCountryCode, CustomerMobile } = appointment;
  // Builds on the empty booking, so `isNewCar` still depends on the car alone, and an appointment
  // opened without one is described by its own fields. An ID that isn't in its list gives null,
  // which the check then reports. The phone falls back to the account's country when the
  // appointment's code leads to none.
  return {
    ...empty,
    make: makes.find((make) => make.MakeID === MakeID) ?? null,
    year: appointment.ProductionYear ?? null,
    model: ModelID
      ? {
          ModelID,
          ModelCode: appointment.EnglishModelName ?? undefined,
          ModelArabicCode: appointment.ArabicModelName ?? undefined,
        }
      : null,
    fuelType: fuelTypes.find(({ ObjectTypeID }) => ObjectTypeID === EngineTypeID) ?? null,
    serviceType: serviceTypes.find(({ ObjectTypeID }) => ObjectTypeID === ServiceTypeID) ?? null,
    plateNumber: textOf(appointment.PlateNumber),
    vin: textOf(appointment.VIN),
    day: writtenDay(appointment.AppointmentDateTime),
    name: appointment.CustomerName ?? '',
    phone: {
      country: (CustomerCountryCode && countryOfNumber(CustomerCountryCode)) || empty.phone.country,
      number: CustomerMobile ?? '',
    },
    notes: appointment.Note ?? '',
  };
}

/** The services for a fuel; all of them where none names it. */
export function servicesFor(fuelType: FilterOption | null, all: WorkshopServiceType[] = []) {
  // A null fuel becomes the text 'undefined', which matches no ID, so all services are returned.
  // IDs are compared whole: '1,13' splits into '1' and '13', and fuel 3 fits neither.
  const fuelID = String(fuelType?.ObjectTypeID);
  const fitting = all.filter(({ FuelTypesIDs }) =>
    String(FuelTypesIDs ?? '')
      .split(',')
      .some((id) => id.trim() === fuelID),
  );
  // An empty result would leave nothing to choose, so a fuel that no service names gets all of
  // them.
  return fitting.length ? fitting : all;
}

/**
 * Also returned as it is by `followBooking`, so it must not be changed by whoever receives it.
 */
const noTime = { day: null, slot: null };

/**
 * The fields that a choice clears, or fills when one option is left. Choosing the same again changes nothing.
 */
export function followBooking(
  change: Partial<ServiceBooking>,
  before: ServiceBooking,
  services?: WorkshopServiceType[],
): Partial<ServiceBooking> {
  // Tests for the key and not the value, as a model set to null must clear the rest too. The model
  // comes first because the fuel, service and time all hang on it; the first case that fits
  // decides alone.
  if ('model' in change) {
    const isSame = !!change.model && change.model.ModelID === before.model?.ModelID;
    return isSame ? {} : { fuelType: null, serviceType: null, ...noTime };
  }
  if ('fuelType' in change) {
    // The fuel is compared by name. A change to null never counts as the same and always clears.
    if (change.fuelType && change.fuelType.TypeName === before.fuelType?.TypeName) return {};
    // With electric, where only the service for '3' fits, `others` is empty and that service is
    // filled in. Gasoline fits two in the tests, so the service becomes null and the user must
    // choose.
    const [only, ...others] = change.fuelType ? servicesFor(change.fuelType, services) : [];
    return { serviceType: only && !others.length ? only : null, ...noTime };
  }
  if (change.serviceType)
    return change.serviceType.ObjectTypeID === before.serviceType?.ObjectTypeID ? {} : noTime;
  // Compares calendar days, so another hour of the same day keeps the slot. A new day clears only
  // the slot; fuel and service still hold.
  return change.day && !isSameDay(change.day, before.day) ? { slot: null } : {};
}

/** A booked time counts as taken also for the appointment that has it. */
const isOwnTime = ({ day, slot }: ServiceBooking, appointment?: BrevaneAppointment) =>
  isChange(appointment) &&
  slot?.AppointmentSlotID === appointment?.AppointmentSlotID &&
  isSameDay(day, writtenDay(appointment?.AppointmentDateTime));

/**
 * Gives each checked field either an error key or undefined. The vehicle's fields are checked only
 * for a new car, since a known one brings its own data.
 */
export function checkBooking(
  booking: ServiceBooking,
  appointment?: BrevaneAppointment,
): Errors<ServiceBooking> {
  const { isNewCar, vin, slot } = booking;
  // Any falsy value counts as missing, so an empty text is refused like null.
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
  // A slot that can't be booked is still accepted if the appointment being changed holds it on
  // that same day.
  const isTaken =
    !!slot && isUnavailable(slot, PICKER_ID.BOOKING_TIME_BREVANE) && !isOwnTime(booking, appointment);
  return {
    ...(isNewCar && {
      make: missing(booking.make),
      year: missing(booking.year),
      // Where a make has groups, one leads to the models.
      group: missing(booking.model ?? booking.group),
      model: missing(booking.model),
      fuelType: missing(booking.fuelType),
    }),
    serviceType: missing(booking.serviceType),
    ...(isNewCar && {
      plateNumber: missing(booking.plateNumber),
      vin: vin && vin.length < MAX_LENGTH.VIN ? 'MINIMUM_17_CHARACTERS_REQUIRED' : undefined,
    }),
    day: booking.day ? undefined : 'FIELD_REQUIRED',
    slot: isTaken ? 'SLOT_NOT_AVAILABLE' : missing(slot),
    name: missing(booking.name),
    phone: phoneError(booking.phone),
  };
}

type Sender = Opening & { user: LoginUser; workshopID: number | undefined; isArabic: boolean };

/**
 * Turns the ID into a number for the request; without a choice the field stays undefined.
 */
const idOf = (option: FilterOption | null) => (option ? Number(option.ObjectTypeID) : undefined);

/**
 * Day and slot are used as if always set, so this must run only after `checkBooking` has found no
 * error; a null slot would throw here.
 */
export function bookingRequest(
  booking: ServiceBooking,
  { car, appointment, user, workshopID, isArabic }: Sender,
): BrevaneAppointmentRequest {
  const { make, model, day, slot, phone } = booking;
  // A car may still be passed when the user has switched to typing one in. It is dropped then, so
  // the request never mixes the two sources.
  const known = booking.isNewCar ? undefined : car;
  const { AppointmentDate } = appointmentDay(day!);
  // Moving appointment 55 sends `AppointmentID: 55` and a null `OldAppointmentID`; booking it
  // again after a cancellation sends `OldAppointmentID: 55` and leaves the other key out. The date
  // and the slot's time are joined as text, such as '2026-12-31 10:00', without a detour through a
  // time zone.
  return {
    Note: booking.notes,
    CustomerCountryCode: phone.country?.CountryCode,
    AppointmentDate,
    CustomerFirstName: booking.name,
    CustomerMobile: phone.number,
    PlateNumber: known ? known.PlateNumber : booking.plateNumber,
    ServiceTypeID: idOf(booking.serviceType),
    AppointmentSlotID: slot!.AppointmentSlotID,
    EngineTypeID: known ? known.EngineTypeID : idOf(booking.fuelType),
    VINNumber: known ? known.VIN : booking.vin,
    ModelID: known ? known.ModelID : model?.ModelID,
    ProductionYear: known ? known.ProductionYear : booking.year,
    MakeID: known ? known.MakeID : make?.MakeID,
    WorkshopID: workshopID,
    TarvUserID: user.UserID,
    IsArabic: isArabic,
    ArabicMakeName: known ? known.ArabicMakeName : make?.MakeArabicName,
    ArabicModelName: known ? known.ArabicModelName : model?.ModelArabicCode,
    EnglishModelName: known ? known.EnglishModelName : model?.ModelCode,
    EnglishMakeName: known ? known.EnglishMakeName : make?.MakeName,
    OldAppointmentID: appointment && !isChange(appointment) ? appointment.AppointmentID : null,
    AppointmentDateTime: `${AppointmentDate} ${slot!.AppointmentTime}`,
    ...(isChange(appointment) && { AppointmentID: appointment!.AppointmentID }),
  };
}

/** The centre's own system writes its texts as JSON into the message; nothing for a plain message. */
export function innerMessage(message: unknown): string | undefined {
  try {
    const inner = JSON.parse(String(message));
    // An object without a message gives '' and not undefined, so callers can tell a refusal from
    // the centre's system from a plain text.
    return inner && typeof inner === 'object' ? String(inner.Message ?? '') : undefined;
  } catch {
    // Plain text is not valid JSON and lands here, which is an expected case and no failure.
    return undefined;
  }
}
