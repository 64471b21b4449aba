/*
 * Checks the rules of the entry form without rendering it: how pasted links are read, which errors
 * a VIN gives, and what a change of condition clears.
 */
import { checkEntry, followEntry, isFilled, readLink, type ReportEntry } from './reportEntry';

const VIN = 'JTNB11HK5K3000001';

// The closing slash of the second row adds an empty last piece, so the word 'report' is no longer
// third from the end and the link is refused.
test.each([
  [`https://gradix.example/report/${VIN}/82 0001 `, { vin: VIN, reportNo: '820001' }],
  [`https://gradix.example/report/${VIN}/820001/`, null],
  [`http://gradix.example/report/${VIN}/820001`, null],
  ['https://gradix.example/r/report/x', null],
  ['https://gradix.example/r/abc12', { code: 'abc12' }],
  ['https://elsewhere.example/cars', null],
  ['', null],
])('a pasted link: %s', (link, read) => expect(readLink(link)).toEqual(read));

const entry: ReportEntry = { isUsed: true, reportNo: '820001', vin: VIN, link: 'x', isTermsAgreed: true };

test('a VIN has 17 letters and digits', () => {
  expect(checkEntry({ ...entry, vin: VIN.slice(1) })).toEqual({ vin: 'MINIMUM_17_CHARACTERS_REQUIRED' });
  expect(checkEntry(entry)).toEqual({});
});

test('a new car needs no report, and takes nothing over from one', () => {
  const change = followEntry({ isUsed: false }, entry);
  expect(change).toEqual({ reportNo: '', vin: '', link: '' });
  const newCar = { ...entry, isUsed: false, reportNo: '' };
  expect(isFilled(newCar)).toBe(true);
  expect(isFilled({ ...newCar, isUsed: true })).toBe(false);
  // Going back to used keeps the VIN, since the same car may have a report.
  expect(followEntry({ isUsed: true }, newCar)).toEqual({ reportNo: '' });
});
