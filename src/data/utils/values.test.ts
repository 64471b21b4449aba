/*
 * Pins down the pure helpers that format values and decide what an ad shows, mostly as tables of
 * input and expected output. Many rows are edge cases, where a small change to a helper would show
 * first: falsy values, texts that stand for nothing, and flags that arrive as 1 or true.
 */
import {
  filterUnique,
  formatTime,
  getArticleTime,
  groupThousands,
  isEmptyValue,
  showsCallForPrice,
  showsPrice,
} from './values';

test.each([
  [0, 0],
  ['', ''],
  [null, null],
  [999, '999'],
  [1234567, '1,234,567'],
  ['-1500', '-1,500'],
  ['1234.5678', '1,234.5,678'],
])('groupThousands(%p) gives %p', (value, shown) => expect(groupThousands(value)).toBe(shown));

// Only the hours 8 to 11 count as morning, so "7:00" is in the evening. Hours above 12 lose 12 and
// are padded: 20 becomes 8, then "08".
test.each([
  ['', false, undefined],
  ['7:00', false, '07:00 PM'],
  ['8:5', false, '08:05 AM'],
  ['12:00', false, '12:00 PM'],
  ['00:30', false, '00:30 PM'],
  ['20:15', false, '08:15 PM'],
  ['11:59', true, '11:59 صباحاً'],
  ['13:05', true, '01:05 مساء'],
])('formatTime(%p, %p) gives %p', (time, isArabic, shown) => expect(formatTime(time, isArabic)).toBe(shown));

describe('the age of an article', () => {
  const MINUTE = 60;
  const DAY = 24 * 60 * MINUTE;
  // Units are divided down with whole numbers, a month being 30 days: 359 days make 11 months,
  // while 400 days make 13 months and so 1 year. Arabic has a word of its own for two of a unit.
  test.each([
    [-5, undefined, undefined],
    [1, '1 second ago', 'منذ ثانية'],
    [59, '59 seconds ago', 'منذ 59 ثانية'],
    [2 * MINUTE, '2 minutes ago', 'منذ دقيقتين'],
    [3 * 60 * MINUTE, '3 hours ago', 'منذ 3 ساعات'],
    [29 * DAY, '29 days ago', 'منذ 29 يوماً'],
    [359 * DAY, '11 months ago', 'منذ 11 شهراً'],
    [400 * DAY, '1 year ago', 'منذ سنة'],
  ])('after %p seconds', (seconds, english, arabic) => {
    // The clock stands still, so that the date made here and the helper's own reading of the time
    // differ by exactly the given seconds. With a running clock, 59 seconds could turn into a
    // minute.
    jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
    const date = new Date(Date.now() - seconds * 1000);
    expect([getArticleTime(date), getArticleTime(date, true)]).toEqual([english, arabic]);
    jest.useRealTimers();
  });

  // An unreadable date gives NaN, which is not above 0 and so takes the same way out as a future
  // date.
  test('is nothing for a text that is no date', () => expect(getArticleTime('soon')).toBeUndefined());
});

test('only missing values and their texts are empty', () => {
  expect(['', null, undefined, 'null', 'undefined'].every(isEmptyValue)).toBe(true);
  expect([0, false, ' ', 'Null', []].some(isEmptyValue)).toBe(false);
});

// For the price, only a true bid flag hides it, not 1. The call for price depends on the place: 1
// looks for missing prices, 2 at the hidden flag alone.
test('an ad shows either its price or the call for it', () => {
  expect(showsPrice({ Price: 5000, IsBidPost: 0 })).toBe(true);
  expect(showsPrice({ Price: 5000, IsBidPost: 1 })).toBe(true);
  expect(showsPrice({ Price: 5000, IsBidPost: true })).toBe(false);
  expect(showsCallForPrice({ Price: 0, PriceOnRoad: 0 }, 1)).toBe(true);
  expect(showsCallForPrice({ Price: 0, PriceOnRoad: 0 }, 2)).toBe(false);
  expect(showsCallForPrice({ Price: 5000, IsPriceHidden: 1 }, 2)).toBe(true);
  expect(showsCallForPrice(null, 1)).toBe(false);
});

test('filterUnique keeps the first of values that read the same', () => {
  const list = [{ id: 1 }, { id: '1' }, { id: 2 }];
  expect(filterUnique(list, 'id')).toEqual([list[0], list[2]]);
});
