/*
 * Checks how scores, approval and notes of a report become the texts on the screen. Most cases
 * call the reader directly; the last ones go through the request with a fake server. That server's
 * import stands first, because it replaces the network adapter that clients use.
 */
import { serve } from '@/testing/fakeServer';

import { readReport, scoreWord } from './initialReport';
import { loadInitialReport } from './requests';

// The pairs sit on both sides of each limit: 87 is still the top word, 86.5 the next one down.
// Splitting at two blanks leaves the English half.
test.each([
  [101, ''],
  [100, 'Excellent'],
  [87, 'Excellent'],
  [86.5, 'Very Good'],
  [72, 'Very Good'],
  [71.9, 'Average'],
  [55, 'Average'],
  [54.9, 'Rejected'],
  [0, 'Rejected'],
  [null, ''],
])('a score of %p is %p', (score, word) => expect(scoreWord(score).split('  ')[0].trim()).toBe(word));

/**
 * The IDs are out of order on purpose of the check: the result must follow this list, not the
 * numbers.
 */
const ObjectTypes = [
  { ObjectTypeID: 2, TypeArabicName: 'الشاصي' },
  { ObjectTypeID: 1, TypeArabicName: 'الهيكل' },
];
/**
 * The null model must vanish without leaving a second blank, giving "Kia 2020".
 */
const car = { VehicleInfoObj: { MakeName: 'Kia', ModelName: null, ProductionYear: 2020 } };
const passed = { ReportDetailObj: { FinalScore: null, IsApproved: 2 } };

// The note of category 9 matches no object type and drops out, hence n0 and n2 but no n1. Category
// 2 has no note and gets N/A.
test('notes stand under their category; without a score the result begins with the dash', () => {
  const Notes = [1, 9, 1].map((CategoryID, place) => ({ CategoryID, NoteInfo: `n${place}` }));
  expect(readReport({ ObjectTypes, VehicleReportObj: { ...car, ...passed, Notes } })).toEqual({
    car: 'Kia 2020',
    result: ' - ناجح',
    categories: [
      { id: 2, name: 'الشاصي', lines: ['N/A'] },
      { id: 1, name: 'الهيكل', lines: ['• n0', '• n2'] },
    ],
  });
});

test('a report without notes has neither a result nor lines', () => {
  const { result, categories } = readReport({ ObjectTypes, VehicleReportObj: { ...car, ...passed } });
  expect([result, categories.map(({ lines }) => lines)]).toEqual([' - ', [[], []]]);
});

// Null and an empty list differ: only null hides the result. The null has to survive the request
// for this to hold.
test.each([
  [null, ' - '],
  [[], 'Rejected  غير ناجح - غير ناجح'],
])('a failed report with the notes %j has the result %p', async (Notes, result) => {
  const ReportDetailObj = { FinalScore: 40, IsApproved: 3 };
  serve(() => ({ body: { ObjectTypes, VehicleReportObj: { ReportDetailObj, Notes } } }));
  expect(readReport(await loadInitialReport('VIN', '7')).result).toBe(result);
});
