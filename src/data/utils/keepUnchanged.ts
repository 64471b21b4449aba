/**
 * The newly fetched records, where those that came unchanged are the objects of before: a list draws only
 * the others anew.
 */
export function keepUnchanged<Item>(before: readonly Item[] | null | undefined, fetched: Item[]): Item[] {
  if (!before?.length) return fetched;
  const known = new Map(before.slice(0, fetched.length).map((item) => [JSON.stringify(item), item]));
  return fetched.map((item) => known.get(JSON.stringify(item)) ?? item);
}
