/*
 * Checks how `cardLines` places banners between cards, skips empty and repeated records, and
 * reuses unchanged lines. `draw` writes the lines as a string, so that each case can be read as a
 * picture.
 */
import type { PostBanner } from '@/data/types';

import { cardLines } from './cardLines';

const banner = (SliderID: number, BannerPosition: number) => ({ SliderID, BannerPosition }) as PostBanner;
/**
 * Also serves as the items: `count(3)` gives 0, 1, 2.
 */
const count = (length: number) => Array.from({ length }, (_, index) => index);

/** Cards by their numbers, banners as "b" and theirs. */
const draw = (items: (number | null)[], banners: (PostBanner | null)[] = [], columns = 1) =>
  cardLines({ items, keyOf: (item) => item, banners, pageSize: 10, columns })
    .map((line) => (line.banner ? `b${line.banner.SliderID}` : line.cards.join('+')))
    .join(' ');

// Places count records, not cards drawn. With pages of ten, position 3 falls after 3 and after 13
// records, so behind cards 2 and 12.
test.each([
  [
    'a position comes back on each page',
    draw(count(15), [banner(1, 3)]),
    '0 1 2 b1 3 4 5 6 7 8 9 10 11 12 b1 13 14',
  ],
  ['none stands above the first card', draw(count(12), [banner(1, 0)]), '0 1 2 3 4 5 6 7 8 9 b1 10 11'],
  ['equal positions keep their order', draw(count(3), [banner(2, 1), null, banner(1, 1)]), '0 b2 b1 1 2'],
  ['positions beyond a page match nothing', draw(count(13), [banner(1, 12)]), count(13).join(' ')],
  ['a banner waits for a full line of cards', draw(count(5), [banner(1, 3)], 2), '0+1 2+3 b1 4'],
  ['an empty record only keeps its place', draw([0, 1, null, 3], [banner(1, 3)]), '0 1 b1 3'],
  [
    'empty records count for the places of the next page',
    draw([...count(9), null, 9, 10], [banner(1, 0)]),
    '0 1 2 3 4 5 6 7 8 b1 9 10',
  ],
  ['a card that slipped to the next page comes once', draw([0, 1, 1, 2]), '0 1 2'],
])('%s', (_, drawn, expected) => expect(drawn).toBe(expected));

test('no two lines have the same key', () => {
  const lines = cardLines({ items: count(35), keyOf: (item) => item, banners: [banner(1, 4)], pageSize: 10 });
  // The 35 cards make four pages, the last with five cards, so position 4 comes up in each of
  // them.
  expect(new Set(lines.map((line) => line.key)).size).toBe(35 + 4);
});

test('only the line of a changed record is a new one', () => {
  // One array for both calls, as unchanged banner lines have to be reused too.
  const banners = [banner(1, 1)];
  const cars = count(6).map((id) => ({ id, isLiked: false }));
  const linesOf = (items: typeof cars) =>
    cardLines({ items, keyOf: ({ id }) => id, banners, pageSize: 2, columns: 2 });
  const before = linesOf(cars);
  const after = linesOf(cars.map((car) => (car.id === 4 ? { ...car, isLiked: true } : car)));
  // Compares by identity: an equal line that was built anew would count as fresh.
  const fresh = after.filter((line) => !before.includes(line));
  expect(fresh.map(({ cards }) => cards?.map(({ id }) => id))).toEqual([[4, 5]]);
});
