/**
 * The whole number nearest to a quotient of whole numbers, halves upward. Rates and percentages are
 * made whole first: 5.1 % of 5,500 is 280.5, but a little less in binary fractions.
 */
export function quotient(dividend: number, divisor: number) {
  const twice = 2 * dividend + divisor;
  return (twice - (twice % (2 * divisor))) / (2 * divisor);
}

const RATE = 1e6;

/** What a month costs when a sum with its flat yearly rate is paid back evenly. */
export const monthlyPayment = (sum: number, rate: number, years: number) =>
  quotient(sum * (RATE + Math.round(rate * RATE) * years), RATE * 12 * years);

const PERCENT = 1e4;

/** A percentage of a price, as a whole number. */
export const percentOf = (price: number, percent: number) =>
  quotient(price * Math.round(percent * PERCENT), 100 * PERCENT);

/** Whether a part of a price is at least so many percent of it; below 0, at most. */
export const comparePercent = (part: number, price: number, percent: number) =>
  part * 100 * PERCENT - price * Math.round(percent * PERCENT);
