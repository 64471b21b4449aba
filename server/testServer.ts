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

  async function post(path: string, payload: object, token = '') {
    const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
    const answer = await app.inject({ method: 'POST', url: `/api/${path}`, headers, payload });
    return { status: answer.statusCode, body: answer.json() };
  }

  /** One of the three demo accounts. */
  async function signIn(UserID: number): Promise<string> {
    const code = { PhoneNumber: `+96279000000${UserID}`, PhoneVerifyToken: '123456' };
    return (await post('Account/WhatsappVerifyPhoneCodeOnSignin', code)).body.access_token;
  }
  return { post, signIn };
}
