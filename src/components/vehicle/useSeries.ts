import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { getSeriesOf } from '@/data/api/services/workshops';
import { CustomToast } from '@/data/toast';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs, type VehicleLists, type VehicleSeries, type VehicleSpecs } from '@/data/vehicle/series';

type CarForm<Car> = { values: Car; set: (change: Partial<Car>) => void };
type Settle<Car> = (series: VehicleSeries | undefined) => Partial<Car>;

/**
 * Asks for the series of each chosen model; the answer for an earlier choice is dropped. `ofSeries` tells
 * what the answer changes in the form.
 */
export function useSeries<Car extends VehicleIdentity & VehicleSpecs>(
  form: CarForm<Car>,
  lists: VehicleLists,
  ofSeries: Settle<Car>,
) {
  const strings = useStrings();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);

  /** For a car that is known already: `settle` takes the place of `ofSeries`. */
  async function loadSeries(car: VehicleIdentity, settle: Settle<Car>) {
    const asked = ++newest.current;
    setLoading(true);
    const series = await getSeriesOf(car).catch(() => undefined);
    if (asked !== newest.current) return;
    if (!series) CustomToast(strings.NO_SERIES_FOUND);
    form.set(settle(series));
    setLoading(false);
  }

  function chooseVehicle(change: Partial<VehicleIdentity>) {
    form.set({ ...change, ...openSpecs(lists) } as Partial<Car>);
    if (change.model) return void loadSeries({ ...form.values, ...change }, ofSeries);
    newest.current++;
    setLoading(false);
  }
  return { isLoading, chooseVehicle, loadSeries };
}
