/*
 * Narrows a form's fuel list to what the series of the chosen model offers, and fills the fuel in
 * when only one is left. The result carries the request's state along with the list, so that a
 * form can wait for it.
 */
import { useEffect, useEffectEvent } from 'react';

import { getSeriesOf } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import type { FilterOption } from '@/data/filters/types';
import type { VehicleIdentity } from '@/data/vehicle/identity';

import { tellSeriesFailure } from './useSeries';

type Car = VehicleIdentity & { fuelType: FilterOption | null };
type CarForm = { values: Car; set: (change: { fuelType: FilterOption }) => void };

/**
 * The fuels the chosen model was built with, or all if its series is unknown. For a form's `needs`. `isHeld`:
 * the car is not complete yet.
 */
export function useBuiltFuels({ values, set }: CarForm, all: FilterOption[], isHeld = false) {
  const { make, year, group, model, fuelType } = values;
  // The key changes with the car, and a car without a group still has one, such as "5,2020,,7".
  const { answer, ...need } = useAnswerFor(
    make && year && model && !isHeld
      ? [make.MakeID, year, group?.GroupName, model.ModelID].join()
      : undefined,
    () => getSeriesOf(values),
  );
  // Filtering `all` keeps its order and its own option objects; the series only supplies names to
  // compare.
  const built = all.filter(({ TypeName }) => answer?.EngineTypes?.some((type) => type.TypeName === TypeName));
  const fuelTypes = built.length ? built : all;

  // An effect event reads the current `fuelType` without making it a dependency, so clearing the
  // fuel by hand does not fill it in again at once.
  const settle = useEffectEvent(() => {
    if (need.hasFailed) tellSeriesFailure(need.failure);
    if (answer && fuelTypes.length === 1 && !fuelType) set({ fuelType: fuelTypes[0] });
  });
  useEffect(() => settle(), [answer, need.hasFailed]);

  return {
    ...need,
    isLoading: isHeld || need.isLoading,
    fills: ['fuelType'] as const,
    fuelTypes,
    series: answer,
  };
}
