/*
 * Checks the queue for loading and saving the own profile, with a fake server and the app's store.
 * Each save posts the stored profile with its changes on top, so the cases look at what an earlier
 * step has left in the store when a later one is sent. Bodies, methods and URLs are read from the
 * requests that the server records. A save needs a signed-in user and a filled profile, so both
 * are set anew before each test.
 */
import { requests, serve } from '@/testing/fakeServer';

import { connectClients } from '@/data/api/clients';
import { store } from '@/data/store';
import { setOwnProfile, updateBoostStatus, updateOwnProfile } from '@/data/store/ownProfile';
import { setLoginUser } from '@/data/store/login';
import { showToast } from '@/data/toast';
import type { PrivateProfile } from '@/data/types';

import { loadOwnProfile, saveDocument, saveProfile } from './ownProfile';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/secureStore', () => ({ secureStore: { setItem: jest.fn(), getItem: jest.fn() } }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * Role 4 takes the dealer's request; role 1 is the private person's.
 */
const signIn = (UserID: number, RoleID = 4) =>
  store.dispatch(setLoginUser({ access_token: 'token', UserID, RoleID }));
const profile = () => store.getState().ownProfile.data;

beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  signIn(7);
  store.dispatch(
    setOwnProfile({
      CompanyName: 'Old',
      AboutUs: 'old',
      Title: 'Mr',
      UserAds: [],
    } as PrivateProfile),
  );
  serve(() => ({ body: true }));
  jest.clearAllMocks();
});

test('of two quick saves the second brings no old values back', async () => {
  await Promise.all([saveProfile({ CompanyName: 'New' }), saveProfile({ AboutUs: 'new' })]);
  // `toEqual` also proves that `UserAds`, which the store holds, is not sent along.
  expect(requests.map(({ body }) => body)).toEqual([
    { UserID: '7', ModifiedBy: '7', CompanyName: 'New', AboutUs: 'old', Title: 'Mr' },
    { UserID: '7', ModifiedBy: '7', CompanyName: 'New', AboutUs: 'new', Title: 'Mr' },
  ]);
  expect(store.getState().login.loginUser).toMatchObject({ CompanyName: 'New', userName: 'New' });
});

test('a refused save is told, and the next one does not carry it', async () => {
  // The request being answered is counted already: the first sees a length of 1 and gets 500, the
  // second sees 2 and gets 200.
  serve(() => ({ status: requests.length > 1 ? 200 : 500, body: true }));
  const saved = await Promise.all([saveProfile({ CompanyName: 'New' }), saveProfile({ AboutUs: 'new' })]);
  expect(saved).toEqual([false, true]);
  expect(requests[1].body).toMatchObject({ CompanyName: 'Old', AboutUs: 'new' });
  expect(showToast).toHaveBeenCalledTimes(2);
});

test('a load that was asked for before a save does not undo it', async () => {
  serve((path) => ({ body: path.includes('Private') ? { CompanyName: 'Old' } : true }));
  await Promise.all([loadOwnProfile(), saveProfile({ CompanyName: 'New' })]);
  expect(profile().CompanyName).toBe('New');
});

test('a quiet load keeps no save waiting', async () => {
  // This load never settles, so a save queued behind it would hang until the test times out.
  serve((path) => (path.includes('Private') ? new Promise<never>(() => {}) : { body: true }));
  void loadOwnProfile(true);
  expect(await saveProfile({ CompanyName: 'New' })).toBe(true);
});

test('without a profile nothing is saved: all that it holds would be emptied', async () => {
  store.dispatch(setOwnProfile({}));
  // A boost from the ad's own page.
  store.dispatch(updateOwnProfile({ CreditAmount: 3 }));
  // Neither update may put fields into the empty profile: with a single key there, the save would
  // skip its load and post that as the whole.
  store.dispatch(updateBoostStatus({ PostID: 1, BoostRequestID: 4 }));
  serve(() => ({ status: 500 }));
  expect(await saveProfile({ CompanyName: 'New' })).toBe(false);
  // The one request is the load that failed; no post follows it.
  expect(requests.map(({ method }) => method)).toEqual(['get']);
});

test('a private person is saved by another request, without a company', async () => {
  signIn(7, 1);
  await saveProfile({ FirstName: 'Ahmad' });
  expect(requests[0].url).toContain('UpdateUserProfile');
  // The store holds 'Old' for this field, yet it is dropped for this role.
  expect(requests[0].body).not.toHaveProperty('CompanyName');
});

test('the server names a licence alone; the text for the other document is empty', async () => {
  serve(() => ({ body: { CommercialImageEncryptedName: '', LicenceImageEncryptedName: 'papers/1.pdf' } }));
  await saveDocument('LicenceImage', { name: 'licence.pdf', base64: btoa('%PDF-1'.padEnd(40)) });
  expect(profile()).toMatchObject({ LicenceImageEncryptedName: 'papers/1.pdf', LicenceImageEXT: 'pdf' });
});
