import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

import type { ApiAnswer, RequestFailure } from './clients';
import { isCancelled } from './timeLimit';

type Request<Body> = () => Promise<ApiAnswer<Body>>;

/** Logs what failed and how; never an address, a query, a body or a header. */
export function logFailure(name: string, error: unknown) {
  if (isCancelled(error)) return;
  const { message, response } = (error ?? {}) as Partial<RequestFailure>;
  console.warn(name, response?.status ?? '', response?.data?.Message ?? message ?? 'failed');
}

/** The server knows what was asked, and says no: asking again leads to the same. */
export function isRefusal(failure: unknown) {
  const status = (failure as Partial<RequestFailure> | null | undefined)?.response?.status ?? 0;
  return status >= 400 && status < 500;
}

/** Tells why the server refused; without an answer it has refused nothing. */
export const tellRefusal = (failure: unknown, why: string) =>
  CustomToast((failure as RequestFailure).response ? why : Strings.CHECK_YOUR_INTERNET);

/** The answer's body; nothing after a failure, which `onFailure` may also store or show. */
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

/** The answer's body; a failure raises an error with its text and the server's answer, if there was one. */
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

/** The answer's body or the failure, for a caller that reads why the server refused; never raises. */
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
