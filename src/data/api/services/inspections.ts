import { apiCall, type ApiCallResult } from '@/data/api/answers';
import { apiClient, type ApiAnswer } from '@/data/api/clients';
import { sendOnce } from '@/data/api/sendOnce';
import { APPOINTMENT_STATUS } from '@/data/constants';
import type {
  AppointmentMeta,
  AppointmentRequest,
  AppointmentSlot,
  InspectedReport,
  InspectionAppointment,
} from '@/data/types';

type ID = number | string;

/** Lists and discounts of a booking; 0 for a guest. */
export const GetGradixAppointmentMeta = (TarvUserID: ID) =>
  apiCall<AppointmentMeta>(() =>
    apiClient.post(
      'api/workshop/GetGradixAppointmentMeta',
      { AppointmentID: 0, TarvUserID },
      { shape: { Packages: [{}], Branches: [{}], Make: [{}], Models: [{}], VehicleGroups: [{}] } },
    ),
  );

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

export const GetGradixAppointmentSlots = (request: SlotRequest) =>
  apiCall<AppointmentSlot[]>(() =>
    apiClient.post('api/workshop/GetGradixAppointmentSlots', request, { shape: [{}] }),
  );

type Customer = { CustomerPhone: ID; PageNo: number };

export const GetTarvAppointments = (query: Customer & { DrovikUserID: ID }) =>
  apiCall<{ Appointments?: InspectionAppointment[]; TotalCount?: number }>(() =>
    apiClient.post('api/workshop/GetCustomerGradixAppointments', query, { shape: { Appointments: [{}] } }),
  );

export const GetInspectedCars = (query: Customer & { UserAccountId: ID }) =>
  apiCall<{ InspectedReports?: InspectedReport[]; TotalCount?: number }>(() =>
    apiClient.post('api/workshop/GetTarvUserInspectedReport', query, { shape: { InspectedReports: [{}] } }),
  );

export const UpdateGradixAppointment = (appointment: AppointmentRequest) =>
  apiCall(() => apiClient.post('api/workshop/UpdateGradixAppointment', appointment));

export const CancelGradixAppointment = (appointment: {
  AppointmentID: number;
  DrovikUserID: ID;
  Language: 'ar' | 'en';
}) => apiCall(() => apiClient.post('api/workshop/OnRejectGradixAppointment', appointment));

/** The answer tells the booking's number. */
export const BookGradixAppointment = (appointment: AppointmentRequest, form?: object) =>
  bookOnce(appointment, form, (request) => apiClient.post('api/workshop/SaveGradixAppointment', request));

type Book = (appointment: AppointmentRequest) => Promise<ApiAnswer>;

/** The answer to a booking is its number or nothing. */
const numbered = async (sent: Promise<ApiAnswer>) => {
  const answer = await sent;
  return typeof answer.data === 'object' ? { ...answer, data: undefined } : answer;
};

async function findBooking(appointment: AppointmentRequest): Promise<ApiCallResult<number | undefined>> {
  const { data, error } = await GetTarvAppointments({
    DrovikUserID: appointment.DrovikUserID ?? 0,
    CustomerPhone: appointment.CustomerPhone ?? 0,
    PageNo: 1,
  });
  if (error) return { data: null, error };
  const arrived = data?.Appointments?.find(
    (known) =>
      known.StatusID === APPOINTMENT_STATUS.BOOKED &&
      isSameVisit(known, appointment) &&
      // Not every booking names its car.
      (known.Model ?? null) === (appointment.Model ?? null),
  );
  return { data: arrived?.AppointmentID, error: null };
}

type Visit = Pick<AppointmentRequest, 'AppointmentDate' | 'AppointmentSlotID' | 'BranchID'>;

const isSameVisit = (
  known: { AppointmentDate?: string | null; AppointmentSlotID?: number | null; BranchID?: number | null },
  { AppointmentDate, AppointmentSlotID, BranchID }: Visit,
) =>
  !!known.AppointmentDate?.startsWith(AppointmentDate) &&
  (known.AppointmentSlotID ?? null) === AppointmentSlotID &&
  known.BranchID === BranchID;

/** Sends a booking of a car; a running one of the same car, or one whose answer was lost, becomes this one. */
export const bookOnce = (
  appointment: AppointmentRequest,
  form: object | undefined,
  book: Book,
): Promise<ApiCallResult> =>
  sendOnce<AppointmentRequest, number | undefined>({
    key: [appointment.DrovikUserID, appointment.PostID, appointment.Model, appointment.ProductionYear].join(),
    form,
    body: appointment,
    send: (request) => numbered(book(request)),
    find: findBooking,
    async change(AppointmentID = 0, request, tried) {
      if (isSameVisit(tried, request)) {
        const { error } = await UpdateGradixAppointment({ ...request, AppointmentID });
        return { data: AppointmentID, error };
      }
      // The time of a booking can't be changed: another one takes its place.
      const renewed = await apiCall(() => numbered(book(request)));
      const { DrovikUserID, Language } = request;
      if (!renewed.error)
        await CancelGradixAppointment({ AppointmentID, DrovikUserID: DrovikUserID ?? 0, Language });
      return renewed;
    },
  });
