/*
 * Sends the centre's requests: the warranty check, the profile, the free slots, and the
 * appointments with their booking, change and cancelling. `saveAppointment` ties several of them
 * together, as it gives `sendOnce` one function to post the booking, one to find it among the
 * user's appointments and one to change it. Failures reach callers in different ways, so look at
 * the wrapper that each request uses before handling its errors.
 */
import { answerOrNothing, answerOrThrow, apiCall } from '@/data/api/answers';
import { apiClient, type RequestFailure } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
import { getWorkshopProfile } from '@/data/api/services/workshops';
import type { LoginUser } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { APPOINTMENT } from './appointments/status';
import type {
  BrevaneAppointment,
  BrevaneAppointmentRequest,
  BrevaneAppointmentSlot,
  WorkshopProfile,
} from './records';

export type WarrantyCheckResult = {
  /** Absent where the car has no warranty. */
  Make?: string | null;
  GroupName?: string | null;
  Model?: string | null;
  Year?: number | string | null;
  WarrantyType?: string | null;
  /** In years. */
  WarrantyDuration?: number | string | null;
};

/**
 * A car without a warranty is an answer with no `Make`, not an error, so callers have to test for
 * it.
 */
export const checkWarranty = (VinNumber: string) =>
  answerOrThrow<WarrantyCheckResult>('checkWarranty', () =>
    apiClient.get(withQuery('api/Post/CheckWarrantyCar', { VinNumber })),
  );

export const loadCentre = (slug: string | null | undefined, userID = 0) =>
  getWorkshopProfile<WorkshopProfile>(slug, userID, {
    WorkshopSliders: [{}],
    WorkShopHours: [{}],
    BrevaneServices: [{}],
    WorkshopServiceTypes: [{}],
  });

type Appointments = { getallAppointmentForCustomer?: BrevaneAppointment[]; TotalCount?: number };

export const loadAppointments = ({ PhoneNumber, UserID }: LoginUser, PageNumber: number) =>
  answerOrThrow<Appointments>('loadAppointments', () =>
    apiClient.post(
      'api/workshop/getAppointmentForCustomer',
      { CustomerNumber: PhoneNumber, TarvUserID: UserID, PageNumber },
      { shape: { getallAppointmentForCustomer: [{}] } },
    ),
  );

type SlotRequest = {
  AppointmentDate: string;
  IsArabic: boolean;
  EngineTypeID: number | undefined;
  ServiceTypeID: number | undefined;
};

/**
 * A null answer or a missing list becomes an empty array, so a successful call gives an array in
 * any case.
 */
export const loadSlots = (request: SlotRequest) =>
  apiCall<BrevaneAppointmentSlot[]>(async () => {
    const { data } = await apiClient.post<{ AppointmentSlot?: BrevaneAppointmentSlot[] } | null>(
      'api/workshop/WorkshopAppointmentSlots',
      request,
      { shape: { AppointmentSlot: [{}] } },
    );
    return { data: data?.AppointmentSlot ?? [] };
  });

/** An empty answer means that nothing was changed. */
export const updateAppointment = (request: BrevaneAppointmentRequest) =>
  apiCall(async () => {
    const { data } = await apiClient.post('api/workshop/UpdateAppointment', request);
    // Without this throw an empty answer would pass as a successful change. `satisfies` checks the
    // object's shape at compile time.
    if (!data) throw { message: 'The appointment was not changed' } satisfies RequestFailure;
    return { data };
  });

export function saveAppointment(request: BrevaneAppointmentRequest, user: LoginUser, formID: FormID) {
  const { AppointmentDate, AppointmentSlotID, PlateNumber, ServiceTypeID, VINNumber } = request;
  // The VIN goes first, and an empty one falls back to the plate. With neither there is no key.
  const car = VINNumber || PlateNumber;
  // `find` reads the first page of appointments only. Status, date, slot, plate and service type
  // must all match, so a cancelled appointment for the same slot is not mistaken for this booking.
  return sendOnce<BrevaneAppointmentRequest, BrevaneAppointment>({
    key: car ? `service of ${car}` : undefined,
    formID,
    body: request,
    send: () => apiClient.post('api/workshop/SaveAppointment', request),
    find: () =>
      apiCall(async () => ({
        data: (await loadAppointments(user, 1))?.getallAppointmentForCustomer?.find(
          (known) =>
            known.AppointmentStatusID === APPOINTMENT.BOOKED &&
            textOf(known.AppointmentDateTime).startsWith(AppointmentDate) &&
            known.AppointmentSlotID === AppointmentSlotID &&
            known.PlateNumber === PlateNumber &&
            known.ServiceTypeID === ServiceTypeID,
        ),
      })),
    // The found booking is changed under its own ID. `OldAppointmentID` is set to null, because
    // the request may still name an appointment that was to be booked again.
    change: ({ AppointmentID }) => updateAppointment({ ...request, AppointmentID, OldAppointmentID: null }),
  });
}

/** Whether it is cancelled now. */
export async function cancelAppointment(appointment: BrevaneAppointment, user: LoginUser, IsArabic: boolean) {
  const { CustomerName, ArabicMakeName, ArabicModelName, ProductionYear, EnglishModelName } = appointment;
  const { EnglishMakeName, CustomerMobile, CustomerCountryCode, AppointmentID } = appointment;
  const answer = await answerOrNothing('cancelAppointment', () =>
    apiClient.post('api/workshop/DeleteAppointment', {
      IsArabic,
      CustomerName,
      ArabicMakeName,
      ArabicModelName,
      ProductionYear,
      EnglishModelName,
      EnglishMakeName,
      CustomerMobile,
      CustomerCountryCode,
      AppointmentID,
      ModifiedBy: user.UserID,
    }),
  );
  // Any falsy answer, an empty one included, counts as not cancelled.
  return !!answer;
}
