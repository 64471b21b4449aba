import { useBuiltFuels } from '@/components/vehicle/useBuiltFuels';
import type { FilterOption } from '@/data/filters/types';

import type { Booking } from './booking';
import { seriesPrice } from './price';

type BookingForm = { values: Booking; set: (change: Partial<Booking>) => void };

/** The fuels with which the chosen model was built, and what its inspection costs. */
export function useCarPrice(form: BookingForm, all: FilterOption[]) {
  const { series, ...fuels } = useBuiltFuels(form, all);
  return { ...fuels, price: seriesPrice(series, form.values, form.values.fuelType) };
}
