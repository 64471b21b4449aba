/** At full quality the pickers copy a photo without decoding it; `shrinkPhoto` compresses it afterwards. */
export const CAMERA_PHOTO = { quality: 1 };

/** Several photos at once, in the order chosen. */
export const GALLERY_PHOTO = {
  ...CAMERA_PHOTO,
  allowsMultipleSelection: true,
  orderedSelection: true,
};
