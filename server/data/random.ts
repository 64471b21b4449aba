/** A small seeded generator, so that the market is the same at every start. */
export function randomSource(seed: number) {
  // Brings the seed into 32 unsigned bits; larger products of ids wrap around.
  let state = seed >>> 0;
  const next = () => {
    // The step is odd, so the state passes through all 2^32 values before repeating.
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    // Dividing by 2^32 keeps the result below 1, so the indexes computed from it stay inside their
    // lists.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    /** A whole number from low to high, both included. */
    int: (low: number, high: number) => low + Math.floor(next() * (high - low + 1)),
    chance: (share: number) => next() < share,
    // Gives undefined for an empty list, though it still uses a draw.
    pick: <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)],
    weighted: <T>(list: readonly (readonly [T, number])[]): T => {
      let rest = next() * list.reduce((sum, [, weight]) => sum + weight, 0);
      // Weights 3 and 1 with a draw of 0.8: 3.2 - 3 is 0.2, then -0.8, so the second value wins.
      for (const [value, weight] of list) if ((rest -= weight) < 0) return value;
      // Catches rounding that leaves the rest at 0 or above.
      return list[list.length - 1][0];
    },
    some: <T>(list: readonly T[], count: number): T[] => {
      // Works on a copy, so the caller's list stays whole and no entry is taken twice.
      const rest = [...list];
      const taken: T[] = [];
      while (taken.length < count && rest.length) {
        taken.push(rest.splice(Math.floor(next() * rest.length), 1)[0]);
      }
      return taken;
    },
  };
}
export type RandomSource = ReturnType<typeof randomSource>;
