/*
 * Turns an inspection report into titled rows in a fixed order, with text on both sides. A missing
 * value becomes an empty string and keeps its row, and mileage is joined with its unit from
 * whichever of the two is present.
 */
import dayjs from 'dayjs';

import type { StringTable } from '@/data/strings';
import type { InspectionReport } from '@/data/types';
import { textOf } from '@/data/utils/values';

/** English month names in both languages. */
const dateOf = (text: string | null | undefined) => {
  // dayjs(undefined) means the current time, so a missing date would show as today; an empty text
  // is invalid instead.
  const date = dayjs(text ?? '');
  return date.isValid() ? date.locale('en').format('MMM D, YYYY') : '';
};

/** The inspected car, line by line. */
export const carDetails = (report: InspectionReport, engineType: string, strings: StringTable) =>
  [
    [strings.DATE, dateOf(report.InspectionDate)],
    [strings.LICENSE_PLATE_NO, report.PlateNo],
    [strings.CURRENT_MILEAGE, [report.Mileage, report.MileageStandard].filter(Boolean).join(' ')],
    [strings.MAKE, report.MakeName],
    [strings.PRODUCTION_YEAR, report.ProductionYear],
    [strings.MODEL, report.ModelName],
    [strings.ENGINE_CAPACITY, report.EngineCapacity],
    [strings.ENGINE_TYPE, engineType],
    [strings.CAR_COLOR, report.ExteriorColorArabicName],
    [strings.VIN_NUMBER, report.VIN],
    [strings.CAR_OPTIONS, textOf(report.CarOptions).split(',').join(', ')],
  ].map(([title, value]) => ({ title: String(title), value: String(value ?? '') }));
