/*
 * Checks which services a car is offered, where opening them leads and how a range of values is
 * written. The services run against the real store and filters, with only navigate replaced, so a
 * test can read the route and parameters it was given. The setup before each test restores the
 * language, the categories and the filters, and forgets earlier calls.
 */
import { ROLE_IDS } from '@/data/constants';
import { getFilters, pillsOf, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { setLoginUser } from '@/data/store/login';
import { setPartsData } from '@/data/store/parts';
import type { GarageCar, PartsCategory } from '@/data/types';

import { servicesFor, type Service } from './services';
import { valueRange } from './valueRange';

// The rest of the module stays real, so other code that imports from it goes on working.
jest.mock('@/data/navigation', () => ({ ...jest.requireActual('@/data/navigation'), navigate: jest.fn() }));

const car: GarageCar = {
  GarageID: 1,
  MakeID: 39,
  MakeName: 'Toyota',
  MakeArabicName: 'تويوتا',
  FuelTypeID: 1,
};
const tyres = { MainCategoryID: 110, CategoryName: 'Tyres' } as PartsCategory;

/**
 * The default applies to undefined only, so passing null really means no car. An unknown title
 * makes the test throw at the in check, while a service without an open function does nothing.
 */
function open(title: Service['title'], forCar: GarageCar | null = car) {
  const service = servicesFor(forCar).find((one) => one.title === title)!;
  if ('open' in service) service.open(forCar);
}

beforeEach(() => {
  store.dispatch(english());
  store.dispatch(setPartsData({ MainCategories: [tyres] }));
  resetFilters();
  // Without this, toHaveBeenCalledWith could be satisfied by a call from an earlier test.
  jest.mocked(navigate).mockClear();
});

test('electric cars are also offered a plug', () => {
  expect(servicesFor(null)).toHaveLength(9);
  // The extra service comes last, after the nine that are offered without a car.
  expect(servicesFor({ ...car, FuelTypeID: 3 }).at(-1)?.title).toBe('CHARGING_STATIONS');
});

test('the shop opens with its category, or with none while none is known', () => {
  open('TYRES');
  expect(navigate).toHaveBeenCalledWith('TyresDetail', { headerName: 'Tyres', category: tyres });
  // Only the tyres are in the store, so this category can't be found.
  open('PARTS');
  expect(navigate).toHaveBeenLastCalledWith('PartsListing', { headerName: undefined, category: undefined });
});

test.each([
  [ROLE_IDS.SHOWROOM, 'ShowroomPrivateProfile'],
  [ROLE_IDS.INDIVIDUAL, 'GradixWorkshop'],
])('role %i finds its reports in %s', (RoleID, route) => {
  // The setup doesn't reset the user, so each case sets its own.
  store.dispatch(setLoginUser({ UserID: 1, RoleID }));
  open('GRADIX_REPORT');
  expect(navigate).toHaveBeenCalledWith(route, expect.anything());
});

test('workshops are searched for the make of the car, or for all makes without one', () => {
  open('MAINTENANCE_WORKSHOPS', null);
  expect(getFilters().search.makes).toEqual([]);
  open('MAINTENANCE_WORKSHOPS');
  expect(getFilters().search.makes).toMatchObject([{ MakeID: 39, IsChecked: true }]);
  // The make is the only filter that shows as a pill.
  expect(pillsOf(getFilters())).toHaveLength(1);
});

// 0 and null both count as unknown: one known end stands alone, and two unknown ends give an empty
// text. The invisible marks for text direction are removed before comparing.
test.each([
  [18500, 21300.5, '18500 - 21300.5'],
  [18500, 0, '18500'],
  [null, 21300, '21300'],
  [null, undefined, ''],
])('a value from %s to %s', (StartValue, EndValue, text) =>
  expect(valueRange({ StartValue, EndValue }).replace(/[\u2066\u2069]/g, '')).toBe(text),
);
