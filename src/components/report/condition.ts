/*
 * Chooses at most one badge for an ad. An inspected ad is graded by its score alone; one that is
 * not inspected is judged by the seller's role and the ad's AI and pre-owned flags. The checks run
 * top to bottom and the first that fits decides, so their order matters.
 */
import { ROLE_IDS } from '@/data/constants';
import type { PublicAd, SellerProfile } from '@/data/types';
import { scoreBand } from '@/data/utils/scoreBand';
import { isFlagOff, isFlagSet } from '@/data/utils/values';

export type Condition =
  | 'EXCELLENT'
  | 'VERY_GOOD'
  | 'AVERAGE'
  | 'AI_BADGE'
  | 'NEW_CAR_BADGE'
  | 'DEALERSHIP_BADGE'
  | 'PRE_OWNED_BADGE';

const BAND_BADGES = { excellent: 'EXCELLENT', veryGood: 'VERY_GOOD', average: 'AVERAGE' } as const;

/** The badge of an ad; one that says nothing about its inspection has none. */
export function carCondition(ad: Partial<PublicAd>, seller?: SellerProfile | null): Condition | undefined {
  const { INDIVIDUAL, DEALERSHIP } = ROLE_IDS;
  if (isFlagSet(ad.IsGradixed)) {
    // A score outside the bands, such as 54 or 101, leaves `band` empty and gives no badge.
    const band = isFlagOff(ad.IsGradixedNew) && scoreBand(ad.CarInspectionScore);
    return band ? BAND_BADGES[band] : undefined;
  }
  // A missing flag is neither set nor off, so such an ad ends here.
  if (!isFlagOff(ad.IsGradixed)) return undefined;
  if ((ad.RoleID === INDIVIDUAL || seller?.RoleID) && isFlagSet(ad.IsAIPost)) return 'AI_BADGE';
  if (seller?.RoleID === INDIVIDUAL) return undefined;
  if (seller?.RoleID !== DEALERSHIP) return 'NEW_CAR_BADGE';
  if (!isFlagSet(ad.IsPreOwn)) return 'DEALERSHIP_BADGE';
  return isFlagOff(ad.IsGradixedNew) ? 'PRE_OWNED_BADGE' : undefined;
}

/** Only these conditions come with a report that can be shown. */
export const hasReport = (condition: Condition) =>
  ['EXCELLENT', 'VERY_GOOD', 'AVERAGE', 'AI_BADGE'].includes(condition);
