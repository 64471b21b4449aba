/*
 * Runs createCarSearch against a fake server and the real store, without any component. A test
 * sets what the server answers, starts searches, lets them settle and then looks at the requests
 * sent, the ads stored and the state of the search. Filters, store and requests are shared by the
 * tests, so the filters and the answers are set anew before each one.
 */
import { requests, serve } from '@/data/api/fakeServer';

import { connectClients } from '@/data/api/clients';
import { changePayload, resetFilters } from '@/data/filters';
import { store } from '@/data/store';
import { checkInternet } from '@/data/utils/values';

import { createCarSearch } from './carSearch';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));
// Each search waits for this check before it sends anything. It says yes unless a test overrides
// it for one call; the other helpers stay real.
jest.mock('@/data/utils/values', () => ({
  ...jest.requireActual('@/data/utils/values'),
  checkInternet: jest.fn(async () => true),
}));
jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * Waits in real time, long enough for the check, the request and the answer to run through their
 * promises.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const ids = () => store.getState().buyReducer.ads?.map((ad) => ad.PostID);
const asked = () => requests.map(({ body }) => body.PageNO);

const answer = (PostID: number, AdsCount = 1, more = {}) => ({
  body: { ads: [{ PostID }], AdsCount, PostBanner: [], ...more },
});

beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  resetFilters();
  // The ad is numbered by the requests so far, which tells pages apart, and a count of 40 leaves
  // more pages to ask for.
  serve(() => answer(requests.length, 40));
});

test('several reasons to search in one turn ask once, with the filters of its end', async () => {
  const search = createCarSearch(false);
  search.follow();
  search.search();
  changePayload({ MinYear: 2020 });
  search.search();
  search.follow();
  await settle();
  // Both calls of search and the first follow begin a load, but only the newest passes the check;
  // the last follow sees one starting and does nothing.
  expect(requests.map(({ body }) => body.MinYear)).toEqual([2020]);
  search.follow();
  // Neither of these two belongs to the key of a search, so following them asks nothing. The order
  // below does.
  changePayload({ PageNumber: 3, isAllLocation: true });
  search.follow();
  await settle();
  expect(requests).toHaveLength(1);
  changePayload({ SortBy: 'Price: Ascending' });
  search.follow();
  await settle();
  expect(requests).toHaveLength(2);
});

test('the answer of an older search never replaces a newer one', async () => {
  const answers: ((value: ReturnType<typeof answer>) => void)[] = [];
  serve(() => new Promise((resolve) => answers.push(resolve)));
  const search = createCarSearch(false);
  search.search();
  // The first search must have sent its request before the second begins. Without this wait the
  // two would merge into one, and there would be no second answer to resolve.
  await settle();
  changePayload({ MinYear: 2020 });
  search.search();
  await settle();
  answers[1](answer(2));
  await settle();
  answers[0](answer(1));
  await settle();
  expect(ids()).toEqual([2]);
  expect(search.getState().phase).toBe('idle');
});

// Banners count as records: 20 + 2 = 22 is more than 15 but not more than 30, so there are two
// pages, while 13 + 2 = 15 just fills the first.
test.each([
  ['more ads than a page with its banners', 20, 2, [1, 2]],
  ['banners fill the page', 13, 2, [1]],
])('next pages while there are %s', async (_, AdsCount, banners, pages) => {
  const PostBanner = Array.from({ length: banners }, () => ({ BannerPosition: 4 }));
  serve(() => answer(requests.length, AdsCount, { PostBanner }));
  const search = createCarSearch(false);
  search.search();
  for (let turn = 0; turn < 3; turn++) {
    await settle();
    search.next();
    // The first call has left the idle phase at once, so this one is ignored.
    search.next();
  }
  await settle();
  expect(asked()).toEqual(pages);
});

test.each([
  ['without a network', () => jest.mocked(checkInternet).mockResolvedValueOnce(false)],
  ['refused', () => serve(() => ({ status: 500 }))],
  ['answered by a page of the network', () => serve(() => ({ body: '<html>' }))],
])('a next page %s keeps the list and is asked for again', async (_, fail) => {
  const search = createCarSearch(false);
  search.search();
  await settle();
  const before = ids();
  fail();
  search.next();
  await settle();
  expect(search.getState()).toMatchObject({ phase: 'idle', failed: 'more' });
  expect(ids()).toEqual(before);
  serve(() => answer(99, 40));
  // After a failure the plain call is ignored, as the end of the list stays in view; only the
  // retry below asks. The one request expected is page 2, counted since the server was last set.
  search.next();
  search.next(true);
  await settle();
  expect(asked()).toEqual([2]);
  expect(ids()).toEqual([...before!, 99]);
});

test('a first page that failed leaves no list behind; pulled down, the old one stays', async () => {
  const search = createCarSearch(false);
  search.search();
  await settle();
  serve(() => ({ status: 500 }));
  // A refresh tells SearchApi that it is one and a new search does not. On the same failure the
  // first therefore keeps its ad, while the second ends with an empty list.
  search.refresh();
  await settle();
  expect(ids()).toHaveLength(1);
  search.search();
  await settle();
  expect(ids()).toEqual([]);
  expect(search.getState().failed).toBe('list');
});
