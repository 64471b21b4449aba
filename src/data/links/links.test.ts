/*
 * Checks where app links, banners and notifications lead, and which search filters they leave
 * behind. Navigation, the opening of outside addresses and the HTTP client are replaced by fakes,
 * while the store, the filters and the link code are the real ones. A test opens a link, the calls
 * to `navigate` and `push` land in the shared list `moves`, and the test compares that list, the
 * filters or the store with what it expects. The outer `beforeEach` empties `moves`, signs the
 * user out and puts back empty server replies, so tests that need a user or filter options set
 * them up themselves.
 */
import { apiClient } from '@/data/api/clients';
import * as home from '@/data/api/services/home';
import { API, STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, getFilters, listsOf, pillsOf } from '@/data/filters';
import { currentRoute, navigate, push } from '@/data/navigation';
import { store } from '@/data/store';
import { clearArticleTag } from '@/data/store/articleTag';
import { setLinkLoading } from '@/data/store/links';
import { logout, setLoginUser } from '@/data/store/login';
import { setMobileMeta } from '@/data/store/meta';
import { Strings } from '@/data/strings';
import * as toast from '@/data/toast';
import { openUrl } from '@/platform/openUrl';
import { settled } from '@/testing/settled';

import { openAppLink, openNotification, openBanner } from '.';
import { linkOrigin } from './address';

// Jest lifts this call above the imports, so the link code receives the fakes when it loads.
jest.mock('@/data/navigation', () => ({
  navigate: jest.fn(),
  push: jest.fn(),
  // Runs its callback at once, so moves made inside it are recorded too.
  openFloor: (open: () => unknown) => open(),
  currentRoute: jest.fn(),
}));
// Resolves unless a test queues a refusal, so an outside address counts as opened.
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

/**
 * Paths are appended without a slash between, so the host would run into the path if the address
 * didn't end in one.
 */
const site = API.UI_URL;
const moves: unknown[][] = [];

/** How the app moved: the way, the route and its parameters. */
function record() {
  // Empties the array in place, because `tapInApp` and the tests hold on to this same array.
  moves.length = 0;
  // Both ways write into one list, which keeps their order relative to each other. An entry reads
  // like `['push', 'ShowRoom']`, with the parameters last if the call had them.
  for (const [way, move] of Object.entries({ navigate, push })) {
    jest.mocked(move).mockImplementation((...args: unknown[]) => {
      moves.push([way, ...args]);
    });
  }
}

/**
 * The role decides which screens a link reaches: the tests below use 2 for a showroom and 4 for a
 * dealership.
 */
const signIn = (RoleID: number) => store.dispatch(setLoginUser({ access_token: 't', UserID: 9, RoleID }));
const isLoading = () => store.getState().links.isLoading;

beforeEach(() => {
  // Forgets recorded calls but keeps implementations and return values, so a test that fixes
  // `currentRoute` has to reset it itself.
  jest.clearAllMocks();
  record();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // A reply without data is the default. Tests that need filter options replace it.
  jest.spyOn(apiClient, 'get').mockResolvedValue({ status: 200, data: null });
  jest.spyOn(apiClient, 'post').mockResolvedValue({ status: 200, data: null });
  store.dispatch(logout());
  // These slugs are expected again below: 'inspection' for the link `Gradix-inspection`, 'service'
  // for the banner `ServiceCenter`.
  store.dispatch(setMobileMeta({ GradixProfileSlug: 'inspection', BrevaneProfileSlug: 'service' }));
  // Starts as loading, so that a later `false` shows that handling the link has cleared the flag.
  store.dispatch(setLinkLoading(true));
});

/**
 * The last argument marks a tap inside the app. Unlike a link from outside, such a link gives up
 * its list once the user has moved to another screen. The result is the live `moves` array, so
 * several taps in one test add up.
 */
async function tapInApp(path: string) {
  await openAppLink(site + path, false, [], true);
  return moves;
}

