/*
 * Checks in tables how each kind of field filters, limits and reads its text. `type` imitates a
 * user: every key goes through `retype` with the text and cursor left by the key before, and
 * `read` gives the form's value at the end. The paste table calls `retype` once on a whole text,
 * and the last table tests `fieldValue`, which applies no length limit.
 */
import { fieldValue, retype, ruleOf, type Kind } from './kinds';

/** Types a text key by key; "<" moves the cursor to the left, "⌫" deletes before it. */
function type(kind: Kind, keys: string, start = '') {
  let text = start;
  let cursor = start.length;
  // Iterates by code point, so an emoji arrives as one key although it takes two places in the
  // string.
  for (const key of keys) {
    if (key === '<') cursor--;
    else {
      // The text left of the cursor after the edit; its length is the new cursor. "⌫" needs a
      // cursor of at least 1, because `slice(0, -1)` would count from the end.
      const before = key === '⌫' ? text.slice(0, cursor - 1) : text.slice(0, cursor) + key;
      ({ text, cursor } = retype(kind, before + text.slice(cursor), before.length, text));
    }
  }
  return { text, value: ruleOf(kind).read(text), cursor };
}

// "12.500" is 12500 as a whole amount, since three digits follow the point, but "1.200" stays
// 1.200 as an amount, which keeps three decimals. With both signs the last one is decimal:
// "1,200.500" gives 1200.
test.each<[Kind, string, string, string]>([
  ['amount', '15000.50', '15000.50', '15000.50'],
  ['amount', '1,500.5', '1,500.5', '1500.5'],
  ['amount', '٢٥٠٫٥', '250.5', '250.5'],
  ['amount', '250,5', '250,5', '250.5'],
  ['amount', '-.5', '.5', '0.5'],
  ['amount', '1234567890', '123456789', '123456789'],
  ['wholeAmount', '12500.50', '12500.50', '12500'],
  ['wholeAmount', '12.500', '12.500', '12500'],
  ['wholeAmount', '1,200.500', '1,200.500', '1200'],
  ['mileage', '١٢٠٫٠٠٠', '120.000', '120000'],
  ['mileage', '1.200.000', '1.200.000', '1200000'],
  ['amount', '1.200', '1.200', '1.200'],
  ['amount', '1.200,500', '1.200,500', '1200.500'],
  ['engineCapacity', '1.600', '1.600', '1600'],
  ['engineCapacity', '1,6', '1,6', '1.6'],
  ['wholeAmount', '007', '007', '7'],
  ['wholeAmount', 'abc', '', ''],
  ['years', '2.5', '2.5', '2.5'],
  ['wholeYears', '2.5', '2.5', '2'],
  ['phone', '٧٩ 000-0001', '79 000-0001', '790000001'],
  ['vin', 'wba-12 ٣ب', 'wba123', 'wba123'],
  ['employer', 'شركة البتراء 2🚗', 'شركة البتراء ', 'شركة البتراء'],
  ['name', ' Abu  Bakr ', ' Abu  Bakr ', 'Abu Bakr'],
  ['email', 'a b@c.jo ', 'a b@c.jo ', 'a b@c.jo'],
  ['password', ' my  pass ١٢ ', ' my  pass ١٢ ', ' my  pass ١٢ '],
])('%s: %j typed shows %j and gives %j', (kind, keys, text, value) =>
  expect(type(kind, keys)).toMatchObject({ text, value }),
);

// In the first row six "<" move the cursor from 9 to 3, two deletions bring it to 1, and the two
// new digits put it back at 3.
test.each<[Kind, string, string, string, number]>([
  ['phone', '790000009', '<<<<<<⌫⌫٤٥', '745000009', 3],
  ['wholeAmount', '24500', '<<<⌫⌫٣١', '31500', 2],
  // A letter leaves the cursor where it was.
  ['wholeAmount', '24500', '<<<x7', '247500', 3],
  // Deleting a digit removes the thousands separators.
  ['wholeAmount', '25,000', '⌫', '2500', 4],
  ['mileage', '120.000', '⌫', '12000', 5],
  ['amount', '1.200', '⌫', '1.20', 4],
  // A stored value over the limit can be shortened, but not lengthened.
  ['plateCode', 'ABCD', '<X⌫', 'ABD', 2],
  // A full field keeps its text.
  ['vin', 'JTDKB20U893512401', '<<X', 'JTDKB20U893512401', 15],
])('%s: %j corrected by %j is %j', (kind, start, keys, text, cursor) =>
  expect(type(kind, keys, start)).toMatchObject({ text, cursor }),
);

// The whole paste counts as just entered, so any excess is cut from its end. Length is measured on
// the value read: the 60 spaces before "Lina" cost nothing. Cutting one unit off the emoji leaves
// half of it, which is removed too.
test.each<[Kind, string, string]>([
  ['wholeAmount', 'JOD 25,000', '25000'],
  ['wholeAmount', '25,000 د.أ.', '25000'],
  ['amount', 'JD. 1.234,56', '1234.56'],
  ['nationalID', '987 654 3210', '9876543210'],
  ['phone', '\u202a+962 79 000 0001\u202c', '+962790000001'],
  ['vin', 'JTD KB20-U893 512 401 0', 'JTDKB20U893512401'],
  ['name', `${' '.repeat(60)}Lina`, 'Lina'],
  ['text', `${'a'.repeat(49)}🚗`, 'a'.repeat(49)],
  ['phone', '+962 (0)79 000 0001', '+962790000001'],
  ['reportNumber', '\u200f٨٢٠٠٠١\u200e', '820001'],
  ['promoCode', '\u2066TARV\u200d20\u2069', 'TARV20'],
  ['email', '\u202a a@b.jo\u200b\u202c', 'a@b.jo'],
  ['name', '\u200f \u061c', ''],
  ['name', 'علی\u200cرضا', 'علی\u200cرضا'],
  ['shortPlate', '1'.repeat(30), '1'.repeat(17)],
])('%s: %j pasted gives %j', (kind, pasted, value) =>
  expect(ruleOf(kind).read(retype(kind, pasted).text)).toBe(value),
);

// A stored "450.500" is 450, as its point is decimal; typed into the same field it would be
// 450500.
test.each<[Kind, unknown, string]>([
  ['mileage', 45000.125, '45000'],
  ['wholeAmount', '450.500', '450'],
  ['wholeAmount', '25,000', '25000'],
  ['name', 'a'.repeat(60), 'a'.repeat(60)],
  ['amount', null, ''],
  ['name', 'undefined', ''],
])('%s is prefilled from %j as %j', (kind, stored, value) => expect(fieldValue(kind, stored)).toBe(value));
