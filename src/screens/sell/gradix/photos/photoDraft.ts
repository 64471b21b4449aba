/*
 * Converts photos between the slots of the listing draft and the rows of the uploads. storedPhotos
 * leads from the draft to the uploads; carPhotos, coverPhotos and licencePhotos lead back through
 * byTile and slotOf. An array index stands for a tile, so empty tiles stay in the arrays as empty
 * slots. carPhotos also decides under which record of the ad the photo of the right side is saved.
 */
import { CAR_TILES, CAR_TYPES, LICENCE_TYPES } from '@/components/selling/photos/tiles';
import type { PhotoTile } from '@/data/media/photoSlots';
import type { StoredImage } from '@/data/media/uploader';
import type { UploadRow } from '@/data/media/uploads';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { PhotoSlot } from '@/data/types';

import type { Listing } from '../listing';
import { carSlots, galleryOf } from '../photoSlots';

/** An ad with a report can do without any photo. */
export const PLAIN_TILES: readonly PhotoTile[] = CAR_TILES.map(({ label, fileName }) => ({
  label,
  fileName,
}));

export const COVER_TILES: readonly PhotoTile[] = [
  { label: 'WEB_COVER_IMAGE', fileName: 'web_cover.png' },
  { label: 'MOBILE_COVER_IMAGE', fileName: 'mobile_cover.png' },
];

const RIGHT = 1;

/** Photos of the draft as the uploads take them. */
export const storedPhotos = (slots: readonly PhotoSlot[] | null) =>
  (slots ?? []).map((slot): StoredImage | null =>
    slot.imageURI
      ? {
          EncryptedName: slot.imageURI,
          ThumbnailName: slot.thumbnailName ?? slot.ThumbnailName,
          OriginalName: slot.originalName ?? slot.OriginalName ?? undefined,
          IsGradixImage: slot.IsGradixImage,
          AdImageId: slot.AdImageId,
          PostID: slot.PostID,
        }
      : null,
  );

type Rows = readonly Pick<UploadRow, 'place' | 'stored'>[];
type Stored = StoredImage & Pick<PhotoSlot, 'AdImageId' | 'PostID' | 'IsGradixImage'>;

/** The photos by their tiles, then the further ones. */
function byTile(rows: Rows, tiles: number): (Stored | undefined)[] {
  // A tile without a row or a stored image gives undefined and so keeps its index. With five tiles
  // and rows at 0, 4 and no place, the result has six entries, of which 1 to 3 are undefined.
  const named = Array.from({ length: tiles }, (_, tile) => rows.find(({ place }) => place === tile)?.stored);
  return [...named, ...rows.flatMap(({ place, stored }) => (place === undefined && stored ? stored : []))];
}

const slotOf = (photo?: Stored): PhotoSlot => ({
  imageURI: photo?.EncryptedName ?? null,
  thumbnailName: photo?.ThumbnailName ?? null,
  IsGradixImage: photo?.IsGradixImage ?? false,
  PostID: photo?.PostID,
  AdImageId: photo?.AdImageId ?? null,
});

/** What the draft keeps of the car's photos. */
export function carPhotos(rows: Rows, draft: GradixDraft, { isAi, isEdit, source }: Listing): PhotoSlot[] {
  const gallery = galleryOf(draft);
  const names = new Set(gallery.map(({ EncryptedName }) => EncryptedName));
  // A missing id becomes null here and in the lookup below, so a gallery photo without a record
  // still matches its slot.
  const records = new Set(gallery.map(({ AdImageId }) => AdImageId ?? null));
  const { AdImageId } = carSlots(draft)[RIGHT];
  // True when the right side's record now belongs to a photo elsewhere, for example one dragged to
  // the front. Handing it out again would put two photos under one record.
  const hasMoved =
    !!AdImageId && rows.some(({ place, stored }) => place !== RIGHT && stored?.AdImageId === AdImageId);
  return byTile(rows, CAR_TILES.length).map((photo, place) => {
    const slot = { ...slotOf(photo), AIImageTypeID: place < CAR_TILES.length ? null : 0 };
    if (isAi) slot.AIImageTypeID = CAR_TYPES[place] ?? 0;
    // The server renews the record of the right side, and makes new ones for the others.
    const isKnown =
      slot.IsGradixImage || (names.has(slot.imageURI ?? '') && records.has(slot.AdImageId ?? null));
    // Only a photo new to the right side of an edited ad takes over the old record: one that came
    // with 9 is saved under 2 if the ad had 2 there.
    if (place === RIGHT && isEdit && photo && !isKnown && !hasMoved)
      return { ...slot, AdImageId, PostID: source?.PostID };
    return slot;
  });
}

export const coverPhotos = (rows: Rows, { source }: Listing): PhotoSlot[] =>
  byTile(rows, COVER_TILES.length).map((photo, place) => ({
    ...slotOf(photo),
    originalName: photo ? (photo.OriginalName ?? COVER_TILES[place].fileName) : null,
    PostID: source?.PostID,
  }));

/**
 * slotOf writes thumbnailName and this adds ThumbnailName; storedPhotos reads either.
 */
export const licencePhotos = (rows: Rows): PhotoSlot[] =>
  byTile(rows, LICENCE_TYPES.length).map((photo, place) => ({
    ...slotOf(photo),
    ThumbnailName: photo?.ThumbnailName ?? null,
    OriginalName: photo?.OriginalName ?? null,
    AIImageTypeID: LICENCE_TYPES[place],
  }));

/** Only the covers of a dealership's new car are shown to buyers. */
export const hasCovers = ({ isDealership, isUsed, isAi }: Listing) => isDealership && !isUsed && !isAi;
