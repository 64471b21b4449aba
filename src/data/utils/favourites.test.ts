/*
 * Runs the favourite toggles against the real store, with only the request and the toast mocked.
 * Each test starts from freshly filled lists and signs in as user 7, since a guest would be sent
 * to sign in instead. The log of toggles lives in the module and isn't reset between tests, so
 * counts are taken relative to a starting point.
 */
import { addToFavourite } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { store } from '@/data/store';
import { setBuyResults, setFreeZoneResults } from '@/data/store/carResults';
import { setShowroomPage } from '@/data/store/showroomPage';
import { logout, setLoginUser } from '@/data/store/login';

import { countTurnedHearts, toggleFavourite, withHeartSince } from './favourites';

jest.mock('@/data/api/services/search', () => ({ addToFavourite: jest.fn() }));
jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));

const page = { ads: [{ PostID: 1 }, { PostID: 2 }], PostBanner: [{ BannerPosition: 0 }] };
const buyAds = () => store.getState().carResults.ads;

beforeEach(() => {
  store.dispatch(setBuyResults(page));
  store.dispatch(setFreeZoneResults(page));
  store.dispatch(setShowroomPage({ ProfileSlug: 's', UserAds: [{ PostID: 2 }] }));
  jest.clearAllMocks();
});

test.each([
  ['confirmed', 2, true],
  ['refused', null, false],
])('a heart turns in all lists before the server answers, and stays when %s', async (_, answer, stays) => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  let turned = false;
  // Reads the list while the request is being made, which proves that the heart turned before any
  // answer existed.
  jest.mocked(addToFavourite).mockImplementation(async () => {
    turned = buyAds()?.[1].FavouritePostID === 2;
    return answer;
  });
  // The ad's customer, 9, must differ from user 7: the heart of one's own ad isn't turned.
  await toggleFavourite({ PostID: 2, CustomerID: 9 }, STATIC_SCREEN_ID.BUY_SCREEN, 'Buy');
  expect(turned).toBe(true);
  expect(buyAds()?.[1].FavouritePostID === 2).toBe(stays);
  expect(store.getState().showroomPage.UserAds?.[0].FavouritePostID === 2).toBe(stays);
  store.dispatch(logout());
});

// If only the second tap fails, the first was saved as a favourite: the heart stays off after the
// first answer, as a tap is still waiting, then returns to 2.
test.each([
  ['both taps are saved', [2, 2], [null, null]],
  ['the first one fails', [null, 2], [null, null]],
  ['the second one fails', [2, null], [null, 2]],
  ['both fail', [null, null], [null, null]],
])('the heart shows the second of two quick taps, then what is saved: %s', async (_, answers, hearts) => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  // Holds one resolver per request, in the order of the taps, so that the test decides when each
  // answer arrives.
  const settle: (() => void)[] = [];
  for (const answer of answers)
    jest
      .mocked(addToFavourite)
      .mockImplementationOnce(() => new Promise((resolve) => settle.push(() => resolve(answer))));
  const heart = () => buyAds()?.[1].FavouritePostID ?? null;
  const tap = () => toggleFavourite(buyAds()![1], STATIC_SCREEN_ID.BUY_SCREEN, 'Buy');
  // The first call turns the heart before its first await, so the second tap already reads a
  // marked ad and asks for the opposite.
  const taps = [tap(), tap()];
  const shown = [];
  for (const [index, answered] of taps.entries()) {
    settle[index]();
    await answered;
    shown.push(heart());
  }
  expect(shown).toEqual(hearts);
  store.dispatch(logout());
});

test('a heart that turned while a search ran stays turned in its answer', async () => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  const before = countTurnedHearts();
  const mark = (PostID: number, answer: number | null) => {
    jest.mocked(addToFavourite).mockResolvedValue(answer);
    return toggleFavourite({ PostID, CustomerID: 9 }, STATIC_SCREEN_ID.BUY_SCREEN, 'Buy');
  };
  // The refused toggle logs on and then off again, so the last entry for ad 1 leaves it unmarked.
  await mark(1, null);
  await mark(2, 2);
  const answer = [{ PostID: 1 }, { PostID: 2 }, { PostID: 3, FavouritePostID: 3 }];
  const heartsSince = (count: number) =>
    answer.map((ad) => withHeartSince(count, ad).FavouritePostID ?? null);
  expect(heartsSince(before)).toEqual([null, 2, 3]);
  // Counted from now, no toggle is newer, so the ads keep what the answer said.
  expect(heartsSince(countTurnedHearts())).toEqual([null, null, 3]);
  store.dispatch(logout());
});
