/*
 * Checks the choice of a car step by step: what a new choice clears, and which groups and models
 * are offered for a make, a group and a year. The functions are pure, so a few shared records
 * serve all cases and nothing needs resetting. The offer narrows the make's lists by the year's,
 * and falls back to the make's where the year matches nothing, unless it is strict.
 */
import { chooseVehicle, modelsOfYear, offeredVehicles } from './identity';

const kia = { MakeID: 1 };
/**
 * Not among the make's models below, so a year that names only this one matches nothing.
 */
const rio = { ModelID: 11, GroupName: null };
const x5 = { ModelID: 21, GroupName: 'X' };
const x1 = { ModelID: 22, GroupName: 'X' };
const i3 = { ModelID: 23, GroupName: 'i' };
const car = { make: kia, year: 2020, group: { GroupName: 'X' }, model: x5 };
const none = { year: null, group: null, model: null };

// A choice clears the ones after it and keeps those before. The spread copies are new objects with
// the same ID, which shows that choices are compared by ID and an equal one changes nothing.
test.each([
  ['make', { MakeID: 2 }, { make: { MakeID: 2 }, ...none }],
  ['year', 2021, { year: 2021, group: null, model: null }],
  ['group', { GroupName: 'i' }, { group: { GroupName: 'i' }, model: null }],
  ['model', x1, { model: x1 }],
  ['make', { ...kia }, undefined],
  ['year', 2020, undefined],
  ['group', { GroupName: 'X' }, undefined],
  ['model', { ...x5 }, undefined],
] as const)('choosing a %s: %j', (field, value, change) =>
  expect(chooseVehicle(car, field, value as never)).toEqual(change),
);

const ofMake = { models: [x5, x1, i3], VehicleGroups: [{ GroupName: 'X' }, { GroupName: 'i' }] };
const X = { GroupName: 'X' };

// For group and year together, the year leaves x1 and i3, and the group X then leaves x1. Groups
// are narrowed by the year alone, so choosing X still offers both of the make's.
test.each([
  ['all of the make', null, undefined, [x5, x1, i3], 2],
  ['those of the group', X, undefined, [x5, x1], 2],
  ['those built in the year', null, { Models: [x5], GroupNames: [X] }, [x5], 1],
  ['those of group and year', X, { Models: [x1, i3], GroupNames: [X] }, [x1], 1],
  ['all, for a year that names none', null, { Models: [rio], GroupNames: [] }, [x5, x1, i3], 2],
])('offered: %s', (_, group, ofYear, models, groups) => {
  const offered = offeredVehicles(group, ofMake, ofYear);
  expect(offered.models).toEqual(models);
  expect(offered.groups).toHaveLength(groups);
});

// The missing fallback applies to the groups here: the year names none, so none are offered, while
// its model x5 still is.
test('strictly, a year without groups offers its models alone', () => {
  const ofYear = { Models: [x5], GroupNames: [] };
  expect(offeredVehicles(null, ofMake, ofYear, true)).toEqual({ groups: [], models: [x5] });
  // Until the year is known, nothing is left out.
  expect(offeredVehicles(null, ofMake, undefined, true).groups).toHaveLength(2);
});

test("a year names its own models; the make's stand in where it names none", () => {
  const Models = [{ ModelID: 9, EnglishModelName: 'Nine', ArabicModelName: 'تسعة' }];
  const GroupNames = [{ GroupName: 'X', GroupArabicName: 'اكس' }];
  expect(modelsOfYear({ Models, GroupNames }, ofMake)).toEqual({
    models: [{ ModelID: 9, ModelCode: 'Nine', ModelArabicCode: 'تسعة' }],
    VehicleGroups: GroupNames,
  });
  // An answer without models gives the make's own object back, whereas no answer yet gives
  // nothing, so that a caller can tell waiting from an empty year.
  expect(modelsOfYear({ Models: [] }, ofMake)).toBe(ofMake);
  expect(modelsOfYear(undefined, ofMake)).toBeUndefined();
});
