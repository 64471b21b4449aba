/** Renders the state that `change` sets before the next paint; on phones animated values do so anyway. */
export const beforePaint = (change: () => void) => change();