// Each row is a path followed by the moves it causes, in order. No user is signed in, so pages
// that need one lead to `AuthStack`. Slugs arrive decoded (`a%20b` becomes `a b`), and of a
// repeated parameter the last counts: `id=1&id=2` gives `TabID: 2`.
test.each<[string, ...unknown[][]]>([
  ['showroom-search-result', ['push', 'ShowRoom']],
  [
    'search/view-car-details/a-car/x?lan=ar',
    [
      'push',
      'ViewCarDetail',
      { item: { PostSlug: 'a-car', screenID: STATIC_SCREEN_ID.BUY_SCREEN, linkCar: true } },
    ],
  ],
  ['insurance-calculator', ['push', 'Insurance']],
  ['public/hot-offer/h1?lan=ar', ['push', 'OfferDetailPage', { item: { ArticleHashCode: 'h1' } }]],
  ['hot-offer-list', ['navigate', 'Offers']],
  [
    'public/dealer-profile/a%20b?lan=ar',
    ['push', 'DealershipScreen', { obj: { item: { ProfileSlug: 'a b', TotalAds: null } } }],
  ],
  [
    'public/showroom-profile/a%20b',
    ['push', 'ShowroomScreen', { obj: { item: { ProfileSlug: 'a b', deepLink: true, TotalAds: null } } }],
  ],
  ['check-warranty', ['push', 'ServiceCenter']],
  [
    'dealer-search-result/d',
    ['push', 'Dealership', { obj: { item: { ProfileSlug: 'd', TotalAds: null, deepLink: true } } }],
  ],
  ['search-cars', ['navigate', 'Buy', { filterLink: true }]],
  ['freezone-cars', ['push', 'FreeZone']],
  ['car-news-list?Tag=7,8', ['push', 'Articles']],
  ['car-finance', ['push', 'Finance']],
  ['financing?BankID=4', ['navigate', 'AuthStack']],
  ['public/car-news/n1', ['push', 'ArticleDetail', { item: { ArticleHashCode: 'n1' } }]],
  ['article/a1?x=1', ['push', 'ArticleDetail', { item: { ArticleHashCode: 'a1' } }]],
  ['parts', ['navigate', 'AuthStack']],
  ['my-cars', ['navigate', 'AuthStack']],
  ['charging-station-listing', ['push', 'ChargingStations']],
  ['charging-station/s%201', ['push', 'ChargingStations', { deepLink: true, stationID: 's 1' }]],
  ['road-assistance-listing', ['push', 'RoadAssistance']],
  ['road-assistance/r', ['push', 'RoadAssistance', { deepLink: true, RoadAssistanceID: 'r' }]],
  [
    'workshop-profile/My-GRADIX?id=1&id=2',
    ['push', 'GradixWorkshop', { deepLink: true, obj: { ProfileSlug: 'My-GRADIX', TabID: 2 } }],
  ],
  [
    'workshop-profile/other?id=3',
    ['push', 'BrevaneDetail', { deepLink: true, obj: { ProfileSlug: 'other', TabID: null } }],
  ],
  ['workshop-listing', ['push', 'Workshops']],
  ['workshop/w', ['push', 'Workshops', { deepLink: true, workshopID: 'w' }]],
  ['car-compare/12?lan=ar', ['push', 'ComparisonList', { deepLink: true, comparisonID: '12' }]],
  ['car-compare/', ['push', 'CarComparison']],
  ['car-comparison?lan=ar', ['push', 'CarComparison']],
  ['sell-post/private1', ['navigate', 'AuthStack']],
  ['Gradix-inspection', ['push', 'GradixWorkshop', { deepLink: true, obj: { ProfileSlug: 'inspection' } }]],
  ['something-else', ['navigate', 'Home']],
  // The first keyword decides, wherever it stands.
  ['search-cars?parts=1', ['navigate', 'Buy', { filterLink: true, deepLink: true }]],
  ['workshop/spare-parts', ['navigate', 'AuthStack']],
  // Requests encode the names of pages themselves; a mark within a page is no part of its name.
  ['public/car-news/%D8%AE%D8%A8%D8%B1#end', ['push', 'ArticleDetail', { item: { ArticleHashCode: 'خبر' } }]],
  ['workshop/a%26b%23c', ['push', 'Workshops', { deepLink: true, workshopID: 'a&b#c' }]],
  // A broken escape is kept as it came.
  ['workshop/100%', ['push', 'Workshops', { deepLink: true, workshopID: '100%' }]],
])('%s tapped in the app', async (path, ...expected) => {
  // `toEqual` treats a property that is undefined like a missing one, so such parameters don't
  // fail a row.
  expect(await tapInApp(path)).toEqual(expected);
  expect(isLoading()).toBe(false);
});

