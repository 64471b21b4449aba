import { marksOf, startOf, yearAt } from './years';

test('without a salary transfer a car is paid back in up to 7 years, else in 8', () => {
  expect(startOf({})).toBe(8);
  expect(startOf({ transferTypeID: 58 })).toBe(7);
  expect(startOf({ transferTypeID: 58, selectedYear: 3 })).toBe(3);
  expect(marksOf(8, 58)).toHaveLength(7);
  expect(marksOf(8, 57)).toHaveLength(8);
});

test.each([
  [-20, 1],
  [0, 1],
  [49, 1],
  [51, 2],
  [700, 8],
  [900, 8],
])('a finger at %s of 700 means %s years', (x, years) => {
  expect(yearAt(x, 700, 8)).toBe(years);
});
