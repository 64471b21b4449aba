import { readClock, writeClock } from './clock';

test.each([
  ['21:05', '21:05'],
  ['00:00', '00:00'],
  // Not a whole time of day: now.
  ['9:05', '13:40'],
  ['24:00', '13:40'],
  ['', '13:40'],
  [null, '13:40'],
])('the clock for %p starts at %s', (time, expected) =>
  expect(writeClock(readClock(time, new Date(2026, 0, 1, 13, 40)))).toBe(expected),
);
