/*
 * Switches the module-wide language and reads through `Strings`, which looks up the current table
 * at each access.
 */
import { currentLanguage, setLanguage, Strings } from '.';

test('texts follow the language and keep their blanks', () => {
  setLanguage('arabic');
  expect(currentLanguage()).toBe('arabic');
  expect(Strings.CHECK_YOUR_INTERNET).toBe('لا يوجد اتصال بشبكة الانترنت');
  // The blanks at both ends belong to the text.
  expect(Strings.NO_RECORD_FOUND).toBe(' لم يتم العثور على نتائج ');
  setLanguage('english');
  expect(currentLanguage()).toBe('english');
  expect(Strings.CHECK_YOUR_INTERNET).toBe('check your internet connection');
  expect(Strings.TARV_CALCULATOR_HELP.split('\n')).toHaveLength(3);
});
