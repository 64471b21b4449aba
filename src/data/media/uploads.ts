import { API } from '@/data/constants/settings';

import {
  uploadFile,
  type StoredImage,
  type UploadError,
  type UploadOptions,
  type UploadProblem,
  type UploadSource,
} from './uploader';

/** One photo of a form, from the choice to its place on the server. */
export type UploadRow = {
  key: string;
  /** What shows the photo meanwhile and afterwards. */
  uri: string;
  state: 'waiting' | 'sending' | 'stored' | 'failed';
  /** The sent part, from 0 to 1. */
  progress: number;
  stored?: StoredImage;
  /** After a failure: the key of the text that says why. */
  problem?: UploadProblem;
  retry: () => void;
  remove: () => void;
};

const addressOf = ({ EncryptedName }: StoredImage) => API.BASE_STORAGE_URL + EncryptedName;

/**
 * Sends photos in their order, one at a time: over a poor line the first ones are safe early.
 * One that fails waits for its `retry` and holds up no other.
 */
export function createUploads(options: Omit<UploadOptions, 'signal' | 'onProgress'> = {}) {
  let rows: UploadRow[] = [];
  let isPaused = false;
  let sending: { key: string; request: AbortController } | undefined;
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
        sources.delete(key);
        show(rows.filter((row) => row.key !== key));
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
      // Stopped by `pause`, it goes again later.
      if (request.signal.aborted) change(key, { state: 'waiting', progress: 0 });
      else change(key, { state: 'failed', problem: (error as UploadError).problem });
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
    add(files: UploadSource[]) {
      const added = files.map((file) => newRow(file.path ?? '', {}));
      added.forEach(({ key }, index) => sources.set(key, files[index]));
      show([...rows, ...added]);
      void sendNext();
    },
    /** Puts photos that the server has already, as those of a saved form, in place of all rows. */
    restore(pictures: StoredImage[]) {
      sources.clear();
      sending?.request.abort();
      show(pictures.map((stored) => newRow(addressOf(stored), { state: 'stored', progress: 1, stored })));
    },
    /** Moves a photo to another place of the order. */
    move(from: number, to: number) {
      const next = [...rows];
      next.splice(to, 0, ...next.splice(from, 1));
      show(next);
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
