import type { PhotoSlots } from '@/data/media/usePhotoSlots';
import type { StringKey } from '@/data/strings';

/** Why photos can't be taken along yet; nothing when all are stored. */
export function photoHoldUp(...groups: Pick<PhotoSlots, 'rows' | 'isBusy'>[]): StringKey | undefined {
  const problem = groups.flatMap(({ rows }) => rows).find((row) => row.problem)?.problem;
  return problem ?? (groups.some(({ isBusy }) => isBusy) ? 'PHOTOS_ON_THEIR_WAY' : undefined);
}
