/**
 * The newly fetched records, reusing the old objects for unchanged ones, so that a list re-renders only what
 * changed.
 */
export function keepUnchanged<Item>(before: readonly Item[] | null | undefined, fetched: Item[]): Item[] {
  if (!before?.length) return fetched;
  const known = new Map(before.slice(0, fetched.length).map((item) => [JSON.stringify(item), item]));
  return fetched.map((item) => known.get(JSON.stringify(item)) ?? item);
}
