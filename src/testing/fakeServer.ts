import axios, { AxiosError, type AxiosResponse } from 'axios';

/** For tests: answers the clients in place of the network. Import it before anything that sends. */
type Answer = { status?: number; body?: unknown } | 'offline';

export const requests: { method: string; url: string; headers: Record<string, string>; body: any }[] = [];
let answer: (path: string) => Answer | Promise<Answer | undefined> | undefined = () => undefined;

/** Forgets the requests and answers the next ones; an absent answer is an empty 200. */
export function serve(answers: typeof answer = () => undefined) {
  requests.length = 0;
  answer = answers;
}

/** The paths asked for, below the base address. */
export const paths = () => requests.map(({ url }) => url.replace(/^https?:\/\/[^/]+\//, ''));

axios.defaults.adapter = async (config) => {
  const url = axios.getUri(config);
  requests.push({
    method: config.method ?? '',
    url,
    headers: { ...config.headers.toJSON() } as Record<string, string>,
    body: config.data && JSON.parse(config.data),
  });
  const given = (await answer(url.replace(/^https?:\/\/[^/]+\//, ''))) ?? {};
  if (given === 'offline') throw new AxiosError('Network Error', 'ERR_NETWORK', config, {});
  const { status = 200, body = '' } = given;
  const data = typeof body === 'string' ? body : JSON.stringify(body);
  const response = { status, data, headers: {}, statusText: '', config } as AxiosResponse;
  if (status < 300) return response;
  throw new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD', config, {}, response);
};
