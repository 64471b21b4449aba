/*
 * Checks how an answer of unknown shape becomes a report with dependable lists and numbers, and
 * who has to wait before seeing a new report.
 */
import type { InspectionReport } from '@/data/types';

import { isReportTooNew, readReport } from './inspectionReport';

test.each([null, undefined, 'refused', [], 7])('%j is no report', (answer) => {
  expect(readReport(answer)).toBeNull();
});

test('lists that are missing or refused are empty, scores become numbers or nothing', () => {
  // The null row is dropped. '49.5' becomes 49.5, while blank text and 'N/A' become null. A field
  // that is absent stays absent, as for score 7, which gets no Value.
  const report = readReport({
    BodyTypeID: 2,
    ReportScores: [
      null,
      { ScoreID: '4', SheetID: 1, Value: '49.5', IsOptionIncluded: true },
      { ScoreID: 5, SheetID: 1, Value: '' },
      { ScoreID: 6, SheetID: 1, Value: 'N/A' },
      { ScoreID: 7, SheetID: 1 },
    ],
    ReportRecords: { Message: 'refused' },
  });
  expect(report).toMatchObject({ BodyTypeID: 2, ReportRecords: [], ReportNotes: [], ReportGallery: [] });
  expect(report?.ReportScores).toEqual([
    { ScoreID: 4, SheetID: 1, Value: 49.5, IsOptionIncluded: true },
    { ScoreID: 5, SheetID: 1, Value: null },
    { ScoreID: 6, SheetID: 1, Value: null },
    { ScoreID: 7, SheetID: 1 },
  ]);
});

describe('the wait for a new report', () => {
  const viewer = { access_token: 'x', RoleID: 1 };
  // One minute short of a day, 24 × 60 = 1440, so the wait still applies. Each later case changes
  // a single condition, and that alone must end it.
  const report: InspectionReport = { AppointmentID: 5, ReportCreationMinutes: 1439 };
  test.each([
    ['a private viewer', {}, {}, {}, true],
    ['after a day', {}, { ReportCreationMinutes: 1440 }, {}, false],
    ['an approved ad', { StatusID: 16 }, {}, {}, false],
    ['a sell request', { SellRequestID: 3 }, {}, {}, false],
    ['a showroom', {}, {}, { RoleID: 2 }, false],
    ['a guest', {}, {}, { access_token: '' }, false],
  ])('%s', (_, adFields, reportFields, viewerFields, expected) =>
    expect(
      isReportTooNew(
        { StatusID: 15, ...adFields },
        { ...report, ...reportFields },
        { ...viewer, ...viewerFields },
      ),
    ).toBe(expected),
  );
});
