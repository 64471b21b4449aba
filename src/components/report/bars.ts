/*
 * Defines the bars of the report overview, in display order, and judges whether a section holds a
 * heavy fault. The bar IDs double as sheet IDs from 1 to 7, which lets `hasIssue` read the rows
 * directly.
 */
import { INSPECTION_REPORT_DROPDOWN_ID as SECTION } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { InspectionReport } from '@/data/types';

import { includedRows, type SheetRow } from './sheets';

export type Bar = {
  /** From 1 to 7 also the sheet of the report. */
  barID: number;
  section: number;
  title: StringKey;
};

/**
 * The IDs 0, 8 and 9 lie outside the judged range, so `hasIssue` returns undefined for them.
 */
export const PHOTO_BAR = 0;
const HISTORY_BAR = 8;
const RECORDS_BAR = 9;

export const bars: Bar[] = [
  { barID: HISTORY_BAR, section: SECTION.HISTORY, title: 'CAR_HISTORY' },
  { barID: 1, section: SECTION.EXTERIOR, title: 'EXTERIOR' },
  { barID: 2, section: SECTION.CHASSIS_CONDITION, title: 'CHASSIS_CONDITION' },
  { barID: 3, section: SECTION.POWER_TRAIN, title: 'POWER_TRAIN' },
  { barID: 4, section: SECTION.SUSPENSION, title: 'SUSPENSION' },
  { barID: 5, section: SECTION.ELECTRICAL_SYSTEMS, title: 'ELECTRICAL_SYSTEMS' },
  { barID: 6, section: SECTION.AC_ENGINE_COOLING, title: 'ENGINE_COOLING' },
  { barID: 7, section: SECTION.BRAKING_SAFETY, title: 'BRAKING_SAFETY' },
  { barID: RECORDS_BAR, section: SECTION.VEHICLE_RECORDS, title: 'CAR_RECORDS' },
  { barID: PHOTO_BAR, section: SECTION.PHOTOS, title: 'INSPECTION_PHOTOS' },
];

const FAILED_UP_TO = 50;
const LIGHT_UP_TO = 2;

/**
 * Value 50 with 3 points is a heavy fault; value 51, or just 2 points, is not. The null check
 * matters because `Number(null)` is 0 and would count as failed.
 */
const isHeavyFault = ({ Value, Points }: SheetRow) =>
  Value != null && Number(Value) <= FAILED_UP_TO && Number(Points) > LIGHT_UP_TO;

/** Whether a section holds a heavy fault; undefined where there is nothing to judge. */
export const hasIssue = (report: InspectionReport | null | undefined, barID: number) =>
  barID < 1 || barID > 7 ? undefined : includedRows(report, barID).some(isHeavyFault);
