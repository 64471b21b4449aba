import {
  getModels,
  getSeriesModels,
  getVehicleSeriesModels,
  type MakeModels,
} from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { modelsOfYear, offeredVehicles, type VehicleIdentity } from '@/data/vehicle/identity';

type Options = {
  /** The make's models, if they are loaded already. */
  models?: MakeModels;
  /** Only cars with a series can be chosen, whichever application knows them. */
  needsSeries?: boolean;
  /** Uses the year's own models; `models` is only the fallback when it has none. */
  isOfYear?: boolean;
  /** Of the year's cars also those that other applications know. */
  ofAnyApp?: boolean;
};

/** The groups and models that can be chosen after a make and a year. */
export function useVehicleLists(
  { make, year, group }: VehicleIdentity,
  { models, isOfYear, needsSeries, ofAnyApp = needsSeries }: Options = {},
) {
  const ofMake = useAnswerFor(make && !models ? `${make.MakeID}` : undefined, () =>
    (needsSeries ? getSeriesModels : getModels)(make?.MakeID),
  );
  // Without a response the year filters nothing out.
  const ofYear = useAnswerFor(make && year ? `${make.MakeID} ${year}` : undefined, () =>
    getVehicleSeriesModels(make!, year, ofAnyApp ? null : 1),
  );
  const offered = isOfYear ? modelsOfYear(ofYear.answer, models) : (models ?? ofMake.answer);
  const needed = isOfYear ? ofYear : ofMake;
  return {
    ...offeredVehicles(group, offered, ofYear.answer, needsSeries),
    /** All models of the make; absent until they have loaded. */
    known: models ?? ofMake.answer,
    isLoading: ofMake.isLoading || ofYear.isLoading,
    hasFailed: !!needed.hasFailed,
    /** The make built nothing in that year. */
    isYearUnknown: !!ofYear.answer && !ofYear.answer.Models?.length,
    retry: needed.retry,
  };
}
