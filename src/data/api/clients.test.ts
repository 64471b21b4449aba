/*
 * Checks the three API clients against a fake server: the headers and addresses they send, how
 * they read bodies, what a failure carries, when a 401 asks to sign out, and how an answer is
 * fitted to its stated shape. The tests share `user`, which the clients read through the getter
 * given to `connectClients`, so assigning it signs somebody in or out. `serve` sets the next
 * answers and `requests` holds what was sent. The idle timeout and the query builder are tested
 * directly.
 */
import { requests, serve } from '@/testing/fakeServer';

import { API, APP_SECRET } from '@/data/constants/settings';

import { apiClient, connectClients, inspectionApiClient, inspectionClientApiClient } from './clients';
import { withQuery } from './query';
import { withIdleTimeout } from './timeLimit';

let user: { access_token?: string; UserAccountId?: number } | null = null;
const onUnauthorized = jest.fn();

// Each test starts as a guest, with a server that answers without a body.
beforeEach(() => {
  user = null;
  onUnauthorized.mockClear();
  connectClients({ user: () => user, onUnauthorized });
  serve();
});

const all = { main: apiClient, inspection: inspectionApiClient, inspectionClient: inspectionClientApiClient };

// Only the main client adds the account id, as text: 7 travels as `'7'`. An empty token counts as
// no sign-in.
test.each([
  ['main', null, {}],
  ['inspection', null, {}],
  ['main', { access_token: '' }, {}],
  ['main', { access_token: 't' }, { Authorization: 'Bearer t' }],
  ['main', { access_token: 't', UserAccountId: 7 }, { Authorization: 'Bearer t', UserAccountId: '7' }],
  ['inspection', { access_token: 't', UserAccountId: 7 }, { Authorization: 'Bearer t' }],
  ['inspectionClient', { access_token: 't', UserAccountId: 7 }, { Authorization: 'Bearer t' }],
] as const)('%s client, user %j: headers %j beside the secret', async (client, signedIn, expected) => {
  user = signedIn;
  await all[client].get('api/x');
  const { Authorization, UserAccountId, AppSecret } = requests[0].headers;
  // `toEqual` treats an undefined field as absent, so `{}` stands for neither header being sent.
  expect({ Authorization, UserAccountId }).toEqual({ ...expected });
  expect(AppSecret).toBe(APP_SECRET);
});

// The same options serve both calls: the guest's keeps the given header, and the one after the
// sign-in replaces it.
test('a given authorization yields to the signed-in one only', async () => {
  const options = { headers: { Authorization: 'Bearer given' } };
  await apiClient.get('api/x', options);
  user = { access_token: 't' };
  await apiClient.get('api/x', options);
  expect(requests.map(({ headers }) => headers.Authorization)).toEqual(['Bearer given', 'Bearer t']);
});

// An absolute address is appended like a path, so the request and its headers still go to the base
// host.
test('paths join the base address with one slash and never leave it', async () => {
  for (const path of ['api/x', '/api/x', 'https://elsewhere.example/x']) await inspectionApiClient.get(path);
  expect(requests.map(({ url }) => url)).toEqual([
    `${API.GRADIX_BASE_URL}api/x`,
    `${API.GRADIX_BASE_URL}api/x`,
    `${API.GRADIX_BASE_URL}https://elsewhere.example/x`,
  ]);
});

// A space becomes `%20` rather than `+`, and a real plus `%2B`. Null and undefined keep their
// parameter.
test('query values travel encoded, absent ones as their word', () => {
  expect(withQuery('a', { Name: 'a&b=c +1#', None: null, Missing: undefined })).toBe(
    'a?Name=a%26b%3Dc%20%2B1%23&None=null&Missing=undefined',
  );
});

// Bodies are parsed whatever their kind, so `12` arrives as a number; a text that is no JSON stays
// a text.
test.each([
  ['an empty body', '', null],
  ['a number', '12', 12],
  ['JSON', '{"a":1}', { a: 1 }],
  ['a plain text', 'saved', 'saved'],
])('%s is read', async (_, body, data) => {
  serve(() => ({ body }));
  expect((await apiClient.get('api/x')).data).toEqual(data);
});

// A leading blank does not let a web page pass as plain text, unlike `saved` above. `response` is
// expected only where the server refused, with its body parsed if it is JSON and raw if not.
test.each([
  ['no network', 'offline', { message: 'Network Error' }],
  ['a web page in place of the answer', { body: ' <html>' }, { message: expect.any(String) }],
  ['a cut-off answer', { body: '{"a":[1,' }, { message: expect.any(String) }],
  [
    'a refusal',
    { status: 400, body: { Message: 'No' } },
    { message: expect.any(String), response: { status: 400, data: { Message: 'No' } } },
  ],
  [
    'a broken server',
    { status: 502, body: '<html>' },
    { message: expect.any(String), response: { status: 502, data: '<html>' } },
  ],
] as const)('%s fails with nothing but data', async (_, answer, failure) => {
  user = { access_token: 'private-token' };
  serve(() => answer);
  const caught = await apiClient.post('api/x', { password: 'private-word' }).catch((error) => error);
  expect(caught).toEqual(failure);
  // The token and the password were planted to be looked for here. Ignoring case, `secret` also
  // matches the header name `AppSecret`, so a failure that carried the request's headers would
  // show.
  expect(JSON.stringify(caught)).not.toMatch(/private|secret/i);
});

