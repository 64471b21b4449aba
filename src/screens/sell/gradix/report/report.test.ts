/*
 * Checks the warning that reportWarning chooses for a report, and the ad that withNewerReport
 * makes of an old ad and a new inspection. The present moment is passed to reportWarning as a
 * constant, so the ages do not depend on the clock. newCar wraps a report and its lists in the
 * shape of the service's response.
 */
import { GRADIX_MODAL } from '@/data/constants';
import type { ListingSource } from '@/data/types';

import { withNewerReport, type InspectedCar } from './newerReport';
import { reportWarning } from './reportAge';

const newCar = (report: object, lists: object = {}): InspectedCar => ({ GradixReportObj: report, ...lists });

const HOUR = 3_600_000;
const { OLD_REPORT, NEED_24HR_REPORT } = GRADIX_MODAL;

// The number is the report's age in hours, negative for a date to come. 720 hours are 30 days and
// already too old, 719 are not. The last three rows each change one thing in the individual's case
// that warns.
test.each<[string, number, Partial<ListingSource>, boolean, number | undefined]>([
  ['30 days to the millisecond', 720, {}, false, OLD_REPORT],
  ['an hour less', 719, {}, false, undefined],
  ['a date to come', -720, {}, false, OLD_REPORT],
  ['ten hours, an individual', 10, { AppointmentID: 4 }, true, NEED_24HR_REPORT],
  ['ten hours, a company', 10, { AppointmentID: 4 }, false, undefined],
  ['ten hours, an approved ad', 10, { AppointmentID: 4, StatusID: 16 }, true, undefined],
  ['ten hours, sold by the marketplace', 10, { AppointmentID: 4, SellRequestID: 3 }, true, undefined],
  ['ten hours, not booked', 10, {}, true, undefined],
])('a report of %s', (_, hours, source, isIndividual, warning) => {
  const now = Date.parse('2026-05-01T12:00:00Z');
  const InspectionDate = new Date(now - hours * HOUR).toISOString();
  expect(reportWarning({ source: { InspectionDate, ...source }, isUsed: true, isIndividual }, now)).toBe(
    warning,
  );
});

test("a newer report brings its photos before the seller's own", () => {
  const AdImages = [
    { EncryptedName: 'own', IsGradixImage: false },
    { EncryptedName: 'old', IsGradixImage: true },
    { EncryptedName: 'unknown' },
  ];
  // Of the 35 photos 30 are taken, so 'own' follows at index 30 and makes 31; 'old' and 'unknown'
  // are dropped.
  const Gallery = Array.from({ length: 35 }, (_, place) => ({ EncryptedName: `new${place}` }));
  const { AdImages: images = [] } = withNewerReport({ AdImages }, newCar({}, { Gallery }));
  expect([images.length, images[0].IsPrimaryImage, images[1].IsPrimaryImage]).toEqual([31, true, undefined]);
  expect(images[30].EncryptedName).toBe('own');
});

test('an ad is saved with the lists of its newer report', () => {
  const ReportScore = [{ SheetID: 1 }];
  // The old ad has a record and the new report has none: the empty list must win, or the old
  // record would be saved again.
  const old = { PostID: 7, ReportScore: [], Records: [{}] };
  expect(withNewerReport(old, newCar({}, { ReportScore, Records: [] }))).toMatchObject({
    ReportScore,
    Records: [],
  });
});

// The ad starts with the trim 'old', so the row with '0' shows that it is removed and not merely
// left alone.
test.each<[object, object]>([
  [{ ModelTrim: ' *Sport-* ' }, { ModelTrim: 'Sport' }],
  [{ ModelTrim: '0' }, { ModelTrim: undefined }],
  [{ Transmission: 'Automatic' }, { TransmissionTypeID: 10 }],
  [{ Transmission: 'CVT' }, { TransmissionTypeID: 21 }],
  [{ BranchID: 1 }, { IsCustomPaid: true, CityID: 1 }],
  [
    { BranchID: 2, PlateNo: '20-123' },
    { IsCustomPaid: true, CityID: 17 },
  ],
  [
    { BranchID: 3, PlateNo: 'FREE zone' },
    { IsCustomPaid: false, CityID: 17 },
  ],
])('a newer report with %j', (report, expected) =>
  expect(withNewerReport({ PostID: 7, ModelTrim: 'old' }, newCar(report))).toMatchObject({
    PostID: 7,
    ...expected,
  }),
);
