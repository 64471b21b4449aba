/*
 * Ties the branch, day and slot of a visit form to `useTimes`. A request exists only once a branch
 * with slots and a day are chosen; a picked time goes back into the form through `set`.
 */
import { useTimes } from '@/components/appointments/useTimes';
import { useIsArabic, useStrings } from '@/components/base';
import { appointmentDay, getAppointmentSlots } from '@/data/api/services/inspections';
import { textOf } from '@/data/utils/values';

import { hasSlots, type Visit } from './visit';

type VisitForm = { values: Visit; set: (change: Partial<Visit>) => void };

/** The times of the chosen day at the chosen branch; see `useTimes`. */
export function useSlots({ values, set }: VisitForm, bookedSlotID?: number | null) {
  const strings = useStrings();
  const Language = useIsArabic() ? 'ar' : 'en';
  const { branch, day, slot } = values;
  const request =
    branch && day && hasSlots(branch)
      ? ({ ...appointmentDay(day), BranchID: branch.BranchID, Language } as const)
      : undefined;
  // The joined values give a different string for another day, branch or language, and `undefined`
  // without a request. The loader asserts `request`, so it must run only while that string is
  // defined.
  const { error, ...times } = useTimes(
    request && Object.values(request).join(),
    () => getAppointmentSlots(request!),
    { slot, choose: (chosen) => set({ slot: chosen }) },
    bookedSlotID,
  );
  return {
    ...times,
    /** Why the day has no times. */
    problem: error ? textOf(error.response?.data?.Message) || strings.CHECK_YOUR_INTERNET : undefined,
  };
}
