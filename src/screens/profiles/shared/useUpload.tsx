/*
 * Holds the state of a picker sheet and passes the chosen file to the caller's `store`. The caller
 * renders `sheet`, opens it with `ask` and can show `isSending` while the file is being saved.
 */
import { useState } from 'react';

import { ImageUploadSheet } from '@/components/photos/ImageUploadSheet';
import type { UploadError } from '@/data/media/uploader';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { PickedFile } from '@/platform/filePicker';

type Options = {
  /** Saves the file; a failure is shown to the user. */
  store: (file: PickedFile) => Promise<unknown>;
  /** Also accepts documents. */
  hasDocuments?: boolean;
};

/** Asks for one file and sends it. */
export function useUpload({ store, hasDocuments }: Options) {
  const [isAsking, setAsking] = useState(false);
  const [isSending, setSending] = useState(false);

  // Takes the first file only. A failure ends in the catch, so the last line clears the sending
  // state in either case.
  async function send([file]: PickedFile[]) {
    setSending(true);
    try {
      await store(file);
    } catch (error) {
      // An error that names its `problem` gets that text, any other the general one.
      showToast(Strings[(error as UploadError).problem ?? 'SOMETHING_WENT_WRONG']);
    }
    setSending(false);
  }

  return {
    ask: () => setAsking(true),
    isSending,
    sheet: (
      <ImageUploadSheet
        isVisible={isAsking}
        hasDocuments={hasDocuments}
        onClose={() => setAsking(false)}
        onChoose={(files) => void send(files)}
      />
    ),
  };
}
