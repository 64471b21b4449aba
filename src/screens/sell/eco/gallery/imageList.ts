/*
 * Turns the car and licence photos into the picture list and the side names of a free ad. Both
 * inputs go by position: the index picks the tile and the type, and undefined marks an empty tile.
 * `photosOfAd` joins the two results, and `hasRequiredPhotos` later reads the types back from the
 * finished list.
 */
import { CAR_TILES, CAR_TYPES, LICENCE_TILES, LICENCE_TYPES } from '@/components/selling/photos/tiles';
import { AI_PHOTO_TYPE_IDS } from '@/data/constants';
import type { PhotoTile } from '@/data/media/photoSlots';
import type { StoredImage } from '@/data/media/uploader';
import type { StringTable } from '@/data/strings';
import type { FreeAdPhotos, PhotoSlot } from '@/data/types';

/**
 * Stands in for a tile at places past the last one; such photos get type 0.
 */
const MORE: PhotoTile = { label: 'MORE_PHOTOS', fileName: 'More.png' };

type Photos = readonly (StoredImage | undefined)[];

/**
 * Gives null for an empty place, since JSON would drop a field that is undefined.
 */
const nameAt = (photos: Photos, place: number) => photos[place]?.EncryptedName ?? null;

/** The ad's pictures as the server takes them: the licence, then the car's in their order. */
function imageList(car: Photos, licence: Photos, strings: StringTable): PhotoSlot[] {
  // Skipping an empty tile doesn't shift `place`: if only place 1 is filled, its entry still gets
  // the second type.
  const licences = licence.flatMap((photo, place): PhotoSlot[] =>
    photo
      ? [
          {
            AIImageTypeID: LICENCE_TYPES[place],
            AdImagesLog: [],
            EncryptedName: photo.EncryptedName,
            IsGradixImage: false,
            IsIncluded: false,
            IsPrimaryImage: false,
            OriginalName: photo.OriginalName ?? LICENCE_TILES[place].fileName,
            ThumbnailName: photo.ThumbnailName,
            TypeID: null,
          },
        ]
      : [],
  );
  const cars = car.flatMap((photo, place): PhotoSlot[] => {
    if (!photo) return [];
    const { label, fileName, isMandatory } = CAR_TILES[place] ?? MORE;
    return [
      {
        icon: null,
        text: strings[label],
        imageURI: photo.EncryptedName,
        ...(isMandatory && { mandatory: true }),
        AIImageTypeID: CAR_TYPES[place] ?? 0,
        AdImagesLog: [],
        EncryptedName: photo.EncryptedName,
        IsGradixImage: false,
        IsIncluded: false,
        IsPrimaryImage: place === 0,
        OriginalName: fileName,
        ThumbnailName: photo.ThumbnailName,
      },
    ];
  });
  // Numbered after the empty tiles are gone, so the order has no gaps: with place 1 empty, the
  // photo from place 2 gets 1. Licence entries get no number.
  return [...licences, ...cars.map((slot, OrderBy) => ({ ...slot, OrderBy }))];
}

/** Named by what was photographed: reordering photos doesn't change their side. */
function sideName(car: Photos, place: number) {
  // Searches all the car's photos, the further ones included. Only when no original name matches
  // does the photo at the tile itself count.
  const taken = car.find((photo) => photo?.OriginalName === CAR_TILES[place].fileName);
  return taken?.EncryptedName ?? nameAt(car, place);
}

export function photosOfAd(car: Photos, licence: Photos, strings: StringTable): FreeAdPhotos {
  // Unpacked by place, so this order must match that of `CAR_TILES`. The names share one type, so
  // the compiler wouldn't notice a swap.
  const [front, right, rear, left, mileage] = CAR_TILES.map((_, place) => sideName(car, place));
  return {
    AdImages: imageList(car, licence, strings),
    VehicleFrontEncryptedName: front,
    VehicleRightEncryptedName: right,
    VehicleReareEncryptedName: rear,
    VehicleLeftEncryptedName: left,
    VehicleIMileageEncryptedName: mileage,
    VehicleIDFrontEncryptedName: nameAt(licence, 0),
    VehicleIDBackEncryptedName: nameAt(licence, 1),
  };
}

/**
 * An entry counts only with a non-empty name, and each required type needs its own entry.
 */
export const hasRequiredPhotos = (photos: FreeAdPhotos) =>
  AI_PHOTO_TYPE_IDS.every((type) =>
    photos.AdImages.some(({ AIImageTypeID, EncryptedName }) => AIImageTypeID === type && EncryptedName),
  );
