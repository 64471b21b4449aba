import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsArabic, useStrings } from '@/components/base';
import { appointmentDay, GetGradixAppointmentSlots } from '@/data/api/services/inspections';
import { useAnswerFor } from '@/data/api/useAnswerFor';

import { hasSlots, type Visit } from './visit';

export type VisitForm = { values: Visit; set: (change: Partial<Visit>) => void };

/**
 * The times of the chosen day at the chosen branch. `retry` asks anew: the chosen time then shows whether
 * somebody else has taken it. `bookedSlotID` is chosen once, when the first times arrive.
 */
export function useSlots({ values, set }: VisitForm, bookedSlotID?: number | null) {
  const strings = useStrings();
  const Language = useIsArabic() ? 'ar' : 'en';
  const { branch, day, slot } = values;
  const request =
    branch && day && hasSlots(branch)
      ? ({ ...appointmentDay(day), BranchID: branch.BranchID, Language } as const)
      : undefined;
  const { answer, isLoading, retry } = useAnswerFor(request && Object.values(request).join(), () =>
    GetGradixAppointmentSlots(request!),
  );

  const booked = useRef(bookedSlotID);
  const renewChoice = useEffectEvent(() => {
    if (!answer?.data) return;
    const chosen = slot?.AppointmentSlotID ?? booked.current;
    booked.current = undefined;
    if (chosen) set({ slot: answer.data.find((one) => one.AppointmentSlotID === chosen) ?? null });
  });
  useEffect(() => renewChoice(), [answer]);

  const { error } = answer ?? {};
  return {
    slots: answer?.data ?? [],
    /** Why the day has no times. */
    problem: error ? String(error.response?.data?.Message ?? strings.CHECK_YOUR_INTERNET) : undefined,
    isLoading,
    retry,
  };
}
