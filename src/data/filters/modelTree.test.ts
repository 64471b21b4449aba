/*
 * Tests how a tap on one entry of the model tree spreads to the entries above and below it, how a
 * make's tree is drawn, how choices are saved and taken back, and how makes are searched. The tap
 * tests pass plain trees from call to call and leave FilterState alone. The others read the shared
 * FilterState, which gets fresh tree lists before each test.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';

import {
  countCheckedModels,
  FilterState,
  makeTree,
  MODEL_TREE_LISTS,
  readModelTree,
  saveModelTree,
  searchMakes,
  toggleFirstGroup,
  toggleFirstMainModel,
  toggleFirstModel,
  toggleIndependentModel,
  toggleSecondGroup,
  toggleSecondModel,
  toggleThirdMainModel,
  toggleThirdModel,
  uncheckModelsOfMake,
  type FilterOption,
  type ModelTree,
} from '.';

const { BUY_SCREEN, FREEZONE, WORKSHOP } = STATIC_SCREEN_ID;

/**
 * A name left out stays undefined, which stands for a model without that family.
 */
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
 * All entries belong to make 5: models 1 to 3 are in the first layer, 4 and 5 in the second, 6 in
 * the third, and 7 is independent. Some families have no members, and ID 99 is missing from
 * models, so none of these may be drawn.
 */
const listsOfMake = (): ModelTree => ({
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
});

beforeEach(() => {
  // Only the tree lists are renewed; adMetaData and the search keep what an earlier test left in
  // them.
  Object.assign(FilterState, listsOfMake());
});

const checkedIn = (tree: ModelTree) =>
  MODEL_TREE_LISTS.flatMap((key) => tree[key])
    .filter((entry) => entry.IsChecked)
    .map((entry) => entry.ModelID ?? entry.MainModelEnglishName ?? entry.GroupName);

/** Taps entries one after another; each tap starts from what the last one left. */
function checkedAfter(...taps: ((tree: ModelTree) => Partial<ModelTree> | undefined)[]) {
  // The main model without models is cut off. No model tap could ever check it, so group 'C' would
  // never become checked from below. A tap that returns undefined leaves the lists as they were.
  const tree = taps.reduce((lists, tap) => ({ ...lists, ...tap(lists) }), {
    ...listsOfMake(),
    FirstMainModels: listsOfMake().FirstMainModels.slice(0, 2),
  });
  // The default sort compares as text, so the IDs come before the names in the expected lists.
  return checkedIn(tree).sort();
}

// In the second case the group tap checks everything under 'C'. Tapping model 1 then unchecks 'C
// 200' and with it 'C', while 'C 300' stays checked because its only model, 3, still is.
test.each<[string, Parameters<typeof checkedAfter>, unknown[]]>([
  ['a group checks all below it', [(t) => toggleFirstGroup(t, 'C')], [1, 2, 3, 'C', 'C 200', 'C 300']],
  [
    'a model unchecked below a group unchecks all above it',
    [(t) => toggleFirstGroup(t, 'C'), (t) => toggleFirstModel(t, 1, 'C', 'C 200')],
    [2, 3, 'C 300'],
  ],
  [
    'the last model checks all above it',
    [(t) => toggleFirstMainModel(t, 'C 200', 'C'), (t) => toggleFirstModel(t, 3, 'C', 'C 300')],
    [1, 2, 3, 'C', 'C 200', 'C 300'],
  ],
  ['a second-layer group', [(t) => toggleSecondGroup(t, 'Z')], [4, 5, 'Z']],
  [
    'all second-layer models',
    [(t) => toggleSecondModel(t, 4, 'Z'), (t) => toggleSecondModel(t, 5, 'Z')],
    [4, 5, 'Z'],
  ],
  ['a third-layer main model', [(t) => toggleThirdMainModel(t, 'X1')], [6, 'X1']],
  ['a third-layer model', [(t) => toggleThirdModel(t, t.models[5])], [6, 'X1']],
  ['a third-layer model of no family', [(t) => toggleThirdModel(t, t.models[6])], []],
  ['an independent model', [(t) => toggleIndependentModel(t, 7)], [7]],
  ['an unknown group', [(t) => toggleFirstGroup(t, '?')], []],
])('%s', (_, taps, expected) => {
  expect(checkedAfter(...taps)).toEqual(expected);
});

test('a make shows its families with their models, without empty ones', () => {
  const names = ({ entry, models }: { entry: FilterOption; models: FilterOption[] }) => [
    entry.MainModelEnglishName ?? entry.GroupName,
    models.map((item) => item.ModelID),
  ];
  const tree = makeTree(readModelTree(BUY_SCREEN), 5);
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
  expect(makeTree(readModelTree(WORKSHOP), 5).firstGroups).toEqual([]);
});

test('a choice reaches the search and the lists of its screen; unchecking the make takes it back', () => {
  // The extra makes list shows at the end whether saving the tree keeps the other keys of
  // adMetaData.
  FilterState.adMetaData = { ...listsOfMake(), makes: [{ MakeID: 5 }] };
  for (const screenID of [BUY_SCREEN, FREEZONE] as const) {
    saveModelTree(screenID, toggleSecondGroup(readModelTree(screenID), 'Z')!);
    expect(countCheckedModels(FilterState.apiObject.models, 5)).toBe(2);
    // Three entries: the group 'Z' and its models 4 and 5.
    expect(checkedIn(readModelTree(screenID))).toHaveLength(3);
    uncheckModelsOfMake(screenID, 5);
    expect(countCheckedModels(FilterState.apiObject.models, 5)).toBe(0);
    expect(checkedIn(readModelTree(screenID))).toEqual([]);
  }
  expect(FilterState.adMetaData.makes).toEqual([{ MakeID: 5 }]);
});

test('makes are found by their name and by those of their models', () => {
  const makes = [
    { MakeID: 5, MakeName: 'Alpha' },
    { MakeID: 6, MakeName: 'Beta' },
    { MakeID: 7, MakeName: 'Code' },
  ];
  const found = (text: string) => searchMakes(makes, text).map((make) => make.MakeID);
  // Make 5 is found through model codes such as 'code 1', make 7 through its own name.
  expect(found(' code')).toEqual([5, 7]);
  expect(found('BET')).toEqual([6]);
  // Trimmed to nothing, the text is contained in every name.
  expect(found('  ')).toEqual([5, 6, 7]);
});
