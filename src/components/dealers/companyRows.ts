import type { DirectoryProfile, PostBanner } from '@/data/types';

export type CompanyRow = { key: string } & (
  { company: DirectoryProfile; banner?: undefined } | { banner: PostBanner; company?: undefined }
);

/** Banner positions start anew with each page. */
const PAGE = 10;

/**
 * The cards with the banners before them, none before the first. A company that moved to a later page
 * while the user scrolled comes once.
 */
export function companyRows(
  companies: DirectoryProfile[] = [],
  banners: (PostBanner | null | undefined)[] | null = [],
): CompanyRow[] {
  const seen = new Set<string>();
  return companies.flatMap((company, index) => {
    const rows: CompanyRow[] = (index ? (banners ?? []) : []).flatMap((banner) =>
      banner?.BannerPosition === index % PAGE
        ? [{ key: `banner ${banner.SliderID ?? banner.id} ${index}`, banner }]
        : [],
    );
    if (seen.has(company.ProfileSlug)) return rows;
    seen.add(company.ProfileSlug);
    return [...rows, { key: company.ProfileSlug, company }];
  });
}
