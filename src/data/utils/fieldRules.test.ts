import {
  concatDateTime,
  convertTime12to24,
  formatAppointmentTime,
  validateEmail,
  validateNumber,
  ValidatePhone,
  validateOnlyNumeric,
  validateVINNumber,
  validatePlateNumber,
  validateOnlyAlphabets,
  validateName,
  validateSpacing,
  validateEmailPhone,
  validateUserName,
} from './fieldRules';

const sanitizers = {
  validateOnlyNumeric,
  validateVINNumber,
  validatePlateNumber,
  validateOnlyAlphabets,
  validateName,
  validateSpacing,
  validateEmailPhone,
  validateUserName,
};

test.each([
  ['validateOnlyNumeric', ' 12a3 ٤٥\u200f۶🚗\n', '123456'],
  ['validateVINNumber', 'wba-12 ٣b\t🚗', 'wba123b'],
  ['validateVINNumber', 'JTD KB20-U893 512 401 0', 'JTDKB20U893512401'],
  ['validatePlateNumber', '10-٢٣ ABC', '10-23'],
  ['validateOnlyAlphabets', 'Blue1  شركة Star', 'Blue Star'],
  ['validateName', 'Abu   Bakr   Ali', 'Abu Bakr   Ali'],
  ['validateName', 'محمد  علي', 'محمد علي'],
  ['validateSpacing', 'a b c', 'ab c'],
  ['validateEmailPhone', '٠٧٩ 123 4', '079123 4'],
  ['validateUserName', '  Sara\tAli', 'Sara Ali'],
  ['validateUserName', 'Sara2', ''],
  ['validateUserName', '   ', ''],
] as const)('%s(%j) gives %j', (name, typed, kept) => {
  expect(sanitizers[name](typed)).toBe(kept);
  expect(sanitizers[name]('')).toBe('');
  expect(sanitizers[name](undefined)).toBeUndefined();
});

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

test('validateNumber takes digits alone', () => {
  expect(['007', 12].every(validateNumber)).toBe(true);
  expect(['', '1.5', '-1', null].some(validateNumber)).toBe(false);
});

test.each([
  ['791234567', '/^7[0-9]{8}$/', true],
  ['0791234567', '/^7[0-9]{8}$/', false],
  ['79123456', '/^7[0-9]{8}$/', false],
  ['791234567', '', false],
  ['791234567', '/(/', false],
])('ValidatePhone(%j, %j) is %p', (number, pattern, isValid) => {
  jest.spyOn(console, 'debug').mockImplementation();
  expect(ValidatePhone(number, pattern)).toBe(isValid);
});

test('appointment times follow the 12-hour clock of business hours', () => {
  const cases = {
    '8:00': '08:00 AM',
    '9:5': '09:05 AM',
    '12:15': '12:15 PM',
    '0:15': '00:15 PM',
    '13:30:00': '01:30 PM',
  };
  expect(Object.keys(cases).map(formatAppointmentTime)).toEqual(Object.values(cases));
  const hours = { '12:30 AM': '00:30', '12:30 PM': '12:30', '01:05 PM': '13:05', '09:00 AM': '09:00' };
  expect(Object.keys(hours).map(convertTime12to24)).toEqual(Object.values(hours));
});

test('concatDateTime gives a copy at that time', () => {
  const date = new Date(2026, 4, 3, 1, 2, 3);
  expect(concatDateTime(date, '7:30')).toEqual(new Date(2026, 4, 3, 19, 30, 3));
  expect(date.getHours()).toBe(1);
  expect(concatDateTime(date, '')).toBe('00:00:00');
  expect(concatDateTime(null, '7:30')).toBe('00:00:00');
});
