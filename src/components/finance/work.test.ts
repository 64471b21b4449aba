/*
 * Checks the rules that hang on the occupation: which professions it offers, which answers are
 * still missing and what a change of occupation does to the profession.
 */
import { followOccupation, missingWork, professionsFor, storedWork } from './work';

/**
 * Income and years are filled in, so that only what the occupation asks for can be missing; more
 * can add to these or override them.
 */
const stored = (OccupationTypeID?: number, more = {}) =>
  storedWork({ OccupationTypeID, MonthlyIncome: 900, EmploymentYears: 3, ...more });

test.each([
  [46, undefined],
  [47, undefined],
  [48, [55, 56]],
  [49, [50, 51, 52, 53, 54]],
])('occupation %i offers the professions %j', (occupation, ids) =>
  expect(professionsFor(stored(occupation))?.map(({ id }) => id)).toEqual(ids),
);

test.each<[string, ReturnType<typeof stored>, string[]]>([
  ['nothing stored', storedWork({}), ['income', 'years']],
  ['the public sector', stored(46), []],
  ['the private sector', stored(47), ['employer']],
  ['the private sector with an employer', stored(47, { Employer: 'Petra' }), []],
  ['an owner', stored(48), ['profession']],
  ['an owner with a profession', stored(48, { ProfessionTypeID: 56 }), []],
])('%s: missing %j', (_, values, missing) => {
  // The result has a key for each checked field, with undefined where nothing is missing, so the
  // keys are filtered by their value.
  const errors = missingWork(values);
  expect(Object.keys(errors).filter((field) => errors[field as keyof typeof errors])).toEqual(missing);
});

test('another occupation takes the profession along, the same one keeps it', () => {
  const owner = stored(48, { ProfessionTypeID: 56 });
  expect(followOccupation({ occupation: stored(49).occupation }, owner)).toEqual({ profession: undefined });
  expect(followOccupation({ occupation: owner.occupation }, owner)).toEqual({});
  // A change without an occupation leaves the profession alone.
  expect(followOccupation({ income: '5' }, owner)).toEqual({});
});
