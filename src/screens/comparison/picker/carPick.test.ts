/*
 * Walks through the picker's choices on a small catalogue, without rendering. One make has no
 * groups and the other has two, which covers both routes to a model. `after` applies choices in
 * turn to an empty pick, and `draw` condenses the resulting fields into one line of text to
 * compare.
 */
import { PICKER_ID } from '@/data/constants';
import type { CarPick } from '@/data/store/comparison';
import { validComparison } from '@/data/utils/comparison';

import { choose, copyPick, pickFields } from './carPick';

const { MAKE, YEAR, GROUP, MODEL, TRIM } = PICKER_ID;
/**
 * Both ends count: of the five years below, 2020, 2021 and 2022 pass, hence the 'YEAR 3' in the
 * cases.
 */
const span = { MinYear: 2020, MaxYear: 2022 };
const plain = { MakeID: 1, MakeName: 'Plain', ...span };
const grouped = { MakeID: 2, MakeName: 'Grouped', ...span };
/**
 * Group X and its model begin in 2022, so 2021 offers one group and 2022 offers two. Only model 21
 * has a trim, so the trim field appears for that model alone.
 */
const meta = {
  Makes: [plain, grouped],
  Groups: [
    { MakeID: 2, GroupName: 'S', ...span },
    { MakeID: 2, GroupName: 'X', ...span, MinYear: 2022 },
  ],
  models: [
    { ModelID: 11, MakeID: 1, ModelCode: 'One', ...span },
    { ModelID: 21, MakeID: 2, ModelCode: 'S1', GroupName: 'S', ...span },
    { ModelID: 22, MakeID: 2, ModelCode: 'X1', GroupName: 'X', ...span, MinYear: 2022 },
  ],
  Trims: [{ ModelID: 21, MakeID: 2, ModelTrims: 'Long', ...span }],
};
const years = [2019, 2020, 2021, 2022, 2023].map((YearCode) => ({ YearCode }));

/**
 * The order of the choices matters, since each one filters by what the pick already holds.
 */
const after = (...choices: [kind: Parameters<typeof choose>[1], option: object][]) =>
  choices.reduce<CarPick>((pick, [kind, option]) => choose(pick, kind, option, meta, years), copyPick(null));

/** Open fields by their name, closed ones in brackets, each with how much it offers. */
const draw = (pick: CarPick) =>
  pickFields(pick, meta, false)
    .map(({ label, isEnabled, options }) => (isEnabled ? `${label} ${options.length}` : `(${label})`))
    .join(', ');

const groupedIn = (YearCode: number) => after([MAKE, grouped], [YEAR, { YearCode }]);

// With groups on offer the model stays closed until one is chosen. Choosing S in 2022 then leaves
// one model, as X1 belongs to the other group.
test.each([
  ['nothing chosen', after(), 'MAKE 2, (YEAR), (MODEL)'],
  ['a make', after([MAKE, plain]), 'MAKE 2, YEAR 3, (MODEL)'],
  ['a make without groups', after([MAKE, plain], [YEAR, years[1]]), 'MAKE 2, YEAR 3, MODEL 1'],
  ['a make with groups', groupedIn(2022), 'MAKE 2, YEAR 3, GROUP 2, (MODEL)'],
  ['groups of that year', groupedIn(2021), 'MAKE 2, YEAR 3, GROUP 1, (MODEL)'],
  [
    'a group',
    choose(groupedIn(2022), GROUP, meta.Groups[0], meta, years),
    'MAKE 2, YEAR 3, GROUP 2, MODEL 1',
  ],
])('%s opens the next fields', (_, pick, fields) => expect(draw(pick)).toBe(fields));

/**
 * A pick with all five levels chosen; the tests below start from it.
 */
const full = after(
  [MAKE, grouped],
  [YEAR, { YearCode: 2021 }],
  [GROUP, meta.Groups[0]],
  [MODEL, meta.models[1]],
  [TRIM, meta.Trims[0]],
);

test('the same choice again keeps all later ones', () => {
  expect(validComparison(full)).toBe(true);
  // The year is a new object here, so it has to be recognised by its value.
  const again: [Parameters<typeof choose>[1], object][] = [
    [MAKE, grouped],
    [YEAR, { YearCode: 2021 }],
    [GROUP, meta.Groups[0]],
    [MODEL, meta.models[1]],
    [TRIM, meta.Trims[0]],
  ];
  // `toBe` demands the very same object, which proves that nothing was cleared or rebuilt.
  for (const [kind, option] of again) expect(choose(full, kind, option, meta, years)).toBe(full);
});

test('another year keeps the make alone; another make keeps nothing', () => {
  // Group S covers 2022 as well, and still it is cleared: a new year drops the later choices even
  // where they would fit.
  const later = choose(full, YEAR, { YearCode: 2022 }, meta, years);
  expect(later).toMatchObject({
    selectedMake: grouped,
    selectedGroup: null,
    selectedModel: null,
    selectedTrim: null,
  });
  // A new make rebuilds the years alone. The lists of groups and trims from the former make are
  // still filled, which keeps their fields on show.
  const other = choose(full, MAKE, plain, meta, years);
  expect(other).toMatchObject({ selectedYear: null, selectedModel: null, selectedTrim: null });
  // The old group and trim fields wait, closed, for the next year and model.
  expect(draw(other)).toBe('MAKE 2, YEAR 3, (GROUP), (MODEL), (TRIM)');
  expect(validComparison(other)).toBe(false);
});
