/*
 * Tests the server as a whole through injected requests, from access and sign-in to lists, credit,
 * profiles and pictures. All tests share one server with 200 ads, so a registered number, a new
 * password or spent credit stays for the tests after it. Most requests go through ask, which sends
 * the application key, and the tests that need a user sign in afresh by phone code.
 */
import type { FastifyInstance } from 'fastify';

import { buildServer } from './index';

const SECRET = 'test-secret';
let app: FastifyInstance;
beforeAll(async () => {
  app = await buildServer({ ads: 200, appSecret: SECRET, demoPassword: 'secret1' });
});
afterAll(() => app.close());

type Method = 'GET' | 'POST' | 'DELETE';
async function ask(method: Method, url: string, payload?: object, token?: string) {
  // Without a token the request is a guest's, but it still carries the application key.
  const headers = { appsecret: SECRET, ...(token && { authorization: `Bearer ${token}` }) };
  const answer = await app.inject({ method, url, payload, headers });
  // An empty body becomes null, because JSON.parse would throw on an empty text.
  return { status: answer.statusCode, body: answer.body ? JSON.parse(answer.body) : null };
}
async function signIn(phone: string): Promise<string> {
  const { body } = await ask('POST', '/api/Account/WhatsappVerifyPhoneCodeOnSignin', {
    PhoneNumber: phone,
    PhoneVerifyToken: '123456',
  });
  return body.access_token;
}
/**
 * This number signs in user 1 and the next one user 2; the tests write these ids into their
 * requests.
 */
const individual = () => signIn('+962790000001');
const showroom = () => signIn('+962790000002');

describe('who may ask', () => {
  test('a request without the application key is refused', async () => {
    // All three spellings lead to the same route: plain, with a doubled slash, and with the "a"
    // written as %61. The access check goes by the matched route, so none of them gets past the
    // key.
    for (const url of [
      '/api/Post/getHomeFirstData',
      '//api/Post/getHomeFirstData',
      '/%61pi/Post/getHomeFirstData',
    ]) {
      const answer = await app.inject(url);
      expect(answer.statusCode).toBe(401);
      expect(answer.json().Message).toBeTruthy();
    }
  });

  test('a forged, changed or ended token is refused', async () => {
    const token = await individual();
    // The first has no valid signature at all. The second changes the id from 1 to 2 under a
    // signature made for 1. The third makes the signature 44 characters long instead of 43, which
    // fails on length before the bytes are compared.
    for (const bad of ['x', token.replace(/^1\./, '2.'), `${token}a`]) {
      expect((await ask('GET', '/api/Post/getHomeFirstData', undefined, bad)).status).toBe(401);
    }
    // The signature still fits after the logout, so the refusal has to come from the revoked
    // tokens that checkAccess looks up.
    await ask('GET', '/api/Account/AppUserLogout', undefined, token);
    expect((await ask('GET', '/api/Post/getHomeFirstData', undefined, token)).status).toBe(401);
  });

  // Some rows name user 2 outright. Others give the caller's own id, 1, together with post 910008,
  // which belongs to user 2, so comparing the id in the request with the token is not enough
  // there: the owner of the post counts.
  test.each<[Method, string, object | undefined]>([
    ['GET', '/api/Account/GetUserProfile?ProfileID=2&CustomerID=2', undefined],
    ['GET', '/api/Mobile/GetMobileAppNotifications?CustomerID=2&PageNo=1', undefined],
    ['GET', '/api/Post/AddToFavouriteAD?PostID=10001&CustomerID=2', undefined],
    ['GET', '/api/Post/GetAdData?PostID=910008&ViewerID=1', undefined],
    ['GET', '/api/Post/ChangePostPublishStatus?PostID=910008&isActive=false&CustomerID=1', undefined],
    ['POST', '/api/Post/DeleteAd', { PostID: 910008, StatusID: 18, ModifiedBy: 1 }],
    ['POST', '/api/Account/UpdateUserProfile', { UserID: '2', FirstName: 'x' }],
    ['POST', '/api/Account/ChangePassword', { Id: 2, Password: 'abcdef', ConfirmPassword: 'abcdef' }],
    ['DELETE', '/api/Admin/DeleteUser?UserID=2&ModifiedBy=2', undefined],
    ['DELETE', '/api/Account/DeleteUserLocation?UserLocationID=20&ModifiedBy=2', undefined],
  ])('%s %s of another user is refused', async (method, url, payload) => {
    expect((await ask(method, url, payload, await individual())).status).toBe(403);
    // The key is sent here as well, so this 401 is about the missing sign-in and not about the
    // application.
    expect((await ask(method, url, payload)).status).toBe(401);
  });
});

