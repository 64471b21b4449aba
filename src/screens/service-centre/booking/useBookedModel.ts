import { useEffect, useEffectEvent } from 'react';

import type { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { vehicleOfModel } from '@/data/vehicle/identity';

import type { ServiceBooking } from './booking';

type BookingForm = { values: ServiceBooking; set: (change: Partial<ServiceBooking>) => void };

/**
 * An appointment lacks its model's group: it is looked up in the make's models. Returns whether the group is
 * still to come.
 */
export function useBookedModel(
  { values, set }: BookingForm,
  { known, isLoading }: Pick<ReturnType<typeof useVehicleLists>, 'known' | 'isLoading'>,
) {
  const { make, model, group } = values;
  const found = known && model && !group ? vehicleOfModel(model.ModelID, known) : undefined;
  const complete = useEffectEvent(() => {
    if (found?.group) set(found);
  });
  useEffect(() => complete(), [known]);
  // Only a booked model comes without its group's name.
  const isBooked = !!make && !!model && !group && model.GroupName === undefined;
  return isBooked && (known ? !!found?.group : isLoading);
}
