/**
 * Turns a time text into 24-hour numbers and back; both parts keep two digits, so a text that
 * readClock accepts comes out of writeClock unchanged.
 */
type ClockTime = { hour: number; minute: number };

/** "21:05"; with anything else the clock starts at `now`. */
export function readClock(time: string | null | undefined, now = new Date()): ClockTime {
  const [, hour, minute] = /^([01]\d|2[0-3]):([0-5]\d)$/.exec(time ?? '') ?? [];
  // A match fills both groups, so the minute alone tells; "00" is a non-empty text and counts as
  // found.
  return minute
    ? { hour: Number(hour), minute: Number(minute) }
    : { hour: now.getHours(), minute: now.getMinutes() };
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export const writeClock = ({ hour, minute }: ClockTime) => `${twoDigits(hour)}:${twoDigits(minute)}`;
