/*
 * Uploads a chosen picture and then saves its stored name in one field of the profile.
 * changePicture remembers the field and opens the sheet; the caller must render the returned
 * sheet, whose choice starts the upload.
 */
import { useState } from 'react';

import { ImageUploadSheet } from '@/components/photos/ImageUploadSheet';
import { saveProfile } from '@/data/api/services/ownProfile';
import { uploadFile, type UploadError } from '@/data/media/uploader';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { PrivateProfile } from '@/data/types';
import type { PickedFile } from '@/platform/filePicker';

/** The profile's fields that name a stored picture. */
export type PictureField = Extract<keyof PrivateProfile, `${string}EncryptedName`>;

/** Asks for a picture and makes it one of the profile's. */
export function usePictureUpload() {
  const [field, setField] = useState<PictureField>();
  const [isAsking, setAsking] = useState(false);
  const [isBusy, setBusy] = useState(false);

  async function store([file]: PickedFile[]) {
    if (!field) return;
    setBusy(true);
    try {
      // The upload must finish first, since it yields the name to save. If it fails, the profile
      // is not touched.
      const { EncryptedName } = await uploadFile(file);
      await saveProfile({ [field]: EncryptedName });
    } catch (error) {
      // An error without a problem key, such as one from elsewhere, gets the general message.
      CustomToast(Strings[(error as UploadError).problem ?? 'SOME_THING_WENT_WRONG']);
    }
    setBusy(false);
  }

  return {
    changePicture(changed: PictureField) {
      setField(changed);
      setAsking(true);
    },
    isBusy,
    sheet: (
      <ImageUploadSheet
        isVisible={isAsking}
        closeModal={() => setAsking(false)}
        onChoose={(files) => void store(files)}
      />
    ),
  };
}
