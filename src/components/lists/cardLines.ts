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

const known = new WeakMap<object, CardLine<any>>();

/** The same object as before while its cards are the same records: then none of them is drawn again. */
function lineOf<Item>(key: string, cards: Item[]): CardLine<Item> {
  const [first] = cards;
  if (typeof first !== 'object' || !first) return { key, cards };
  const before: CardLine<Item> | undefined = known.get(first);
  const isSame =
    before?.key === key &&
    before.cards?.length === cards.length &&
    cards.every((card, at) => card === before.cards![at]);
  if (isSame) return before;
  const line = { key, cards };
  known.set(first, line);
  return line;
}

/**
 * A banner stands before the record of its position, on each page, but none above all cards. A record that
 * moved to a later page while the user scrolled comes once.
 */
export function cardLines<Item>({ items, keyOf, banners, pageSize = 1, columns = 1 }: CardLinesOf<Item>) {
  const lines: CardLine<Item>[] = [];
  const seen = new Set<unknown>();
  let cards: Item[] = [];
  const endLine = () => {
    if (cards.length) lines.push(lineOf(`card ${keyOf(cards[0])}`, cards));
    cards = [];
  };

  items?.forEach((item, index) => {
    for (const banner of (index && banners) || []) {
      if (banner?.BannerPosition !== index % pageSize) continue;
      endLine();
      lines.push({ key: `banner ${banner.SliderID ?? banner.id} ${index}`, banner });
    }
    const key = keyOf(item);
    if (key == null || seen.has(key)) return;
    seen.add(key);
    cards.push(item);
    if (cards.length === columns) endLine();
  });
  endLine();
  return lines;
}
