import { addMonths, weeksOf } from './calendar';

test.each([
  [2026, 11, 2, 31],
  // Begins on a Sunday and fills four weeks.
  [2026, 1, 0, 28],
  [2028, 1, 2, 29],
  // Begins on a Saturday and needs all six rows.
  [2026, 7, 6, 31],
])('the month %i-%i begins in place %i and has %i days', (year, month, place, length) => {
  const places = weeksOf(new Date(year, month, 15)).flat();
  expect(places.findIndex(Boolean)).toBe(place);
  expect(places.filter(Boolean).map((day) => day!.getDate())).toEqual(
    Array.from({ length }, (_, index) => index + 1),
  );
});

test('a month after the 31st is the next one', () =>
  expect(addMonths(new Date(2027, 0, 31), 1).getMonth()).toBe(1));
