import type { UploadRow } from '@/data/media/uploads';
import type { StringKey } from '@/data/strings';

/** Why the photos block the next step; nothing when all are uploaded. */
export function photoHoldUp(rows: readonly UploadRow[]): StringKey | undefined {
  const isOnItsWay = ({ state }: UploadRow) => state === 'waiting' || state === 'sending';
  return (
    rows.find(({ problem }) => problem)?.problem ??
    (rows.some(isOnItsWay) ? 'PHOTOS_ON_THEIR_WAY' : undefined)
  );
}
