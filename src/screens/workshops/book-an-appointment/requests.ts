import { apiClient, inspectionClientApiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { apiCall } from '@/data/api/answers';
import type { FormID } from '@/data/api/sendOnce';
import { bookOnce } from '@/data/api/services/inspections';
import type { AppointmentRequest } from '@/data/types';

/** Whether there are promo codes at all. */
export const getHasPromoCodes = () =>
  apiCall<unknown>(() => apiClient.get('api/Appointment/CheckPromoCodeExist'));

type PromoQuery = {
  Code: string;
  /** Set once the booking is saved: the code is then used up. */
  IsSaved: boolean;
  UserID?: number;
  UserTypeID?: number;
  Language: 'ar' | 'en';
  BranchID?: number;
  SeriesID?: number | string;
};

type PromoAnswer = {
  /** 1 accepted, 0 refused. */
  Status: number;
  /** Percent. */
  AmountDiscount?: number | null;
  /** Why it was refused. */
  Error?: string | null;
};

export const verifyPromoCode = ({ Code, IsSaved, ...query }: PromoQuery) =>
  apiCall<PromoAnswer>(() =>
    apiClient.get(withQuery('api/Admin/verifyPromoCode', { Code, IsSaved, ScreentypeID: 15, ...query })),
  );

export const saveAppointment = (appointment: AppointmentRequest, formID: FormID) =>
  bookOnce(appointment, formID, (request) =>
    inspectionClientApiClient.post('api/Report/SaveAppointment', request),
  );
