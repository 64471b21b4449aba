/*
 * Plays through the choice of makes and models as the screens do it: a test sets a screen's lists,
 * toggles rows and then reads the current search back. The tests share one set of lists for make
 * 5, and the search is emptied before each of them. The choice lives in the search and not in the
 * lists, which is why the assertions read `getFilters().search`. The tests of the tree and of the
 * name search toggle nothing and check what is derived from the lists.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';

import {
  changeSearch,
  checkedOnly,
  getFilters,
  listsOf,
  makeTree,
  resetFilters,
  searchMakes,
  setLists,
  toggleMake,
  toggleModels,
  type FilterOption,
  type ModelPick,
} from '.';

const { BUY_SCREEN, FREEZONE, WORKSHOP } = STATIC_SCREEN_ID;

const model = (ModelID: number, GroupName?: string, MainModelEnglishName?: string): FilterOption => ({
  MakeID: 5,
  ModelID,
  ModelCode: `code ${ModelID}`,
  GroupName,
  MainModelEnglishName,
  IsChecked: false,
});
const group = (GroupName: string) => ({ MakeID: 5, GroupName, IsChecked: false });
const main = (MainModelEnglishName: string, GroupName?: string) => ({
  MakeID: 5,
  MainModelEnglishName,
  GroupName,
  IsChecked: false,
});

/**
 * The layers hold objects of their own, so they can be tied to `models` only by ModelID or by
 * name. Model 99 and the "without" families have no counterpart, so they must drop out of the
 * tree.
 */
const lists = {
  makes: [{ MakeID: 5 }],
  models: [
    model(1, 'C', 'C 200'),
    model(2, 'C', 'C 200'),
    model(3, 'C', 'C 300'),
    model(4, 'Z'),
    model(5, 'Z'),
    model(6, undefined, 'X1'),
    model(7),
  ],
  VehicleGroups: [group('C'), group('without main models')],
  FirstGroupNames: [],
  FirstMainModels: [main('C 200', 'C'), main('C 300', 'C'), main('without models', 'C')],
  FirstModels: [model(1), model(2), model(3), model(99)],
  SecondGroupNames: [group('Z'), group('without models')],
  SecondModels: [model(4), model(5)],
  ThirdMainModels: [main('X1'), main('without models')],
  ThirdModels: [model(6)],
  IndependentModels: [model(7)],
};

beforeEach(() => {
  resetFilters();
  setLists(BUY_SCREEN, lists);
  setLists(FREEZONE, lists);
});

const chosen = () => checkedOnly(getFilters().search.models).map((entry) => entry.ModelID);

// A pick checks its models while at least one of them is unchecked, and otherwise unchecks them.
// After model 1, group C still has 2 and 3 open, so all three end up checked; after 4 and 5, group
// Z has none open, so it is emptied.
test.each<[string, ModelPick[], number[]]>([
  ['a group chooses all below it', [{ GroupName: 'C' }], [1, 2, 3]],
  ['one of its models is dropped', [{ GroupName: 'C' }, { ModelID: 1 }], [2, 3]],
  ['a group with one model completes it', [{ ModelID: 1 }, { GroupName: 'C' }], [1, 2, 3]],
  ['a full group is dropped', [{ ModelID: 4 }, { ModelID: 5 }, { GroupName: 'Z' }], []],
  ['a main model', [{ MainModelEnglishName: 'C 200' }], [1, 2]],
  ['an independent model', [{ ModelID: 7 }], [7]],
  ['an unknown group', [{ GroupName: '?' }], []],
])('%s', (_, picks, expected) => {
  picks.forEach((pick) => toggleModels(BUY_SCREEN, 5, pick));
  expect(chosen()).toEqual(expected);
  // A make is searched for while any of its models is.
  expect(getFilters().search.makes).toHaveLength(expected.length ? 1 : 0);
});

test('a make shows its families with their models, without empty ones', () => {
  const names = ({ entry, models }: { entry: FilterOption; models: FilterOption[] }) => [
    entry.MainModelEnglishName ?? entry.GroupName,
    models.map((item) => item.ModelID),
  ];
  const tree = makeTree(listsOf(BUY_SCREEN), 5);
  expect(tree.firstGroups.map(({ entry, mainModels }) => [entry.GroupName, mainModels.map(names)])).toEqual([
    [
      'C',
      [
        ['C 200', [1, 2]],
        ['C 300', [3]],
      ],
    ],
  ]);
  expect(tree.secondGroups.map(names)).toEqual([['Z', [4, 5]]]);
  expect(tree.thirdMainModels.map(names)).toEqual([['X1', [6]]]);
  expect(tree.independentModels.map((item) => item.ModelID)).toEqual([7]);
  // The setup gives this screen no lists; a missing list counts as empty.
  expect(makeTree(listsOf(WORKSHOP), 5).firstGroups).toEqual([]);
});

test('a make that is dropped takes its models along, and the families that the free zone sends', () => {
  for (const screenID of [BUY_SCREEN, FREEZONE] as const) {
    toggleMake(screenID, 5);
    toggleModels(screenID, 5, { MainModelEnglishName: 'X1' });
    // X1 is checked because model 6, its only model, is. A family without models is never checked.
    expect(getFilters().search.ThirdMainModels).toMatchObject([{ IsChecked: true }, { IsChecked: false }]);
    toggleMake(screenID, 5);
    expect([chosen(), getFilters().search.makes]).toEqual([[], []]);
  }
  expect(getFilters().search).toMatchObject({
    ThirdMainModels: [{ IsChecked: false }, { IsChecked: false }],
  });
});

test('a choice outlives the list that it was made from', () => {
  toggleModels(BUY_SCREEN, 5, { ModelID: 7 });
  // The copies are new objects, so the choice of 7 survives only because it is matched by ModelID.
  // The result follows the order of the list, not of the taps.
  setLists(BUY_SCREEN, { ...lists, models: lists.models.map((entry) => ({ ...entry })) });
  toggleModels(BUY_SCREEN, 5, { ModelID: 6 });
  expect(chosen()).toEqual([6, 7]);
  changeSearch({ models: [] });
  expect(chosen()).toEqual([]);
});

test('makes are found by their name and by those of their models', () => {
  const makes = [
    { MakeID: 5, MakeName: 'Alpha' },
    { MakeID: 6, MakeName: 'Beta', MakeArabicName: 'أودي' },
    { MakeID: 7, MakeName: 'Code 3008' },
  ];
  const found = (text: string) => searchMakes(makes, text, BUY_SCREEN).map((make) => make.MakeID);
  // The space is trimmed. Make 5 is found by its model codes, such as "code 1", and make 7 by its
  // own name in another case.
  expect(found(' code')).toEqual([5, 7]);
  expect(found('BET')).toEqual([6]);
  expect(found('اودي')).toEqual([6]);
  expect(found('٣٠٠٨')).toEqual([7]);
  // A blank text becomes an empty query, which every name contains.
  expect(found('  ')).toEqual([5, 6, 7]);
});
