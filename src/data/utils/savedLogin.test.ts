/*
 * Runs the restore of a saved sign-in against the app's real store, with secure storage replaced
 * by a map in memory. Each case plants a record as a past run would have left it, restores, then
 * reads the signed-in user from the store. Both the map and the store outlive a test, so they are
 * reset before each one. Display names and the chain of visited ads are checked here too.
 */
import { store } from '@/data/store';
import { logout, setLoginUser } from '@/data/store/login';
import { loginSaved } from '@/data/store/loginStorage';
import { setAdChain } from '@/data/store/navigation';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

import { addToAdChain } from './adChain';
import { displayName, restoreSavedUser } from './savedLogin';

/**
 * Jest lifts the mock below above the imports and lets its factory refer to outer variables only
 * if their names start with "mock". The map is read when an entry is requested, not when the mock
 * is set up.
 */
const mockEntries = new Map<string, string>();
jest.mock('@/platform/secureStore', () => ({
  secureStore: {
    getItem: jest.fn(async (key: string) => mockEntries.get(key) ?? null),
    setItem: async (key: string, text: string) => void mockEntries.set(key, text),
  },
}));

const user = () => store.getState().login.loginUser;

beforeEach(() => {
  mockEntries.clear();
  store.dispatch(logout());
});

// Signing out writes the text "null" rather than removing the entry, and restoring from that must
// still give no user.
test('the user of the last run is back, until the sign-out', async () => {
  mockEntries.set('loginUser', '{"access_token":"a","UserID":5}');
  await restoreSavedUser();
  expect(user()).toEqual({ access_token: 'a', UserID: 5 });
  store.dispatch(logout());
  await loginSaved();
  expect(mockEntries.get('loginUser')).toBe('null');
  await restoreSavedUser();
  expect(user()).toBeNull();
});

test('a record in plain storage moves to the secure one', async () => {
  await storage.setItem('loginUser', '{"UserID":7}');
  await restoreSavedUser();
  expect(user()).toEqual({ UserID: 7 });
  expect(mockEntries.get('loginUser')).toBe('{"UserID":7}');
  expect(await storage.getItem('loginUser')).toBeNull();
});

test('an unreadable record signs nobody in, a late one replaces nobody', async () => {
  mockEntries.set('loginUser', '{"UserID"');
  await restoreSavedUser();
  expect(user()).toBeNull();

  // The sign-in happens while the record is being read, so the user is no longer the one seen at
  // the start and the text that arrives afterwards is dropped.
  jest.mocked(secureStore.getItem).mockImplementationOnce(async () => {
    store.dispatch(setLoginUser({ UserID: 2 }));
    return '{"UserID":1}';
  });
  await restoreSavedUser();
  expect(user()).toEqual({ UserID: 2 });
});

test.each([
  [{ RoleID: 1, FirstName: 'Sara', LastName: 'Haddad', CompanyName: 'X' }, 'Sara Haddad'],
  [{ RoleID: 1, LastName: 'Haddad' }, 'Haddad'],
  [{ RoleID: 4, FirstName: 'Sara', CompanyName: 'Amman Motors' }, 'Amman Motors'],
  [{ RoleID: 2, FirstName: 'Sara' }, ''],
])('display name of %j', (loginUser, name) => {
  expect(displayName(loginUser)).toBe(name);
});

// Of 1, 1, 2, 1 the second is a repeat of the last and is dropped, giving 1, 2, 1. The call with
// true then adds 1 although it is the last already.
test('an ad joins the chain unless it is the last one on the same page', () => {
  store.dispatch(setAdChain([]));
  [1, 1, 2, 1].forEach((PostID) => addToAdChain({ PostID }));
  addToAdChain({ PostID: 1 }, true);
  expect(store.getState().navigation.adChain.map((ad) => ad.PostID)).toEqual([1, 2, 1, 1]);
});
