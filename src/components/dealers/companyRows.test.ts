/*
 * Checks where banners land among companies and that a repeated company gives one row. Slugs equal
 * the index, so an expected value reads as a position.
 */
import type { DirectoryProfile, PostBanner } from '@/data/types';

import { companyRows } from './companyRows';

const companies = (count: number): DirectoryProfile[] =>
  Array.from({ length: count }, (_, index) => ({ ProfileSlug: String(index) }));
const banner = (SliderID: number, BannerPosition: number) => ({ SliderID, BannerPosition }) as PostBanner;

/**
 * Writes each banner as its id and the slug of the next company. With 25 companies, position 3
 * matches indexes 3, 13 and 23, hence "1:3", "1:13" and "1:23". Neighbouring banners skip each
 * other and name the same company.
 */
const before = (count: number, ...banners: (PostBanner | null)[]) => {
  const rows = companyRows(companies(count), banners);
  return rows.flatMap((row, index) =>
    row.banner
      ? `${row.banner.SliderID}:${rows.slice(index).find((next) => next.company)?.company?.ProfileSlug}`
      : [],
  );
};

test.each([
  ['a position comes back on each page', 25, [banner(1, 3)], ['1:3', '1:13', '1:23']],
  ['none stands before the first card', 25, [banner(1, 0)], ['1:10', '1:20']],
  ['equal positions keep the order', 5, [banner(2, 4), null, banner(1, 4)], ['2:4', '1:4']],
  ['positions beyond a page match nothing', 25, [banner(1, 12)], []],
])('%s', (_, count, banners, expected) => expect(before(count, ...banners)).toEqual(expected));

test('a company that slipped to the next page is drawn once', () => {
  // The slugs run 0, 1, 2, 2, 3, as when a company moves across a page border.
  const slipped = [...companies(3), { ProfileSlug: '2' }, { ProfileSlug: '3' }];
  expect(companyRows(slipped).map((row) => row.key)).toEqual(['0', '1', '2', '3']);
});
