/*
 * Turns a sought model ID into a full car: once the make's models are there, an effect looks the
 * ID up, writes the match to the form and loads its series, whose data completeCar adds.
 */
import { useEffect, useEffectEvent } from 'react';

import type { useCarSeries } from '@/components/selling/car/useCarSeries';
import type { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import type { MakeModels } from '@/data/api/services/workshops';
import type { AdMeta } from '@/data/types';
import { vehicleOfModel } from '@/data/vehicle/identity';

import type { Listing } from '../listing';
import { completeCar } from './knownCar';
import type { ListingFormHandle } from './listingForm';

/** Finds the known car's model among its make's, then adds its series' data; returns true while loading. */
export function useKnownModel(
  form: ListingFormHandle,
  listing: Listing,
  meta: AdMeta,
  lists: ReturnType<typeof useVehicleLists>,
  loadSeries: ReturnType<typeof useCarSeries>['loadSeries'],
) {
  const { soughtModelID } = form.values;
  const find = useEffectEvent((ofMake: MakeModels) => {
    const found = vehicleOfModel(soughtModelID, ofMake);
    // The ID is cleared even without a match, which ends the loading state and keeps the effect
    // from searching again.
    form.set({ ...found, soughtModelID: undefined });
    const car = { ...form.values, ...found };
    if (found) loadSeries(car, (series) => completeCar(car, series, listing, meta));
  });
  const ofMake = lists.known;
  useEffect(() => {
    if (soughtModelID && ofMake) find(ofMake);
  }, [soughtModelID, ofMake]);

  // If the models stop loading without arriving, this turns false although the ID remains.
  return !!soughtModelID && (lists.isLoading || !!ofMake);
}