// The last column is how often the sign-out is asked for. A 401 to the logout request must not ask
// for another one.
test.each([
  ['the main client', apiClient, 'api/x', 1],
  ['the inspection client', inspectionApiClient, 'api/x', 0],
  ['the sign-out itself', apiClient, 'api/Account/AppUserLogout', 0],
])('a 401 for %s asks to sign out %#', async (_, client, path, times) => {
  user = { access_token: 't' };
  serve(() => ({ status: 401, body: { Message: 'Expired' } }));
  await expect(client.get(path)).rejects.toMatchObject({ response: { status: 401 } });
  // One call, with the server's message as its only argument.
  expect(onUnauthorized.mock.calls).toEqual(times ? [['Expired']] : []);
});

test('a guest who is refused has no sign-in to end', async () => {
  serve(() => ({ status: 401 }));
  await expect(apiClient.get('api/x')).rejects.toMatchObject({ response: { status: 401 } });
  expect(onUnauthorized).not.toHaveBeenCalled();
});

// Five steps of 900 ms make 4500 ms, far beyond the patience of 1000, yet no single gap reaches
// it. Each move must therefore restart the wait.
test('a request fails once nothing has moved for a while, and not before', async () => {
  jest.useFakeTimers();
  const outcome = jest.fn();
  const moves: (() => void)[] = [];
  // The inner promise never settles, so only the timeout can end the request.
  void withIdleTimeout({ patience: 1000 }, (watch) => {
    moves.push(watch.onDownloadProgress);
    return new Promise(() => {});
  }).catch(outcome);
  for (let step = 0; step < 5; step++) {
    jest.advanceTimersByTime(900);
    moves[0]();
  }
  // Lets pending promise callbacks run, as a rejection reaches `outcome` in a microtask and not
  // while the timers advance.
  await Promise.resolve();
  expect(outcome).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  await Promise.resolve();
  await Promise.resolve();
  expect(outcome).toHaveBeenCalledWith({ message: 'No answer in time' });
  jest.useRealTimers();
});

describe('an answer has the shape that its type names', () => {
  type Car = { Name?: string | null; Photos?: { Path?: string }[]; Years?: number[] };
  type Body = { Heading?: string; ads?: Car[]; best?: Car | null; report?: unknown };
  // Odd values under names that the shape leaves out: nulls, empty records and mixed lists that
  // must come through untouched.
  const unnamed = { Scores: [null, 1, {}, [{ Notes: [] }]], Inventory: { Spin: {}, None: null }, Name: {} };
  const car = { Photos: [{}], Years: [] } as const;
  // In a shape `[car]` is a list of records, `car` a single record, `[{}]` a list of records with
  // nothing further to check, `[]` a list of plain values, and `'any'` is left unchecked.
  const ask = () => apiClient.get<Body>('api/x', { shape: { ads: [car], best: car, report: 'any' } });

  // Without a third column the body itself is expected back. An empty record becomes null as a
  // field but stays as an entry of a list, and a list that is missing is not added.
  test.each<[string, unknown, unknown]>([
    ['what fits stays', { ads: [{ Name: 'a', Years: [1] }], report: { a: [{}] } }, undefined],
    ['what is not named stays', { ...unnamed, best: unnamed, ads: [{ Photos: [unnamed] }] }, undefined],
    ['what is not checked stays', { report: {} }, undefined],
    [
      'anything in place of a list',
      { ads: 'none', best: { Photos: {}, Years: null } },
      { ads: [], best: { Photos: [], Years: [] } },
    ],
    ['anything in place of a record', { best: [1] }, { best: null }],
    ['an empty record', { best: {}, ads: [{}] }, { best: null, ads: [{}] }],
    [
      'entries of another kind',
      { ads: [null, 'x', [], { Years: [null, {}, 2] }] },
      { ads: [{ Years: [2] }] },
    ],
  ])('%s', async (_, body, expected = body) => {
    serve(() => ({ body }));
    expect((await ask()).data).toEqual(expected);
  });

  // Each body is wrapped in a row of its own; otherwise `test.each` would spread the entries of
  // `Scores` over the arguments.
  test.each([[unnamed], [unnamed.Scores]])(
    'an answer or a failure without a shape stays: %j',
    async (body) => {
      serve(() => ({ body }));
      expect((await apiClient.get('api/x')).data).toEqual(body);
      serve(() => ({ status: 400, body }));
      await expect(apiClient.get('api/x')).rejects.toHaveProperty('response.data', body);
    },
  );

  // A list where a record is due rejects the request, while an empty body gives null for a record
  // shape and `[]` for a list shape.
  test('something else as a whole is a failure, no body is none or an empty list', async () => {
    serve(() => ({ body: '[]' }));
    await expect(ask()).rejects.toEqual({ message: expect.any(String) });
    serve();
    expect((await ask()).data).toBeNull();
    for (const body of ['', 'null']) {
      serve(() => ({ body }));
      expect((await apiClient.get<Car[]>('api/x', { shape: [car] })).data).toEqual([]);
    }
  });

  test('a request that leaves it out does not compile', () => {
    // @ts-expect-error The lists are not stated.
    const unstated = () => apiClient.get<Body>('api/x');
    // Gives `Years` but not `Photos`, the other list of a car.
    const best = { Years: [] } as const;
    // @ts-expect-error One of them is missing.
    const partly = () => apiClient.get<Pick<Body, 'best'>>('api/x', { shape: { best } });
    expect([unstated, partly]).toHaveLength(2);
  });
});

test('a late 401 of an earlier sign-in leaves the newer one', async () => {
  user = { access_token: 'old' };
  // The user changes while the request is under way: it left with `old`, and by the time the 401
  // arrives `new` is signed in, whose session must not be ended.
  serve(() => {
    user = { access_token: 'new' };
    return { status: 401 };
  });
  await expect(apiClient.get('api/x')).rejects.toBeTruthy();
  expect(onUnauthorized).not.toHaveBeenCalled();
});
