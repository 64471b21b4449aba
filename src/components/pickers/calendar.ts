import dayjs from 'dayjs';

const startOfMonth = (day: Date) => new Date(day.getFullYear(), day.getMonth(), 1);

export const addMonths = (month: Date, count: number) =>
  new Date(month.getFullYear(), month.getMonth() + count, 1);

/** The month in rows from Sunday to Saturday; the places of other months are empty. Always six rows. */
export function weeksOf(month: Date): (Date | null)[][] {
  const first = startOfMonth(month);
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_unused, weekday) => {
      const date = week * 7 + weekday - first.getDay() + 1;
      const day = new Date(first.getFullYear(), first.getMonth(), date);
      return day.getMonth() === first.getMonth() ? day : null;
    }),
  );
}

export const isSameDay = (one: Date | null | undefined, other: Date | null | undefined) =>
  !!one && !!other && one.toDateString() === other.toDateString();

/** "25/12/2026" in both languages; nothing without a day. */
export const shownDay = (day: Date | string | null | undefined) =>
  day ? dayjs(day).format('DD/MM/YYYY') : '';

/** The day that a server's date names, in whatever time zone the phone is. */
export function writtenDay(date: string | null | undefined) {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date ?? '') ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : null;
}
