/*
 * Sends a cancellation for the signed-in user and reports the outcome in a toast; it reads the
 * store directly, so it works outside components, and returns nothing about success to its caller.
 */
import { cancelInspection } from '@/data/api/services/inspections';
import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { InspectionAppointment } from '@/data/types';

/** Cancels it and shows the result to the user. */
export async function cancelAppointment({ AppointmentID }: InspectionAppointment) {
  const { login, localization } = store.getState();
  const { error } = await cancelInspection({
    AppointmentID,
    DrovikUserID: login.loginUser?.UserID ?? 0,
    Language: localization.isArabic ? 'ar' : 'en',
  });
  showToast(error ? Strings.SOMETHING_WENT_WRONG : Strings.CANCELLED_SUCCESSFULLY);
}