test('signed-in users and showrooms reach their own screens', async () => {
  signIn(1);
  // Each tap is awaited before the next, which keeps the moves in the order of the paths.
  for (const path of ['financing?BankID=4', 'parts', 'my-cars', 'sell-post/p']) await tapInApp(path);
  signIn(2);
  // The same path `sell-post/p` depends on the role: role 1 gets the report screen without
  // parameters, role 2 gets it with `privateUrl: 'p'`.
  for (const path of ['workshop-profile/x', 'Gradix', 'sell-post/p']) await tapInApp(path);
  expect(moves).toEqual([
    ['push', 'FinanceCustomerInformation', { bankID: '4' }],
    ['push', 'PartsMainCategories'],
    ['push', 'PartsCarSearch', { TabID: 3 }],
    ['push', 'GradixReport'],
    ['push', 'ShowroomPrivateProfile', { TabID: 6 }],
    ['push', 'ShowroomPrivateProfile', { TabID: 6 }],
    ['push', 'GradixReport', { privateUrl: 'p', reportSummary: true, IsUsed: true }],
  ]);
});

test('shared links name the language besides', async () => {
  signIn(1);
  await tapInApp('financing?BankID=4&lan=en');
  expect(moves).toEqual([['push', 'FinanceCustomerInformation', { bankID: '4' }]]);
  const tagOf = async (query: string) => {
    // Without this, the tag of an earlier call could pass for the result of this one.
    store.dispatch(clearArticleTag());
    await tapInApp(`car-news-list${query}`);
    return store.getState().articleTag.tag?.pillID;
  };
  // A query that holds only the language must not be taken for a tag.
  expect(await tagOf('?lan=en')).toBeUndefined();
  expect(await tagOf('?lan=en&Tag=7')).toBe('7');
});

test('a guest learns why a link asks for the sign-in, but not from the link to a report', async () => {
  const say = jest.spyOn(toast, 'showToast');
  // The silent link goes first, since the spy's calls add up within the test.
  await tapInApp('sell-post/private1');
  expect(say).not.toHaveBeenCalled();
  await tapInApp('parts');
  expect(say).toHaveBeenCalledWith(Strings.PLEASE_LOGIN_TO_CONTINUE);
});

test('a guest is brought back to the link after the sign-in', async () => {
  await tapInApp('my-cars');
  // The store keeps the screen and its parameters while the guest signs in.
  expect(store.getState().navigation).toMatchObject({
    currentScreenID: STATIC_SCREEN_ID.MY_CAR,
    currentScreenName: 'PartsCarSearch',
    routeParams: { TabID: 3 },
  });
});

test('a link that starts the app finds the tabs below its screen', async () => {
  const tabs = ['push', 'BottomTabs'];
  await openAppLink(`${site}check-warranty`, true);
  await openAppLink(`${site}freezone-cars`, true);
  // The tabs are pushed before the screen, so going back from it has somewhere to land.
  expect(moves).toEqual([tabs, tabs, ['push', 'ServiceCenter'], tabs, ['push', 'FreeZone']]);
});

test.each([
  ['view-car-details/a-car', 9000],
  ['car-finance', null],
])('a link to %s, and the price filter of the list below', async (path, MaxPrice) => {
  // Set before the tap: 9000 afterwards means that the link left the filters alone, null that it
  // reset them.
  changeSearch({ MaxPrice: 9000 });
  await tapInApp(path);
  expect(getFilters().search.MaxPrice).toBe(MaxPrice);
});

// The host ends at the first "/", "?" or "#", so the slash in `?a=/b` plays no part. The app's
// scheme without a host comes back unchanged. With a single slash it isn't recognised as the app's
// scheme, and `tarvapp:` is read as a host.
test.each([
  ['https://www.shop.example/a', 'https://shop.example'],
  ['shop.example?a=/b', 'https://shop.example'],
  ['tarvapp://', 'tarvapp://'],
  ['tarvapp:/a', 'https://tarvapp:'],
])('the origin of %s is %s', (link, origin) => expect(linkOrigin(link)).toBe(origin));

