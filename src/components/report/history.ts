/*
 * Selects what the history part of a report shows and turns record dates into day-first text. A
 * missing report gives empty lists.
 */
import type { InspectionReport } from '@/data/types';
import { isFlagOff } from '@/data/utils/values';

import { SHEET } from './sheets';

const INSIDE = [109, 110, 115];
const OUTSIDE = [122, 111, 114, 112];
const SHOWN_RECORDS = 10;

/** The car's history in Jordan and abroad. */
export function historyFacts(report: InspectionReport | null | undefined) {
  const facts = (report?.ReportSheetColumns ?? []).filter(
    ({ SheetID, IsTable }) => SheetID === SHEET.history && isFlagOff(IsTable),
  );
  return {
    inside: facts.filter(({ SheetColumnID }) => INSIDE.includes(SheetColumnID)),
    outside: facts.filter(({ SheetColumnID }) => OUTSIDE.includes(SheetColumnID)),
  };
}

export const historyRecords = (report: InspectionReport | null | undefined) =>
  (report?.ReportRecords ?? []).slice(0, SHOWN_RECORDS);

/** "2021/03/15" as "15/03/2021"; nothing for what is no date. */
export function recordDate(text: string | null | undefined) {
  // The lookahead rejects a third digit, so "2021/03/155" is not read as the 15th, while a time
  // may follow.
  const found = /^(\d{4})[/-](\d{1,2})[/-](\d{1,2})(?!\d)/.exec(text ?? '');
  if (!found) return '';
  const [year, month, day] = found.slice(1).map(Number);
  // `Date.UTC` rolls over: 30 February becomes 2 March, and 2 is not 30. Month 13 keeps its day,
  // hence the range check.
  const isDay = new Date(Date.UTC(year, month - 1, day)).getUTCDate() === day && month >= 1 && month <= 12;
  return isDay ? [day, month].map((part) => String(part).padStart(2, '0')).join('/') + `/${year}` : '';
}
