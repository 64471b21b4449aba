import type { StringKey } from '@/data/strings';
import type { CarAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

const APPROVED = 16;
const DELETED = 19;

/**
 * What the owner may do with the ad besides deleting it. The own profile (`statusTab` above 0) only deletes.
 */
export function ownAdChoice(
  ad: Pick<CarAd, 'IsActive'> | null | undefined,
  statusID: number | undefined,
  statusTab: number,
): StringKey {
  if (statusTab !== 0 || ad?.IsActive == null) return 'CANCEL';
  if (isFlagSet(ad.IsActive)) return statusID === APPROVED ? 'SOLD' : 'CANCEL';
  return statusID === APPROVED || statusID === DELETED ? 'RE_PUBLISH' : 'CANCEL';
}
