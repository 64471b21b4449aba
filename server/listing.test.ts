/*
 * Exercises the routes around inspection reports and the ads made from them, with requests
 * injected straight into a Fastify server. One server is built before the tests and closed after
 * them, so they share it and an ad saved by one test can still be there for a later one. Requests
 * go through ask, which adds the app secret and the caller's token, and signIn supplies tokens for
 * different people. Later tests turn a looked-up report into an ad with adOf, then save, change
 * and read it back.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
let app: FastifyInstance;
beforeAll(async () => {
  // Approval is set to a tenth of a second so that the test which publishes an ad can wait for it.
  // Raise this and the 200 ms pause in that test has to grow too.
  app = await buildServer({ ads: 30, appSecret: SECRET, approvalSeconds: 0.1 });
});
afterAll(() => app.close());

/**
 * A payload makes the request a POST, and without one it is a GET. An empty token leaves the
 * authorization header empty. The answer is parsed as JSON whatever its status, so a route that
 * replies with anything else makes ask throw.
 */
async function ask(url: string, token: string, payload?: object) {
  const headers = { appsecret: SECRET, authorization: token && `Bearer ${token}` };
  const answer = await app.inject({ method: payload ? 'POST' : 'GET', url, payload, headers });
  return { status: answer.statusCode, body: answer.json() };
}
/**
 * The place is the last digit of the phone number: 1 gives +962790000001. Keep it to one digit, or
 * the number gets longer.
 */
const signIn = async (place: number): Promise<string> =>
  (
    await ask('/api/Account/WhatsappVerifyPhoneCodeOnSignin', '', {
      PhoneNumber: `+96279000000${place}`,
      PhoneVerifyToken: '123456',
    })
  ).body.access_token;

const FRESH = ['820001', 'JTNB11HK5K3000001'];
const lookUp = (token: string, [number, vin]: string[]) =>
  ask(`/gradix/api/CarSale/GetGradixedCar?GradixSerialNumber=${number}&GradixVIN=${vin}`, token);

test('a report is there for its owner and for who followed its link', async () => {
  const [owner, showroom] = [await signIn(1), await signIn(2)];
  expect((await lookUp(owner, FRESH)).body.GradixReportObj).toMatchObject({ SerialNumber: FRESH[0] });
  // Serial number and VIN must belong together: with only the last digit of the VIN changed, even
  // the owner gets 404.
  expect((await lookUp(owner, ['820001', 'JTNB11HK5K3000009'])).status).toBe(404);
  // This refusal has to come before the metadata request below. The same lookup succeeds
  // afterwards, which shows that sending the PrivateURL is what opened the report to the showroom.
  expect((await lookUp(showroom, FRESH)).status).toBe(404);
  const meta = { CustomerID: 2, PrivateURL: 'car820001' };
  expect((await ask('/api/Post/GetAdMetaData', showroom, meta)).body.GradixReportData).toBeTruthy();
  expect((await lookUp(showroom, FRESH)).status).toBe(200);
});

test.each<[string, string, string, string?]>([
  ['a car that failed', '820003', 'JN1BJ0RP2GM000003', 'Report result does not qualify for ad'],
  ['a fresh one', FRESH[0], FRESH[1], undefined],
])('may be listed: %s', async (_, number, vin, message) => {
  const query = `GradixSerialNumber=${number}&ReportVin=${vin}&PostID=0&ConditionTypeID=9`;
  const { body } = await ask(`/api/Post/CheckGradixReportDuplication?${query}`, await signIn(1));
  // An undefined message means that the reply carries no Message at all, which is how a report
  // that may be listed is recognised.
  expect(body.Message).toBe(message);
});

// A known VIN gives its model, an unknown one still answers 200 but without a model, and the VIN
// of an inspected car is refused with 400.
test.each([
  ['W1KAF4GB5RR000005', 200, 2806],
  ['UNKNOWN0000000001', 200, undefined],
  [FRESH[1], 400, undefined],
])('a new car by its VIN: %s', async (vin, status, model) => {
  const answer = await ask(`/gradix/api/CarSale/GetVehcileByVIN?VIN=${vin}`, await signIn(3));
  expect([answer.status, answer.body.vehicleInfo?.ModelID]).toEqual([status, model]);
});

