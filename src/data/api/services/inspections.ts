import { apiCall, hadNoEffect } from '@/data/api/answers';
import { apiClient, type ApiAnswer } from '@/data/api/clients';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
import { APPOINTMENT_STATUS } from '@/data/constants';
import type {
  AppointmentMeta,
  AppointmentRequest,
  AppointmentSlot,
  InspectedReport,
  InspectionAppointment,
} from '@/data/types';
import { onUserLeft } from '@/data/userLeft';
import { textOf } from '@/data/utils/values';

type ID = number | string;

/** Lists and discounts of a booking; 0 for a guest. Throws when there are none. */
export async function getAppointmentMeta(TarvUserID: ID) {
  const { data, error } = await apiCall<AppointmentMeta>(() =>
    apiClient.post(
      'api/workshop/GetGradixAppointmentMeta',
      { AppointmentID: 0, TarvUserID },
      { shape: { Packages: [{}], Branches: [{}], Make: [{}], Models: [{}], VehicleGroups: [{}] } },
    ),
  );
  if (!data) throw error ?? new Error('The booking has no lists');
  return data;
}

type SlotRequest = {
  /** "YYYY-MM-DD" in Latin digits. */
  AppointmentDate: string;
  /** The weekday's English name in every language. */
  AppointmentDay: string;
  BranchID: ID;
  Language: 'ar' | 'en';
};

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** A slot request's two fields for a day, whatever the app's language. */
export function appointmentDay(date: Date): Pick<SlotRequest, 'AppointmentDate' | 'AppointmentDay'> {
  const two = (value: number) => String(value).padStart(2, '0');
  return {
    AppointmentDate: `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`,
    AppointmentDay: WEEKDAYS[date.getDay()],
  };
}

export const getAppointmentSlots = (request: SlotRequest) =>
  apiCall<AppointmentSlot[]>(() =>
    apiClient.post('api/workshop/GetGradixAppointmentSlots', request, { shape: [{}] }),
  );

type Customer = { CustomerPhone: ID; PageNo: number };

export const getAppointments = (query: Customer & { DrovikUserID: ID }) =>
  apiCall<{ Appointments?: InspectionAppointment[]; TotalCount?: number }>(() =>
    apiClient.post('api/workshop/GetCustomerGradixAppointments', query, { shape: { Appointments: [{}] } }),
  );

export const getInspectedCars = (query: Customer & { UserAccountId: ID }) =>
  apiCall<{ InspectedReports?: InspectedReport[]; TotalCount?: number }>(() =>
    apiClient.post('api/workshop/GetTarvUserInspectedReport', query, { shape: { InspectedReports: [{}] } }),
  );

export const updateInspection = (appointment: AppointmentRequest) =>
  apiCall(() => apiClient.post('api/workshop/UpdateGradixAppointment', appointment));

export const cancelInspection = (appointment: {
  AppointmentID: number;
  DrovikUserID: ID;
  Language: 'ar' | 'en';
}) => apiCall(() => apiClient.post('api/workshop/OnRejectGradixAppointment', appointment));

export const bookInspection = (appointment: AppointmentRequest, formID?: FormID) =>
  bookOnce(appointment, formID, (request) => apiClient.post('api/workshop/SaveGradixAppointment', request));

type Book = (appointment: AppointmentRequest) => Promise<ApiAnswer>;

/** A new booking has only its number, and not always that. */
type Booked = Partial<InspectionAppointment>;

const isSameVisit = (known: Booked, { AppointmentDate, AppointmentSlotID, BranchID }: AppointmentRequest) =>
  textOf(known.AppointmentDate).startsWith(AppointmentDate) &&
  (known.AppointmentSlotID ?? null) === AppointmentSlotID &&
  known.BranchID === BranchID;

/** The numbers of confirmed bookings: a later one for a similar car must not be mistaken for them. */
const confirmed = new Set<number | undefined>();

/** The forms whose booking may stand under a number that the app doesn't know. */
const unanswered = new Set<FormID | undefined>();

onUserLeft(() => {
  confirmed.clear();
  unanswered.clear();
});

const getLatest = ({ DrovikUserID, CustomerPhone }: AppointmentRequest) =>
  getAppointments({ DrovikUserID: DrovikUserID ?? 0, CustomerPhone: CustomerPhone ?? 0, PageNo: 1 });

async function findBooking(request: AppointmentRequest, others: typeof confirmed) {
  const { data, error } = await getLatest(request);
  const arrived = data?.Appointments?.find(
    (known) =>
      known.StatusID === APPOINTMENT_STATUS.BOOKED &&
      !others.has(known.AppointmentID) &&
      isSameVisit(known, request) &&
      // Not every booking names its car.
      (known.Model ?? null) === (request.Model ?? null),
  );
  return { data: arrived, error };
}

/** Books an inspection. The server can't move a booking, so a correction only works for the same visit. */
export async function bookOnce(request: AppointmentRequest, formID: FormID | undefined, book: Book) {
  const car = request.PostID || request.VIN;
  const others = new Set(confirmed);
  const result = await sendOnce<AppointmentRequest, Booked>({
    key: car ? `inspection of ${car}` : undefined,
    formID,
    body: request,
    async send() {
      if ([...unanswered].some((form) => form !== formID))
        (await getLatest(request)).data?.Appointments?.forEach((known) => others.add(known.AppointmentID));
      unanswered.add(formID);
      const { data } = await book(request);
      return { data: { AppointmentID: typeof data === 'object' ? undefined : data } };
    },
    find: () => findBooking(request, others),
    change(booked) {
      if (!isSameVisit(booked, request)) return undefined;
      const update = updateInspection({ ...request, AppointmentID: booked.AppointmentID });
      return update.then(({ error }) => ({ data: booked, error }));
    },
  });
  if (!result.error) confirmed.add(result.data?.AppointmentID);
  if (!result.error || hadNoEffect(result.error)) unanswered.delete(formID);
  return result;
}
