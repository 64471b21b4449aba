import type { AxiosProgressEvent } from 'axios';

type Watch = {
  signal: AbortSignal;
  onDownloadProgress: () => void;
  onUploadProgress?: (event: AxiosProgressEvent) => void;
};

export type Waiting = {
  /** Aborts the request; `isCancelled` recognises the resulting error. */
  signal?: AbortSignal;
  /** Upload progress, from 0 to 1. */
  onProgress?: (part: number) => void;
  /** The timeout in milliseconds, counted from the last data sent or received. */
  patience?: number;
};

const CANCELLED = 'Cancelled';

/** The caller aborted the request, so there is no error to show. */
export const isCancelled = (failure: unknown) => (failure as { message?: string })?.message === CANCELLED;

/** Runs a request with an idle timeout: a slow upload may take any time as long as data keep moving. */
export function withIdleTimeout<Answer>(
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
      // Only on demand: in browsers an upload listener forces a CORS preflight.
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
