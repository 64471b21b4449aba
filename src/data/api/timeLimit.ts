import type { AxiosProgressEvent } from 'axios';

type Watch = {
  signal: AbortSignal;
  onDownloadProgress: () => void;
  onUploadProgress?: (event: AxiosProgressEvent) => void;
};

export type Waiting = {
  /** Ends the request; it then fails. */
  signal?: AbortSignal;
  /** The sent part of the body, from 0 to 1. */
  onProgress?: (part: number) => void;
  /** How long the server may stay silent, in milliseconds. */
  patience?: number;
};

const CANCELLED = 'Cancelled';

/** The request was ended by whoever sent it: nothing to tell. */
export const isCancelled = (failure: unknown) => (failure as { message?: string })?.message === CANCELLED;

/** Ends a request once nothing was sent or received for a while, however long the whole takes. */
export function untilSilent<Answer>(
  { signal, onProgress, patience = 30_000 }: Waiting,
  send: (watch: Watch) => Promise<Answer>,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const request = new AbortController();
    let timer: ReturnType<typeof setTimeout>;
    function giveUp(message: string) {
      reject({ message });
      request.abort();
    }
    function wait() {
      clearTimeout(timer);
      timer = setTimeout(() => giveUp('No answer in time'), patience);
    }
    const cancel = () => giveUp(CANCELLED);
    if (signal?.aborted) return reject({ message: CANCELLED });
    signal?.addEventListener('abort', cancel);
    wait();
    send({
      signal: request.signal,
      onDownloadProgress: wait,
      // Only where it is asked for: a browser treats a watched upload differently.
      onUploadProgress:
        onProgress &&
        (({ loaded, total }) => {
          wait();
          if (total) onProgress(Math.min(1, loaded / total));
        }),
    })
      .then(resolve, reject)
      .finally(() => {
        clearTimeout(timer);
        signal?.removeEventListener('abort', cancel);
      });
  });
}
