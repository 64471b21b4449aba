import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

import type { ApiAnswer, RequestFailure } from './clients';
import { isCancelled } from './timeLimit';

type Request<Body> = () => Promise<ApiAnswer<Body>>;

/** Logs the status and message of a failed request. URL, body and headers may hold secrets and are left out. */
export function logFailure(name: string, error: unknown) {
  if (isCancelled(error)) return;
  const { message, response } = (error ?? {}) as Partial<RequestFailure>;
  console.warn(name, response?.status ?? '', response?.data?.Message ?? message ?? 'failed');
}

const statusOf = (failure: unknown) => (failure as RequestFailure | null | undefined)?.response?.status ?? 0;

/** A 401 is about the token, not about the request: after a sign-in the same request may succeed. */
export const isUnauthorized = (failure: unknown) => statusOf(failure) === 401;

/** Any 4xx: the request has changed nothing on the server. */
export const hadNoEffect = (failure: unknown) => statusOf(failure) >= 400 && statusOf(failure) < 500;

/** The server rejects the request itself, so a retry would get the same response. */
export const isRefusal = (failure: unknown) => hadNoEffect(failure) && !isUnauthorized(failure);

/** Shows `why` for an error response. A network error or a 401 has another cause, and gets a general text. */
export function tellRefusal(failure: unknown, why: string) {
  if (!statusOf(failure)) showToast(Strings.CHECK_YOUR_INTERNET);
  else showToast(isUnauthorized(failure) ? Strings.SOMETHING_WENT_WRONG : why);
}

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
