import { ROLL_IDS } from '@/data/constants';
import type { PublicAd, SellerProfile } from '@/data/types';

export type Condition =
  | 'EXCELENT'
  | 'VERY_GOOD'
  | 'AVERAGE'
  | 'AI_BADGE'
  | 'NEW_CAR_BADGE'
  | 'DEALERSHIP_BADGE'
  | 'PRE_OWNED_BADGE';

function scoreBand(score = -1): Condition | undefined {
  if (score > 100 || score < 55) return undefined;
  if (score >= 87) return 'EXCELENT';
  return score >= 72 ? 'VERY_GOOD' : 'AVERAGE';
}

const isOn = (flag: unknown) => flag === true || flag === 1;
const isOff = (flag: unknown) => flag === false || flag === 0;

/** The badge of an ad; one that says nothing about its inspection has none. */
export function carCondition(ad: Partial<PublicAd>, seller?: SellerProfile | null): Condition | undefined {
  const { INDIVIDUAL, DEALERSHIP } = ROLL_IDS;
  if (isOn(ad.IsGradixed)) {
    return isOff(ad.IsGradixedNew) ? scoreBand(ad.CarInspectionScore ?? undefined) : undefined;
  }
  if (!isOff(ad.IsGradixed)) return undefined;
  if ((ad.RoleID === INDIVIDUAL || seller?.RoleID) && isOn(ad.IsAIPost)) return 'AI_BADGE';
  if (seller?.RoleID === INDIVIDUAL) return undefined;
  if (seller?.RoleID !== DEALERSHIP) return 'NEW_CAR_BADGE';
  if (!isOn(ad.IsPreOwn)) return 'DEALERSHIP_BADGE';
  return isOff(ad.IsGradixedNew) ? 'PRE_OWNED_BADGE' : undefined;
}

/** Only these stand for a report that can be shown. */
export const hasReport = (condition: Condition) =>
  ['EXCELENT', 'VERY_GOOD', 'AVERAGE', 'AI_BADGE'].includes(condition);
