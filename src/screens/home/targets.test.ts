/*
 * Checks where the home page's openers lead for guests, showrooms and other roles, and which
 * filters they leave behind. Navigation and toasts are mocked, while the store and filters are
 * real, so each test sets the user by dispatching and then reads the recorded calls.
 */
import { getFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

import { openBuyWithBrands, openHomeTarget, openInspection, openLatestCars, openSell } from './targets';

jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));

// The store outlives a single test, so each one starts again as a guest and with empty call
// records.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setLoginUser({}));
});

// The guest is sent to the sign-in, while the wanted page and its params are kept in the store.
// The second call, now signed in, must go straight there.
test.each([
  ['PartsMainCategories', undefined],
  ['PartsCarSearch', { TabID: 3 }],
] as const)('a guest signs in before %s and is led there', (target, params) => {
  openHomeTarget(target);
  expect(jest.mocked(navigate).mock.calls).toEqual([['AuthStack']]);
  expect(showToast).toHaveBeenCalledWith(Strings.PLEASE_LOGIN_TO_CONTINUE);
  expect(store.getState().navigation).toMatchObject({
    currentScreenName: target,
    ...(params && { routeParams: params }),
  });
  store.dispatch(setLoginUser({ UserID: 7, RoleID: 1, access_token: 'a' }));
  openHomeTarget(target);
  expect(navigate).toHaveBeenLastCalledWith(target, params);
});

// Role 2 is the showroom. The string '2' must count as the same role, which holds because the role
// is converted to a number before comparing.
test.each([
  [1, 'Sell', 'GradixWorkshop'],
  [4, 'Sell', 'GradixWorkshop'],
  [2, undefined, 'ShowroomPrivateProfile'],
  ['2' as unknown as number, undefined, 'ShowroomPrivateProfile'],
])('role %p', (RoleID, sell, inspection) => {
  store.dispatch(setLoginUser({ UserID: 7, RoleID, access_token: 'a' }));
  const askCarStatus = jest.fn();
  openSell(askCarStatus);
  expect(jest.mocked(navigate).mock.calls).toEqual(sell ? [[sell]] : []);
  expect(askCarStatus).toHaveBeenCalledTimes(sell ? 0 : 1);
  openInspection();
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe(inspection);
});

test('the Buy list asks for brands only from its own tile', () => {
  openBuyWithBrands();
  expect(getFilters().isAskingBrands).toBe(true);
  openLatestCars();
  expect(getFilters().isAskingBrands).toBe(false);
});
