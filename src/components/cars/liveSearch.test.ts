/*
 * Checks how picked suggestions turn into the checked makes and models of the search filter, with
 * and without loaded lists. The filter state is the real one and carries over between the tests.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';
import { getFilters, setLists } from '@/data/filters';

import { pickAll, pickSuggestion } from './liveSearch';

// Both pick functions end by navigating, which has no navigator to act on here.
jest.mock('@/data/navigation', () => ({ navigate: jest.fn() }));

const { BUY_SCREEN, FREEZONE } = STATIC_SCREEN_ID;
const suggestion = { MakeID: 1, ModelID: 12, ModelCode: 'X', ModelArabicCode: 'س' };
const search = () => getFilters().search;

// Has to run first: the later tests load lists for the same screen, and they stay loaded.
test('a suggestion filters also before the lists have come', () => {
  pickSuggestion({ MakeID: 1 }, BUY_SCREEN);
  expect(search().makes).toEqual([{ MakeID: 1, IsChecked: true }]);
  pickAll([suggestion, { MakeID: 2 }], BUY_SCREEN);
  expect(search()).toMatchObject({ makes: [{ MakeID: 1 }, { MakeID: 2 }], models: [{ ModelID: 12 }] });
});

// Model 12 is missing from the loaded list, which has just 13. The buy screen filters by it
// anyway, the free zone drops it.
test.each([
  ['a model', BUY_SCREEN, suggestion, [12]],
  ['a make only', BUY_SCREEN, { MakeID: 1 }, []],
  ['a model that the free zone lacks', FREEZONE, suggestion, []],
])('a suggestion of %s', (_, screenID, chosen, models) => {
  setLists(screenID, { makes: [{ MakeID: 1 }, { MakeID: 2 }], models: [{ ModelID: 13 }] });
  pickSuggestion(chosen, screenID);
  expect(search().makes.map(({ MakeID }) => MakeID)).toEqual([1]);
  expect(search().models.map(({ ModelID }) => ModelID)).toEqual(models);
});

// pickAll keeps the loaded models and leaves 13 unchecked, whereas pickSuggestion gives an empty
// list.
test('a make that the list lacks is filtered by all the same', () => {
  setLists(FREEZONE, { makes: [{ MakeID: 2 }], models: [{ ModelID: 13 }] });
  const makes = [{ MakeID: 1, IsChecked: true }];
  pickSuggestion(suggestion, FREEZONE);
  expect(search()).toMatchObject({ makes, models: [] });
  pickAll([suggestion], FREEZONE);
  expect(search()).toMatchObject({ makes, models: [{ ModelID: 13, IsChecked: false }] });
});
