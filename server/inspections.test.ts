/*
 * Checks who may read the inspection report of a showroom, on a server of its own with 20 ads. The
 * showroom signs in first, because its profile supplies the account id that the report is asked
 * by.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
let app: FastifyInstance;
beforeAll(async () => {
  app = await buildServer({ ads: 20, appSecret: SECRET });
});
afterAll(() => app.close());

test('a showroom sees the cars inspected for it, and no other user does', async () => {
  // An empty authorization holds no token and counts as a guest; a payload turns the request into
  // a POST.
  const ask = async (url: string, authorization = '', payload?: object) => {
    const headers = { appsecret: SECRET, authorization };
    const answer = await app.inject({ method: payload ? 'POST' : 'GET', url, headers, payload });
    return { status: answer.statusCode, body: answer.json() };
  };
  const signIn = async (phone: string) => {
    const { body } = await ask('/api/Account/WhatsappVerifyPhoneCodeOnSignin', '', {
      PhoneNumber: phone,
      PhoneVerifyToken: '123456',
    });
    return `Bearer ${body.access_token}`;
  };
  const showroom = await signIn('+962790000002');
  const { body: profile } = await ask('/api/Account/GetDealerPrivateProfile?ProfileID=2', showroom);
  const path = `/api/Post/onGetAllGradixInspectedReport?UserAccountId=${profile.UserAccountID}`;

  const { body: cars } = await ask(path, showroom);
  // Slug and serial number are reduced to whether they are there, while the number and order of
  // the cars must match exactly.
  expect(cars.map((car: any) => [car.IsTarvPostCreated, !!car.PostSlug, !!car.ParentSerialNumber])).toEqual([
    [0, false, false],
    [0, false, false],
    [1, true, false],
    [1, true, true],
  ]);
  // Another signed-in user gets 403, a guest 401.
  expect((await ask(path, await signIn('+962790000003'))).status).toBe(403);
  expect((await ask(path)).status).toBe(401);
});
