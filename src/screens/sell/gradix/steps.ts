import { aiSteps, ecoTitle } from '@/components/selling/ecoSteps';
import { ROLE_IDS } from '@/data/constants';
import type { StringTable } from '@/data/strings';

import type { Listing } from './listing';

export type ListingStepName = 'report' | 'details' | 'photos' | 'notes';

/** In their order. An AI ad has no report. */
export const stepsOf = ({ isAi }: Pick<Listing, 'isAi'>): ListingStepName[] =>
  isAi ? ['details', 'photos', 'notes'] : ['report', 'details', 'photos', 'notes'];

/** The labels of the steps. */
export function stepLabels(listing: Listing, strings: StringTable) {
  if (listing.isAi) return aiSteps(strings);
  const isNewCar = listing.isShowroom && listing.isNew;
  const report = isNewCar ? strings.NEW_CAR : strings.GRADIX_REPORTS;
  return [report, strings.DETAILS, strings.PHOTOS, strings.NOTES];
}

export function listingTitle({ isAi, isDealership, isShowroom, isNew }: Listing) {
  if (isAi) return ecoTitle(isDealership ? ROLE_IDS.DEALERSHIP : undefined);
  return isShowroom && isNew ? 'NEW_CAR' : 'GRADIX';
}

/** The step before; an edit has no report to go back to. */
export function stepBefore(step: ListingStepName, listing: Pick<Listing, 'isAi' | 'isEdit'>) {
  const steps = stepsOf(listing);
  const before = steps[steps.indexOf(step) - 1] as ListingStepName | undefined;
  return before === 'report' && listing.isEdit ? undefined : before;
}
