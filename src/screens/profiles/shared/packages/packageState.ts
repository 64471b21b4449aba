import { COLORS } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { UserPackage } from '@/data/types';

const IN_FORCE = 12;

/** An approved package that is in force; else whether somebody has decided on it yet. */
export function packageState({ PackageStatusID, AdminRequestStatus }: UserPackage): {
  text: StringKey;
  color?: string;
} {
  if (PackageStatusID === IN_FORCE && AdminRequestStatus === 1)
    return { text: 'ACTIVE', color: COLORS.GREEN };
  return { text: AdminRequestStatus === 0 ? 'PENDING' : 'INACTIVE' };
}
