/*
 * Covers Arabic, Latin and mixed titles; empty or absent ones are not Arabic.
 */
import { isMostlyArabic } from './titleDirection';

test.each([
  ['سيارة كهربائية جديدة', true],
  ['Kia EV6 2024', false],
  ['كيا EV6 2024 GT-Line', false],
  ['', false],
  [undefined, false],
  [null, false],
])('%s', (title, expected) => expect(isMostlyArabic(title)).toBe(expected));