describe('signing in', () => {
  // Sends a form instead of JSON and leaves out the application key, which is not asked for
  // because /token lies outside the API paths.
  const token = (UserName: string, Password: string) =>
    app.inject({
      method: 'POST',
      url: '/token',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      payload: new URLSearchParams({ UserName, Password, grant_type: 'password', Language: 'en' }).toString(),
    });

  test('a password opens the account, a wrong one tells why not', async () => {
    expect((await token('+962790000003', 'secret1')).json()).toMatchObject({ RoleID: 4, UserID: 3 });
    expect((await token('dealer@tarv.example', 'nope')).json()).toMatchObject({
      error: 'invalid_grant',
      error_description: expect.any(String),
    });
  });

  test('a new number registers and is signed in by its code', async () => {
    const send = () =>
      ask('POST', '/api/Account/SendWhatsappVerificationCodeOnSignin', { PhoneNumber: '+962771234567' });
    // At this point the number has no account, which the answer tells by the Message "0"; after
    // the registration below the same request gives 200.
    expect((await send()).body.Message).toBe('0');
    const record = { UserName: 'Rana Saleh', PhoneNumber: '+962771234567', RoleID: 1, StatusID: 12 };
    const { body: id } = await ask('POST', '/api/Account/WhatsppRegister', record);
    // The request names neither the number nor the user, only the code. A wrong code must not use
    // up the registration, since the right one is expected to work straight after it.
    expect((await ask('GET', '/api/Account/VerifyPhone?PhoneVerifyToken=000000')).status).toBe(400);
    const { body } = await ask('GET', '/api/Account/VerifyPhone?PhoneVerifyToken=123456');
    // The first name is the first word of the registered UserName, "Rana Saleh".
    expect(body).toMatchObject({ UserID: id, FirstName: 'Rana', RoleID: 1 });
    expect((await ask('POST', '/api/Account/WhatsppRegister', record)).body.Message).toBe('UC_Phone');
    expect((await send()).status).toBe(200);
  });

  test('a recovered password replaces the old one', async () => {
    // The plus sign goes out unescaped, which query parsers commonly read as a space; the number
    // has to be found all the same.
    const { body: Id } = await ask(
      'GET',
      '/api/Account/ForgotPassword?UserName=+962790000002&Type=1&Language=en',
    );
    const check = { Id, PhoneNumber: '+962790000002', PhoneVerifyToken: '123456' };
    const fresh = { NewPassword: 'another1', ConfirmPassword: 'another1', Reset_token: '123456', UserID: 2 };
    // Even with the right Reset_token the password cannot be set before the code has been checked;
    // the same request succeeds further down.
    expect((await ask('POST', '/api/Account/SetPassword', fresh)).status).toBe(400);
    expect((await ask('POST', '/api/Account/ForgotPasswordVerificationCode', check)).body).toEqual({
      Result: 4,
      ID: 2,
    });
    // The code counts once: a second check gives Result 2 and no ID, yet it does not undo the
    // first, as the new password is still accepted afterwards.
    expect((await ask('POST', '/api/Account/ForgotPasswordVerificationCode', check)).body).toEqual({
      Result: 2,
    });
    expect((await ask('POST', '/api/Account/SetPassword', fresh)).status).toBe(200);
    // Later tests sign this user in by phone code, so the changed password does not disturb them.
    expect((await token('+962790000002', 'another1')).json().UserID).toBe(2);
  });
});

