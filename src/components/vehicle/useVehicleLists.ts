import {
  GetModelsData,
  GetSeriesModelsData,
  GetVehicleSeriesModelsApi,
  type MakeModels,
} from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { offeredVehicles, type VehicleIdentity } from '@/data/vehicle/identity';

type Options = {
  /** Where those of the make are known. */
  models?: MakeModels;
  /** Only cars with a series can be chosen, whichever application knows them. */
  needsSeries?: boolean;
  /** Of the year's cars also those that other applications know. */
  ofAnyApp?: boolean;
};

/** The groups and models that can be chosen after a make and a year. */
export function useVehicleLists(
  { make, year, group }: VehicleIdentity,
  { models, needsSeries, ofAnyApp = needsSeries }: Options = {},
) {
  const ofMake = useAnswerFor(make && !models ? `${make.MakeID}` : undefined, () =>
    (needsSeries ? GetSeriesModelsData : GetModelsData)(make?.MakeID),
  );
  // Without an answer the year narrows nothing.
  const ofYear = useAnswerFor(make && year ? `${make.MakeID} ${year}` : undefined, () =>
    GetVehicleSeriesModelsApi(make!, year, ofAnyApp ? null : 1),
  );
  return {
    ...offeredVehicles(group, models ?? ofMake.answer, ofYear.answer, needsSeries),
    /** All of the make; absent until they are known. */
    known: models ?? ofMake.answer,
    isLoading: ofMake.isLoading || ofYear.isLoading,
    hasFailed: !!ofMake.hasFailed,
    /** The make built nothing in that year. */
    isYearUnknown: !!ofYear.answer && !ofYear.answer.Models?.length,
    retry: ofMake.retry,
  };
}
