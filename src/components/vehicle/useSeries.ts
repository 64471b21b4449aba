import { useState } from 'react';

import type { Form } from '@/components/forms/useForm';
import { usePending } from '@/components/forms/usePending';
import { isRefusal, isUnauthorized, tellRefusal } from '@/data/api/answers';
import { getSeriesOf } from '@/data/api/services/workshops';
import { useAfterSignIn } from '@/data/navigation/signInGate';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import { openSpecs, type VehicleLists, type VehicleSeries, type VehicleSpecs } from '@/data/vehicle/series';

type Settle<Car> = (series: VehicleSeries | undefined) => Partial<Car>;
type Loaded = { series?: VehicleSeries; failure?: unknown };

/** A request that is worth a retry, and the form as it left it. */
type Failed<Car> = { car: Car; settle: Settle<Car> };

const IDENTITY = ['make', 'year', 'group', 'model'] as const;

/** "Not found" only if the server says so. */
export const tellSeriesFailure = (failure: unknown) =>
  tellRefusal(failure, isRefusal(failure) ? Strings.NO_SERIES_FOUND : Strings.SOMETHING_WENT_WRONG);

/**
 * Loads the series of each chosen model; `ofSeries` tells what it changes in the form, and what was entered
 * meanwhile stays. It is one of the form's needs: a failed request is retried after a sign-in or on submit.
 * If the retry fails too, the form goes on with the specs as they were entered.
 */
export function useSeries<Car extends VehicleIdentity & VehicleSpecs>(
  form: Pick<Form<Car>, 'values' | 'set' | 'ask'>,
  lists: VehicleLists,
  ofSeries: Settle<Car>,
) {
  const { isPending, track } = usePending();
  const [lastFailed, setFailed] = useState<Failed<Car>>();
  const failed = IDENTITY.every((field) => lastFailed?.car[field] === form.values[field])
    ? lastFailed
    : undefined;

  function request(car: VehicleIdentity, receive: (loaded: Loaded, asked: Car) => Partial<Car> | void) {
    setFailed(undefined);
    const load = async (asked: Car) => {
      const loaded: Loaded = await getSeriesOf(car).then(
        (series) => ({ series }),
        (failure) => ({ failure }),
      );
      return { loaded, asked };
    };
    track(form.ask(IDENTITY, load, ({ loaded, asked }) => receive(loaded, asked)));
  }

  /** For a car that is known already: `settle` takes the place of `ofSeries`. */
  const loadSeries = (car: VehicleIdentity, settle: Settle<Car>) =>
    request(car, ({ series, failure }, asked) => {
      const change = settle(series);
      if (failure) tellSeriesFailure(failure);
      else if (!series) showToast(Strings.NO_SERIES_FOUND);
      if (failure && !isRefusal(failure)) setFailed({ car: { ...asked, ...change }, settle });
      return change;
    });

  function retry() {
    if (!failed) return;
    request(failed.car, ({ series, failure }, now) => {
      if (isUnauthorized(failure)) setFailed(failed);
      if (!series) return;
      const isUntouched = ([field]: [string, unknown]) =>
        now[field as keyof Car] === failed.car[field as keyof Car];
      return Object.fromEntries(Object.entries(failed.settle(series)).filter(isUntouched)) as Partial<Car>;
    });
  }
  useAfterSignIn(retry);

  function chooseVehicle(change: Partial<VehicleIdentity>) {
    form.set({ ...change, ...openSpecs(lists) } as Partial<Car>);
    if (change.model) loadSeries({ ...form.values, ...change }, ofSeries);
  }
  return {
    isLoading: isPending,
    hasFailed: !!failed,
    retry,
    fills: ['fuelType', 'engineCapacity', 'bodyType'] as const,
    chooseVehicle,
    loadSeries,
  };
}
