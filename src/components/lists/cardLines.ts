import type { PostBanner } from '@/data/types';

/** One row of a list: some cards side by side, or one banner. */
export type CardLine<Item> = { key: string } & (
  { cards: Item[]; banner?: undefined } | { banner: PostBanner; cards?: undefined }
);

export type CardLinesOf<Item> = {
  items?: readonly Item[] | null;
  /** Returns nothing for a record that is only a banner's placeholder. */
  keyOf: (item: Item) => string | number | null | undefined;
  banners?: readonly (PostBanner | null | undefined)[] | null;
  /** Records per page; banner positions restart on each page. */
  pageSize?: number;
  columns?: number;
};

const drawn = new WeakMap<object, Map<string, CardLine<any>>>();

/** Reuses the previous row object while its records are the same, so that it doesn't re-render. */
function kept<Item>(line: CardLine<Item>): CardLine<Item> {
  const first = line.banner ?? line.cards[0];
  if (typeof first !== 'object' || !first) return line;
  const lines = drawn.get(first) ?? new Map<string, CardLine<Item>>();
  drawn.set(first, lines);
  const before = lines.get(line.key);
  const isSame =
    before?.cards?.length === line.cards?.length &&
    line.cards?.every((card, at) => card === before?.cards?.[at]) !== false;
  if (before && isSame) return before;
  lines.set(line.key, line);
  return line;
}

/**
 * A banner goes before the record at its position, on each page, but never above all cards; cards side by
 * side fill their row first. A record that moved to a later page during scrolling appears only once.
 */
export function cardLines<Item>({ items, keyOf, banners, pageSize = 1, columns = 1 }: CardLinesOf<Item>) {
  const lines: CardLine<Item>[] = [];
  const seen = new Set<unknown>();
  let cards: Item[] = [];
  let waiting: CardLine<Item>[] = [];
  const endLine = () => {
    if (cards.length) lines.push(kept({ key: `card ${keyOf(cards[0])}`, cards }));
    lines.push(...waiting);
    cards = [];
    waiting = [];
  };

  items?.forEach((item, index) => {
    for (const banner of (index && banners) || []) {
      if (banner?.BannerPosition !== index % pageSize) continue;
      waiting.push(kept({ key: `banner ${banner.SliderID ?? banner.id} ${index}`, banner }));
    }
    if (!cards.length) endLine();
    const key = keyOf(item);
    if (key == null || seen.has(key)) return;
    seen.add(key);
    cards.push(item);
    if (cards.length === columns) endLine();
  });
  endLine();
  return lines;
}
