/*
 * Checks what a signed-in dealership can change in its own profile, and that it cannot write to
 * another account. The setup signs in once and keeps the token in a shared variable that ask reads
 * for every later request. Profile and save wrap the two most used routes, so the tests can write
 * something and compare it with a fresh read.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
const [SHOWROOM, DEALERSHIP] = [2, 3];
let app: FastifyInstance;
let token = '';
beforeAll(async () => {
  app = await buildServer({ ads: 60, appSecret: SECRET });
  const body = { PhoneNumber: '+962790000003', PhoneVerifyToken: '123456' };
  token = (await ask('POST', 'Account/WhatsappVerifyPhoneCodeOnSignin', body)).body.access_token;
});
afterAll(() => app.close());

async function ask(method: 'GET' | 'POST' | 'DELETE', path: string, payload?: object) {
  // While the token is empty, as during the sign-in itself, spreading it adds nothing and the
  // request goes out without an authorization header.
  const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
  const answer = await app.inject({ method, url: `/api/${path}`, payload, headers });
  return { status: answer.statusCode, body: answer.json() };
}
const profile = async () =>
  (await ask('GET', `Account/GetDealerPrivateProfile?ProfileID=${DEALERSHIP}`)).body;
const save = (fields: object) =>
  ask('POST', 'Account/UpdateDealerProfile', { UserID: String(DEALERSHIP), ...fields });

test('what a dealership saves is there afterwards; what is not valid changes nothing', async () => {
  const { OfficeHours } = await profile();
  // Starts from the stored week, so the days keep their names and order and only the opening
  // fields change.
  const week = OfficeHours.map((day: object) => ({ ...day, IsOpened: true, StartTime: '10:30' }));
  expect((await save({ CompanyName: ' Petra ', CityID: 4, OfficeHours: week })).status).toBe(200);
  // Each bad field travels with a valid AboutUs. If a refused request were saved in part, that
  // text would show up in the last check of this test.
  for (const wrong of [
    { CityID: 999 },
    { CompanyName: ['x'] },
    { OfficeHours: [{ Day: 'Friday', StartTime: '25:00' }] },
  ])
    expect((await save({ AboutUs: 'x', ...wrong })).status).toBe(400);
  // The spaces around the name are gone, and city 4 is read back as Aqaba.
  expect(await profile()).toMatchObject({ CompanyName: 'Petra', CityName: 'Aqaba', OfficeHours: week });
  expect((await profile()).AboutUs).not.toBe('x');
});

test('documents, models and locations belong to whoever is signed in', async () => {
  const place = { UserProfileID: DEALERSHIP, LocationName: 'Zarqa', StreetAddress: 'Main street' };
  // The file itself is sent in CommercialImageURL, yet with type 2 it has to end up under the
  // licence fields, as the checks below expect.
  const paper = {
    UserID: DEALERSHIP,
    CerificateType: 2,
    CommercialImageURL: Buffer.from('%PDF-1.4 paper').toString('base64'),
    LicenceImageOrignalName: 'licence.pdf',
    LicenceImageEXT: 'pdf',
  };
  const others: [string, object][] = [
    ['Account/UpdateUserCertificate', { ...paper, UserID: SHOWROOM }],
    ['Account/SaveBiddingCar', { UserID: SHOWROOM, MakeID: 28, ModelID: 2803 }],
    ['Account/AddUserLocation', { ...place, UserProfileID: SHOWROOM }],
  ];
  for (const [path, body] of others) expect((await ask('POST', path, body)).status).toBe(403);

  await ask('POST', 'Account/UpdateUserCertificate', paper);
  await ask('POST', 'Account/SaveBiddingCar', { UserID: DEALERSHIP, MakeID: 28, ModelID: 2803 });
  const before = await profile();
  expect(before).toMatchObject({ LicenceImageOrignalName: 'licence.pdf', LicenceImageEXT: 'pdf' });
  expect(before.LicenceImageEncryptedName).toMatch(/\.pdf$/);
  expect(before.CommercialImageEncryptedName).toBeUndefined();
  // Counted after the save above, so the figure depends on the cars the dealership starts with.
  expect(before.BiddingCars).toHaveLength(3);

  const statuses = [];
  // Sent one after the other, since the first must be accepted before the identical second is
  // refused.
  for (let count = 0; count < 2; count++)
    statuses.push((await ask('POST', 'Account/AddUserLocation', place)).status);
  expect(statuses).toEqual([200, 400]);
});
