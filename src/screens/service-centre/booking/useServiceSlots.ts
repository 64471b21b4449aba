/*
 * Loads the bookable times whenever day, fuel and service are all chosen, and writes the chosen
 * slot back into the form. A failure goes one of two ways: a text from the centre's system becomes
 * `problem`, anything else a toast.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useTimes } from '@/components/appointments/useTimes';
import { useIsArabic, useStrings } from '@/components/base';
import { appointmentDay } from '@/data/api/services/inspections';
import { showToast } from '@/data/toast';

import { loadSlots } from '../requests';
import { innerMessage, type ServiceBooking } from './booking';

type BookingForm = { values: ServiceBooking; set: (change: Partial<ServiceBooking>) => void };

/** The times of the chosen day for the chosen service; see `useTimes`. */
export function useServiceSlots({ values, set }: BookingForm, bookedSlotID?: number) {
  const strings = useStrings();
  const IsArabic = useIsArabic();
  const { day, fuelType, serviceType, slot } = values;
  // Stays undefined while a choice is lacking.
  const request =
    day && fuelType && serviceType
      ? {
          AppointmentDate: appointmentDay(day).AppointmentDate,
          IsArabic,
          EngineTypeID: Number(fuelType.ObjectTypeID),
          ServiceTypeID: Number(serviceType.ObjectTypeID),
        }
      : undefined;
  // The joined values serve as the key, so a change of day, fuel, service or language asks for new
  // times.
  const { error, ...times } = useTimes(
    request && Object.values(request).join(),
    () => loadSlots(request!),
    { slot, choose: (chosen) => set({ slot: chosen }) },
    bookedSlotID,
  );

  const told = innerMessage(error?.response?.data?.Message);
  // Set while rendering, not in an effect. The comparison with `told` ends the repetition, and a
  // later success makes `told` undefined and clears the text.
  const [problem, setProblem] = useState<string>();
  // The problem stays shown until the next response.
  if (request && !times.isLoading && problem !== told) setProblem(told);

  const tell = useEffectEvent(() => {
    // An empty inner text isn't undefined, so it raises no toast; the day field marks it instead.
    if (error && told === undefined) showToast(strings.SOMETHING_WENT_WRONG);
  });
  // Depends on the error alone, so a change of language doesn't repeat the toast.
  useEffect(() => tell(), [error]);

  return { ...times, problem };
}
