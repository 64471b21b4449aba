/*
 * Pins down how an inspected car's ad flag and earlier serial number select its buttons, its tap
 * and its new-report mark, and how a list of packages yields a remaining count and a permission to
 * book.
 */
import { inspectedCarState, inspectionsLeft } from './inspectedCar';

const car = (IsTarvPostCreated?: number, ParentSerialNumber?: string | null) =>
  inspectedCarState({ ReportVin: 'VIN', IsTarvPostCreated, ParentSerialNumber });

// An undefined ad flag gives no buttons, unlike 0, yet a tap still opens the report.
test.each([
  [0, '7', ['viewReport', 'postAd'], 'viewReport', false],
  [1, null, ['updateReport', 'viewPost'], 'viewPost', false],
  [1, '7', ['updateReport', 'viewPost'], 'viewPost', true],
  [undefined, '7', [], 'viewReport', false],
])('an inspected car with ad %p and earlier report %p', (ad, earlier, buttons, tap, hasNewReport) =>
  expect(car(ad, earlier)).toEqual({ buttons, tap, hasNewReport }),
);

const active = { PackageStatusID: 12, AdminRequestStatus: 1, InspectionsLeft: 4 };
// In the last row the 4 comes from the second package, the first one whose request flag is set,
// while booking fails on the first package's 0 inspections.
test.each([
  [undefined, 0, false],
  [[], 0, false],
  [[active], 4, true],
  [[{ ...active, PackageStatusID: 2 }], 4, false],
  // The first package decides.
  [[{ ...active, PackageStatusID: 2, AdminRequestStatus: 0, InspectionsLeft: 0 }, active], 4, false],
])('inspections of the packages %j', (packages, left, mayBook) =>
  expect(inspectionsLeft(packages)).toEqual({ left, mayBook }),
);
