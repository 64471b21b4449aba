import { ROLE_IDS } from '@/data/constants';
import type { InspectionReport, LoginUser, PublicAd, ReportScore } from '@/data/types';

import { isFlagSet } from './values';

const LISTS = [
  'ReportScores',
  'ReportSheetColumns',
  'ReportGallery',
  'ReportNotes',
  'ReportImageMarkers',
  'ReportRecords',
] as const;

/** Numeric fields, which may arrive as strings. */
const NUMBERS = [
  'SheetID',
  'ScoreID',
  'SheetColumnID',
  'GalleryID',
  'Value',
  'Points',
  'Latitude',
  'Longitude',
];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function numberOf(value: unknown) {
  if (typeof value === 'string' && value.trim()) value = Number(value);
  return typeof value === 'number' && Number.isFinite(value) ? value : null;
}

function readRow(row: Record<string, unknown>) {
  const read = { ...row };
  for (const name of NUMBERS) if (name in row) read[name] = numberOf(row[name]);
  return read;
}

/** Normalises a report from the server: lists are always arrays, scores are numbers or null. */
export function readReport(record: unknown): InspectionReport | null {
  if (!isRecord(record)) return null;
  const report = { ...record };
  for (const name of LISTS) {
    const rows = record[name];
    report[name] = Array.isArray(rows) ? rows.filter(isRecord).map(readRow) : [];
  }
  return report as InspectionReport;
}

/** The report behind a private link: its own fields and its lists arrive apart, some by other names. */
export function readLinkedReport(answer: unknown) {
  if (!isRecord(answer)) return null;
  const { GradixReportObj, ReportSheetColumn, ReportScore, ImageMarkers, Records } = answer;
  return readReport({
    ...(isRecord(GradixReportObj) && GradixReportObj),
    ReportImageMarkers: ImageMarkers,
    ReportRecords: Records,
    ...answer,
    ReportSheetColumns: ReportSheetColumn,
    ReportScores: ReportScore,
  });
}

/** The findings on the outside of the car. */
export const outsideScores = (scores: ReportScore[] | null | undefined) =>
  (scores ?? []).filter(({ SheetID, IsOptionIncluded }) => SheetID === 1 && isFlagSet(IsOptionIncluded));

const DAY = 24 * 60;

/** A private viewer has to wait for a new report of an ad that isn't approved yet. */
export const isReportTooNew = (
  ad: Pick<PublicAd, 'StatusID' | 'SellRequestID'>,
  report: InspectionReport | null,
  viewer: LoginUser | null | undefined,
) =>
  Boolean(viewer?.access_token) &&
  Number(viewer?.RoleID) === ROLE_IDS.INDIVIDUAL &&
  ad.StatusID !== 16 &&
  !ad.SellRequestID &&
  Boolean(report?.AppointmentID) &&
  Number(report?.ReportCreationMinutes ?? DAY) < DAY;
