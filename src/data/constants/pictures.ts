/** At full quality the pickers copy a photo without decoding it; `shrinkPhoto` compresses it afterwards. */
export const IMAGE_PHOTO_OBJ = { quality: 1 };

/** Several photos at once, in the order chosen. */
export const GALLERY_PHOTO_OBJ = {
  ...IMAGE_PHOTO_OBJ,
  allowsMultipleSelection: true,
  orderedSelection: true,
};
