/*
 * Checks the search for cars and the hearts on ads against a fake server. A search is built from
 * the filters' shared state and the signed-in user, and the tests read the posted body. For
 * hearts, handlers keep a flag of their own and flip it on `AddToFavouriteAD`, since that request
 * toggles rather than sets. Filters, login and mocks are reset before each test.
 */
import { requests, serve } from '@/testing/fakeServer';

import { connectClients } from '@/data/api/clients';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, FILTERS, resetFilters, setLists } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setBuyResults } from '@/data/store/carResults';
import { logout, setLoginUser } from '@/data/store/login';
import { showToast } from '@/data/toast';

import { addToFavourite, doubtHeartsOf, searchCars } from './search';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  store.dispatch(logout());
  resetFilters();
  serve(() => ({ body: { ads: [] } }));
  jest.clearAllMocks();
});

const make = (MakeID: number, IsChecked: boolean) => ({ MakeID, IsChecked });

/**
 * Offers the same two colours outside and inside, then chooses one by its ID. The lists are set on
 * each call, so a second call also shows that an earlier choice survives that.
 */
function tickColor(name: 'exteriorColor' | 'interiorColor', id: string) {
  const colors = [{ ColorID: 1 }, { ColorID: 2 }];
  setLists(STATIC_SCREEN_ID.BUY_SCREEN, { exteriorColors: colors, interiorColors: colors });
  const filter = FILTERS[name];
  if ('choose' in filter) filter.choose(STATIC_SCREEN_ID.BUY_SCREEN, id);
}

// Makes without a tick and no makes at all are told apart: only the latter sends null.
test.each<[string, () => void, object]>([
  [
    'some makes checked',
    () => changeSearch({ makes: [make(5, true), make(7, false), make(9, true)] }),
    { FilterMakes: '5,9' },
  ],
  ['no make checked', () => changeSearch({ makes: [make(5, false)] }), { FilterMakes: '' }],
  ['no makes', () => changeSearch({ makes: [] }), { FilterMakes: null }],
  [
    'one colour outside and another inside',
    () => {
      tickColor('exteriorColor', '1');
      tickColor('interiorColor', '2');
    },
    { FilterExteriorColors: '1', FilterInteriorColors: '2' },
  ],
])('the IDs sent with %s', async (_, choose, ids) => {
  choose();
  await searchCars();
  expect(requests[0].body).toMatchObject(ids);
});

test('the user, the role and the page in the body', async () => {
  changeSearch({ RoleID: null });
  await searchCars({ PageNO: 2, isCustomPage: false, refreshing: true });
  expect(requests[0].body).toMatchObject({ CustomerID: 0, PageNO: 2, refreshing: true, StatusID: 38 });
  // With the role unset and nobody signed in, the field is left out rather than sent as null.
  expect(requests[0].body).not.toHaveProperty('RoleID');
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  await searchCars();
  expect(requests[1].body).toMatchObject({ CustomerID: 7, RoleID: 1 });
});

test('a failed search ends the loading, unless a newer one has begun', async () => {
  const setState = jest.fn();
  serve(async (path) => (path ? 'offline' : undefined));
  await searchCars({}, setState);
  // `setState` gets an updater, which is run here on a sample state: both loading flags end up
  // false and `kept` comes through untouched.
  expect(setState.mock.calls[0][0]({ kept: 1, refreshing: true })).toEqual({
    kept: 1,
    refreshing: false,
    isLoadingData: false,
  });

  const ads = [{ PostID: 1 }];
  let isFirst = true;
  serve(async () => {
    if (!isFirst) return { body: { ads } };
    // Cleared before the inner search, whose request comes to this same handler and would
    // otherwise start another without end.
    isFirst = false;
    await searchCars();
    // The newer ads are in the store when the older search fails; that failure must not empty
    // them.
    store.dispatch(setBuyResults({ ads }));
    return 'offline';
  });
  await searchCars();
  expect(store.getState().carResults.ads).toEqual(ads);
});

test('favourites need a user who does not own the ad', async () => {
  expect(await addToFavourite(3, 9, true)).toBeNull();
  expect(navigate).toHaveBeenCalledWith('AuthStack');
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7 }));
  expect(await addToFavourite(3, 7, true)).toBeNull();
  expect(requests).toEqual([]);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(await addToFavourite(3, 9, true)).toBe(3);
});

test('two quick taps on a heart that may be wrong leave what was saved', async () => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7 }));
  let isSaved = true;
  serve(async (path) => {
    // Read before the flip, so the answer shows the list as it was when the request came.
    const FavoriteAds = isSaved ? [{ PostID: 3 }] : [];
    if (path.includes('AddToFavouriteAD')) isSaved = !isSaved;
    return { body: { FavoriteAds } };
  });
  doubtHeartsOf([{ PostID: 3 }]);
  await Promise.all([addToFavourite(3, 9, false), addToFavourite(3, 9, true)]);
  // Two flips or none keep what was saved; a single one would lose it.
  expect(isSaved).toBe(true);
});

// `arrives` tells whether the first request took effect on the server, `failure` what the app saw
// of it.
test.each([
  ['arrived without an answer', true, 'offline' as const],
  ['arrived and got a 502', true, { status: 502 }],
  ['never arrived', false, 'offline' as const],
])('a second tap on a heart that %s leaves the ad a favourite', async (_, arrives, failure) => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7 }));
  let isFavourite = arrives;
  serve(() => failure);
  expect(await addToFavourite(3, 9, true)).toBeNull();
  // In the first two rows the ad is a favourite already, so toggling blindly again would remove
  // it; in the third the toggle is still needed.
  serve((path) => {
    if (path.includes('AddToFavouriteAD')) isFavourite = !isFavourite;
    return { body: { FavoriteAds: isFavourite ? [{ PostID: 3 }] : [] } };
  });
  expect(await addToFavourite(3, 9, true)).toBe(3);
  expect(isFavourite).toBe(true);
});
