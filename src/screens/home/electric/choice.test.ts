import { requests, serve } from '@/testing/fakeServer';

import { FilterState, type ElectricBudget, type ElectricRange, type ElectricSize } from '@/data/filters';

import { browseElectric, countElectric, ElectricFuelType, freshChoice, pickMany, pickOne } from './choice';

jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));

const size = (id: number, BodyTypeIDs: string) => ({ id, ObjectTypeID: id, BodyTypeIDs }) as ElectricSize;

beforeEach(() => {
  serve(() => ({ body: { AdsCount: 25 } }));
  FilterState.electricCarBudget = [{ id: 1, MinPrice: 5, MaxPrice: 9 } as ElectricBudget];
  FilterState.electricCarDrivingRange = [{ id: 1, MinRange: 300, MaxRange: 450 } as ElectricRange];
  FilterState.electricCarSize = [size(1, '22,23'), size(2, '23, 24')];
  FilterState.buyAdMetaData = {
    objectTypes: [1, 3, 22, 23, 24].map((ObjectTypeID) => ({ ObjectTypeID, IsChecked: ObjectTypeID === 1 })),
  };
});

test('a budget is counted and dropped again; sizes share their body types', async () => {
  let choice = freshChoice();
  choice = { ...choice, budgets: pickOne(choice.budgets, 1), sizes: pickMany(pickMany(choice.sizes, 1), 2) };
  expect(await countElectric(choice)).toBe(25);
  choice = { ...choice, budgets: pickOne(choice.budgets, 1) };
  await countElectric(choice);
  const [first, second] = requests.map(({ body }) => body);
  expect(first).toMatchObject({ MinPrice: 5, MaxPrice: 9, makes: [] });
  expect(first.objectTypes.map((type: { ObjectTypeID: number }) => type.ObjectTypeID)).toEqual([
    22, 23, 24, 3,
  ]);
  expect(first.objectTypes[3]).toEqual(ElectricFuelType);
  expect(second).not.toHaveProperty('MinPrice');
});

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
  browseElectric(choose(), () => {});
  expect(FilterState.apiObject).toMatchObject(payload);
  expect(FilterState.pillsArray[0]).toMatchObject({ searchType: 'Fuel Type', length: 1 });
  expect(FilterState.buyAdMetaData.objectTypes!.filter((type) => type.IsChecked)).toMatchObject([
    { ObjectTypeID: 3 },
  ]);
});
