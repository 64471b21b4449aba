/*
 * Checks `openingHours` against the Arabic string table with 24-hour and 12-hour input, times
 * around midnight and noon, a missing end and a closed day.
 */
import { tables } from '@/data/strings';
import type { OfficeHour } from '@/data/types';

import { openingHours } from './openingHours';

/**
 * The cast lets a row leave out the remaining fields of `OfficeHour`, such as `Id`.
 */
const day = (IsOpened: number, StartTime: string | null, EndTime: string | null) =>
  ({ IsOpened, StartTime, EndTime }) as OfficeHour;

test.each([
  [day(1, '09:00', '17:30'), '09:00 am  - 05:30 pm'],
  [day(1, '00:00', '12:05'), '12:00 am  - 12:05 pm'],
  [day(1, '9:00 AM', '05:30 PM'), '09:00 am  - 05:30 pm'],
  [day(1, '12:00 am', '12:05PM'), '12:00 am  - 12:05 pm'],
  [day(1, '09:00', null), '-'],
  [day(0, '09:00', '17:00'), 'عطلة'],
])('opening hours %#', (hours, expected) => expect(openingHours(hours, tables.arabic)).toBe(expected));
