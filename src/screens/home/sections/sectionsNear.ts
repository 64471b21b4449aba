type Placed = { key: string; height: number };

/** Indexes into the list of sections. */
export type Near = { first: number; last: number };

/** The sections in the window and up to `reach` windows above and below it. */
export function sectionsNear(
  sections: readonly Placed[],
  measured: Readonly<Record<string, number>>,
  offset: number,
  windowHeight: number,
  reach: number,
): Near {
  const from = offset - reach * windowHeight;
  const to = offset + (1 + reach) * windowHeight;
  let top = 0;
  let first = sections.length;
  let last = -1;
  sections.forEach(({ key, height }, index) => {
    const bottom = top + (measured[key] ?? height);
    if (bottom > from && top < to) {
      first = Math.min(first, index);
      last = index;
    }
    top = bottom;
  });
  return { first, last };
}
