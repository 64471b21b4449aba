/*
 * Holds the form rules and the request for a model that a user wants to buy. The form starts from
 * noModel, checkModel asks for the next missing choice, and followMake empties the choices that
 * hang on the make.
 */
import type { Errors } from '@/components/forms/useForm';
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';
import type { FilterOption } from '@/data/filters/types';

/** A model that the user wants to buy. */
export type InterestedModel = {
  make: FilterOption | null;
  from: number | null;
  to: number | null;
  model: FilterOption | null;
};

export const noModel: InterestedModel = { make: null, from: null, to: null, model: null };

/** One thing at a time: each choice opens the next. */
export function checkModel({ make, from, model }: InterestedModel): Errors<InterestedModel> {
  // Returning at the first gap keeps it to one error at a time. The end year is not checked, as it
  // may stay open.
  if (!make) return { make: 'FIELD_REQUIRED' };
  if (!from) return { from: 'FIELD_REQUIRED' };
  return model ? {} : { model: 'FIELD_REQUIRED' };
}

/** Another make has other years and models. */
export const followMake = (change: Partial<InterestedModel>, before: InterestedModel) =>
  change.make && change.make.MakeID !== before.make?.MakeID ? { from: null, to: null, model: null } : {};

/**
 * An open end year is sent as 0: from 2015 with no end gives StartYear 2015 and EndYear 0.
 */
export const saveInterestedModel = (UserID: number | undefined, { make, from, to, model }: InterestedModel) =>
  answerOrNothing('saveInterestedModel', () =>
    apiClient.post(API_ROUTES.DEALERSHIP_PRIVATE_ADD_INTERESTED_MODEL, {
      CreatedBy: UserID,
      UserID,
      StartYear: from,
      EndYear: to ?? 0,
      MakeID: make?.MakeID,
      ModelID: model?.ModelID,
    }),
  );
