/*
 * Checks which title `suggest` puts first for Latin, Arabic, joined and numeric texts, and that
 * texts naming no car give an empty list.
 */
import { suggest } from './suggestions';

const titles = (query: string) => suggest(query).map((row) => row.VehicleTitle);

test.each([
  ['red toyota camry 2020', 'Toyota Camry'],
  ['كامري', 'Toyota Camry'],
  ['سيارة تويوتا كامرى حمراء ٢٠٢٠', 'Toyota Camry'],
  ['land cruiser 300', 'Toyota Land Cruiser 300'],
  ['xtrail', 'Nissan X-Trail'],
  ['3008', 'Peugeot 3008'],
  ['TOYOTA', 'Toyota'],
])('%s leads to %s', (query, title) => expect(titles(query)[0]).toBe(title));

test('unknown or empty texts suggest nothing', () => {
  expect(titles('zzzz')).toEqual([]);
  expect(titles('  ')).toEqual([]);
  // Without the colour and the year no word is left to match.
  expect(titles('red 2020')).toEqual([]);
});
