/*
 * Checks how the hits of a text search replace some filters and spare others, using the real
 * filter state with small lists of makes and models.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, getFilters, resetFilters, setLists } from '@/data/filters';

import { filterByHits } from './liveFilters';

test('a text search takes the place of makes, prices, range and types, and leaves the search to its caller', () => {
  setLists(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE, {
    makes: [{ MakeID: 1 }, { MakeID: 2 }],
    models: [{ ModelID: 10 }, { ModelID: 20 }],
  });
  resetFilters(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
  // Year, city and `IsCustomPaid` are not among the filters replaced, so they must come through
  // unchanged.
  const kept = { MinYear: 2018, cities: [{ CityID: 3, IsChecked: true }], IsCustomPaid: true };
  changeSearch({
    ...kept,
    makes: [{ MakeID: 1, IsChecked: true }],
    VehicleGroups: [{ GroupName: 'C', IsChecked: true }],
    objectTypes: [{ ObjectTypeID: 3, IsChecked: true }],
    MaxPrice: 9000,
    MinRange: 300,
  });
  // An unchanged turn shows that the new filters don't announce themselves to the searches that
  // follow it.
  const { turn } = getFilters();

  expect(filterByHits([{ MakeID: 2, ModelID: 20 }])).toBe(true);
  expect(getFilters().search).toMatchObject({
    ...kept,
    makes: [{ IsChecked: false }, { IsChecked: true }],
    models: [{ IsChecked: false }, { IsChecked: true }],
    VehicleGroups: [],
    objectTypes: [],
    MaxPrice: null,
    MinRange: null,
  });
  expect(getFilters().turn).toBe(turn);
  // Make 7 is in no list, and the hit's missing ModelID must not match any model either.
  expect(filterByHits([{ MakeID: 7 }])).toBe(false);
});
