import { AI_PHOTO_TYPE_IDS } from '@/data/constants';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { AdImage, PhotoSlot } from '@/data/types';
import { isEmptyValue, isFlagSet } from '@/data/utils/values';

import type { Listing } from './listing';

const LICENCE_SIDES = [100, 101];
const isLicence = ({ AIImageTypeID }: AdImage) => LICENCE_SIDES.includes(Number(AIImageTypeID));

/** The photos of the car: of the ad being edited, or those that the inspection took. */
export function galleryOf(draft: GradixDraft): AdImage[] {
  const car = draft.listedCar;
  if (draft.isEdit) return (car?.AdImages ?? []).filter((image) => !isLicence(image));
  return (car?.Gallery ?? []).map((photo) => ({ ...photo, IsGradixImage: true }));
}

const slotOf = ({ EncryptedName, IsGradixImage, PostID, AIImageTypeID, AdImageId }: AdImage): PhotoSlot => ({
  imageURI: EncryptedName,
  thumbnailName: null,
  IsGradixImage: isFlagSet(IsGradixImage),
  PostID,
  AIImageTypeID,
  AdImageId,
});

/** Front, right, rear, left and mileage have fixed slots. */
const FIXED = 5;
const emptySlot: PhotoSlot = { imageURI: null, thumbnailName: null, AIImageTypeID: null, AdImageId: null };

/** The car's photos by their places; those of the seller's earlier ad of this car come last. */
export function carSlots(draft: GradixDraft): PhotoSlot[] {
  const photos = galleryOf(draft).map(slotOf);
  const earlier = (draft.formerAd?.AdImages ?? [])
    .filter((image) => !isLicence(image) && !photos.some(({ imageURI }) => imageURI === image.EncryptedName))
    .map(slotOf);
  while (photos.length < FIXED) photos.push(emptySlot);
  return [...photos, ...earlier];
}

/** An AI ad needs a photo of each side and of the mileage. */
export const hasTypedPhotos = (photos: readonly PhotoSlot[] | null) =>
  AI_PHOTO_TYPE_IDS.every((type) =>
    photos?.some(({ imageURI, AIImageTypeID }) => imageURI && AIImageTypeID === type),
  );

/** The covers of a dealership's ad: web, mobile. */
function coverSlots({ source }: Listing): PhotoSlot[] {
  const covers = [
    [source?.WebCoverImageEncryptedName, source?.WebCoverImageOriginalName],
    [source?.MobileCoverImageEncryptedName, source?.MobileCoverImageOriginalName],
  ];
  return covers.map(([imageURI, originalName]) =>
    isEmptyValue(imageURI)
      ? { ...emptySlot, originalName: null }
      : { ...emptySlot, imageURI, originalName, PostID: source?.PostID },
  );
}

/** Both sides of the licence of an AI ad's car. */
function licenceSlots({ source }: Listing): PhotoSlot[] {
  return LICENCE_SIDES.map((AIImageTypeID) => {
    const image = source?.AdImages?.find((one) => one.AIImageTypeID === AIImageTypeID);
    return image
      ? { ...image, imageURI: image.EncryptedName }
      : { imageURI: null, ThumbnailName: null, OriginalName: null, AIImageTypeID, AdImageId: null };
  });
}

/** The photos with which a listing starts, as the draft keeps them. */
export const startingPhotos = (draft: GradixDraft, listing: Listing) => ({
  carPhotos: carSlots(draft),
  coverImages: listing.isDealership ? coverSlots(listing) : null,
  licensePhotos: listing.isAi ? licenceSlots(listing) : null,
});
