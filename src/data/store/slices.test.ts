/*
 * Sends actions through the one real store and checks the state that results. That store is shared
 * by the whole file, so what one test leaves behind is still there for the next. The refresh count
 * of 1, for example, holds because no other test here raises it. Secure storage is mocked, and its
 * recorded calls show what would have been saved.
 */
import type { CarAd, CartItem, LoginUser, SearchAnswer } from '@/data/types';
import { restoreSavedUser } from '@/data/utils/savedLogin';
import { secureStore } from '@/platform/secureStore';

import { store } from '.';
import { appendBuyResults, appendFreeZoneResults, setBuyResults, setFreeZoneResults } from './carResults';
import { increaseQuantity, removeCartItem, setCartData } from './cart';
import { deleteUserAd, removeAdFromFavourite, setOwnProfile, updateBoostStatus } from './ownProfile';
import { forgetUserSlices } from './persistence';
import { clearGradixDraft, refreshPost, updateGradixDraft } from './gradixListing';
import { homeFirstEnded, homePageEnded, homeRequested, setHomeFirst, updateFinder } from './home';
import { logout, setLoginUser } from './login';
import { setCurrentScreen } from './navigation';

// Jest hoists this above the imports, so the store is already built on the mocked storage.
jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: jest.fn(), setItem: jest.fn(async () => {}) },
}));

const { dispatch, getState } = store;
const ads = (...ids: number[]) => ids.map((PostID): CarAd => ({ PostID }));

// `as const` keeps the list names as literal types, so that `list` can index `carResults`.
describe.each([
  ['Buy', 'ads', setBuyResults, appendBuyResults],
  ['free-zone', 'freeZoneAds', setFreeZoneResults, appendFreeZoneResults],
] as const)('%s results', (_, list, replace, append) => {
  const banners = [{ BannerPosition: 1 }, { BannerPosition: 4 }];
  const shown = () => getState().carResults[list];

  // With one ad, the banners for positions 1 and 4 still get a row each, as empty records behind
  // it. An empty list stays empty, and an absent one stays undefined instead of becoming empty.
  test.each<[string, SearchAnswer, unknown]>([
    ['one place for each banner', { ads: ads(1), PostBanner: banners }, [{ PostID: 1 }, {}, {}]],
    ['no places without ads', { ads: [], PostBanner: banners }, []],
    ['an absent list', { PostBanner: banners }, undefined],
  ])('first page: %s', (_name, answer, expected) => {
    dispatch(replace(answer));
    expect(shown()).toEqual(expected);
  });

  test('next pages are added; one without ads is refused', () => {
    dispatch(replace({ ads: ads(1), PostBanner: banners.slice(1) }));
    dispatch(append({ ads: ads(2) }));
    expect(shown()).toEqual([{ PostID: 1 }, {}, { PostID: 2 }]);
    // The refused page must leave the very same state object, so `toBe` compares identity and not
    // content.
    const before = getState();
    expect(() => dispatch(append({ AdsCount: 9 }))).toThrow();
    expect(getState()).toBe(before);
  });
});

// Leaving `routeParams` out and passing null differ: the first keeps `{ TabID: 3 }`, the second
// clears it.
test('the return target keeps its parameters unless new ones or null are given', () => {
  const target = { currentScreenID: 1, currentScreenName: 'Buy' };
  const params = () => getState().navigation.routeParams;
  dispatch(setCurrentScreen({ ...target, routeParams: { TabID: 3 } }));
  dispatch(setCurrentScreen(target));
  expect(params()).toEqual({ TabID: 3 });
  dispatch(setCurrentScreen({ ...target, routeParams: null }));
  expect(params()).toBeNull();
});

test('every change of the signed-in user is saved for the next start, a restored one not again', async () => {
  // This is the mock's live array of calls, so later writes show up in it. It must still be empty
  // after the restore, which means that no earlier test may change the user.
  const saved = jest.mocked(secureStore.setItem).mock.calls;
  jest.mocked(secureStore.getItem).mockResolvedValue('{"access_token":"a"}');
  await restoreSavedUser();
  expect(getState().login.loginUser).toEqual({ access_token: 'a' });
  expect(saved).toEqual([]);
  dispatch(setLoginUser({ access_token: 'b' }));
  dispatch(logout());
  // Nothing is awaited after the dispatches, so each write has to start during its dispatch.
  // Signing out overwrites the saved user with the text "null".
  expect(saved).toEqual([
    ['loginUser', '{"access_token":"b"}'],
    ['loginUser', 'null'],
  ]);
});