test('links of other places open outside, or lead home when nothing takes them', async () => {
  await openAppLink('other.example/x');
  await openAppLink('tel:+962790000000');
  expect(jest.mocked(openUrl).mock.calls).toEqual([['https://other.example/x'], ['tel:+962790000000']]);
  expect(moves).toEqual([]);

  // Used up by the next call of `openUrl`; later calls resolve again.
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('refused'));
  await openAppLink('javascript:alert(1)');
  await openAppLink('about://blank');
  await openAppLink('tarvapp:/anything');
  expect(moves).toEqual([
    ['navigate', 'Home'],
    ['navigate', 'Home'],
    ['navigate', 'BottomTabs'],
  ]);
  expect(isLoading()).toBe(false);
});

test('the start goes on without a link, and after one that opened nothing', async () => {
  const leadOn = jest.spyOn(home, 'leaveSplash').mockResolvedValue(undefined);
  await openAppLink(null, true);
  expect(leadOn).toHaveBeenCalledTimes(1);

  // The splash screen still being the current route stands for a start that has led nowhere yet.
  jest.mocked(currentRoute).mockReturnValue({ name: 'Splash', key: 's' });
  // `BodyTypes` without "=" parses to a name without values.
  await openAppLink(`${site}search-cars?BodyTypes`, true);
  expect(moves).toEqual([]);
  expect(leadOn).toHaveBeenCalledTimes(2);
  // The fixed route would otherwise last into the following tests, which would then seem to stand
  // on the splash screen.
  jest.mocked(currentRoute).mockReset();
});

