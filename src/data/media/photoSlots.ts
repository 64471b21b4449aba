import type { StringKey } from '@/data/strings';

import type { UploadRow } from './uploads';

/** One photo that a form asks for. */
export type PhotoTile = {
  label: StringKey;
  /** The name under which the photo is uploaded. */
  fileName: string;
  /** Marked as required. */
  isMandatory?: boolean;
  /** The side of the car that the capture guide shows before the picker opens. */
  guide?: CaptureSide;
};

/** Front, right, rear, left, odometer. */
export type CaptureSide = 0 | 1 | 2 | 3 | 4;

export type PhotoSlot = PhotoTile & {
  key: string;
  /** Absent for extra photos, which come after the named tiles. */
  place?: number;
  photo?: UploadRow;
};

const MOST_PHOTOS = 30;

/** How many photos may be chosen at once for this tile of a form that holds `count` already. */
export function roomOf({ place, photo }: Pick<PhotoSlot, 'place' | 'photo'>, count: number) {
  const left = MOST_PHOTOS - count + (photo ? 1 : 0);
  return place === undefined ? left : Math.min(1, left);
}

const MORE = { label: 'MORE_PHOTOS', fileName: 'More.png' } as const;

/** The tiles with their photos; with `hasMore`, further photos and one empty tile for the next. */
export function slotsOf(tiles: readonly PhotoTile[], rows: UploadRow[], hasMore: boolean): PhotoSlot[] {
  const named = tiles.map((tile, place) => ({
    ...tile,
    key: tile.fileName,
    place,
    photo: rows.find((row) => row.place === place),
  }));
  if (!hasMore) return named;
  const further = rows.filter(({ place }) => place === undefined);
  return [
    ...named,
    ...further.map((photo) => ({ ...MORE, key: photo.key, photo })),
    { ...MORE, key: 'next' },
  ];
}
