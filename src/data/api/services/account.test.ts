/*
 * Runs the account services with the real store and API clients against a fake server, from
 * sign-in to sign-out and password recovery. Navigation, toasts, secure storage and the push token
 * are mocked, so a test judges by the recorded requests, the state of the store and the calls to
 * those mocks. Each test starts with user 7 signed in; `serve` sets how the server answers from
 * then on. Much of it is about timing: answers that arrive after the user has changed or while a
 * sign-out is still running.
 */
import { paths, requests, serve } from '@/testing/fakeServer';

import { startApi } from '@/data/api/start';
import { getFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { closePagesUnderSignIn, leaveSignIn } from '@/data/navigation/signIn';
import { store } from '@/data/store';
import { updateAds } from '@/data/store/carResults';
import { setCartData } from '@/data/store/cart';
import { updateEcoDraft } from '@/data/store/ecoListing';
import { setLoginUser } from '@/data/store/login';
import { setCurrentScreen } from '@/data/store/navigation';
import { deleteUserAdPermanent, setOwnProfile } from '@/data/store/ownProfile';
import { explainFailures, showToast } from '@/data/toast';
import type { CarAd, PrivateProfile } from '@/data/types';
import { settled } from '@/testing/settled';

import { apiClient, inspectionApiClient } from '../clients';
import {
  endSignIn,
  forgetEndedUser,
  getPrivateProfile,
  keepUser,
  registerForPush,
  requestPasswordReset,
  signInWithVerifiedCode,
  signOutUser,
} from './account';
import { askInsurer } from './insurance';
import { loadOwnProfile, saveProfile } from './ownProfile';
import { addToFavourite } from './search';

jest.mock('@/data/toast', () => ({ showToast: jest.fn(), explainFailures: jest.fn() }));
jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/data/navigation/signIn', () => ({
  closePagesUnderSignIn: jest.fn(),
  leaveSignIn: jest.fn(),
  isSigningIn: jest.fn(),
}));
jest.mock('@/platform/secureStore', () => ({ secureStore: { setItem: jest.fn(), getItem: jest.fn() } }));
jest.mock('@/platform/pushToken', () => ({ getPushToken: async () => 'push', askToNotify: async () => {} }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const user = { access_token: 'token', UserID: 7, RoleID: 2 };
/**
 * Reads the store anew at each call, so it shows the user after the latest dispatch and not the
 * one from the start of the test.
 */
const signedIn = () => store.getState().login.loginUser;

// The mocks are cleared last, so that calls made during this preparation don't count in a test.
// Clearing drops the recorded calls but keeps the mocked implementations.
beforeEach(() => {
  startApi();
  serve();
  store.dispatch(setLoginUser(user));
  jest.clearAllMocks();
});

test('a sign-in keeps the user, loads profile and permissions and returns to its target', async () => {
  store.dispatch(
    setCurrentScreen({ currentScreenID: 1, currentScreenName: 'PartsCarSearch', routeParams: { TabID: 3 } }),
  );
  await signInWithVerifiedCode({ ...user, access_token: 'new' });

  expect(signedIn()?.access_token).toBe('new');
  expect(getFilters().search).toMatchObject({ CustomerID: 7, RoleID: 2 });
  const asked = paths();
  // `findIndex` gives -1 for a missing path. The check against -1 is therefore needed first:
  // without it, permissions at index 0 would pass as "after the profile" even if no profile had
  // been requested.
  const profile = asked.findIndex((path) => path.includes('GetUserProfile?ProfileID=7&CustomerID=7'));
  expect(profile).toBeGreaterThan(-1);
  expect(asked.findIndex((path) => path.includes('GetUserPermissions'))).toBeGreaterThan(profile);
  const move = { to: 'back', name: 'PartsCarSearch', params: { TabID: 3 } };
  expect(leaveSignIn).toHaveBeenCalledWith(move);
  expect(store.getState().navigation).toMatchObject({ currentScreenName: null, routeParams: null });
});

test('a sign-in brings the hearts of saved ads, and the first tap on one keeps it', async () => {
  store.dispatch(updateAds([{ PostID: 3, FavouritePostID: null }]));
  serve(() => ({ body: { FavoriteAds: [{ PostID: 3 }] } }));
  await signInWithVerifiedCode(user);
  expect(store.getState().carResults.ads).toEqual([{ PostID: 3, FavouritePostID: 3 }]);
  // An open page may still show a guest's empty heart, and the server only toggles.
  expect(await addToFavourite(3, 9, true)).toBe(3);
  // The ad is already a favourite in the store, so the tap has to be answered with 3 without a
  // request; a toggle would take the favourite away again.
  expect(paths().filter((path) => path.includes('AddToFavouriteAD'))).toEqual([]);
});

test('signing out tells the server first, then moves on, then forgets', async () => {
  store.dispatch(setCartData([{ PartID: 'a', PurchasedQuantity: 1 }]));
  // These checks run at the moment of navigating: the request has already gone out with the token,
  // and the user is still in the store. Checked after `signOutUser`, the second would fail, as the
  // user is null by then.
  jest.mocked(navigate).mockImplementationOnce(() => {
    expect(requests[0].headers.Authorization).toBe('Bearer token');
    expect(signedIn()).toBeTruthy();
  });
  // An unreachable server must not keep the user signed in: the steps after the request are
  // expected all the same.
  serve(() => 'offline');
  await signOutUser();
  expect(navigate).toHaveBeenCalledWith('BottomTabs');
  expect(signedIn()).toBeNull();
  expect(store.getState().cart.cartItems).toEqual([]);
});

const other = { access_token: 'other', UserID: 8, RoleID: 1 };

test.each<[string, () => unknown, boolean]>([
  ['the same user signs in', () => signInWithVerifiedCode({ ...user, access_token: 'again' }), true],
  ['another user signs in', () => signInWithVerifiedCode(other), false],
  ['a guest goes on', forgetEndedUser, false],
])('after a sign-in has ended, %s', async (_, goOn, isKept) => {
  store.dispatch(setCartData([{ PartID: 'a', PurchasedQuantity: 1 }]));
  store.dispatch(updateEcoDraft({ notes: 'mine' }));
  await endSignIn();
  // An ended sign-in loses its token but keeps the ID and the role. That leaves something to
  // compare the next user with: 7 again keeps the cart and the draft, while 8 or a guest empties
  // them.
  expect(signedIn()).toMatchObject({ UserID: 7, RoleID: 2, access_token: undefined });
  await goOn();
  const { cart, ecoListing } = store.getState();
  expect([cart.cartItems.length, ecoListing.draft.notes]).toEqual(isKept ? [1, 'mine'] : [0, null]);
});

test.each([
  ['a guest', null, { to: 'back', name: 'GradixReport', params: { reportNo: '1' } }, 0],
  ['another user', user, { to: 'replace', name: 'BottomTabs' }, 1],
])('the pages and the pending target of %s', async (_, before, move, closings) => {
  store.dispatch(setLoginUser(before));
  store.dispatch(
    setCurrentScreen({
      currentScreenID: 1,
      currentScreenName: 'GradixReport',
      routeParams: { reportNo: '1' },
    }),
  );
  // The role is set to that of the user before, so that the two differ by ID and token but not by
  // role. The guest's target is reached by going back; after another user it is dropped for the
  // start page.
  await signInWithVerifiedCode({ ...other, RoleID: 2 });
  expect(closePagesUnderSignIn).toHaveBeenCalledTimes(closings);
  expect(leaveSignIn).toHaveBeenCalledWith(move);
});

test.each([
  ['an answer', { body: { Email: 'former@mail.example' } }],
  ['a failure', { status: 500 }],
])('%s for the former user has no effect, and holds up nothing of the next', async (_, late) => {
  let arrive = () => {};
  // The executor runs at once, so `arrive` already releases the answer when it is called below.
  // Until then, every request to this server stays open.
  const held = new Promise<typeof late>((resolve) => (arrive = () => resolve(late)));
  serve(() => held);
  // These three can't be awaited: their answers are held until `arrive`, which is called further
  // down, so the test would wait for itself.
  void loadOwnProfile();
  void saveProfile({ CompanyName: 'Former' });
  void askInsurer({ IsRequestSent: false });
  await settled();
  serve(() => ({ body: { Email: 'next@mail.example' } }));
  keepUser(other);
  await loadOwnProfile();
  await askInsurer({ IsRequestSent: false });
  // Released after the next user's profile is in the store, so a late write would show as the
  // former address. In the row with status 500, a late error would show as a toast.
  arrive();
  await settled();
  expect(store.getState().ownProfile.data.Email).toBe('next@mail.example');
  expect(requests.map(({ method }) => method)).toEqual(['get', 'post']);
  expect(showToast).not.toHaveBeenCalled();
});

test.each([
  [200, 'token'],
  [401, undefined],
])('after a 401 of the inspection service the main server decides: %s', async (status, token) => {
  // The inspection request gets a 401 in both rows; other paths get the status of the row. So the
  // token survives if the main server still accepts it, and is dropped if that answers 401 too.
  serve((path) => ({ status: path.includes('GetLabToken') ? 401 : status }));
  await inspectionApiClient.get('ai/GetLabToken').catch(() => {});
  await settled();
  expect(signedIn()?.access_token).toBe(token);
});

test('an empty profile takes neither name nor number', async () => {
  store.dispatch(setLoginUser({ ...user, PhoneNumber: '+962790000002' }));
  serve(() => ({ body: {} }));
  await getPrivateProfile();
  expect(signedIn()?.PhoneNumber).toBe('+962790000002');
});

test('an ad that is deleted while the profile loads does not come back', async () => {
  const withAds = (...ids: number[]) =>
    ({ UserAds: ids.map((PostID) => ({ PostID })) }) as unknown as PrivateProfile;
  store.dispatch(setOwnProfile(withAds(1, 2)));
  // The first request deletes ad 2 while it is being answered, then returns a list that still
  // contains it. Later requests get ad 1 alone, so the test allows for a second load.
  serve(() => {
    if (requests.length > 1) return { body: withAds(1) };
    store.dispatch(deleteUserAdPermanent(2));
    return { body: withAds(1, 2) };
  });
  await loadOwnProfile();
  expect(store.getState().ownProfile.data).toEqual(withAds(1));
});

test('a sign-out leaves no hearts and no forms; a refused sign-in keeps both', async () => {
  const draft = () => store.getState().ecoListing.draft.notes;
  const ads = () => store.getState().carResults.ads;
  store.dispatch(updateEcoDraft({ notes: 'mine' }));
  // The second ad has no fields and must stay that way: `toEqual` would notice a `FavouritePostID`
  // of null added to it by the sign-out.
  store.dispatch(updateAds([{ PostID: 1, FavouritePostID: 1 } as CarAd, {} as CarAd]));
  await endSignIn();
  expect(ads()).toEqual([{ PostID: 1, FavouritePostID: 1 }, {}]);
  expect(draft()).toBe('mine');
  await signOutUser('Home');
  expect(ads()).toEqual([{ PostID: 1, FavouritePostID: null }, {}]);
  expect(draft()).toBeNull();
});

test('requests refused together sign out once', async () => {
  serve(() => ({ status: 401, body: { Message: 'Expired' } }));
  await Promise.allSettled([apiClient.get('api/x'), apiClient.get('api/y')]);
  await settled();
  // The sign-out request is answered with 401 as well. It appears once because
  // `reportUnauthorized` ignores that path; otherwise each refusal would set off the next
  // sign-out.
  expect(paths()).toEqual(['api/x', 'api/y', 'api/Account/AppUserLogout']);
  expect(navigate).toHaveBeenCalledWith('AuthStack');
  expect(jest.mocked(explainFailures).mock.calls).toEqual([['Expired']]);
  expect(signedIn()?.access_token).toBeUndefined();
  // What a guest sends from a page that was left open asks again; what a page only loads does not.
  await apiClient.get('api/x').catch(() => {});
  // Without a token, a refused "get" is passed over, so the count stays at 1. The "post" below
  // reaches `onGuestRefused` and raises it to 2.
  expect(navigate).toHaveBeenCalledTimes(1);
  await apiClient.post('api/x').catch(() => {});
  await settled();
  expect(navigate).toHaveBeenCalledTimes(2);
});

test('a slow sign-out spares who signed in meanwhile', async () => {
  // The store gets a newer token while the sign-out is still being answered. What follows the
  // answer must notice this and neither remove that user nor navigate.
  serve(() => void store.dispatch(setLoginUser({ ...user, access_token: 'newer' })));
  await signOutUser();
  expect(signedIn()?.access_token).toBe('newer');
  expect(navigate).not.toHaveBeenCalled();
});

test('a 401 that crosses a sign-out asks the guest for no sign-in', async () => {
  jest.useFakeTimers();
  const answerAfter = (delay: number, status: number) =>
    new Promise<{ status: number }>((resolve) => setTimeout(() => resolve({ status }), delay));
  // The 401 arrives after 100 ms, in the middle of a sign-out that takes 200 ms. The single move
  // to "Home" shows that the refusal did not open the sign-in pages as well.
  serve((path) => (path.includes('Logout') ? answerAfter(200, 200) : answerAfter(100, 401)));
  void signOutUser('Home');
  void getPrivateProfile();
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(jest.mocked(navigate).mock.calls).toEqual([['Home']]);
});

test('a profile that arrives after the sign-out brings nobody back', async () => {
  serve(async (path) => {
    // The sign-out below sends its own request to this same handler. Without this early return it
    // would start another sign-out and wait for it, without end.
    if (path.includes('Logout')) return undefined;
    await signOutUser();
    return { body: { FirstName: 'Late' } };
  });
  void getPrivateProfile();
  await settled();
  expect(signedIn()).toBeNull();
});

// An empty token counts as none. In the second call, "push" comes from the mocked `getPushToken`,
// and "ar" from `langIsArabic`.
test('push registration needs a token', async () => {
  await registerForPush({ langIsArabic: true, access_token: '' });
  expect(requests).toEqual([]);
  await registerForPush({ langIsArabic: true, access_token: 'token' });
  expect(requests[0].body).toMatchObject({ FCMToken: 'push', Language: 'ar' });
});

// A phone number takes precedence over the email: 790000000 gets "+962" in front and is then
// encoded. With an empty number the email is used, its "@" written as "%40".
test.each([
  ['a@b.c', '790000000', '%2B962790000000'],
  ['a@b.c', '', 'a%40b.c'],
])('recovery for %s and "%s"', async (email, phoneNumber, name) => {
  serve(() => ({ body: 5 }));
  await requestPasswordReset(email, phoneNumber);
  expect(paths()[0]).toContain(`UserName=${name}&Type=1`);
  // The next page gets the number and the email as they were typed, without prefix or encoding;
  // `Id` is the 5 from the answer's body.
  expect(navigate).toHaveBeenCalledWith('OtpAuthentication', { typedValue: { phoneNumber, email, Id: 5 } });
});
