// Jest has no phone's network: Node carries the app's requests to a demo server of this test's own.
import axios, { AxiosError } from 'axios';
import { once } from 'node:events';
import { request, type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import { text } from 'node:stream/consumers';

import { freePort, startServer, type RunningServer } from '../../scripts/serve';

type Options = { method?: string; headers?: OutgoingHttpHeaders; body?: string };

let port: number;
let server: RunningServer | undefined;
export const openRequests = new Set<Promise<unknown>>();

export function send(url: string, { method, headers, body }: Options = {}) {
  const answer = new Promise<IncomingMessage>((resolve, reject) => {
    request(url, { hostname: 'localhost', port, method, headers, agent: false }, resolve)
      .on('error', reject)
      .end(body);
  })
    .then(async (response) => ({ status: response.statusCode!, data: await text(response) }))
    .finally(() => openRequests.delete(answer));
  openRequests.add(answer);
  return answer;
}

axios.defaults.adapter = async (config) => {
  const { method, headers, data: body } = config;
  const url = axios.getUri(config);
  const answer = await send(url, { method, headers: headers.toJSON(true) as OutgoingHttpHeaders, body });
  if (answer.status < 300) return { ...answer, statusText: '', headers: {}, config };
  // Otherwise the page's error state would be checked instead of the page.
  console.error(`${url} was answered with ${answer.status}`);
  throw new AxiosError(answer.data);
};

globalThis.fetch = (async (url: string, options?: Options) => {
  const { status, data } = await send(url, options);
  return { status, json: async () => JSON.parse(data) };
}) as typeof fetch;

export async function startDemoServer() {
  port = await freePort(18000 + (process.pid % 2000) * 10);
  // No ad is approved meanwhile: a slow run sees the same lists as a fast one.
  server = await startServer(port, { APPROVAL_SECONDS: '3600' });
}

export async function stopDemoServer() {
  if (server?.process.kill()) await once(server.process, 'exit');
}
