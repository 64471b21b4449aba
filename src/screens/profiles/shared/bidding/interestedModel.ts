import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import type { FilterOption } from '@/data/filters/types';

/** A model that the user wants to buy. */
type InterestedModel = {
  make: FilterOption | null;
  from: number | null;
  to: number | null;
  model: FilterOption | null;
};

export const noModel: InterestedModel = { make: null, from: null, to: null, model: null };

/** The next thing to fill in: each choice opens the next, and each press of Save asks for one. */
export function missingField({ make, from, model }: InterestedModel): keyof InterestedModel | undefined {
  if (!make) return 'make';
  if (!from) return 'from';
  return model ? undefined : 'model';
}

/** Another make has other years and models. */
export const followMake = (change: Partial<InterestedModel>, before: InterestedModel) =>
  change.make && change.make.MakeID !== before.make?.MakeID ? { from: null, to: null, model: null } : {};

export const saveInterestedModel = (UserID: number | undefined, { make, from, to, model }: InterestedModel) =>
  answerOrNothing('saveInterestedModel', () =>
    apiClient.post('api/Account/SaveBiddingCar', {
      CreatedBy: UserID,
      UserID,
      StartYear: from,
      EndYear: to ?? 0,
      MakeID: make?.MakeID,
      ModelID: model?.ModelID,
    }),
  );
