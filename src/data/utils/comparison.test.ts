/*
 * Rebuilds one side of a saved comparison from a small catalogue and checks whether that side is
 * complete enough to compare. The saved make ID is text and the catalogue's a number, so matching
 * across the two kinds is covered as well.
 */
import { savedCarPick, validComparison } from './comparison';

const years = { MinYear: 2010, MaxYear: 2020 };
const meta = {
  Makes: [{ MakeID: 1, ...years }],
  models: [
    { ModelID: 11, MakeID: 1, GroupName: 'A', ...years },
    { ModelID: 12, MakeID: 1, GroupName: 'B', ...years },
    { ModelID: 13, MakeID: 1, GroupName: 'A', MinYear: 2021, MaxYear: 2022 },
  ],
  Groups: [{ MakeID: 1, GroupName: 'A', ...years }],
  Trims: [{ ModelID: 11, MakeID: 1, ModelTrims: 'GL', ...years }],
};
/**
 * One year beyond each end of 2010 to 2020 and both ends themselves: only 2010 and 2020 may
 * remain, as the range includes its ends.
 */
const storeYears = [2009, 2010, 2020, 2021].map((YearCode) => ({ YearCode }));
const saved = { FirstMakeID: '1', FirstModelID: 11, FirstYear: '2015', FirstTrim: 'GL', FirstGroupName: 'A' };

test('a saved side is rebuilt with what it could choose from', () => {
  const pick = savedCarPick(meta, storeYears, saved, 'First');
  expect(pick).toMatchObject({
    selectedMake: meta.Makes[0],
    selectedYear: '2015',
    selectedModel: meta.models[0],
    selectedGroup: meta.Groups[0],
    selectedTrim: meta.Trims[0],
    filteredYears: [{ YearCode: 2010 }, { YearCode: 2020 }],
    filteredModels: [meta.models[0]],
  });
  expect(validComparison(pick)).toBe(true);
  // Nothing was saved for the other side.
  expect(validComparison(savedCarPick(meta, storeYears, saved, 'Second'))).toBe(false);
});

test('a side needs a group or a trim only where some are offered', () => {
  const other = savedCarPick(meta, storeYears, { ...saved, FirstGroupName: 'C' }, 'First');
  // Group A is still offered for this make and year, so the unknown group C leaves nothing
  // selected and no models.
  expect(other).toMatchObject({ selectedGroup: null, filteredModels: [] });
  expect(validComparison(other)).toBe(false);
  // With no groups offered the missing one no longer counts, and year 0 is a value like any other.
  expect(validComparison({ ...other, filteredGroups: [], selectedYear: 0 })).toBe(true);
});
