import { useStrings } from '@/components/base';
import type { Form } from '@/components/forms/useForm';
import { usePending } from '@/components/forms/usePending';
import { getSeriesOf } from '@/data/api/services/workshops';
import { CustomToast } from '@/data/toast';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs, type VehicleLists, type VehicleSeries, type VehicleSpecs } from '@/data/vehicle/series';

type Settle<Car> = (series: VehicleSeries | undefined) => Partial<Car>;

const noRetry = () => {};

/**
 * Asks for the series of each chosen model; the answer for an earlier choice is dropped, and what was entered
 * meanwhile stays. `ofSeries` tells what the answer changes in the form. It is one of the form's needs.
 */
export function useSeries<Car extends VehicleIdentity & VehicleSpecs>(
  form: Pick<Form<Car>, 'values' | 'set' | 'ask'>,
  lists: VehicleLists,
  ofSeries: Settle<Car>,
) {
  const strings = useStrings();
  const { isPending, track } = usePending();

  /** For a car that is known already: `settle` takes the place of `ofSeries`. */
  const loadSeries = (car: VehicleIdentity, settle: Settle<Car>) =>
    track(
      form.ask(
        ['make', 'year', 'group', 'model'],
        () => getSeriesOf(car).catch(() => undefined),
        (series) => {
          if (!series) CustomToast(strings.NO_SERIES_FOUND);
          return settle(series);
        },
      ),
    );

  function chooseVehicle(change: Partial<VehicleIdentity>) {
    form.set({ ...change, ...openSpecs(lists) } as Partial<Car>);
    if (change.model) loadSeries({ ...form.values, ...change }, ofSeries);
  }
  return {
    isLoading: isPending,
    retry: noRetry,
    fills: ['fuelType', 'engineCapacity', 'bodyType'] as const,
    chooseVehicle,
    loadSeries,
  };
}
