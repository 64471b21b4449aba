const LONGEST = 8;

export const startOf = ({ initialYears }: { initialYears?: number | null }) => initialYears || LONGEST;

/** Years with a mark on a track that ends at `length`. */
export const marksOf = (length: number) =>
  Array.from({ length: Math.min(length, LONGEST) }, (_, index) => index + 1);

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** A year's place on the track, from 0 to 1. */
export const shareOf = (year: number, length: number) =>
  length > 1 ? within((year - 1) / (length - 1), 0, 1) : 0;

/** The year nearest to a place on the track. */
export const yearAt = (x: number, width: number, length: number) =>
  1 + Math.round(within(width ? x / width : 0, 0, 1) * (length - 1));
