/*
 * Checks how listRows turns loaded records and banners into the lines of a list: where banners
 * fall, that repeated ads are dropped, and how columns fill.
 */
import type { CarAd } from '@/data/types';

import { listRows } from './rows';

/** Pages of 15 ads, each followed by the empty records of its banners. */
const pages = (count: number, places: number) =>
  Array.from({ length: count }, (_, page) => [
    ...Array.from({ length: 15 }, (_, index) => ({ PostID: page * 15 + index })),
    ...Array.from({ length: places }, () => ({}) as CarAd),
  ]).flat();

/**
 * Writes each row as a short text: "b1" for banner 1, "3+4" for a line with ads 3 and 4.
 */
const draw = (...args: Parameters<typeof listRows>) =>
  listRows(...args).map((row) =>
    row.banner ? `b${row.banner.id}` : row.ads.map((ad) => ad.PostID).join('+'),
  );
const banner = (id: number, BannerPosition: number) => ({ id, BannerPosition });

test('banners stand at their place of every page, but never above the first ad', () => {
  const rows = draw(pages(2, 1), [banner(1, 4), banner(2, 0), banner(3, 20)]);
  expect(rows.slice(0, 6)).toEqual(['0', '1', '2', '3', 'b1', '4']);
  // The empty record of the first page is row 15.
  expect(rows.slice(15, 22)).toEqual(['14', 'b2', '15', '16', '17', 'b1', '18']);
  // A place within a page runs from 0 to 14, so position 20 is never reached.
  expect(rows.filter((row) => row === 'b3')).toEqual([]);
  // The 51 records reach place 4 at 4, 19, 34 and 49: four banner rows beside 45 ads, each with
  // its own key.
  expect(new Set(listRows(pages(3, 2), [banner(1, 4)]).map((row) => row.key)).size).toBe(3 * 15 + 4);
});

test('an ad that slipped to the next page comes once', () => {
  expect(draw([{ PostID: 1 }, { PostID: 2 }, { PostID: 2 }, { PostID: 3 }])).toEqual(['1', '2', '3']);
});

test('two columns break at a banner', () => {
  expect(draw(pages(1, 0).slice(0, 6), [banner(1, 3)], 2)).toEqual(['0+1', '2', 'b1', '3+4', '5']);
});
