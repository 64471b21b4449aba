import type { PostBanner } from '@/data/types';

/** What a list draws below each other: some cards side by side, or one banner. */
export type CardLine<Item> = { key: string } & (
  { cards: Item[]; banner?: undefined } | { banner: PostBanner; cards?: undefined }
);

export type CardLinesOf<Item> = {
  items?: readonly Item[] | null;
  /** Nothing: a record that only keeps the place of a banner. */
  keyOf: (item: Item) => string | number | null | undefined;
  banners?: readonly (PostBanner | null | undefined)[] | null;
  /** So many records are a page; the positions of banners start anew with each. */
  pageSize?: number;
  columns?: number;
};

const drawn = new WeakMap<object, Map<string, CardLine<any>>>();

/** The line as it was last time while its records are the same: then nothing of it is drawn again. */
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
 * A banner stands before the record of its position, on each page, but none above all cards; cards side by side
 * fill their line first. A record that moved to a later page while the user scrolled comes once.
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
