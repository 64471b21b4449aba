/*
 * Gives the photo step a check to run before going on and the props that mark its grid. Rows come
 * through a function, so the check reads the upload states at that moment and not those of the
 * last render.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';

import type { UploadRow } from '@/data/media/uploads';
import { Strings } from '@/data/strings';
import { toastOnTop } from '@/data/toast';
import { reveal } from '@/platform/reveal';

import { photoHoldUp } from './holdUp';

/** Validates the photo step: if something is missing, says what and scrolls to it. */
export function usePhotoStep(isComplete: boolean, rows: () => readonly UploadRow[]) {
  const [isTried, setTried] = useState(false);
  const needy = useRef<View>(null);

  function isReady() {
    // Missing photos take precedence over upload problems.
    const reason = isComplete ? photoHoldUp(rows()) : 'UPLOAD_REQUIRED_IMAGE';
    if (!reason) return true;
    // An unfinished upload does not mark the grid, and once set the mark is not reset here.
    if (!isComplete) setTried(true);
    if (needy.current) reveal(needy.current);
    toastOnTop(Strings[reason]);
    return false;
  }
  return { isReady, mark: { ref: needy, hasError: isTried } };
}
