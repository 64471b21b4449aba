import { useState } from 'react';

import { saveProfile } from '@/data/api/services/ownProfile';
import { uploadFile } from '@/data/media/uploader';
import type { PrivateProfile } from '@/data/types';

import { useUpload } from './useUpload';

/** The profile's fields that name a stored picture. */
export type PictureField = Extract<keyof PrivateProfile, `${string}EncryptedName`>;

/** Asks for a picture and makes it one of the profile's. */
export function usePictureUpload() {
  const [field, setField] = useState<PictureField>();
  const { ask, isSending, sheet } = useUpload({
    async store(file) {
      const { EncryptedName } = await uploadFile(file);
      if (field) await saveProfile({ [field]: EncryptedName });
    },
  });
  return {
    changePicture(changed: PictureField) {
      setField(changed);
      ask();
    },
    isBusy: isSending,
    sheet,
  };
}