test('a sign-in that answers texts still tells who the user is', () => {
  // The cast is needed because `LoginUser` declares numbers: '7' has to become 7, and the text
  // 'null' a real null.
  const answer = { access_token: 'a', UserID: '7', RoleID: '2', PhoneNumber: 'null' };
  dispatch(setLoginUser(answer as unknown as LoginUser));
  expect(getState().login.loginUser).toEqual({ access_token: 'a', UserID: 7, RoleID: 2, PhoneNumber: null });
  dispatch(logout());
});

// An ended request without an answer counts as failed. Both failures leave the earlier ads and the
// total of 5 in place, set an error and end the loading.
test('a failed home request keeps the stored page', () => {
  dispatch(setHomeFirst({ makes: [{ MakeID: 1 }], TotalAdCount: 5 }));
  dispatch(homePageEnded({ ads: ads(1) }));
  dispatch(homeRequested('home'));
  expect(getState().home).toMatchObject({ coming: { home: true }, isLoading: true });
  dispatch(homePageEnded(undefined));
  dispatch(homeFirstEnded(undefined));
  expect(getState().home).toMatchObject({
    homeData: { ads: ads(1) },
    HomeFirstData: { TotalAdCount: 5 },
    errorMessage: expect.anything(),
    isLoading: false,
    carFinderTotalCount: 5,
  });
});

// The new list decides order and counts, while the tick is carried over by `MakeID`: make 1 moves
// to second place, gains its count and stays checked.
test('the car finder keeps its choice when new lists come', () => {
  dispatch(updateFinder({ Makes: [{ MakeID: 1, IsChecked: true }, { MakeID: 2 }] }));
  dispatch(setHomeFirst({ makes: [{ MakeID: 2 }, { MakeID: 1, AdsCount: 3 }] }));
  expect(getState().home.Makes).toEqual([{ MakeID: 2 }, { MakeID: 1, AdsCount: 3, IsChecked: true }]);
});

test('clearing a report draft keeps its meta, its marks and the refresh count', () => {
  dispatch(updateGradixDraft({ adMeta: { StatusID: 1 } }));
  // The second update names only `vin`, so `adMeta` survives only if updates are merged into the
  // draft.
  dispatch(updateGradixDraft({ vin: 'V' }));
  dispatch(refreshPost());
  dispatch(clearGradixDraft());
  expect(getState().gradixListing).toMatchObject({
    vin: null,
    isGradixedNewCar: null,
    isEdit: false,
    adMeta: { StatusID: 1 },
    refreshCount: 1,
  });
});

test('own ads and favourites change one by one', () => {
  const data = () => getState().ownProfile.data;
  dispatch(setOwnProfile({ UserAds: [{ PostID: 1, BoostAdRequest: { Price: 5 } }, { PostID: 2 }] }));
  dispatch(updateBoostStatus({ PostID: 1, BoostRequestID: 4 }));
  // A deleted ad stays in the list with status 19. Removing a favourite when no favourites are
  // loaded must neither throw nor add a list.
  dispatch(deleteUserAd(2));
  dispatch(removeAdFromFavourite(3));
  expect(data()).toEqual({
    UserAds: [
      { PostID: 1, BoostAdRequest: { Price: 5, StatusID: 9, BoostRequestID: 4 } },
      { PostID: 2, StatusID: 19 },
    ],
  });
  dispatch(forgetUserSlices());
  expect(data()).toEqual({});
});

test('the small rules of the other slices', () => {
  // The same part in two rows: each is changed alone.
  const rows = [1, 2, 3].map((CartItemID): CartItem => ({ PartID: 'a', CartItemID, PurchasedQuantity: 1 }));
  dispatch(setCartData(rows));
  dispatch(increaseQuantity({ CartItemID: 1 }));
  dispatch(removeCartItem({ CartItemID: 2 }));
  // Row 1 went from 1 to 2, row 2 is gone and row 3 is untouched. Matching by `PartID` would have
  // hit all three.
  expect(getState().cart.cartItems.map((row) => row.PurchasedQuantity)).toEqual([2, 1]);
});
