import type { InspectionReport } from '@/data/types';

const LISTS = [
  'ReportScores',
  'ReportSheetColumns',
  'ReportGallery',
  'ReportNotes',
  'ReportImageMarkers',
  'ReportRecords',
] as const;

/** Compared and counted with; they may arrive as texts. */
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

/** A report of the server with lists that are lists and scores that are numbers or null. */
export function readReport(record: unknown): InspectionReport | null {
  if (!isRecord(record)) return null;
  const report = { ...record };
  for (const name of LISTS) {
    const rows = record[name];
    report[name] = Array.isArray(rows) ? rows.filter(isRecord).map(readRow) : [];
  }
  return report as InspectionReport;
}
