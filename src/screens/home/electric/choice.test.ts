/*
 * Checks the electric finder's choices through what they cause: the request body of a count, and
 * the filters that remain after browsing. The server is faked and navigation is mocked, while the
 * store and the filters are the real ones, filled anew before each test.
 */
import { requests, serve } from '@/testing/fakeServer';

import { STATIC_SCREEN_ID } from '@/data/constants';
import { getFilters, pillsOf, setLists, type ElectricSize } from '@/data/filters';
import { store } from '@/data/store';
import { setMobileMeta } from '@/data/store/meta';

import { browseElectric, countElectric, ElectricFuelType, freshChoice, pickMany, pickOne } from './choice';

jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));

/**
 * The cast lets a size consist of just the fields that these tests need.
 */
const size = (id: number, BodyTypeIDs: string) => ({ id, ObjectTypeID: id, BodyTypeIDs }) as ElectricSize;

beforeEach(() => {
  serve(() => ({ body: { AdsCount: 25 } }));
  store.dispatch(
    setMobileMeta({
      ElectricBudgets: [{ id: 1, BudgetName: '', BudgetNameAr: '', MinPrice: 5, MaxPrice: 9 }],
      ElectricRanges: [{ id: 1, RangeName: '', RangeNameAr: '', MinRange: 300, MaxRange: 450 }],
      ElectricBodyTypes: [size(1, '22,23'), size(2, '23, 24')],
    }),
  );
  // The list also holds 1, which no size names, and 3, the id of the electric fuel; neither may
  // turn up as a chosen body type.
  setLists(STATIC_SCREEN_ID.BUY_SCREEN, {
    objectTypes: [1, 3, 22, 23, 24].map((ObjectTypeID) => ({ ObjectTypeID })),
  });
});

test('a budget is counted and dropped again; sizes share their body types', async () => {
  let choice = freshChoice();
  choice = { ...choice, budgets: pickOne(choice.budgets, 1), sizes: pickMany(pickMany(choice.sizes, 1), 2) };
  expect(await countElectric(choice)).toBe(25);
  // A second tap on the same budget drops it, so the second request must carry no price.
  choice = { ...choice, budgets: pickOne(choice.budgets, 1) };
  await countElectric(choice);
  const [first, second] = requests.map(({ body }) => body);
  expect(first).toMatchObject({ MinPrice: 5, MaxPrice: 9, makes: [] });
  // Body types keep the order of the Buy list, and the fuel comes last. 23 appears once although
  // both sizes name it, and the space in "23, 24" does no harm.
  expect(first.objectTypes.map((type: { ObjectTypeID: number }) => type.ObjectTypeID)).toEqual([
    22, 23, 24, 3,
  ]);
  expect(first.objectTypes[3]).toEqual(ElectricFuelType);
  expect(second).not.toHaveProperty('MinPrice');
});

// Without a choice no bounds are passed on, so the null expected there is what the search already
// held; with a budget, the null for `MinRange` is written by `browseElectric` itself.
test.each([
  [
    'without a choice',
    (choice = freshChoice()) => choice,
    { objectTypes: [ElectricFuelType], MinPrice: null },
  ],
  [
    'with a budget',
    (choice = freshChoice()) => ({ ...choice, budgets: pickOne(choice.budgets, 1) }),
    { objectTypes: [ElectricFuelType], MinPrice: 5, MaxPrice: 9, MinRange: null },
  ],
])('browsing %s finds electric cars alone', (_, choose, payload) => {
  // Closing does nothing here, so the filters that are checked come from `browseElectric` alone.
  browseElectric(choose(), () => {});
  expect(getFilters().search).toMatchObject(payload);
  expect(pillsOf(getFilters()).some(({ key, count }) => key === 'Fuel Type' && count === 1)).toBe(true);
});
