/*
 * Runs the finder's rules against the app's own store and a fake server; just navigation and
 * toasts are mocked. Each test starts from a reset finder, two makes, five fuels and one other
 * object type, with a server that answers a count with 12. Choices go through the exported
 * functions, `settled` is awaited where a count must finish, and the outcome is read from the
 * finder state, the store or the recorded request bodies.
 */
import { paths, requests, serve } from '@/testing/fakeServer';

import { changeCarFinder, finderLists, getCarFinder, resetCarFinder } from '@/data/carFinder';
import { changeSearch, getFilters, pillsOf } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { setHomeFirst } from '@/data/store/home';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { settled } from '@/testing/settled';

import {
  areAllFuels,
  browse,
  chooseMaxPrice,
  chooseMinPrice,
  clearFinder,
  followList,
  shownCount,
  toggleAllFuels,
  toggleFuel,
  toggleMake,
  typeMonthlyPayment,
} from './rules';

// Jest hoists these calls above the imports, so `./rules` gets the mocks as well.
jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));

/**
 * The rules know a fuel by its `ObjectName`; the 'Body' entry is there to show that other types
 * stay untouched.
 */
const fuels = [1, 2, 3, 4, 5].map((ObjectTypeID) => ({ ObjectTypeID, ObjectName: 'Fuel Type' }));
const objectTypes = [...fuels, { ObjectTypeID: 35, ObjectName: 'Body' }];
/**
 * Both bounds get the same price, so one helper serves the minimum and the maximum chooser, each
 * of which reads just its own field.
 */
const step = (price: number) => ({ MinPrice: price, MaxPrice: price });
const counted = () => requests.map(({ body }) => body);

beforeEach(() => {
  jest.clearAllMocks();
  resetCarFinder();
  changeCarFinder({ found: null });
  store.dispatch(setHomeFirst({ makes: [{ MakeID: 1 }, { MakeID: 2 }], objectTypes, TotalAdCount: 90 }));
  serve(() => ({ body: { AdsCount: 12 } }));
});

test('each choice is counted once, with all the others', async () => {
  toggleMake(2);
  toggleFuel(fuels[2]);
  chooseMinPrice(step(5000));
  await settled();
  expect(paths()).toEqual(Array(3).fill('api/Post/GetPostsFilterCount'));
  // The last of the three bodies holds make 2, fuel 3 and the minimum together: a request
  // describes the whole choice, not the latest change.
  expect(counted()[2]).toMatchObject({
    makes: [{ MakeID: 2 }],
    objectTypes: [{ ObjectTypeID: 3 }],
    MinPrice: 5000,
    MaxPrice: null,
  });
  expect(getCarFinder().found).toBe(12);
});

test('a late count of an earlier choice is dropped', async () => {
  let answerFirst: (answer: object) => void = () => {};
  // Relies on a request being recorded before its handler runs: at length 1 the first request
  // stays open until `answerFirst`, and the second gets 3 at once.
  serve(() =>
    requests.length === 1 ? new Promise((resolve) => (answerFirst = resolve)) : { body: { AdsCount: 3 } },
  );
  toggleMake(1);
  await settled();
  toggleMake(2);
  await settled();
  // The stale 50 arrives after 3 has been stored and must not replace it.
  answerFirst({ body: { AdsCount: 50 } });
  await settled();
  expect(getCarFinder().found).toBe(3);
});

test('"All" follows the five fuels and leaves other types alone', () => {
  const marked = () =>
    store.getState().home.ObjectTypes!.flatMap((type) => (type.IsChecked ? type.ObjectTypeID : []));
  fuels.forEach(toggleFuel);
  const isAll = () => areAllFuels(finderLists().ObjectTypes);
  expect([isAll(), marked()]).toEqual([true, [1, 2, 3, 4, 5]]);
  toggleFuel(fuels[0]);
  expect(isAll()).toBe(false);
  // The first call finds fuel 1 off and turns all five on; the second finds them all on and turns
  // them off.
  toggleAllFuels();
  toggleAllFuels();
  expect([isAll(), marked()]).toEqual([false, []]);
});

