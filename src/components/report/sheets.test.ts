/*
 * Runs the sheet and history helpers against one small report that mixes duplicates, excluded
 * rows, blank notes and flags in several forms. The ids are chosen so that a wrong match between
 * rows, photos and notes would show up in the expected lists.
 */
import { historyFacts, recordDate } from './history';
import { chassisMarkers, chassisPicture, gradeOf, rowMedia, rowNotes, sheetNotes, sheetRows } from './sheets';

/**
 * The column is derived from the sheet, so item 20 on sheet 2 gets column 200 and falls into the
 * group with that id.
 */
const item = (ScoreID: number, SheetID: number, EnglishName: string, more = {}) => ({
  ScoreID,
  SheetID,
  SheetColumnID: SheetID * 100,
  EnglishName,
  IsOptionIncluded: true,
  ...more,
});
/**
 * Flags appear as 1 and 0 here as well as booleans, so both forms are covered.
 */
const group = (SheetColumnID: number, SheetID: number, more = {}) => ({
  SheetColumnID,
  SheetID,
  IsTable: true,
  IsIncluded: 1,
  ...more,
});
const photo = (GalleryID: number, ScoreID: number) => ({
  GalleryID,
  ScoreID,
  EncryptedName: 'a',
  IsVideo: false,
});
const report = {
  ReportScores: [
    item(1, 5, 'Lights', { Value: 40 }),
    item(2, 5, 'Lights', { Value: 90 }),
    item(3, 5, 'Windows', { IsOptionIncluded: false }),
    item(4, 5, 'Battery'),
    item(20, 2, 'Rail'),
  ],
  ReportSheetColumns: [
    group(200, 2),
    group(201, 2, { IsTable: false }),
    group(202, 2, { IsIncluded: false }),
    group(115, 8, { IsTable: false }),
    group(109, 8, { IsTable: 0 }),
    group(111, 8, { IsTable: false }),
    group(113, 8, { IsTable: false }),
    group(110, 8),
  ],
  ReportGallery: [photo(7, 1), photo(8, 2), photo(9, 20), photo(10, 0)],
  ReportNotes: [
    { NoteInfo: 'dim', SheetID: 5, ScoreID: 1 },
    { NoteInfo: 'bent', SheetID: 2, ScoreID: 0, SheetColumnID: 200 },
    { NoteInfo: ' ', SheetID: 2, ScoreID: 0 },
  ],
};

test('a sheet lists its items once by name, or its groups, with what belongs to each', () => {
  const [lights, battery, ...more] = sheetRows(report, 5);
  expect([lights, battery]).toMatchObject([{ ScoreID: 1 }, { ScoreID: 4 }]);
  expect(more).toEqual([]);
  // Photo 8 hangs on item 2, the second "Lights". That item was merged away, so its photo is not
  // listed with the first.
  expect(rowMedia(report, lights).map((medium) => medium.GalleryID)).toEqual([7]);
  expect(rowNotes(report, lights)).toEqual(['dim']);

  const [rail, ...others] = sheetRows(report, 2);
  expect(others).toEqual([]);
  // The group has no photos of its own; photo 9 is found through item 20, which shares its sheet
  // and column.
  expect(rowMedia(report, rail).map((medium) => medium.GalleryID)).toEqual([9]);
  expect(rowNotes(report, rail)).toEqual(['bent']);
  // The same note counts for the sheet too, as its `ScoreID` is 0. The blank note is dropped.
  expect(sheetNotes(report, 2)).toEqual(['bent']);
  expect(sheetRows({}, 2)).toEqual([]);
});

test.each([
  [75, 'good'],
  [74.9, 'average'],
  [50, 'average'],
  [49.5, 'bad'],
  [null, undefined],
  [undefined, undefined],
])('a value of %s is %s', (value, grade) => {
  expect(gradeOf(value)).toBe(grade);
});

test('the chassis is drawn by the body, with the points filed under the exterior', () => {
  expect([2, 3, 5, 7, undefined].map((BodyTypeID) => chassisPicture({ BodyTypeID }))).toEqual([
    'SUV_CHASSIS',
    'PICKUP_CHASSIS',
    'SEDAN_CHASSIS',
    'SEDAN_CHASSIS',
    'SEDAN_CHASSIS',
  ]);
  const point = { Latitude: 50, Longitude: 50, MarkerColor: 'red' };
  const ReportImageMarkers = [
    { ...point, SheetID: 1 },
    { ...point, SheetID: 2 },
  ];
  // The point filed under sheet 2, the chassis itself, is left out.
  expect(chassisMarkers({ ReportImageMarkers })).toEqual([ReportImageMarkers[0]]);
});

test('the history keeps its order, and leaves out what belongs to neither country', () => {
  const { inside, outside } = historyFacts(report);
  // The order is that of the report, so 115 precedes 109. Column 110 is missing because it is a
  // table, and 113 because it is in neither list.
  expect([inside, outside].map((facts) => facts.map((fact) => fact.SheetColumnID))).toEqual([
    [115, 109],
    [111],
  ]);
});

test.each([
  ['2021/03/05', '05/03/2021'],
  ['2021-3-5T00:00:00', '05/03/2021'],
  ['2021/02/30', ''],
  ['2021/13/01', ''],
  ['soon', ''],
  [null, ''],
])('the record date %s is shown as "%s"', (text, shown) => {
  expect(recordDate(text)).toBe(shown);
});
