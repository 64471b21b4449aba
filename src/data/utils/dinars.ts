/** Sums are counted in whole millionths of a dinar, to avoid floating-point errors (3 × 8.20 = 24.60). */
const UNITS = 1e6;
const HUNDREDTH = UNITS / 100;

export const toUnits = (dinars: number | string | null | undefined) =>
  Math.round((Number(dinars) || 0) * UNITS);

/** Two decimals, halves upward. */
export const unitsText = (units: number) =>
  (Math.floor((units + HUNDREDTH / 2) / HUNDREDTH) / 100).toFixed(2);

export const dinarsText = (dinars: number | string | null | undefined) => unitsText(toUnits(dinars));
