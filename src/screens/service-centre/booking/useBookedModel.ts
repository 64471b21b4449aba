import { useEffect, useEffectEvent } from 'react';

import type { MakeModels } from '@/data/api/services/workshops';
import { vehicleOfModel } from '@/data/vehicle/identity';

import type { ServiceBooking } from './booking';

type BookingForm = { values: ServiceBooking; set: (change: Partial<ServiceBooking>) => void };

/** An appointment lacks its model's group: it is looked up in the make's models. */
export function useBookedModel({ values, set }: BookingForm, ofMake: MakeModels | undefined) {
  const complete = useEffectEvent(() => {
    const { model, group } = values;
    const found = ofMake && model && !group ? vehicleOfModel(model.ModelID, ofMake) : undefined;
    if (found?.group) set(found);
  });
  useEffect(() => complete(), [ofMake]);
}
