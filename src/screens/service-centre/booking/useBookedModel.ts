import { useEffect, useEffectEvent } from 'react';

import type { MakeModels } from '@/data/api/services/workshops';
import { vehicleOfModel } from '@/data/vehicle/identity';

import type { ServiceBooking } from './booking';

type BookingForm = { values: ServiceBooking; set: (change: Partial<ServiceBooking>) => void };

/** An appointment doesn't tell its model's group: the models of the make do. */
export function useBookedModel({ values, set }: BookingForm, ofMake: MakeModels | undefined) {
  const complete = useEffectEvent(() => {
    const { model, group } = values;
    const found = ofMake && model && !group ? vehicleOfModel(model.ModelID, ofMake) : undefined;
    if (found?.group) set(found);
  });
  useEffect(() => complete(), [ofMake]);
}
