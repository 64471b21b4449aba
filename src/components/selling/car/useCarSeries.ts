import { useSeries } from '@/components/vehicle/useSeries';
import type { AdMeta } from '@/data/types';

import { carOfSeries, type CarForm, type CarFormHandle } from './carForm';

/** Fills the car of an ad from the series of its model. */
export const useCarSeries = (form: Pick<CarFormHandle, 'values' | 'set'>, meta: AdMeta) =>
  useSeries<CarForm>(form, meta, (series) => carOfSeries(series, meta));
