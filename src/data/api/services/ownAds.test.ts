/*
 * Runs the actions on own ads with the real store and a fake server, and compares the profile and
 * the search results before and after. Toasts are mocked, so the tests can count what the user is
 * told. Success, refusal, an empty answer and a double tap are covered.
 */
import { requests, serve } from '@/testing/fakeServer';

import { connectClients } from '@/data/api/clients';
import { store } from '@/data/store';
import { updateAds } from '@/data/store/carResults';
import { setOwnProfile } from '@/data/store/ownProfile';
import { setLoginUser } from '@/data/store/login';
import { showToast } from '@/data/toast';
import type { CarAd, PrivateProfile } from '@/data/types';

import { deleteOwnAd, markAdSold, removeFavourite, republishAd, saveTrim } from './ownAds';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * The second ad is a bystander that must come through each action unchanged.
 */
const profile = { UserAds: [{ PostID: 1, StatusID: 16, IsActive: true }, { PostID: 2 }] } as PrivateProfile;
const ads = () => store.getState().ownProfile.data.UserAds;

// The store outlives a test, so the user and the profile are set anew; clearing the mocks lets
// each test count its own toasts.
beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  store.dispatch(setLoginUser({ UserID: 7, RoleID: 2 }));
  store.dispatch(setOwnProfile(profile));
  serve(() => ({ body: true }));
  jest.clearAllMocks();
});

test('deleting keeps the ad among the deleted ones, for good it leaves the list', async () => {
  expect(await deleteOwnAd(1, false)).toBe(true);
  expect(ads()?.[0].StatusID).toBe(19);
  await deleteOwnAd(1, true);
  expect(ads()).toEqual([{ PostID: 2 }]);
  // The order matters: the first call sends 19 and keeps the row, the second sends 18 and removes
  // it.
  expect(requests.map(({ body }) => body)).toEqual(
    [19, 18].map((StatusID) => ({ DeleteNote: null, ModifiedBy: 7, PostID: 1, StatusID })),
  );
});

test('a sold ad stays where it is, marked in every list; offered again, it waits for approval', async () => {
  // The same ad is put among the search results too, to show that the sold mark reaches lists
  // outside the profile.
  store.dispatch(updateAds([{ PostID: 1, IsActive: true }] as CarAd[]));
  await markAdSold(1);
  expect(ads()?.[0]).toMatchObject({ StatusID: 16, IsActive: false });
  expect(store.getState().carResults.ads?.[0].IsActive).toBe(false);
  await republishAd(1);
  expect(ads()?.[0].StatusID).toBe(15);
});

test.each([
  ['deleting', () => deleteOwnAd(1, false)],
  ['marking as sold', () => markAdSold(1)],
  ['publishing again', () => republishAd(1)],
  ['a new trim', () => saveTrim(1, 'GLX')],
])('%s, refused: nothing changes and the user hears of it', async (_, act) => {
  serve(() => ({ status: 500 }));
  expect(await act()).toBe(false);
  expect(ads()).toEqual(profile.UserAds);
  // Exactly one toast is expected, in English or Arabic, whichever language the strings are in.
  expect(jest.mocked(showToast).mock.calls).toEqual([[expect.stringMatching(/went wrong|خطأ/)]]);
});

// An empty body would count as a failure in the shared helper, so this holds only because
// `saveTrim` supplies its own answer.
test('a new trim counts as saved also without an answer body', async () => {
  serve(() => ({ body: '' }));
  await saveTrim(1, 'GLX');
  expect(ads()?.[0]).toMatchObject({ PriceTitleEN: 'GLX', PriceTitleAR: 'GLX', StatusID: 16 });
  // Ad 99 is not in the profile: the call ends before any request, which is why the total stays at
  // 1.
  expect(await saveTrim(99, 'GLX')).toBe(false);
  expect(requests).toHaveLength(1);
});

test('a heart that is tapped twice leaves the favourites once, and goes out everywhere', async () => {
  store.dispatch(setOwnProfile({ FavoriteAds: [{ PostID: 5 }, { PostID: 6 }] } as PrivateProfile));
  store.dispatch(updateAds([{ PostID: 5, FavouritePostID: 5 }] as CarAd[]));
  // Both calls start before an answer arrives. The first notes ad 5 as leaving before it waits, so
  // the second returns false without a request.
  await Promise.all([removeFavourite(5), removeFavourite(5)]);
  expect(requests).toHaveLength(1);
  expect(store.getState().ownProfile.data.FavoriteAds).toEqual([{ PostID: 6 }]);
  expect(store.getState().carResults.ads?.[0].FavouritePostID).toBeNull();
});
