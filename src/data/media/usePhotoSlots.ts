import { roomOf, slotsOf, type PhotoSlot, type PhotoTile } from './photoSlots';
import type { StoredImage, UploadSource } from './uploader';
import { useUploads } from './useUploads';

type Options = Omit<NonNullable<Parameters<typeof useUploads>[0]>, 'places'> & {
  tiles: readonly PhotoTile[];
  /** Allows extra photos after the tiles, 30 in all. */
  hasMore?: boolean;
};

/**
 * The photos of a form with a tile for each, drawn by `PhotoSlotGrid`:
 *
 *     const photos = usePhotoSlots({ tiles: CAR_TILES, hasMore: true, initial: draft.photos });
 *     <PhotoSlotGrid photos={photos} />
 *
 * `initial` has the shape of `stored`.
 */
export function usePhotoSlots({ tiles, hasMore = false, ...options }: Options) {
  const uploads = useUploads({ ...options, places: tiles.length });
  const { rows } = uploads;
  const slots = slotsOf(tiles, rows, hasMore);
  return {
    ...uploads,
    slots,
    room: (slot: PhotoSlot) => roomOf(slot, rows.length),
    /** Puts chosen files into a tile; they are uploaded one after another. */
    fill(slot: PhotoSlot, files: UploadSource[]) {
      if (slot.place === undefined) slot.photo?.remove();
      uploads.add(
        files.map((file) => ({ ...file, name: slot.fileName })),
        slot.place,
      );
    },
    restore: (pictures: (StoredImage | null | undefined)[]) => uploads.restore(pictures, tiles.length),
    /** The uploaded photos: by tile, then the extra ones. */
    stored: slots.slice(0, hasMore ? -1 : undefined).map(({ photo }) => photo?.stored),
  };
}

export type PhotoSlots = ReturnType<typeof usePhotoSlots>;
