const NO_SALARY_TRANSFER = 58;
const longest = (transferTypeID?: number | null) => (transferTypeID === NO_SALARY_TRANSFER ? 7 : 8);

type Start = { selectedYear?: number | null; transferTypeID?: number | null };
export const startOf = ({ selectedYear, transferTypeID }: Start) => selectedYear || longest(transferTypeID);

/** Years with a mark on a track that ends at `length`. */
export const marksOf = (length: number, transferTypeID?: number | null) =>
  Array.from({ length: Math.min(length, longest(transferTypeID)) }, (_, index) => index + 1);

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** A year's place on the track, from 0 to 1. */
export const shareOf = (year: number, length: number) =>
  length > 1 ? within((year - 1) / (length - 1), 0, 1) : 0;

/** The year nearest to a place on the track. */
export const yearAt = (x: number, width: number, length: number) =>
  1 + Math.round(within(width ? x / width : 0, 0, 1) * (length - 1));
