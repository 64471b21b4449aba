/*
 * Pins down what several services send and what they do with the answers: paths, bodies, values in
 * the store, toasts and the screens opened. A test sets the fake server's answer, calls a service
 * and then reads the recorded requests, the store or the mocks. The store and the session outlive
 * a test, so each one starts logged out and with the mocks' calls cleared.
 */
import { paths, requests, serve } from '@/testing/fakeServer';

import { replace } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { logout, setLoginUser } from '@/data/store/login';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { markEverywhere } from '@/data/utils/favourites';
import { storage } from '@/platform/storage';
import { settled } from '@/testing/settled';

import { getPackageSliders, getGradixCarDetail } from './ads';
import { getAdMeta, getMobileMeta, leaveSplash } from './home';
import { appointmentDay } from './inspections';
import { loadHome, loadHomeFirst } from './loadHome';
import { getNotifications } from './notifications';
import { getFinanceBanks, getVehicleSeries, getVehicleSeriesModels } from './workshops';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/navigation', () => ({ replace: jest.fn() }));
jest.mock('@/data/navigation/openPayload', () => ({ openPayload: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  serve();
  store.dispatch(logout());
  jest.clearAllMocks();
});

// Each row holds a call and the whole path it must give. Absent values go out as the words `null`
// or `undefined`, depending on the request. Make 28 is sent as 'Mercedes - Benz' although its
// `MakeName` here is 'Other'.
test.each<[() => unknown, string]>([
  [() => getMobileMeta(null), 'api/Post/GetMobileMetaData?UserID=null'],
  [
    () => getVehicleSeriesModels({ MakeID: 28, MakeName: 'Other' }, 2020),
    'api/VehicleSeries/GetVehicleSeriesModels?EnglishName=Mercedes%20-%20Benz&Year=2020&MakeID=28&AppID=1',
  ],
  [
    () => getVehicleSeries('Kia', 2020, 'Rio', undefined),
    'gradix/api/Report/getVehicleSeries?MakeName=Kia&ModelName=Rio&YearCode=2020&GroupName=null',
  ],
  [
    () => getFinanceBanks({ ScreenID: 2 }),
    'api/Finance/getBanks?BankID=undefined&CarPrice=undefined&FirstPayment=undefined' +
      '&CarProductionYear=undefined&PayBackDuration=undefined&PostID=undefined&ScreenID=2',
  ],
])('request %#', async (send, path) => {
  await send();
  expect(paths()).toEqual([path]);
});

test('bodies that name what is absent', async () => {
  await getAdMeta(7);
  expect(requests[0].body).toEqual({ CustomerID: 7, PrivateURL: null });
  // Month 0 is January, and the date is local midnight: formatted in UTC, it would be 1 January in
  // time zones ahead of UTC.
  expect(appointmentDay(new Date(2026, 0, 2))).toEqual({
    AppointmentDate: '2026-01-02',
    AppointmentDay: 'Friday',
  });
});

test('the home data of a user without a token are those of a guest', async () => {
  store.dispatch(setLoginUser({ UserID: 7, access_token: '' }));
  serve(() => ({ body: { TotalAdCount: 12 } }));
  await loadHomeFirst();
  // Without a token the `UserID` 7 counts for nothing: the path carries 0.
  expect(paths()).toEqual(['api/Post/getHomeFirstData?CustomerID=0']);
  expect(store.getState().home.carFinderTotalCount).toBe(12);
});

test("a heart that turns while the home page's cars are on their way stays turned", async () => {
  serve((path) => {
    // Turns the heart of ad 2 after the request has gone out; the answer still says null and must
    // not win.
    if (path.includes('GetHomePageData')) markEverywhere(2, true);
    return { body: { ads: [{ PostID: 1 }, { PostID: 2, FavouritePostID: null }] } };
  });
  loadHome();
  await settled();
  // Ad 1 comes without a `FavouritePostID`; `?? null` makes that equal to an explicit null.
  const hearts = store.getState().home.homeData?.ads?.map(({ FavouritePostID }) => FavouritePostID ?? null);
  expect(hearts).toEqual([null, 2]);
});

test('failed start requests leave the lists and reject nothing', async () => {
  const before = store.getState().meta;
  serve(() => 'offline');
  await getMobileMeta(null);
  expect(store.getState().meta).toBe(before);
  await expect(loadHomeFirst()).resolves.toBeUndefined();
});

test('unread notifications are counted', async () => {
  // 1 counts as read; false and a missing flag count as unread, which makes 2.
  serve(() => ({ body: { notifications: [{ IsRead: 1 }, { IsRead: false }, {}] } }));
  await getNotifications(7, 1);
  expect(store.getState().unreadCount.count).toBe(2);
});

// The server's message is shown as it is, except 'Invalid Package', which gets a text of the app;
// without an answer the general text is shown. The texts are functions, so `Strings` is read when
// the test runs, not when the table is built.
test.each([
  [{ status: 400, body: { Message: 'Invalid Package' } }, () => Strings.ONLY_PREMIUM_GRADIX_REPORT],
  [{ status: 400, body: { Message: 'Car is sold' } }, () => 'Car is sold'],
  ['offline' as const, () => Strings.SOMETHING_WENT_WRONG],
])('a report that is not found, answered %j', async (answer, text) => {
  serve(() => answer);
  await getGradixCarDetail({ reportNo: 'A', vin: 'V' });
  expect(jest.mocked(showToast).mock.calls).toEqual([[text()]]);
});

// A banner may come as an object or in a list; the first of a list is taken, and an empty list
// gives null.
test.each([
  [{ SliderSpeed: 5 }, { SliderSpeed: 5 }],
  [[{ SliderSpeed: 5 }, { SliderSpeed: 9 }], { SliderSpeed: 5 }],
  [[], null],
])("a package's banner, answered %j", async (SlidersData, banner) => {
  serve(() => ({ body: { SlidersData } }));
  expect(await getPackageSliders(2)).toEqual({ SlidersData: banner });
});

describe('the end of the splash', () => {
  const session = AppSession.getInstance();
  const message = { navAction: 'navigate', screenName: 'ContactUs' };
  beforeEach(() => {
    // Set anew each time, because the session is shared and a test may leave null in it.
    session.notification = message;
  });

  test('the tutorial comes first and keeps the message', async () => {
    await storage.removeItem('tutorialBit');
    await leaveSplash();
    expect(jest.mocked(replace).mock.calls).toEqual([['TutorialStack']]);
    expect(session.notification).toBe(message);
  });

  test('the message waits for a signed-in user', async () => {
    await storage.setItem('tutorialBit', 'true');
    await leaveSplash();
    expect(jest.mocked(replace).mock.calls).toEqual([['BottomTabs']]);
    // Nobody is signed in yet, so the message must stay for the next call, which opens and clears
    // it.
    expect(session.notification).toBe(message);

    store.dispatch(setLoginUser({ UserID: 7, access_token: 't' }));
    await leaveSplash();
    expect(openPayload).toHaveBeenCalledWith(message);
    expect(session.notification).toBeNull();
  });
});
