import type { AxiosRequestConfig, AxiosResponse } from 'axios';

import { API, APP_SECRET } from '@/data/constants/settings';

import { hasShape, settle, type AnyShape, type Shape } from './shape';
import { untilSilent, type Waiting } from './timeLimit';

/** All that leaves a client when a request fails: no address, no headers, no sent body. */
export type RequestFailure = {
  message: string;
  /** The server's answer; absent when none came. */
  response?: { status: number; data: any };
};

export type ApiAnswer<Body = any> = Pick<AxiosResponse<Body>, 'status' | 'data'>;
export type ApiOptions = Pick<AxiosRequestConfig, 'params' | 'headers'> & Waiting;

/** A request states the shape of its answer, unless that is a plain value or a record of such. */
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
  /** The server no longer accepts the sign-in; called with its message. */
  onUnauthorized: (message?: string) => void;
  /** A guest sent what only a user may. */
  onGuestRefused?: () => void;
};

const SIGN_OUT = 'api/Account/AppUserLogout';

let session: Session = { user: () => null, onUnauthorized: () => {} };

/** Told once at start who is signed in and how to sign out: the clients import neither store nor services. */
export function connectClients(connected: Session) {
  session = connected;
}

const bearer = (token?: string | null) => (token ? `Bearer ${token}` : undefined);

/** JSON as data, an empty body as null, anything else as its text. */
function readBody(body: unknown) {
  if (typeof body !== 'string') return body ?? null;
  if (!body.trim()) return null;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** Not the server's answer: JSON that was cut off, or the page of a proxy or captive network. */
const isBroken = (data: unknown) => typeof data === 'string' && /^\s*[<{[]/.test(data);

function reduceFailure(error: unknown): RequestFailure {
  const { message, response } = error as { message?: string; response?: ApiAnswer };
  const failure: RequestFailure = { message: message ?? String(error) };
  if (response) failure.response = { status: response.status, data: response.data };
  return failure;
}

/** Opened, and its library read, with the first request: the first screen is drawn without one. */
function openClient(baseURL: string, isMain: boolean) {
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { create } = require('axios') as typeof import('axios');
  const client = create({
    baseURL,
    // A path that carries an origin of its own must not take the headers there.
    allowAbsoluteUrls: false,
    // There is no such cookie, and browsers would be asked for it before each request.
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
      if (isMain && failure.response?.status === 401) {
        const sent = error.config?.headers?.get('Authorization');
        const current = bearer(session.user()?.access_token);
        // Nobody's sign-in ends with a guest's refusal, nor with a late one that meets another user. The
        // sign-out's own must not start another.
        const isSignOut = error.config?.url === SIGN_OUT;
        if (current && sent === current && !isSignOut) session.onUnauthorized(failure.response.data?.Message);
        if (!current && !sent && error.config?.method !== 'get') session.onGuestRefused?.();
      }
      return Promise.reject(failure);
    },
  );

  return client;
}

type SendOptions = ApiOptions & { shape?: AnyShape };

function createClient(baseURL: string, isMain = false): ApiClient {
  let client: ReturnType<typeof openClient> | undefined;
  async function send(config: AxiosRequestConfig, options: SendOptions = {}): Promise<ApiAnswer> {
    const { signal, onProgress, patience, shape, ...others } = options;
    const { status, data } = await untilSilent({ signal, onProgress, patience }, (watch) =>
      (client ??= openClient(baseURL, isMain)).request({ ...config, ...others, ...watch }),
    );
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
