/*
 * Shows the offers held in the store on the shared article page, with their own paged search and
 * isOffers switching that page to its offers look.
 */
import { useStrings } from '@/components/base';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { useAppSelector } from '@/data/store/hooks';

import { ArticleListPage } from './ArticleListPage';
import { offers } from './articleLists';

export function OffersScreen() {
  const strings = useStrings();
  const listed = useAppSelector((state) => state.offers);
  const search = usePagedSearch(offers);
  return <ArticleListPage title={strings.LATEST_OFFERS} search={search} listed={listed} isOffers />;
}
