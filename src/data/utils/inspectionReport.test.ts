import { readReport } from './inspectionReport';

test.each([null, undefined, 'refused', [], 7])('%j is no report', (answer) => {
  expect(readReport(answer)).toBeNull();
});

test('lists that are missing or refused are empty, scores become numbers or nothing', () => {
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
