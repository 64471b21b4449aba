import type { CarAd, PostBanner } from '@/data/types';

/** What the list draws below each other: a line of cards or one banner. */
export type Row = { key: string } & (
  { ads: CarAd[]; banner?: undefined } | { banner: PostBanner; ads?: undefined }
);

/** Banner positions start anew with each page. */
const PAGE = 15;

/**
 * The loaded pages as rows of so many columns. The position of a banner counts all records, also the empty
 * ones that keep the places of banners; none stands above the first ad. An ad that moved to a later page
 * while the user scrolled comes once.
 */
export function listRows(records: CarAd[], banners: PostBanner[] = [], columns = 1): Row[] {
  const rows: Row[] = [];
  const seen = new Set<number>();
  let line: CarAd[] = [];
  const endLine = () => {
    if (line.length) rows.push({ key: `ad ${line[0].PostID}`, ads: line });
    line = [];
  };

  records.forEach((ad, index) => {
    for (const banner of index ? banners : []) {
      if (banner.BannerPosition !== index % PAGE) continue;
      endLine();
      rows.push({ key: `banner ${banner.id ?? banner.SliderID} ${index}`, banner });
    }
    if (ad.PostID == null || seen.has(ad.PostID)) return;
    seen.add(ad.PostID);
    line.push(ad);
    if (line.length === columns) endLine();
  });
  endLine();
  return rows;
}
