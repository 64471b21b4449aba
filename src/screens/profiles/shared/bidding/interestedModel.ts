/*
 * Holds the rules of the interested model form and saves its result. missingField and followMake
 * are pure functions for the form, while saveInterestedModel goes through sendOnce with a way to
 * look the entry up in the user's profile.
 */
import { apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
import { requestOwnProfile } from '@/data/api/services/profileRequests';
import type { FilterOption } from '@/data/filters/types';
import type { PrivateProfile } from '@/data/types';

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
  // The last year is never asked for, as it is optional.
  if (!make) return 'make';
  if (!from) return 'from';
  return model ? undefined : 'model';
}

/** Another make has other years and models. */
export const followMake = (change: Partial<InterestedModel>, before: InterestedModel) =>
  change.make && change.make.MakeID !== before.make?.MakeID ? { from: null, to: null, model: null } : {};

export function saveInterestedModel(
  UserID: number | undefined,
  { make, from, to, model }: InterestedModel,
  formID: FormID,
) {
  // An open end is sent as 0, and find below has to compare with that same value.
  const body = {
    CreatedBy: UserID,
    UserID,
    StartYear: from,
    EndYear: to ?? 0,
    MakeID: make?.MakeID,
    ModelID: model?.ModelID,
  };
  return sendOnce<typeof body, NonNullable<PrivateProfile['BiddingCars']>[number] | undefined>({
    key: `interested model ${JSON.stringify(body)}`,
    formID,
    body,
    send: () => apiClient.post('api/Account/SaveBiddingCar', body),
    // Reads the profile afresh and looks for the same model and years. An entry whose EndYear is
    // null matches a body with 0, so a model saved without a last year is still found.
    find: () =>
      apiCall(async () => {
        const { BiddingCars } = (await requestOwnProfile()).data;
        return {
          data: BiddingCars?.find(
            (one) =>
              one.ModelID === body.ModelID && one.StartYear === from && (one.EndYear ?? 0) === body.EndYear,
          ),
        };
      }),
  });
}
