import { useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { onConnected } from '@/platform/network';

import type { StoredImage, UploadOptions } from './uploader';
import { createUploads } from './uploads';

type Options = Parameters<typeof createUploads>[0] & {
  /** Photos that the server has already; the first `places` of them belong to tiles, which may be empty. */
  initial?: (StoredImage | null | undefined)[];
  places?: number;
  /** An upload queue that outlives the screen: leaving it cancels nothing. */
  uploads?: ReturnType<typeof createUploads>;
};

/**
 * The photos of a form, a row each: `rows.map(({ uri, state, progress, problem, retry, remove }) => …)`.
 * `add` takes what the pickers of `@/platform/filePicker` give; leaving the screen stops what is being sent.
 */
export function useUploads({ initial = [], places, uploads: kept, ...options }: Options = {}) {
  const [uploads] = useState(() => {
    if (kept) return kept;
    const created = createUploads(options satisfies UploadOptions);
    if (initial.length) created.restore(initial, places);
    return created;
  });
  const rows = useSyncExternalStore(uploads.subscribe, uploads.rows, uploads.rows);
  useEffect(() => {
    uploads.resume();
    const forget = onConnected(uploads.retryFailed);
    // A locked phone cuts connections off.
    const states = AppState.addEventListener('change', (state) => {
      if (state === 'active') uploads.retryFailed();
    });
    return () => {
      forget();
      states.remove();
      if (!kept) uploads.pause();
    };
  }, [uploads, kept]);
  const { add, move, restore } = uploads;
  return {
    rows,
    add,
    move,
    restore,
    /** In the order of the rows. */
    stored: rows.flatMap((row) => row.stored ?? []),
    isBusy: rows.some(({ state }) => state === 'waiting' || state === 'sending'),
  };
}
