/*
 * Checks the edges of the remainder rule: 10 is still "few", 100 counts as 0 and 107 as 7.
 */
import { arabicUnit } from './arabicUnits';

test.each([
  [1, 'سنة'],
  [7, 'سنوات'],
  [10, 'سنوات'],
  [100, 'سنة'],
  [107, 'سنوات'],
])('%i years', (count, year) => expect(arabicUnit(count, 'year')).toBe(year));
test('16 days', () => expect(arabicUnit(16, 'day')).toBe('يوماً'));
