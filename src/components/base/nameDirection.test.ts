/*
 * Checks that one-script text gets a direction while mixed, digit-only or missing text gets none.
 */
import { nameDirection } from './nameDirection';

test.each([
  ['2022 BYD', 'ltr'],
  ['2022 كيا', 'rtl'],
  [['2022', ' ', 'BYD'], 'ltr'],
  ['يوان بلس Flagship', undefined],
  ['17,900', undefined],
  [undefined, undefined],
])('%j runs %s', (text, direction) => expect(nameDirection(text)).toBe(direction));
