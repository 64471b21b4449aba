import { API } from '@/data/constants/settings';

import {
  uploadFile,
  type StoredImage,
  type UploadError,
  type UploadOptions,
  type UploadProblem,
  type UploadSource,
} from './uploader';

/** One photo of a form, with the state of its upload. */
export type UploadRow = {
  key: string;
  /** The index of the tile that it fills; rows with a place come first, in that order. */
  place?: number;
  /** The preview shown during and after the upload. */
  uri: string;
  state: 'waiting' | 'sending' | 'stored' | 'failed';
  /** Upload progress, from 0 to 1. */
  progress: number;
  /** The uploaded photo; kept until its replacement has been uploaded. */
  stored?: StoredImage;
  /** After a failure: the key of the text that says why. */
  problem?: UploadProblem;
  retry: () => void;
  remove: () => void;
};

const orderOf = ({ place = Infinity }: UploadRow) => place;
const inOrder = (rows: UploadRow[]) =>
  [...rows].sort((a, b) => (orderOf(a) === orderOf(b) ? 0 : orderOf(a) - orderOf(b)));

/** A photo of an ad; those taken over from an inspection are still in its service's storage. */
export const photoAddress = ({
  EncryptedName,
  IsGradixImage,
  AdImageId,
}: {
  EncryptedName: string;
  IsGradixImage?: unknown;
  AdImageId?: unknown;
}) => (IsGradixImage && !AdImageId ? API.GRADIX_BASE_URL : API.BASE_STORAGE_URL) + EncryptedName;

/**
 * An upload queue, one photo at a time: on a poor connection the first ones are safe early. A failed one
 * waits for its `retry` and doesn't block the others.
 */
export function createUploads(options: Omit<UploadOptions, 'signal' | 'onProgress'> = {}) {
  const addressOf = (photo: StoredImage) =>
    options.service === 'appointment' ? API.GRADIX_BASE_URL + photo.EncryptedName : photoAddress(photo);

  let rows: UploadRow[] = [];
  let isPaused = false;
  let sending: { key: string; request: AbortController; mayBeCutOff?: boolean } | undefined;
  let lastKey = 0;
  const sources = new Map<string, UploadSource>();
  const listeners = new Set<() => void>();

  function show(next: UploadRow[]) {
    rows = next;
    listeners.forEach((listener) => listener());
  }
  const change = (key: string, fields: Partial<UploadRow>) =>
    show(rows.map((row) => (row.key === key ? { ...row, ...fields } : row)));

  const newRow = (uri: string, fields: Partial<UploadRow>): UploadRow => {
    const key = String(++lastKey);
    return {
      key,
      uri,
      state: 'waiting',
      progress: 0,
      retry() {
        if (rows.find((row) => row.key === key)?.state !== 'failed') return;
        change(key, { state: 'waiting', problem: undefined });
        void sendNext();
      },
      remove() {
        const row = rows.find((one) => one.key === key);
        sources.delete(key);
        if (row?.stored && row.state !== 'stored') {
          change(key, { state: 'stored', uri: addressOf(row.stored), problem: undefined });
        } else show(rows.filter((one) => one !== row));
        if (sending?.key === key) sending.request.abort();
      },
      ...fields,
    };
  };

  async function sendNext() {
    const next = rows.find((row) => row.state === 'waiting');
    if (isPaused || sending || !next) return;
    const { key } = next;
    const request = new AbortController();
    sending = { key, request };
    change(key, { state: 'sending', progress: 0 });
    try {
      const stored = await uploadFile(sources.get(key)!, {
        ...options,
        signal: request.signal,
        onProgress: (progress) => !request.signal.aborted && change(key, { progress }),
      });
      sources.delete(key);
      change(key, { state: 'stored', progress: 1, stored });
    } catch (error) {
      const { problem } = error as UploadError;
      // Aborted by `pause`: it is sent again later.
      if (request.signal.aborted) {
        if (sources.has(key)) change(key, { state: 'waiting', progress: 0 });
      } else if (problem === 'UPLOAD_FAILED' && sending.mayBeCutOff) {
        change(key, { state: 'waiting', progress: 0 });
      } else change(key, { state: 'failed', problem });
    }
    sending = undefined;
    void sendNext();
  }

  return {
    rows: () => rows,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** With a `place`, the one file takes the place of the photo that is there. */
    add(files: UploadSource[], place?: number) {
      const before = place === undefined ? undefined : rows.find((row) => row.place === place);
      const added = files.map((file) => newRow(file.path ?? '', { place, stored: before?.stored }));
      added.forEach(({ key }, index) => sources.set(key, files[index]));
      if (before) sources.delete(before.key);
      show(inOrder([...rows.filter((row) => row !== before), ...added]));
      if (before && sending?.key === before.key) sending.request.abort();
      void sendNext();
    },
    /**
     * Replaces all rows with photos that are uploaded already, such as those of a draft. The first `places`
     * of them belong to tiles, which may be empty.
     */
    restore(pictures: (StoredImage | null | undefined)[], places = 0) {
      sources.clear();
      sending?.request.abort();
      show(
        pictures.flatMap((stored, index) => {
          const place = index < places ? index : undefined;
          return stored ? newRow(addressOf(stored), { place, state: 'stored', progress: 1, stored }) : [];
        }),
      );
    },
    /** Moves a photo to another place of the order; the tiles and the ad's records stay where they are. */
    move(from: number, to: number) {
      // A photo without a record takes none: one of an inspection would be looked for in the ads' storage.
      const records = rows.flatMap(({ stored }) =>
        stored?.AdImageId ? { AdImageId: stored.AdImageId, PostID: stored.PostID } : [],
      );
      const next = [...rows];
      next.splice(to, 0, ...next.splice(from, 1));
      show(
        next.map((row, index) => ({
          ...row,
          place: rows[index].place,
          stored: row.stored?.AdImageId ? { ...row.stored, ...records.shift() } : row.stored,
        })),
      );
    },
    /** Retries the uploads that failed because of the connection, also one whose failure is still to come. */
    retryFailed() {
      if (sending) sending.mayBeCutOff = true;
      rows.filter(({ problem }) => problem === 'UPLOAD_FAILED').forEach((row) => row.retry());
    },
    pause() {
      isPaused = true;
      sending?.request.abort();
    },
    resume() {
      isPaused = false;
      void sendNext();
    },
  };
}
