/*
 * Puts typed phone numbers through both normalising functions, one table row at a time. The two
 * sample countries differ in whether a leading 0 fits their pattern, and that decides if it is
 * stripped.
 */
import type { Country } from '@/data/types';

import { nationalNumber, withStandardCode } from './phone';

const jordan = { CountryCode: '+962', RegExp: '/^7[0-9]{8}$/' } as Country;
const lebanon = { CountryCode: '+961', RegExp: '/^[0-9]{7,8}$/' } as Country;

test.each([
  ['790000001', jordan, '790000001'],
  ['0790000001', jordan, '790000001'],
  ['+962790000001', jordan, '790000001'],
  ['009620790000001', jordan, '790000001'],
  ['962790000001', jordan, '790000001'],
  // Still being typed, or of another country.
  ['0790', jordan, '0790'],
  ['+971501234567', jordan, '+971501234567'],
  // The 0 belongs to the number.
  ['01234567', lebanon, '01234567'],
  ['0790000001', undefined, '0790000001'],
])('%s is stored as %3$s', (typed, country, stored) => expect(nationalNumber(typed, country)).toBe(stored));

// "009620790000001" loses 00962, then the 0, and gets +962 in front of 790000001. "0790000001" has
// no dialling code, so it stays as typed.
test.each([
  ['962790000001', '+962790000001'],
  ['009620790000001', '+962790000001'],
  ['0790000001', '0790000001'],
  ['+971501234567', '+971501234567'],
])('without a country picker %s is sent as %s', (typed, sent) =>
  expect(withStandardCode(typed, jordan)).toBe(sent),
);