describe('list filters', () => {
  // Builds options that carry just an id: `option('MakeID', 1, 2)` gives `[{ MakeID: 1 }, {
  // MakeID: 2 }]`.
  const option = (key: string, ...ids: number[]) => ids.map((id) => ({ [key]: id }));
  const chosen = (list: object[], key: string) =>
    list.map((entry) => (entry as Record<string, unknown>)[key]);

  // Runs after the outer `beforeEach` and so overrides its empty reply.
  beforeEach(() => {
    jest.spyOn(apiClient, 'get').mockResolvedValue({
      status: 200,
      data: {
        makes: option('MakeID', 1, 2, 3),
        objectTypes: option('ObjectTypeID', 1, 2, 5),
        exteriorColors: option('ColorID', 4),
      },
    });
  });

  test('a search link presets makes, types and bounds and shows their pills', async () => {
    await tapInApp(
      'search-cars?BodyTypes=1,2&Make=1&MinYear=2015&Make=2,2&FuelTypes=5&MaxPrice=abc&ExteriorColors=4&Price=1',
    );
    const { makes, objectTypes, ...payload } = getFilters().search;
    // The link names the makes 1, 2 and 2, and only 1 ends up chosen.
    expect(chosen(makes, 'MakeID')).toEqual([1]);
    // `BodyTypes=1,2` and `FuelTypes=5` share one list, because the server keeps all kinds of
    // types together.
    expect(chosen(objectTypes, 'ObjectTypeID')).toEqual([1, 2, 5]);
    // 'abc' is no number, so that bound stays open, and the single value in `Price=1` sets no
    // lower bound.
    expect(payload).toMatchObject({ MinYear: 2015, MaxPrice: null, MinPrice: null });
    // Pills follow their own order, not the link's, where the year comes before the colour.
    expect(pillsOf(getFilters()).map((pill) => pill.key)).toEqual(['makes', 'exteriorColors', 'MinYear']);
    expect(listsOf(STATIC_SCREEN_ID.BUY_SCREEN).makes).toHaveLength(3);
    expect(moves).toEqual([['navigate', 'Buy', { filterLink: true, deepLink: true }]]);
  });

  test('thousands of values are dealt with at once', async () => {
    const ids = Array.from({ length: 20_000 }, (_, index) => index);
    // Looking through this list once per value would take up to 20,000 × 20,000 = 400 million
    // steps.
    const makes = option('MakeID', ...ids);
    jest.mocked(apiClient.get).mockResolvedValue({ status: 200, data: { makes } });
    // What a busy machine doesn't lengthen.
    const start = process.cpuUsage();
    await tapInApp(`search-cars?${ids.map((id) => `Make=${id}`).join('&')}`);
    openBanner({
      MobileScreenName: 'Buy',
      MobileFilterName: `?${ids.map((id) => `Make=${id}`).join('&')}`,
    });
    // `openBanner` isn't awaited, and its filters are written only after its request has come
    // back.
    await settled();
    expect(getFilters().search.makes).toHaveLength(1);
    // `cpuUsage` counts microseconds, so link and banner together may use three seconds of
    // computing time.
    expect(process.cpuUsage(start).user / 1000).toBeLessThan(3000);
  });

  test('workshops are asked for what the link alone tells', async () => {
    await tapInApp('workshop-listing?Make=8&ServiceType=1,2&ServiceName=Oil%20change');
    expect(getFilters().search.makes).toEqual([{ MakeID: 8, IsChecked: true }]);
    expect(getFilters().search.Services).toHaveLength(2);
    // The option is built from the link itself: the id stays a string, and the one name serves
    // both languages.
    expect(getFilters().search.Services[0]).toEqual({
      ObjectTypeID: '1',
      IsChecked: true,
      TypeName: 'Oil change',
      TypeArabicName: 'Oil change',
    });
    // For workshops `askForLists` returns before any request.
    expect(apiClient.get).not.toHaveBeenCalled();
  });

  test('a city counts also before the list of cities has come', async () => {
    await tapInApp('charging-station-listing?City=3');
    // Charging stations load no lists of their own, so the choice is made from the id alone.
    expect(getFilters().search.cities).toEqual([{ CityID: 3, IsChecked: true }]);
  });

  test('of two lists asked for, only the later one opens', async () => {
    // Not awaited, so the second link starts while the first still loads its lists. The first then
    // finds itself outdated and neither writes filters nor moves.
    const first = openAppLink(`${site}freezone-cars?Make=1`, false, [], true);
    const second = openAppLink(`${site}search-cars?Make=1`, false, [], true);
    await Promise.all([first, second]);
    expect(moves.map(([, route]) => route)).toEqual(['Buy']);
  });

  test.each<[string, number, () => unknown]>([
    ['a banner', 0, () => openBanner({ MobileScreenName: 'Buy', MobileFilterName: '?Make=1' })],
    ['a link tapped in the app', 0, () => tapInApp('search-cars?Make=1')],
    ['a link from outside', 1, () => openAppLink(`${site}search-cars?Make=1`)],
  ])('once the user has gone on, the list of %s opens %s times', async (_, times, open) => {
    jest.mocked(currentRoute).mockReturnValue({ name: 'Home', key: 'home' });
    // Left running on purpose: the route has to change between the tap and the server's reply.
    void open();
    jest.mocked(currentRoute).mockReturnValue({ name: 'ContactUs', key: 'form' });
    await settled();
    jest.mocked(currentRoute).mockReset();
    expect(moves).toHaveLength(times);
    // A list that no longer opens must leave the filters untouched as well.
    expect(getFilters().search.makes).toHaveLength(times);
    expect(isLoading()).toBe(false);
  });

  test('a failed list request opens the list without the choices that need it', async () => {
    jest.mocked(apiClient.get).mockRejectedValue({ message: 'offline' });
    await tapInApp('freezone-cars?ExteriorColors=4&MinYear=2015');
    // A colour has to be found among the loaded options, while a year can be taken from the link
    // directly.
    expect(getFilters().search).toMatchObject({ exteriorColors: [], MinYear: 2015, isCustomPage: false });
    expect(moves).toEqual([['push', 'FreeZone', { deepLink: true }]]);
  });
});

