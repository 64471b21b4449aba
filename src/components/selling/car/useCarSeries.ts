import type { Form } from '@/components/forms/useForm';
import { useSeries } from '@/components/vehicle/useSeries';
import type { AdMeta } from '@/data/types';
import type { CarForm } from '@/data/vehicle/carForm';

import { carOfSeries } from './carRules';

/** Fills the car of an ad from the series of its model. */
export const useCarSeries = (form: Pick<Form<CarForm>, 'values' | 'set' | 'ask'>, meta: AdMeta) =>
  useSeries<CarForm>(form, meta, (series) => carOfSeries(series, meta));
