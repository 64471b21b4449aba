import { fieldValue, retype, ruleOf, type Kind } from './kinds';

/** Types a text key by key; "<" moves the cursor to the left, "⌫" deletes before it. */
function type(kind: Kind, keys: string, start = '') {
  let text = start;
  let cursor = start.length;
  for (const key of keys) {
    if (key === '<') cursor--;
    else {
      const before = key === '⌫' ? text.slice(0, cursor - 1) : text.slice(0, cursor) + key;
      ({ text, cursor } = retype(kind, before + text.slice(cursor), before.length, text));
    }
  }
  return { text, value: ruleOf(kind).read(text), cursor };
}

test.each<[Kind, string, string, string]>([
  ['amount', '15000.50', '15000.50', '15000.50'],
  ['amount', '1,500.5', '1,500.5', '1500.5'],
  ['amount', '٢٥٠٫٥', '250.5', '250.5'],
  ['amount', '250,5', '250,5', '250.5'],
  ['amount', '-.5', '.5', '0.5'],
  ['amount', '1234567890', '123456789', '123456789'],
  ['wholeAmount', '12500.50', '12500.50', '12500'],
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

test.each<[Kind, string, string, string, number]>([
  ['phone', '790000009', '<<<<<<⌫⌫٤٥', '745000009', 3],
  ['wholeAmount', '24500', '<<<⌫⌫٣١', '31500', 2],
  // A letter leaves the cursor where it was.
  ['wholeAmount', '24500', '<<<x7', '247500', 3],
  // The commas go with the digit that made them wrong.
  ['wholeAmount', '25,000', '⌫', '2500', 4],
  // A full field keeps what stands in it.
  ['vin', 'JTDKB20U893512401', '<<X', 'JTDKB20U893512401', 15],
])('%s: %j corrected by %j is %j', (kind, start, keys, text, cursor) =>
  expect(type(kind, keys, start)).toMatchObject({ text, cursor }),
);

test.each<[Kind, unknown, string]>([
  ['wholeAmount', 'JOD 25,000', '25000'],
  ['wholeAmount', '25,000 د.أ.', '25000'],
  ['amount', 'JD. 1.234,56', '1234.56'],
  ['nationalID', '987 654 3210', '9876543210'],
  ['phone', '\u202a+962 79 000 0001\u202c', '+962790000001'],
  ['vin', 'JTD KB20-U893 512 401 0', 'JTDKB20U893512401'],
  ['name', `${' '.repeat(60)}Lina`, 'Lina'],
  ['text', `${'a'.repeat(49)}🚗`, 'a'.repeat(49)],
  ['mileage', 45000.5, '45000'],
  ['amount', null, ''],
  ['name', 'undefined', ''],
])('%s takes over %j as %j', (kind, stored, value) => expect(fieldValue(kind, stored)).toBe(value));
