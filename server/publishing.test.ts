/*
 * Drives the server through injected requests to check how an ad is saved, approved and shown. One
 * server is started for the whole run, so what a test stores is still there for the next. The
 * helpers build on each other: a sign-in gives the token, the token uploads photos, and their
 * names go into an ad that is valid until a test changes it.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
let app: FastifyInstance;
beforeAll(async () => {
  // Approval after 0.3 seconds lets the first test see an ad both pending and public without a
  // long wait.
  app = await buildServer({ ads: 50, appSecret: SECRET, approvalSeconds: 0.3 });
});
afterAll(() => app.close());

/**
 * The payload decides the method: without one the request is a GET. Without a token no
 * authorization header is sent, which is how the tests ask as a stranger.
 */
async function ask(url: string, payload?: object, token?: string) {
  const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
  const answer = await app.inject({ method: payload ? 'POST' : 'GET', url, payload, headers });
  return { status: answer.statusCode, body: answer.json() };
}
const signIn = async (PhoneNumber: string): Promise<string> =>
  (await ask('/api/Account/WhatsappVerifyPhoneCodeOnSignin', { PhoneNumber, PhoneVerifyToken: '123456' }))
    .body.access_token;

async function newAd(token: string) {
  const AdImages = [];
  // The order matters: type 100 goes first, and the approval test expects the public ad to show
  // the other five in this order.
  for (const AIImageTypeID of [100, 98, 103, 99, 104, 102]) {
    const imageDataUrl = `data:image/jpeg;base64,${Buffer.from(`photo ${AIImageTypeID}`).toString('base64')}`;
    const { body } = await ask(
      '/api/Amazon/uploadImagesPost',
      [{ OriginalName: 'x', imageDataUrl }] as object,
      token,
    );
    AdImages.push({
      AIImageTypeID,
      EncryptedName: body[0].EncryptedName,
      IsPrimaryImage: AIImageTypeID === 98,
    });
  }
  return {
    AIPostCaseID: '12.5',
    AIPostToken: 't',
    AdImages,
    MakeID: 5,
    ModelID: 501,
    ModelYearCode: 2020,
    CityID: 1,
    FuelTypeID: 1,
    VehicleTypeID: 22,
    TransmissionTypeID: 6,
    ExteriorColorID: 1,
    InteriorColorID: 5,
    IsCustomPaid: true,
    Price: 21000,
    Mileage: '40000',
    EnginePowerCC: '1500',
    ReportVin: 'NEWVIN00000000001',
  };
}

test('an ad is pending for its owner alone, sent twice it is one, and approved it is found', async () => {
  const owner = await signIn('+962790000001');
  const ad = await newAd(owner);
  const first = await ask('/api/Post/SaveAIPost', ad, owner);
  // The same case is sent again with a new price; the answer must carry the first PostID, not a
  // second one.
  const second = await ask('/api/Post/SaveAIPost', { ...ad, Price: 20500 }, owner);
  expect(second.body).toEqual({ ...first.body, StatusID: 15 });
  const { PostID } = first.body;
  const slug = `/api/Post/GetPublicAd?PostSlug=bmw-118i-2020-${PostID}`;
  // Before approval a stranger gets 404, while the owner sees the ad with the second price.
  expect((await ask(slug)).status).toBe(404);
  expect((await ask(slug, undefined, owner)).body).toMatchObject({ StatusID: 15, Price: 20500 });

  // The VIN is sent in small letters although the ad holds capitals, so the check has to ignore
  // case.
  const vin = '/api/Post/CheckGradixReportDuplication?PostID=0&ReportVin=';
  expect((await ask(`${vin}newvin00000000001`, undefined, owner)).body.Message).toBe(
    'Vin number already Exists',
  );
  expect((await ask(`${vin}NEWVIN00000000002`, undefined, owner)).status).toBe(200);

  // 400 ms is longer than the 300 ms that approval takes.
  await new Promise((resolve) => setTimeout(resolve, 400));
  const { body } = await ask(slug);
  expect(body).toMatchObject({ StatusID: 16, CustomerID: 1 });
  // The licence's photos stay private.
  expect(body.AdImages.map((image: { EncryptedName: string }) => image.EncryptedName)).toEqual(
    ad.AdImages.slice(1).map(({ EncryptedName }) => EncryptedName),
  );
});

test.each([
  ['a photo that was never uploaded', { AdImages: [{ AIImageTypeID: 98, EncryptedName: 'x' }] }],
  ['no photos', { AdImages: [] }],
  ['a model of another make', { MakeID: 6 }],
  ['a price in words', { Price: 'much' }],
  ['an unknown city', { CityID: 99 }],
  ['no case', { AIPostCaseID: '' }],
])('%s is refused', async (_, change) => {
  const owner = await signIn('+962790000001');
  // The change is spread last and replaces one field of a valid ad, so the 400 can be put down to
  // that field.
  const { status } = await ask('/api/Post/SaveAIPost', { ...(await newAd(owner)), ...change }, owner);
  expect(status).toBe(400);
});
