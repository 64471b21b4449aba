/*
 * Checks the slider's starting year, its number of marks and how places become years.
 */
import { marksOf, startOf, yearAt } from './years';

test('a car is paid back in up to 8 years', () => {
  expect(startOf({})).toBe(8);
  expect(startOf({ initialYears: 3 })).toBe(3);
  expect(marksOf(9)).toHaveLength(8);
});

// Eight years leave seven steps of 100, so the year changes halfway, at 50.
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
