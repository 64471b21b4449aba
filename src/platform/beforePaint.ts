/** Draws what `change` sets before the next picture; on phones animated values do so by themselves. */
export const beforePaint = (change: () => void) => change();
