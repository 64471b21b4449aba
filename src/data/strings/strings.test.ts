import { currentLanguage, setLanguage, Strings } from '.';

test('texts follow the language, keep their blanks and fall back where Arabic has none', () => {
  setLanguage('arabic');
  expect(currentLanguage()).toBe('arabic');
  expect(Strings.CHECK_YOUR_INTERNET).toBe('لا يوجد إتصال بشبكة الانترنت');
  expect(Strings.NO_RECORD_FOUND).toBe(' لم يتم العثور على نتائج ');
  expect(Strings.DEL_LOC).toBe('');
  setLanguage('english');
  expect(currentLanguage()).toBe('english');
  expect(Strings.CHECK_YOUR_INTERNET).toBe('check your internet connection');
  expect(Strings.TARV_CALCULATOR_HELP.split('\n')).toHaveLength(3);
});
