import type { Article, ArticleTag, SliderItem } from '@/data/types';

/** What the lists of news and of offers keep, so that returning to them shows the same page. */
export const articlesPage = {
  SlidersData: [] as SliderItem[],
  TotalCount: 0,
  articleTags: [] as ArticleTag[],
  /** Those of all loaded pages. */
  articles: [] as Article[],
  pageNumber: 1,
  showFlatListLoader: false,
  pillID: undefined as number | string | undefined,
  pillSEOTag: null as string | null | undefined,
};
