import { useEffect, useEffectEvent } from 'react';

import { useStrings } from '@/components/base';
import { getSeriesOf } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import type { FilterOption } from '@/data/filters/types';
import { CustomToast } from '@/data/toast';
import type { VehicleIdentity } from '@/data/vehicle/identity';

type Car = VehicleIdentity & { fuelType: FilterOption | null };
type CarForm = { values: Car; set: (change: { fuelType: FilterOption }) => void };

/** The fuels with which the chosen model was built; all of them where its series isn't known. A form's need. */
export function useBuiltFuels({ values, set }: CarForm, all: FilterOption[]) {
  const strings = useStrings();
  const { make, year, group, model, fuelType } = values;
  const { answer, ...need } = useAnswerFor(
    make && year && model ? [make.MakeID, year, group?.GroupName, model.ModelID].join() : undefined,
    () => getSeriesOf(values),
  );
  const built = all.filter(({ TypeName }) => answer?.EngineTypes?.some((type) => type.TypeName === TypeName));
  const fuelTypes = built.length ? built : all;

  const settle = useEffectEvent(() => {
    if (need.hasFailed) CustomToast(strings.NO_SERIES_FOUND);
    if (answer && fuelTypes.length === 1 && !fuelType) set({ fuelType: fuelTypes[0] });
  });
  useEffect(() => settle(), [answer, need.hasFailed]);

  return { ...need, fills: ['fuelType'] as const, fuelTypes, series: answer };
}
