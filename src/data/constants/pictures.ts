/** How the camera and the gallery give a photo: small enough to upload from anywhere. */
export const IMAGE_PHOTO_OBJ = { quality: 0.7 };

/** Several photos at once, in the order chosen. */
export const GALLERY_PHOTO_OBJ = {
  ...IMAGE_PHOTO_OBJ,
  allowsMultipleSelection: true,
  orderedSelection: true,
};
