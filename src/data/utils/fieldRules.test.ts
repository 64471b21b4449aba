/*
 * Checks which e-mail addresses and national phone numbers the form rules accept, including
 * patterns that are empty or can't be compiled.
 */
import { validateEmail, validatePhone } from './fieldRules';

test.each([
  ['first.last@mail.example.jo', true],
  ['  a@b.co ', true],
  ['"odd name"@b.co', true],
  ['a@[10.0.0.1]', true],
  ['a@localhost', false],
  ['a..b@mail.com', false],
  ['a b@mail.com', false],
  ['a@mail.c', false],
  ['a@b.co, c@d.co', false],
  ['', false],
])('validateEmail(%j) is %p', (text, isValid) => expect(validateEmail(text)).toBe(isValid));

test.each([
  ['791234567', '/^7[0-9]{8}$/', true],
  ['0791234567', '/^7[0-9]{8}$/', false],
  ['79123456', '/^7[0-9]{8}$/', false],
  ['791234567', '', false],
  ['791234567', '/(/', false],
])('validatePhone(%j, %j) is %p', (number, pattern, isValid) => {
  // The pattern '/(/' throws when compiled, which is logged and counts as no match; the mock keeps
  // that out of the test output.
  jest.spyOn(console, 'debug').mockImplementation();
  expect(validatePhone(number, pattern)).toBe(isValid);
});
