import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

import type { ApiAnswer, RequestFailure } from './clients';
import { isCancelled } from './timeLimit';

type Request<Body> = () => Promise<ApiAnswer<Body>>;

/** Logs the status and message of a failed request. URL, body and headers may hold secrets and are left out. */
export function logFailure(name: string, error: unknown) {
  if (isCancelled(error)) return;
  const { message, response } = (error ?? {}) as Partial<RequestFailure>;
  console.warn(name, response?.status ?? '', response?.data?.Message ?? message ?? 'failed');
}

/** A 4xx status: the server got the request and rejected it, so a retry will not help. */
export function isRefusal(failure: unknown) {
  const status = (failure as Partial<RequestFailure> | null | undefined)?.response?.status ?? 0;
  return status >= 400 && status < 500;
}

/** Shows `why` if the server answered with an error, and "check your internet" if it did not answer. */
export const tellRefusal = (failure: unknown, why: string) =>
  CustomToast((failure as RequestFailure).response ? why : Strings.CHECK_YOUR_INTERNET);

/** Returns the response body. On failure it logs, calls `onFailure` and returns undefined. */
export async function answerOrNothing<Body>(
  name: string,
  request: Request<Body>,
  onFailure?: (failure: RequestFailure) => void,
): Promise<Body | undefined> {
  try {
    return (await request()).data ?? undefined;
  } catch (error) {
    logFailure(name, error);
    onFailure?.(error as RequestFailure);
  }
}

/** Returns the response body. On failure it logs and throws an Error that carries the `response`, if any. */
export async function answerOrThrow<Body>(name: string, request: Request<Body>): Promise<Body | undefined> {
  try {
    return (await request()).data ?? undefined;
  } catch (error) {
    logFailure(name, error);
    const { message, response } = error as RequestFailure;
    throw Object.assign(new Error(message), { response });
  }
}

export type ApiCallResult<Body = any> = { data: Body | null; error: RequestFailure | null };

/** Returns `{ data, error }` and never throws: for callers that need to know why a request failed. */
export async function apiCall<Body = any>(
  request: () => Promise<{ data: Body }>,
): Promise<ApiCallResult<Body>> {
  try {
    return { data: (await request()).data, error: null };
  } catch (error) {
    logFailure('apiCall', error);
    return { data: null, error: error as RequestFailure };
  }
}
