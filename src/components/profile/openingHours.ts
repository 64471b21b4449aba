/*
 * Turns one day's record into a line of text: the word for a day off, a range of two clock times,
 * or a dash when either time is missing.
 */
import type { StringTable } from '@/data/strings';
import type { OfficeHour } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

/** "17:30" and "05:30 PM" as "05:30 pm"; the same in both languages. */
export function clockTime(time: string) {
  // Text that doesn't begin like a time leaves both parts undefined and is returned as it came.
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})/.exec(time) ?? [];
  if (!minutes) return time;
  const [half] = /[ap]m/i.exec(time) ?? [];
  // The remainder is taken before 12 is added, so "12:05 PM" gives 0 + 12 = 12 and "12:00 am"
  // gives 0. Without a half, "17:30" stays 17, which the next line writes as 05 pm.
  const hour = half ? (Number(hours) % 12) + (/p/i.test(half) ? 12 : 0) : Number(hours) % 24;
  return `${String(hour % 12 || 12).padStart(2, '0')}:${minutes} ${hour < 12 ? 'am' : 'pm'}`;
}

export type OpeningDay = Omit<OfficeHour, 'Id'>;

export function openingHours({ IsOpened, StartTime, EndTime }: OpeningDay, strings: StringTable) {
  if (!isFlagSet(IsOpened)) return strings.OFF;
  return StartTime && EndTime ? `${clockTime(StartTime)}  - ${clockTime(EndTime)}` : '-';
}
