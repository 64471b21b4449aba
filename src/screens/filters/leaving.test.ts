/*
 * Checks what happens when the filters are left and how the bounds of years and prices limit each
 * other. Navigation is faked, while filters and store are real, so the tests read the outcome from
 * getFilters and the store. The range cases run a few steps in order and look at the last answer
 * and the resulting sort choice.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { getFilters, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';

import { applyFilters, returnToList } from './leaving';
import { setPriceBound, setYearBound } from './ranges';

// Jest hoists this call above the imports, so leaving.ts receives the fake navigate as well.
jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));

const {
  BUY_SCREEN,
  HOMEPAGE,
  FREEZONE,
  SHOWROOM_SCREEN,
  DEALERSHIP_SCREEN,
  SH_PUBLIC_PROFILE,
  WORKSHOP,
  CHARGING_STATIONS,
  ROAD_ASSISTANCE,
} = STATIC_SCREEN_ID;

beforeEach(() => {
  jest.clearAllMocks();
  // The filters are shared by all tests in this file; a bound left from one case would make the
  // next one refuse or sort.
  resetFilters();
});

test.each<[string, ScreenID, 'Buy' | 'back']>([
  ['Buy', BUY_SCREEN, 'Buy'],
  ['home', HOMEPAGE, 'Buy'],
  ['free zone', FREEZONE, 'back'],
  ['showrooms', SHOWROOM_SCREEN, 'back'],
  ['dealerships', DEALERSHIP_SCREEN, 'back'],
  ['showroom page', SH_PUBLIC_PROFILE, 'back'],
  ['workshops', WORKSHOP, 'back'],
  ['charging stations', CHARGING_STATIONS, 'back'],
  ['road assistance', ROAD_ASSISTANCE, 'back'],
])('applying for %s', (_, screenID, target) => {
  // Read beforehand, because only the step of one is checked, not a fixed number.
  const { turn } = getFilters();
  const onRefresh = jest.fn();
  const leave = jest.fn();
  applyFilters({ screenID, onRefresh }, () => returnToList(screenID, leave));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  // Buy is reached by navigating and the other lists by leave, so exactly one of the two may
  // happen.
  expect(jest.mocked(navigate).mock.calls).toEqual(target === 'Buy' ? [['Buy']] : []);
  expect(leave).toHaveBeenCalledTimes(target === 'back' ? 1 : 0);
  expect(getFilters().turn).toBe(turn + 1);
});

test('the free zone starts again at its first page', () => {
  const start = () => store.getState().carResults.buyDataNavigation;
  const before = start();
  applyFilters({ screenID: FREEZONE });
  // A new search is signalled by flipping a flag, so the test compares it with its former value
  // instead of expecting true.
  expect(start()).toBe(!before);
});

describe('years and prices', () => {
  // Returns a function so that the step runs inside the test, after the filters have been reset,
  // and not while the table is built.
  const year = (isFrom: boolean, value: number) => () => setYearBound(BUY_SCREEN, isFrom, value);
  // The step carries the value for both ends, but only the end named by isFrom is written.
  const price = (isFrom: boolean, value: number) => () =>
    setPriceBound(BUY_SCREEN, isFrom, { MinPrice: value, MaxPrice: value });

  // Equal bounds count as a conflict. A sort choice comes as soon as a bound was already set: in
  // 'the same bound again', 2012 replaces 2015 with no upper bound, is accepted and still sorts by
  // year.
  test.each([
    ['a lower bound alone', [year(true, 2015)], true, null],
    ['a range', [year(true, 2015), year(false, 2020)], true, 'Year: Old first'],
    ['the same year twice', [year(true, 2015), year(false, 2015)], false, null],
    ['a start after the end', [year(false, 2010), year(true, 2012)], false, null],
    ['the same bound again', [year(true, 2015), year(true, 2012)], true, 'Year: Old first'],
    ['a highest price alone', [price(false, 9000)], true, null],
    ['a price range', [price(true, 5000), price(false, 9000)], true, 'Price: Ascending'],
    ['the same price twice', [price(true, 5000), price(false, 5000)], false, null],
  ])('%s', (_, steps, isTaken, SortBy) => {
    // Only the last step's answer counts; the earlier ones prepare the bounds.
    expect(steps.map((step) => step()).pop()).toBe(isTaken);
    expect(getFilters().search.SortBy).toBe(SortBy);
  });

  test('a refused year changes nothing; on the showroom page a range sorts nothing', () => {
    setYearBound(SH_PUBLIC_PROFILE, true, 2015);
    // Refused because the lower bound 2015 is above 2014, so MaxYear stays null.
    setYearBound(SH_PUBLIC_PROFILE, false, 2014);
    expect(getFilters().search).toMatchObject({ MinYear: 2015, MaxYear: null });
    setYearBound(SH_PUBLIC_PROFILE, false, 2020);
    expect(getFilters().search).toMatchObject({ MinYear: 2015, MaxYear: 2020, SortBy: null });
  });
});
