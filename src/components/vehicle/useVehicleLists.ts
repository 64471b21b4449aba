import { GetModelsData, GetVehicleSeriesModelsApi, type MakeModels } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { offeredVehicles, type VehicleIdentity } from '@/data/vehicle/identity';

/** The groups and models that can be chosen after a make and a year; `models` where those of the make are known. */
export function useVehicleLists({ make, year, group }: VehicleIdentity, models?: MakeModels) {
  const ofMake = useAnswerFor(make && !models ? `${make.MakeID}` : undefined, () =>
    GetModelsData(make?.MakeID),
  );
  // Without an answer the year narrows nothing.
  const ofYear = useAnswerFor(make && year ? `${make.MakeID} ${year}` : undefined, () =>
    GetVehicleSeriesModelsApi(make!, year),
  );
  return {
    ...offeredVehicles(group, models ?? ofMake.answer, ofYear.answer),
    /** All of the make; absent until they are known. */
    known: models ?? ofMake.answer,
    isLoading: ofMake.isLoading || ofYear.isLoading,
    hasFailed: !!ofMake.hasFailed,
    retry: ofMake.retry,
  };
}
