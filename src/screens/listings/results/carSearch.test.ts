/*
 * Runs the car searches against a fake server and checks what ends up in the store, which pages
 * were asked for and which state the search reports. The store and the filters are shared by the
 * tests, so both are reset before each one. A test usually sets an answer with `serve`, starts a
 * search, lets it settle and then compares `ids` and `asked`. The expected pages rely on `serve`
 * also starting the record of requests anew.
 */
import { requests, serve } from '@/testing/fakeServer';

import { connectClients } from '@/data/api/clients';
import { changeSearch, resetFilters } from '@/data/filters';
import { store } from '@/data/store';
import { clearCarResults } from '@/data/store/carResults';
import { logout, setLoginUser } from '@/data/store/login';
import { setOwnProfile } from '@/data/store/ownProfile';
import type { PrivateProfile } from '@/data/types';
import { checkInternet } from '@/data/utils/values';
import { settled } from '@/testing/settled';

import { createCarSearch } from './carSearch';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
// Only the network check is replaced, and it says yes unless a test overrides it; the other
// helpers stay real.
jest.mock('@/data/utils/values', () => ({
  ...jest.requireActual('@/data/utils/values'),
  checkInternet: jest.fn(async () => true),
}));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const ids = () => store.getState().carResults.ads?.map((ad) => ad.PostID);
const asked = () => requests.map(({ body }) => body.PageNO);

/**
 * Each answer holds a single ad, however large its AdsCount: paging goes by the count, not by the
 * ads received.
 */
const answer = (PostID: number, AdsCount = 1, more = {}) => ({
  body: { ads: [{ PostID }], AdsCount, PostBanner: [], ...more },
});

beforeEach(() => {
  store.dispatch(clearCarResults());
  connectClients({ user: () => null, onUnauthorized: () => {} });
  resetFilters();
  // The request's number becomes the ad's ID, so page 1 brings ad 1 and page 2 ad 2. A count of 40
  // leaves more to load after the first page.
  serve(() => answer(requests.length, 40));
});

test('the answer of an older search never replaces a newer one', async () => {
  // Keeps the resolvers, so that the test can answer the second request before the first.
  const answers: ((value: ReturnType<typeof answer>) => void)[] = [];
  serve(() => new Promise((resolve) => answers.push(resolve)));
  const search = createCarSearch(false);
  void search.search();
  await settled();
  changeSearch({ MinYear: 2020 });
  void search.search();
  await settled();
  answers[1](answer(2));
  await settled();
  answers[0](answer(1));
  await settled();
  expect(ids()).toEqual([2]);
  expect(search.getState().phase).toBe('idle');
});

// With pages of 15, 20 ads and 2 banners make 22: more than 15, so page 2 is asked for, but not
// more than 30, so page 3 is not. 13 and 2 make exactly 15, and one page is enough.
test.each([
  ['more ads than a page with its banners', 20, 2, [1, 2]],
  ['banners fill the page', 13, 2, [1]],
])('next pages while there are %s', async (_, AdsCount, banners, pages) => {
  const PostBanner = Array.from({ length: banners }, () => ({ BannerPosition: 4 }));
  serve(() => answer(requests.length, AdsCount, { PostBanner }));
  const search = createCarSearch(false);
  void search.search();
  // `next` is called twice a turn to show that a page being loaded is not asked for again, and for
  // three turns to show that paging stops.
  for (let turn = 0; turn < 3; turn++) {
    await settled();
    void search.next();
    void search.next();
  }
  await settled();
  expect(asked()).toEqual(pages);
});

// The network check fails just once, so the retry gets through; the other two failures last until
// `serve` is called again.
test.each([
  ['without a network', () => jest.mocked(checkInternet).mockResolvedValueOnce(false)],
  ['refused', () => serve(() => ({ status: 500 }))],
  ['answered by a page of the network', () => serve(() => ({ body: '<html>' }))],
])('a next page %s keeps the list and is asked for again', async (_, fail) => {
  const search = createCarSearch(false);
  void search.search();
  await settled();
  const before = ids();
  fail();
  void search.next();
  await settled();
  expect(search.getState()).toMatchObject({ phase: 'idle', failed: 'more' });
  expect(ids()).toEqual(before);
  serve(() => answer(99, 40));
  // Both calls together may cause one request only, and it is for page 2 again, since the failed
  // page was not counted.
  void search.next();
  void search.next(true);
  await settled();
  expect(asked()).toEqual([2]);
  expect(ids()).toEqual([...before!, 99]);
});

test('cars of other filters that failed leave no list behind; the same ones, asked for anew, stay', async () => {
  const search = createCarSearch(false);
  await search.search();
  // With unchanged filters the key is the same, so the failure keeps the car shown. The new
  // MinYear changes the key, and the old car no longer fits.
  serve(() => ({ status: 500 }));
  await search.search();
  expect(ids()).toHaveLength(1);
  expect(search.getState()).toMatchObject({ isShown: true, failed: 'refresh' });
  changeSearch({ MinYear: 2020 });
  await search.search();
  expect(ids()).toEqual([]);
  expect(search.getState()).toMatchObject({ isShown: false, failed: 'list' });
});

// Every answer counts 90 ads and 1 banner. With three pages kept, 91 is more than 45 and page 4
// comes next; after starting over it is page 2.
test.each([
  ['keeps the later pages with their hearts', 1, { FavoriteAds: [] }, [1, 2, 3], 4],
  ['starts over when other cars lead the list', 9, { FavoriteAds: [] }, [9], 2],
  ['starts over when the favourites are unknown', 1, {}, [1], 2],
])('a sign-in %s', async (_, leader, profile, kept, next) => {
  const PostBanner = [{ BannerPosition: 4 }];
  serve(() => answer(requests.length, 90, { PostBanner }));
  const search = createCarSearch(false);
  await search.search();
  await search.next();
  await search.next();
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7 }));
  store.dispatch(setOwnProfile(profile as PrivateProfile));
  // The first request after the sign-in renews page 1 and gets the leader; the one after it gets
  // ad 99.
  serve(() => answer(requests.length > 1 ? 99 : leader, 90, { PostBanner }));
  await search.search();
  // Each page ends with the place of its banner.
  expect(ids()).toEqual(kept.flatMap((id) => [id, undefined]));
  await search.next();
  expect(asked()).toEqual([1, next]);
  // The last entry is the banner's place, so the newest ad is the one before it.
  expect(ids()!.at(-2)).toBe(99);
  store.dispatch(logout());
});

test('a list that a failure of the other one emptied is searched again', async () => {
  const [cars, freeZone] = [createCarSearch(false), createCarSearch(true)];
  await cars.search();
  // The held key still equals the key of the filters, so following them asks for nothing.
  await cars.follow();
  expect(requests).toHaveLength(1);
  serve(() => ({ status: 500 }));
  await freeZone.search();
  serve(() => answer(7));
  await cars.follow();
  expect(ids()).toEqual([7]);
});
