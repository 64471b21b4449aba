import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { getSeriesOf } from '@/data/api/services/workshops';
import { CustomToast } from '@/data/toast';
import type { AdMeta } from '@/data/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs, type VehicleSeries } from '@/data/vehicle/series';

import { carOfSeries, type CarForm, type CarFormHandle } from './carForm';

/** Asks for the series of each chosen model; the answer for an earlier choice is dropped. */
export function useCarSeries(form: Pick<CarFormHandle, 'values' | 'set'>, meta: AdMeta) {
  const strings = useStrings();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);

  /** `settle` tells what the series of the car changes in the form. */
  async function loadSeries(
    car: VehicleIdentity,
    settle: (series: VehicleSeries | undefined) => Partial<CarForm>,
  ) {
    const asked = ++newest.current;
    setLoading(true);
    const series = await getSeriesOf(car).catch(() => undefined);
    if (asked !== newest.current) return;
    if (!series) CustomToast(strings.NO_SERIES_FOUND);
    form.set(settle(series));
    setLoading(false);
  }

  function chooseVehicle(change: Partial<VehicleIdentity>) {
    form.set({ ...change, ...openSpecs(meta) });
    if (change.model)
      return void loadSeries({ ...form.values, ...change }, (series) => carOfSeries(series, meta));
    newest.current++;
    setLoading(false);
  }
  return { isLoading, chooseVehicle, loadSeries };
}