describe('banners', () => {
  // Hides the imported `home` module within this block; it is the callback that a banner for the
  // Home tab runs.
  const home = jest.fn();

  // Written into `CompanyName` before each banner. If it is still there afterwards, the banner
  // kept the filters of the list below; an empty name means that they were reset.
  const LIST_BELOW = 'old';

  // The columns are screen name, filter text, landing address, the one expected move and the
  // company name left afterwards, empty by default.
  test.each<[string, string | null, string | null, unknown[], name?: string]>([
    ['Buy', 'x', null, ['navigate', 'Buy']],
    ['FreeZone', '?Year=2015', null, ['navigate', 'FreeZone', { deepLink: true }]],
    ['Workshops', 'w?x=1', '/workshop/w', ['navigate', 'Workshops', { deepLink: true, workshopID: 'w' }]],
    // The server may send a number.
    ['Buy', 5 as never, null, ['navigate', 'Buy']],
    ['Workshops', 'w?Make=1', 'site/workshop-listing', ['navigate', 'Workshops', { filters: true }]],
    [
      'ChargingStations',
      '?open=1&nearMe=1',
      '/charging-station-listing',
      ['navigate', 'ChargingStations', { filters: true, openStation: true, IsNearMe: true }],
    ],
    ['FinanceCustomerInformation', 'BankID=3', null, ['navigate', 'AuthStack'], LIST_BELOW],
    [
      'ArticleDetail',
      'h?x',
      null,
      ['navigate', 'ArticleDetail', { item: { ArticleHashCode: 'h' } }],
      LIST_BELOW,
    ],
    ['car-news-list', '?Tag=7', null, ['navigate', 'Articles'], LIST_BELOW],
    [
      'ServiceCenter',
      null,
      null,
      ['navigate', 'BrevaneDetail', { obj: { ProfileSlug: 'service', TabID: 5 } }],
      LIST_BELOW,
    ],
    ['AboutUs', null, null, ['navigate', 'AboutUs'], LIST_BELOW],
  ])('%s with %s', async (MobileScreenName, MobileFilterName, LandingURL, expected, name = '') => {
    changeSearch({ CompanyName: LIST_BELOW });
    openBanner({ MobileScreenName, MobileFilterName, LandingURL });
    await settled();
    expect(moves).toEqual([expected]);
    expect(getFilters().search.CompanyName).toBe(name);
  });

  test('open a car over the one that they stand on, once for two taps', () => {
    const tap = () => openBanner({ MobileScreenName: 'ViewCarDetail', MobileFilterName: 'b?x' });
    // Holds for one call only, so each tap is given its own current route.
    jest.mocked(currentRoute).mockReturnValueOnce({
      name: 'ViewCarDetail',
      key: 'a',
      params: { item: { PostSlug: 'a' } },
    });
    tap();
    const [[, name, params]] = moves as [[string, string, object]];
    // The second tap stands on exactly what the first one pushed, so the same car isn't opened
    // again.
    jest.mocked(currentRoute).mockReturnValueOnce({ name, key: 'b', params });
    tap();
    expect(moves).toEqual([['push', 'ViewCarDetail', { item: expect.objectContaining({ PostSlug: 'b' }) }]]);
  });

  test.each([
    ['Buy', STATIC_SCREEN_ID.BUY_SCREEN],
    ['FreeZone', STATIC_SCREEN_ID.FREEZONE],
    ['ShowRoom', STATIC_SCREEN_ID.SHOWROOM_SCREEN],
  ])('with a query load the filter options of %s', async (MobileScreenName, screenID) => {
    // The name differs per row, so lists left by another row can't satisfy the check.
    const makes = [{ MakeID: 77, MakeName: MobileScreenName }];
    jest.spyOn(apiClient, 'get').mockResolvedValueOnce({ status: 200, data: { makes } });
    openBanner({ MobileScreenName, MobileFilterName: '?Verified=1' });
    await settled();
    expect(listsOf(screenID).makes).toEqual(makes);
  });

  test('tell the lists when their filters stand', async () => {
    const { turn } = getFilters();
    openBanner({ MobileScreenName: 'FreeZone', MobileFilterName: '?Price=5,9' });
    // The first step comes at once, before the options are loaded; the second follows when the
    // link's values are written.
    expect(getFilters().turn).toBe(turn + 1);
    await settled();
    expect(getFilters().turn).toBe(turn + 2);
    expect(getFilters().search).toMatchObject({ MinPrice: 5, MaxPrice: 9 });
  });

  test('lead a dealership nowhere from the economy banner, and tell the Home tab', () => {
    signIn(4);
    openBanner({ MobileScreenName: 'EcoDescription' });
    // A banner without a screen name is ignored.
    openBanner({ MobileScreenName: null });
    expect(moves).toEqual([]);
    openBanner({ MobileScreenName: 'Home' }, home);
    expect(home).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['DealershipScreen', 'DealershipScreen'],
  ['Dealership', 'Dealership'],
  ['ShowroomScreen', 'ShowroomScreen'],
  ['ShowRoom', 'ShowRoom'],
  ['Buy', 'Buy'],
  ['public/car-news', 'ArticleDetail'],
  ['Unknown', undefined],
])('a notification of %s opens %s', async (MobileScreenName, route) => {
  await openNotification({ MobileScreenName, LandingUrl: 'slug' });
  // Looks at the route of the first move only. `Unknown` causes no move, so the optional access
  // yields undefined.
  expect(moves[0]?.[1]).toBe(route);
});