test.each([
  ['a minimum below the maximum', [0, 20000], () => chooseMinPrice(step(5000)), true],
  ['a minimum equal to it', [0, 20000], () => chooseMinPrice(step(20000)), false],
  ['any maximum alone', [0, 0], () => chooseMaxPrice(step(5000)), true],
  ['a maximum equal to the minimum', [20000, 0], () => chooseMaxPrice(step(20000)), false],
])('%s', (_, [min, max], choose, isAccepted) => {
  // A 0 in the table means that the bound is not set, which the finder keeps as null.
  changeCarFinder({ minPrice: min || null, maxPrice: max || null });
  expect(choose()).toBe(isAccepted);
  expect(showToast).toHaveBeenCalledTimes(isAccepted ? 0 : 1);
  expect(getCarFinder().canType).toBe(!isAccepted);
});

test('a payment is counted once typing rests; an emptied field has none', async () => {
  // Must come before the first keystroke, so that the debounce timer is made on the fake clock.
  jest.useFakeTimers();
  typeMonthlyPayment('2');
  typeMonthlyPayment('250');
  // The second keystroke restarted the wait of 1500 ms, so nothing is sent at 1499, and one
  // millisecond more sends a single request.
  jest.advanceTimersByTime(1499);
  expect(requests).toHaveLength(0);
  jest.advanceTimersByTime(1);
  // Without this, the later tests of the file would run on fake timers too.
  jest.useRealTimers();
  await settled();
  expect(counted()).toMatchObject([{ MonthlyPayment: '250' }]);
  typeMonthlyPayment('');
  expect(getCarFinder().payment).toBeNull();
});

test('browsing searches for the choice and shows it as pills', () => {
  toggleMake(1);
  toggleFuel(fuels[1]);
  changeCarFinder({ maxPrice: 9000, found: 12 });
  browse();
  expect(navigate).toHaveBeenCalledWith('Buy');
  expect(getFilters().search).toMatchObject({
    MaxPrice: 9000,
    objectTypes: [{ ObjectTypeID: 2 }],
  });
  // One pill each for the make, the fuel and the maximum price.
  expect(pillsOf(getFilters())).toHaveLength(3);
  expect(store.getState().links.hasPreset).toBe(true);
  expect([getFilters().isAskingBrands, getCarFinder().found]).toEqual([false, null]);
});

test('nothing found is not browsed', () => {
  changeCarFinder({ found: 0 });
  browse();
  expect(navigate).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith(Strings.PLEASE_APPLY_SOME_MORE_FILTERS);
});

// Zero is an answer and stays 0; a missing count falls back to the total, and to 0 if there is no
// total either.
test.each([
  [0, 90, 0],
  [null, 90, 90],
  [undefined, undefined, 0],
])('found %p of %p: shows %p', (found, total, shown) => expect(shownCount(found, total)).toBe(shown));

test('clearing drops every choice and counts all cars', async () => {
  toggleMake(1);
  chooseMaxPrice(step(9000));
  await settled();
  await clearFinder();
  expect(counted().at(-1)).toMatchObject({ makes: [], objectTypes: [], MaxPrice: null });
  expect(store.getState().home.Makes!.some((make) => make.IsChecked)).toBe(false);
});

test('a make or price dropped in the list is not chosen on the way back', async () => {
  toggleMake(1);
  toggleMake(2);
  changeCarFinder({ minPrice: 5000, maxPrice: 9000 });
  // The list still has make 2 and the minimum of 5000. Make 1 is no longer checked, and the
  // maximum of null differs from the finder's 9000, so both are dropped.
  changeSearch({ makes: [{ MakeID: 1 }, { MakeID: 2, IsChecked: true }], MinPrice: 5000, MaxPrice: null });
  followList();
  await settled();
  expect(counted().at(-1)).toMatchObject({ makes: [{ MakeID: 2 }], MinPrice: 5000, MaxPrice: null });
});

test('the count goes with the last choice that was dropped in the list', async () => {
  toggleMake(1);
  await settled();
  // The only choice is gone, so `followList` sends nothing: the single request is the one from
  // `toggleMake`.
  changeSearch({ makes: [] });
  followList();
  expect([getCarFinder().found, requests.length]).toEqual([null, 1]);
});
