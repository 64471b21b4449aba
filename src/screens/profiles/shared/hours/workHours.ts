import { clockTime } from '@/components/profile/openingHours';
import type { StringTable } from '@/data/strings';
import type { OfficeHour } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

export type TimeField = 'StartTime' | 'EndTime';

const DAYS = [
  ['Saturday', 'السبت'],
  ['Sunday', 'الأحد'],
  ['Monday', 'الاثنين'],
  ['Tuesday', 'الثلاثاء'],
  ['Wednesday', 'الأربعاء'],
  ['Thursday', 'الخميس'],
  ['Friday', 'الجمعة'],
];

/** The default for a company without stored hours: closed, with usual hours prefilled. */
export const newWeek = (): OfficeHour[] =>
  DAYS.map(([Day, ArabicDay]) => ({
    Day,
    ArabicDay,
    IsOpened: false,
    StartTime: '09:00',
    EndTime: '18:00',
  }));

export const changeDay = (week: OfficeHour[], day: string, change: Partial<OfficeHour>) =>
  week.map((entry) => (entry.Day === day ? { ...entry, ...change } : entry));

/** "18:30" as "06:30 pm"; empty for a time that cannot be read. */
export const shownTime = (time: string | null | undefined) =>
  time && /^\d{1,2}:\d{2}/.test(time) ? clockTime(time) : '';

export const shownHours = (entry: OfficeHour, strings: StringTable) =>
  isFlagSet(entry.IsOpened) ? `${shownTime(entry.StartTime)} - ${shownTime(entry.EndTime)}` : strings.OFF;

/** An open day has a start and an end. */
export const isDayWhole = ({ IsOpened, StartTime, EndTime }: OfficeHour) =>
  !isFlagSet(IsOpened) || Boolean(shownTime(StartTime) && shownTime(EndTime));
