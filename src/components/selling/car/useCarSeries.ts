import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { getSeriesOf } from '@/data/api/services/workshops';
import { CustomToast } from '@/data/toast';
import type { AdMeta } from '@/data/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs } from '@/data/vehicle/series';

import { carOfSeries, type CarFormHandle } from './carForm';

/** Asks for the series of each chosen model; the answer for an earlier choice is dropped. */
export function useCarSeries(form: Pick<CarFormHandle, 'values' | 'set'>, meta: AdMeta) {
  const strings = useStrings();
  const [isLoading, setLoading] = useState(false);
  const newest = useRef(0);

  async function chooseVehicle(change: Partial<VehicleIdentity>) {
    const asked = ++newest.current;
    const car = { ...form.values, ...change };
    form.set({ ...change, ...openSpecs(meta) });
    setLoading(!!change.model);
    if (!change.model) return;
    const series = await getSeriesOf(car).catch(() => undefined);
    if (asked !== newest.current) return;
    if (!series) CustomToast(strings.NO_SERIES_FOUND);
    form.set(carOfSeries(series, meta));
    setLoading(false);
  }
  return { isLoading, chooseVehicle };
}