describe('lists', () => {
  test('pages of the search follow each other without gap or repeat', async () => {
    const first = await ask('POST', '/api/Post/SearchAds', { PageNO: 1 });
    const count = first.body.AdsCount;
    const ids: number[] = [];
    // Asks for one page beyond the last, which must add nothing: a count of 200 would make 14
    // pages of up to 15 ads, and the loop would go on to page 15.
    for (let PageNO = 1; PageNO <= Math.ceil(count / 15) + 1; PageNO++) {
      const { body } = await ask('POST', '/api/Post/SearchAds', { PageNO });
      ids.push(...body.ads.map((ad: { PostID: number }) => ad.PostID));
    }
    expect(first.body.ads).toHaveLength(15);
    // The length shows a gap or a surplus, and the size of the set below shows a repeat that the
    // length alone could hide.
    expect(ids).toHaveLength(count);
    expect(new Set(ids).size).toBe(count);
  });

  test('directories hold one role, ten a page', async () => {
    const { body } = await ask('POST', '/api/Account/SearchDealers', { RoleID: 2, PageNumber: 4 });
    expect(body.UserCount).toBe(34);
    // Three full pages take 30 of the 34, which leaves 4 for the fourth.
    expect(body.dealers).toHaveLength(4);
  });

  test('a favourite is marked for its user alone and comes off again', async () => {
    const token = await individual();
    const { body } = await ask('POST', '/api/Post/SearchAds', { PageNO: 2 }, token);
    const ad = body.ads.find((row: { CustomerID: number }) => row.CustomerID !== 1);
    // Reads the same page again and finds the ad by its id, so the ad must stay on page 2
    // throughout the test.
    const marked = async (viewer?: string) => {
      const answer = await ask('POST', '/api/Post/SearchAds', { PageNO: 2 }, viewer);
      return answer.body.ads.find((row: { PostID: number }) => row.PostID === ad.PostID).FavouritePostID;
    };
    const before = await marked(token);
    await ask('GET', `/api/Post/AddToFavouriteAD?PostID=${ad.PostID}&CustomerID=1`, undefined, token);
    // One request both adds and removes, so the expected value depends on the state before: null
    // turns into the post's id, and an id into null.
    expect(await marked(token)).toBe(before === null ? ad.PostID : null);
    expect(await marked()).toBeNull();
    // The second call brings back the state the test began with.
    await ask('GET', `/api/Post/AddToFavouriteAD?PostID=${ad.PostID}&CustomerID=1`, undefined, token);
    expect(await marked(token)).toBe(before);
  });

  test('the steps to the next car never come back to an earlier one', async () => {
    let slug: string = (await ask('POST', '/api/Post/SearchAds', { SortBy: 'Date: Newest' })).body.ads[0]
      .PostSlug;
    const seen = new Set<string>();
    // Thirty steps are enough; the size checked after the loop also fails if the chain ends before
    // that.
    while (slug && seen.size < 30) {
      expect(seen.has(slug)).toBe(false);
      seen.add(slug);
      const query = `PostSlug=${slug}&ViewerID=null&BasePostSlug=${slug}&AdNavigationIndex=1`;
      slug = (await ask('GET', `/api/Post/GetPublicAd?${query}`)).body.NextPostSlug;
    }
    expect(seen.size).toBe(30);
  });
});

test('a boost costs credit and is refused without it', async () => {
  const token = await showroom();
  const boost = () =>
    ask('POST', '/api/Post/BoostUserPost', { PostID: 910008, UserID: 2, DurationID: 3 }, token);
  const first = await boost();
  expect(first.body).toMatchObject({ BoostRequestID: expect.any(Number), CreditAmount: 7 });
  // The first boost leaves a credit of 7. The refused one is told by the id 0 and must leave those
  // 7 untouched.
  expect((await boost()).body).toEqual({ BoostRequestID: 0, CreditAmount: 7 });
});

test.each([
  ['an address of another account', { Email: ' Dealer@Tarv.example ' }, 400],
  ['the own address', { Email: 'ahmad@tarv.example' }, 200],
  ['a record for a name', { FirstName: { $ne: '' } }, 400],
  ['a text for a list', { OfficeHours: 'always' }, 400],
])('a profile saved with %s', async (_, fields, status) => {
  const answer = await ask(
    'POST',
    '/api/Account/UpdateUserProfile',
    { UserID: 1, ...fields },
    await individual(),
  );
  expect(answer.status).toBe(status);
});

test('an uploaded picture comes back as it was; other content is refused', async () => {
  const token = await individual();
  // These are the eight bytes of the PNG signature followed by two zeros, enough to be recognised
  // without being a whole picture.
  const png = Buffer.from('89504e470d0a1a0a0000', 'hex');
  const upload = (imageDataUrl: string) =>
    ask('POST', '/api/Amazon/UploadImages', [{ OriginalName: 'Front.png', imageDataUrl }], token);
  // The label says JPEG while the bytes are PNG; the picture is expected back as image/png, so the
  // content decides and not the label.
  const { body } = await upload(`data:image/jpeg;base64,${png.toString('base64')}`);
  expect(body[0].OriginalName).toBe('Front.png');
  const picture = await app.inject(`/storage/${body[0].EncryptedName}`);
  expect(picture.headers['content-type']).toBe('image/png');
  expect(picture.rawPayload).toEqual(png);
  expect((await upload('data:text/html;base64,PGI+')).status).toBe(400);
});

test('an address with a broken escape is a page that does not exist, not a broken request', async () => {
  // The path is rewritten to "/workshop/100%25" before routing, so it reaches the not-found
  // handler, and with no web folder set that gives 404.
  expect((await app.inject('/workshop/100%')).statusCode).toBe(404);
});

test('an unknown request is told so', async () => {
  // Without the key, which ask adds, this address would give 401 instead.
  expect(await ask('GET', '/api/Nothing/Here')).toMatchObject({
    status: 404,
    body: { Message: expect.any(String) },
  });
});
