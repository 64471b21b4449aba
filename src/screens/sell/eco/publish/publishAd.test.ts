/*
 * Runs publishAd against a fake server and looks at which case ID each attempt sends, what the
 * draft keeps after a failure, and when a second publish counts as the same ad. Case IDs are
 * random, so the tests compare them with each other and never with a fixed value. Each test starts
 * from a cleared draft with an empty car.
 */
import { requests, serve } from '@/testing/fakeServer';

import { connectClients } from '@/data/api/clients';
import { store } from '@/data/store';
import { clearEcoDraft, updateEcoDraft } from '@/data/store/ecoListing';
import { emptyCar } from '@/data/vehicle/carForm';

import { publishAd } from './publishAd';

jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * What a handler given to serve may answer: 'offline', or an object with a status or a body.
 */
type Answer = Awaited<ReturnType<NonNullable<Parameters<typeof serve>[0]>>>;

/**
 * Turns a rejection into false, so a test can go on with the next attempt.
 */
const isPublished = () =>
  publishAd('+962').then(
    () => true,
    () => false,
  );

/** Publishes once for each given server response; returns the attempts' case ids as letters. */
async function tryToPublish(...answers: Answer[]) {
  // A copy, because shift() empties it while the loop still counts by answers.length.
  const left = [...answers];
  // Token requests succeed without using up an answer, so each answer belongs to one post of the
  // ad.
  serve((path) => (path.includes('GetLabToken') ? { body: { Token: 't' } } : left.shift()));
  const outcomes: boolean[] = [];
  for (let index = 0; index < answers.length; index++) outcomes.push(await isPublished());
  const cases = requests.flatMap(({ body }) => body?.AIPostCaseID ?? []);
  // An ID gets the letter of its first appearance: 7, 7, 9 has the distinct IDs 7 and 9 and gives
  // 'aab'.
  const letters = cases.map((id) => 'abc'[[...new Set(cases)].indexOf(id)]).join('');
  return { outcomes, letters };
}

// The store is shared by the tests; a case ID left in the draft would be used again.
beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  store.dispatch(clearEcoDraft());
  store.dispatch(updateEcoDraft({ car: emptyCar({}) }));
});

// Only a refusal of the first try gives up the case. After a lost answer the ad may already exist,
// so a later refusal keeps it: 'aaa'.
test.each<[string, Answer[], string]>([
  ['a lost answer', ['offline', { body: {} }], 'aa'],
  ['a broken server', [{ status: 502 }, 'offline', { body: {} }], 'aaa'],
  ['a refusal', [{ status: 400 }, { body: {} }], 'ab'],
  ['a lost answer, then a refusal', ['offline', { status: 400 }, { body: {} }], 'aaa'],
])('after %s the next try has the right case', async (_, answers, cases) => {
  const { outcomes, letters } = await tryToPublish(...answers);
  expect(letters).toBe(cases);
  expect(outcomes).toEqual(answers.map((_answer, index) => index === answers.length - 1));
});

test('without a token nothing is sent, and the draft stays', async () => {
  store.dispatch(updateEcoDraft({ notes: 'mine' }));
  serve(() => ({ status: 500 }));
  expect(await isPublished()).toBe(false);
  // The one request is for the token; no ad was posted.
  expect(requests).toHaveLength(1);
  expect(store.getState().ecoListing.draft.notes).toBe('mine');
});

const sentAds = () => requests.flatMap(({ url, body }) => (url.endsWith('SaveAIPost') ? body : []));

test('published again while the first try runs, it stays one ad and has what was entered since', async () => {
  let arrive = (_: Answer) => {};
  const answers = [new Promise<Answer>((resolve) => (arrive = resolve)), { body: {} }];
  serve((path) => (path.includes('GetLabToken') ? { body: { Token: 't' } } : answers.shift()));
  // publishAd stores the case ID before its first await, so the second call already finds it.
  const tries = [isPublished(), isPublished()];
  store.dispatch(updateEcoDraft({ notes: 'more' }));
  tries.push(isPublished());
  arrive({ body: {} });
  expect(await Promise.all(tries)).toEqual([true, true, true]);
  // Three tries make two posts: the first two have equal content and share one.
  expect(sentAds().map(({ Description }) => Description)).toEqual([null, 'more']);
  expect(new Set(sentAds().map(({ AIPostCaseID }) => AIPostCaseID)).size).toBe(1);
});

// The last column counts distinct case IDs. A VIN decides alone; without one the whole car must be
// equal, so a new price means another ad.
test.each([
  ['the same car updates it', { vin: '' }, {}, 1],
  ['the same VIN updates it', { vin: 'A' }, { price: '9000' }, 1],
  ['another VIN is a new ad', { vin: 'A' }, { vin: 'B' }, 2],
  ['another car without a VIN is a new ad', { vin: '' }, { price: '9000' }, 2],
])('in the steps of a published ad, %s', async (_, first, change, ads) => {
  serve((path) => ({ body: path.includes('GetLabToken') ? { Token: 't' } : {} }));
  for (const typed of [first, { ...first, ...change }]) {
    store.dispatch(updateEcoDraft({ car: { ...emptyCar({}), ...typed } }));
    expect(await isPublished()).toBe(true);
  }
  expect(new Set(sentAds().map(({ AIPostCaseID }) => AIPostCaseID)).size).toBe(ads);
});
