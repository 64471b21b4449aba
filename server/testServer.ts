import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';

/** For tests: a server of the file's own; a signed-in user sends with the token of `signIn`. */
export function testServer() {
  let app: FastifyInstance;
  beforeAll(async () => {
    app = await buildServer({ ads: 20, appSecret: SECRET });
  });
  afterAll(() => app.close());

  async function send(method: 'GET' | 'POST', path: string, payload: object | undefined, token = '') {
    const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
    const answer = await app.inject({ method, url: `/api/${path}`, headers, payload });
    return { status: answer.statusCode, body: answer.json() };
  }
  const post = (path: string, payload: object, token?: string) => send('POST', path, payload, token);
  const get = (path: string, token?: string) => send('GET', path, undefined, token);

  /** One of the three demo accounts. */
  async function signIn(UserID: number): Promise<string> {
    const code = { PhoneNumber: `+96279000000${UserID}`, PhoneVerifyToken: '123456' };
    return (await post('Account/WhatsappVerifyPhoneCodeOnSignin', code)).body.access_token;
  }
  return { get, post, signIn };
}
