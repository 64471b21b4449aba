/*
 * Checks with tables of cases when a section of the report has an issue and which badge an ad
 * gets. Rows vary a few shared objects, so the changed property is what decides the outcome.
 */
import { hasIssue } from './bars';
import { carCondition } from './condition';

/**
 * Counts as an issue as it stands: a value of 50 is just low enough, and 5 points are enough where
 * 2 are not.
 */
const score = { SheetID: 1, ScoreID: 2, Value: 50, Points: 5, IsOptionIncluded: true };
const group = { SheetID: 2, SheetColumnID: 1, Value: 50, Points: 3, IsTable: true, IsIncluded: true };

// The last row expects undefined, not false: a section that is not judged differs from one without
// issues.
test.each([
  ['a heavy fault', 1, { ReportScores: [score] }, true],
  ['a light one', 1, { ReportScores: [{ ...score, Points: 2 }] }, false],
  ['a score above 50', 1, { ReportScores: [{ ...score, Value: 51 }] }, false],
  ['no score', 1, { ReportScores: [{ ...score, Value: null }] }, false],
  ['an item that was left out', 1, { ReportScores: [{ ...score, IsOptionIncluded: false }] }, false],
  ['a faulty group of the chassis', 2, { ReportSheetColumns: [group] }, true],
  ['a faulty item of the chassis alone', 2, { ReportScores: [{ ...score, SheetID: 2 }] }, false],
  ['no report', 3, undefined, false],
  ['the history, which is not judged', 8, { ReportScores: [{ ...score, SheetID: 8 }] }, undefined],
])('a section with %s', (_, barID, report, isIssue) => {
  expect(hasIssue(report, barID)).toBe(isIssue);
});

/**
 * Both flags are spelled out, because an ad that lacks them gets no badge at all.
 */
const inspected = { IsGradixed: true, IsGradixedNew: false };
const plain = { IsGradixed: false, IsGradixedNew: false };
// The scores lie on both sides of the band edges: 87 and 86.5, then 55 and 54.
test.each([
  [{ ...inspected, CarInspectionScore: 87 }, 1, 'EXCELLENT'],
  [{ ...inspected, CarInspectionScore: 86.5 }, 1, 'VERY_GOOD'],
  [{ ...inspected, CarInspectionScore: 55 }, 1, 'AVERAGE'],
  [{ ...inspected, CarInspectionScore: 54 }, 1, undefined],
  [{ ...inspected, CarInspectionScore: 101 }, 1, undefined],
  [{ IsGradixed: true, IsGradixedNew: true, CarInspectionScore: 90 }, 2, undefined],
  [{ CarInspectionScore: 90 }, 2, undefined],
  [{ ...plain, IsAIPost: true }, 1, 'AI_BADGE'],
  [plain, 1, undefined],
  [plain, 2, 'NEW_CAR_BADGE'],
  [plain, 4, 'DEALERSHIP_BADGE'],
  [{ ...plain, IsPreOwn: true }, 4, 'PRE_OWNED_BADGE'],
])('%j of a seller with role %s has the badge %s', (ad, RoleID, badge) => {
  expect(carCondition(ad, { RoleID })).toBe(badge);
});
