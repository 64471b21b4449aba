import type { AxiosRequestConfig, AxiosResponse } from 'axios';

import { API, APP_SECRET } from '@/data/constants/settings';
import { usersLeft } from '@/data/userLeft';

import { hasShape, settle, type AnyShape, type Shape } from './shape';
import { withIdleTimeout, type Waiting } from './timeLimit';

/** What a failed request throws. It has no URL, headers or request body, so no token can reach a log. */
export type RequestFailure = {
  message: string;
  /** The server's response; absent when none came. */
  response?: { status: number; data: any };
};

export type ApiAnswer<Body = any> = Pick<AxiosResponse<Body>, 'status' | 'data'>;
export type ApiOptions = Pick<AxiosRequestConfig, 'params' | 'headers'> &
  Waiting & {
    /** What a success without a body counts as, where null would be a failure. */
    emptyAs?: unknown;
  };

/** `shape` is required when the response type contains lists or nested records. */
type Stated<Body> =
  object extends Shape<Body>
    ? [options?: ApiOptions]
    : 'any' extends Shape<Body>
      ? [options?: ApiOptions & { shape?: AnyShape }]
      : [options: ApiOptions & { shape: Shape<Body> }];

type ApiClient = {
  get<Body = any>(path: string, ...options: Stated<Body>): Promise<ApiAnswer<Body>>;
  post<Body = any>(path: string, body?: unknown, ...options: Stated<Body>): Promise<ApiAnswer<Body>>;
  delete<Body = any>(path: string, ...options: Stated<Body>): Promise<ApiAnswer<Body>>;
};

type Session = {
  user: () => { access_token?: string | null; UserAccountId?: string | number | null } | null | undefined;
  /** The main server answered 401 to the current token; called with its message. */
  onUnauthorized: (message?: string) => void;
  /** An inspection service answered 401 to the current token; only the main server can end the sign-in. */
  onTokenDoubted?: () => void;
  /** A request that changes something was sent without a token and got a 401. */
  onGuestRefused?: () => void;
};

const SIGN_OUT = 'api/Account/AppUserLogout';

let session: Session = { user: () => null, onUnauthorized: () => {} };

/** Called once at start, so that the clients need to import neither the store nor the services. */
export function connectClients(connected: Session) {
  session = connected;
}

const bearer = (token?: string | null) => (token ? `Bearer ${token}` : undefined);

/** Parses JSON; an empty body is undefined, anything else stays text. */
function readBody(body: unknown) {
  if (typeof body !== 'string') return body ?? undefined;
  if (!body.trim()) return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** Not a real response: truncated JSON, or the page of a proxy or captive portal. */
const isBroken = (data: unknown) => typeof data === 'string' && /^\s*[<{[]/.test(data);

function reduceFailure(error: unknown): RequestFailure {
  const { message, response } = error as { message?: string; response?: ApiAnswer };
  const failure: RequestFailure = { message: message ?? String(error) };
  if (response) failure.response = { status: response.status, data: response.data ?? null };
  return failure;
}

function reportUnauthorized(request: AxiosRequestConfig = {}, isMain: boolean, message?: string) {
  const sent = request.headers?.Authorization;
  const current = bearer(session.user()?.access_token);
  // A late response to an older token says nothing about this one, and a sign-out must not start another.
  if (sent !== current || request.url === SIGN_OUT) return;
  if (current && isMain) session.onUnauthorized(message);
  else if (current) session.onTokenDoubted?.();
  else if (request.method !== 'get') session.onGuestRefused?.();
}

/** Runs with the first request: loading axios any earlier would delay the first screen. */
function openClient(baseURL: string, isMain: boolean) {
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { create } = require('axios') as typeof import('axios');
  const client = create({
    baseURL,
    // Otherwise a path that is a full URL would take the token to another host.
    allowAbsoluteUrls: false,
    // The server sets no XSRF cookie; this saves reading the cookies before each request.
    withXSRFToken: false,
    responseType: 'text',
    transformResponse: readBody,
  });

  client.interceptors.request.use((config) => {
    const user = session.user();
    const authorization = bearer(user?.access_token);
    if (authorization) config.headers.set('Authorization', authorization);
    if (isMain && user?.UserAccountId) config.headers.set('UserAccountId', String(user.UserAccountId));
    config.headers.set('AppSecret', APP_SECRET);
    return config;
  });

  client.interceptors.response.use(
    ({ status, data, headers }) => {
      if (isBroken(data)) return Promise.reject({ message: 'The answer is cut off or a web page' });
      return { status, data, headers } as AxiosResponse;
    },
    (error) => {
      const failure = reduceFailure(error);
      if (failure.response?.status === 401)
        reportUnauthorized(error.config, isMain, failure.response.data?.Message);
      return Promise.reject(failure);
    },
  );

  return client;
}

/**
 * Never settles if the user has left meanwhile. A rejection would still run the caller's error handling:
 * a toast, a write to the store, or a retry with the next user's token.
 */
function forCurrentUser<Answer>(request: Promise<Answer>) {
  const atStart = usersLeft();
  return new Promise<Answer>((resolve) => {
    const passOn = () => usersLeft() === atStart && resolve(request);
    request.then(passOn, passOn);
  });
}

type SendOptions = ApiOptions & { shape?: AnyShape };

function createClient(baseURL: string, isMain = false): ApiClient {
  let client: ReturnType<typeof openClient> | undefined;
  async function send(config: AxiosRequestConfig, options: SendOptions = {}): Promise<ApiAnswer> {
    const { signal, onProgress, patience, shape, emptyAs = null, ...others } = options;
    const { status, data = emptyAs } = await forCurrentUser(
      withIdleTimeout({ signal, onProgress, patience }, (watch) =>
        (client ??= openClient(baseURL, isMain)).request({ ...config, ...others, ...watch }),
      ),
    );
    // An empty list may come without a body.
    if (data === null && Array.isArray(shape)) return { status, data: [] };
    if (!hasShape(data, shape)) throw { message: 'The answer is something else' } satisfies RequestFailure;
    return { status, data: settle(data, shape) };
  }
  return {
    get: (url, ...[options]) => send({ method: 'get', url }, options as SendOptions),
    post: (url, data, ...[options]) => send({ method: 'post', url, data }, options as SendOptions),
    delete: (url, ...[options]) => send({ method: 'delete', url }, options as SendOptions),
  };
}

export const apiClient = createClient(API.API_URL, true);
export const requestSignOut = () => apiClient.get(SIGN_OUT);

export const inspectionApiClient = createClient(API.GRADIX_BASE_URL);
export const inspectionClientApiClient = createClient(API.GRADIX_CLIENT_BASE_URL);
