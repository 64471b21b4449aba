import { useEffect, useEffectEvent, useState } from 'react';

import { GetModelsData, GetVehicleSeriesModelsApi } from '@/data/api/services/workshops';
import { offeredVehicles, type VehicleIdentity } from '@/data/vehicle/identity';

type Loaded<Answer> = { key?: string; answer?: Answer; hasFailed?: boolean };

/** The answer for `key`; one for an earlier key is dropped, none is asked for without a key. */
function useAnswerFor<Answer>(key: string | undefined, request: () => Promise<Answer | undefined>) {
  const [loaded, setLoaded] = useState<Loaded<Answer>>({});
  const isLoaded = loaded.key === key;
  const ask = useEffectEvent(request);
  useEffect(() => {
    if (!key || isLoaded) return;
    let isOutdated = false;
    ask().then(
      (answer) => isOutdated || setLoaded({ key, answer }),
      () => isOutdated || setLoaded({ key, hasFailed: true }),
    );
    return () => void (isOutdated = true);
  }, [key, isLoaded]);
  return {
    ...(isLoaded ? loaded : {}),
    isLoading: !!key && !isLoaded,
    retry: () => setLoaded({}),
  };
}

/** The groups and models that can be chosen after a make and a year. */
export function useVehicleLists({ make, year, group }: VehicleIdentity) {
  const ofMake = useAnswerFor(make ? `${make.MakeID}` : undefined, () => GetModelsData(make?.MakeID));
  // Without an answer the year narrows nothing.
  const ofYear = useAnswerFor(make && year ? `${make.MakeID} ${year}` : undefined, () =>
    GetVehicleSeriesModelsApi(make!, year),
  );
  return {
    ...offeredVehicles(group, ofMake.answer, ofYear.answer),
    /** All of the make; absent until they are known. */
    known: ofMake.answer,
    isLoading: ofMake.isLoading || ofYear.isLoading,
    hasFailed: !!ofMake.hasFailed,
    retry: ofMake.retry,
  };
}