/** An ad as the app makes it from a report. */
async function adOf(owner: string, [GradixSerialNumber, ReportVin]: string[]) {
  // The owner must be allowed to see the report and its gallery needs at least one picture,
  // otherwise reading the fields below throws. The replaced notes and the score of 100 are
  // deliberate markers: the tests check which of the sent values survive.
  const { GradixReportObj: report, Gallery } = (await lookUp(owner, [GradixSerialNumber, ReportVin])).body;
  return {
    GradixSerialNumber,
    ReportVin,
    IsGradixed: true,
    GradixReport: { ...report, ReportNotes: [{ NoteInfo: 'as sent' }] },
    CarInspectionScore: 100,
    StatusID: 38,
    MakeID: report.MakeID,
    ModelID: report.ModelID,
    ModelYearCode: Number(report.ProductionYear),
    CityID: 1,
    FuelTypeID: report.FuelTypeID,
    VehicleTypeID: 23,
    TransmissionTypeID: 6,
    ExteriorColorID: 1,
    InteriorColorID: 5,
    IsCustomPaid: true,
    Price: 15000,
    AdImages: [{ EncryptedName: Gallery[0].EncryptedName, IsPrimaryImage: true, IsGradixImage: true }],
  };
}

test('the ad made from a report is found, and changed by its owner alone', async () => {
  const [owner, other] = [await signIn(1), await signIn(2)];
  const ad = await adOf(owner, FRESH);
  const draft = await ask('/api/Post/SaveAd', owner, ad);
  expect(draft.body.StatusID).toBe(38);
  const { PostID } = draft.body;
  // StatusID follows the spread, so 15 replaces the draft's 38.
  const change = { ...ad, PostID, Price: 14500, StatusID: 15 };
  // The stranger sends exactly the body that the owner sends next, so only the token can explain
  // the 403.
  expect((await ask('/api/Post/UpdateAd', other, change)).status).toBe(403);
  expect((await ask('/api/Post/UpdateAd', owner, change)).body).toEqual({ PostID, StatusID: 15 });
  // Waits 200 ms, twice the approval time of 100 ms, because the search below expects the ad to be
  // public.
  await new Promise((resolve) => setTimeout(resolve, 200));
  const { ads } = (await ask('/api/Post/SearchAds', '', { PageNO: 1, SortBy: 1 })).body;
  const found = ads.find((one: { PostID: number }) => one.PostID === PostID);
  // The score sent was 100 and the search shows 86, so the client's figure is not the one used.
  // IsGradixed goes in as true and comes back as 1.
  expect(found).toMatchObject({ Price: 14500, IsGradixed: 1, CarInspectionScore: 86 });
  const { post } = (await ask(`/api/Post/GetAdData?PostID=${PostID}&ViewerID=1`, owner)).body;
  expect(post).toMatchObject({ InspectionDate: expect.any(String), AdImages: [{ IsGradixImage: true }] });
  // The whole report must come back as it was sent, including the altered note.
  expect(post.GradixReport).toEqual(ad.GradixReport);

  await ask('/api/Post/UpdateAd', owner, { ...change, IsPriceHidden: true, Price: 60_000 });
  const edited = await ask(`/api/Post/GetAdData?PostID=${PostID}&ViewerID=1`, owner);
  // The public page hides the price even when the owner's token is sent. Only GetAdData gives back
  // the 60,000.
  const shown = await ask(`/api/Post/GetPublicAd?PostSlug=${edited.body.post.PostSlug}`, owner);
  // The owner finds a hidden price again.
  expect([edited.body.post.Price, shown.body.Price]).toEqual([60_000, 0]);
  expect((await ask(`/api/Post/GetAdData?PostID=${PostID}&ViewerID=1`, other)).status).toBe(403);
});

test("a showroom's inspected cars show which are listed, and which ads have an older report", async () => {
  const showroom = await signIn(2);
  const { UserAccountID } = (await ask('/api/Account/GetDealerPrivateProfile?ProfileID=2', showroom)).body;
  const load = async () => {
    const path = `/api/Post/onGetAllGradixInspectedReport?UserAccountId=${UserAccountID}`;
    // Takes the first and fourth cars by position, so the test depends on the order of this list.
    const [fresh, , , renewed] = (await ask(path, showroom)).body;
    return [fresh, renewed];
  };
  const stateOf = (car: any) => [car.IsTarvPostCreated, !!car.ParentSerialNumber];
  const adFor = (car: any) => adOf(showroom, [car.GradixSerialNumber, car.ReportVin]);

  const [fresh, renewed] = await load();
  expect([fresh, renewed].map(stateOf)).toEqual([
    [0, false],
    [1, true],
  ]);
  await ask('/api/Post/SaveAd', showroom, await adFor(fresh));
  // The renewed car already has an ad, so its PostID is sent to update that ad with the newer
  // report. Afterwards the car no longer names a parent report.
  await ask('/api/Post/UpdateAd', showroom, { ...(await adFor(renewed)), PostID: renewed.PostID });
  expect((await load()).map(stateOf)).toEqual([
    [1, false],
    [1, false],
  ]);
});
