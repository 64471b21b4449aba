/*
 * Turns a raw report into the rows, photos, notes and grades of one sheet. The sheet id decides
 * whether rows are groups or single items, and the helpers for photos and notes then tell the two
 * apart by the presence of `ScoreID`. A missing report or list gives empty results.
 */
import type { ArtworkName } from '@/components/icons';
import type { InspectionReport, InspectionScore, ReportMedium, ReportSheetColumn } from '@/data/types';
import { isFlagSet, textOf } from '@/data/utils/values';

/** One line of a sheet: an inspected item, or a group of them. */
export type SheetRow = InspectionScore | ReportSheetColumn;
type Report = InspectionReport | null | undefined;

export const SHEET = { exterior: 1, chassis: 2, history: 8, records: 9 } as const;

/** These sheets are judged by their groups of items, the others item by item. */
const GROUPED_SHEETS = [2, 3, 4];
const isGrouped = (sheetID: number) => GROUPED_SHEETS.includes(sheetID);

/** An item that was inspected in several places is listed once. */
function mergeByName(rows: InspectionScore[]) {
  const seen = new Set<string>();
  // The first item of a name is kept. `add` returns the set, which is truthy, so the new name
  // passes the filter as it is recorded. Items without a name are all kept, since they can't be
  // compared.
  return rows.filter(({ EnglishName }) => !EnglishName || (!seen.has(EnglishName) && seen.add(EnglishName)));
}

export function includedRows(report: Report, sheetID: number): SheetRow[] {
  return isGrouped(sheetID)
    ? (report?.ReportSheetColumns ?? []).filter(
        (row) => row.SheetID === sheetID && isFlagSet(row.IsTable) && isFlagSet(row.IsIncluded),
      )
    : (report?.ReportScores ?? []).filter(
        (row) => row.SheetID === sheetID && isFlagSet(row.IsOptionIncluded),
      );
}

/**
 * Groups are never merged. The cast holds because a sheet that is not grouped yields only scores.
 */
export const sheetRows = (report: Report, sheetID: number) =>
  isGrouped(sheetID)
    ? includedRows(report, sheetID)
    : mergeByName(includedRows(report, sheetID) as InspectionScore[]);

export function rowMedia(report: Report, row: SheetRow): ReportMedium[] {
  // A group collects the ids of all items in its column on the same sheet, including items that
  // were left out of the report's rows.
  const items =
    'ScoreID' in row
      ? [row.ScoreID]
      : (report?.ReportScores ?? [])
          .filter(
            ({ SheetID, SheetColumnID }) => SheetID === row.SheetID && SheetColumnID === row.SheetColumnID,
          )
          .map(({ ScoreID }) => ScoreID);
  return (report?.ReportGallery ?? []).filter(({ ScoreID }) => ScoreID != null && items.includes(ScoreID));
}

/**
 * Blank text becomes an empty array, which `flatMap` removes.
 */
const texts = (notes: { NoteInfo?: string | null }[]) =>
  notes.flatMap(({ NoteInfo }) => textOf(NoteInfo).trim() || []);

export const rowNotes = (report: Report, row: SheetRow) =>
  texts(
    (report?.ReportNotes ?? []).filter((note) =>
      'ScoreID' in row ? note.ScoreID === row.ScoreID : note.SheetColumnID === row.SheetColumnID,
    ),
  );

/** Notes on the whole sheet. */
export const sheetNotes = (report: Report, sheetID: number) =>
  texts((report?.ReportNotes ?? []).filter((note) => note.SheetID === sheetID && note.ScoreID === 0));

export type Grade = 'good' | 'average' | 'bad';

export function gradeOf(value: SheetRow['Value']): Grade | undefined {
  if (value == null) return undefined;
  const score = Number(value);
  // The lower edges belong to the better grade: 75 is good, 74.9 average, 50 average. Text that is
  // no number becomes NaN, fails all three comparisons and gets no grade.
  return score >= 75 ? 'good' : score >= 50 ? 'average' : score < 50 ? 'bad' : undefined;
}

const CHASSIS: Record<number, ArtworkName | undefined> = { 2: 'SUV_CHASSIS', 3: 'PICKUP_CHASSIS' };
/**
 * 0 has no entry, so a missing body type gets the sedan like an unlisted one.
 */
export const chassisPicture = (report: Report) => CHASSIS[report?.BodyTypeID ?? 0] ?? 'SEDAN_CHASSIS';

/** The points on the chassis picture; they are filed with the exterior. */
export const chassisMarkers = (report: Report) =>
  (report?.ReportImageMarkers ?? []).filter(
    ({ SheetID, Latitude, Longitude }) => SheetID === SHEET.exterior && Latitude != null && Longitude != null,
  );
