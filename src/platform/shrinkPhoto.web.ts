import type { PickedFile } from './filePicker';

/** Browsers upload the file as it was chosen. */
export const shrinkPhoto = async (photo: PickedFile): Promise<PickedFile> => photo;
