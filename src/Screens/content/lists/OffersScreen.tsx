/*
 * Connects the offers search with the store slice that holds the listing, and starts that search
 * when the screen mounts.
 */
import { useEffect } from 'react';

import { useStrings } from '@/components/base';
import { useAppSelector } from '@/data/store/hooks';

import { ArticleListPage } from './ArticleListPage';
import { offers } from './articleLists';

export function OffersScreen() {
  const strings = useStrings();
  const listed = useAppSelector((state) => state.OffersReducer);
  // The void keeps the effect from returning the search's result, which React would take for a
  // cleanup function.
  useEffect(() => void offers.search(), []);
  return <ArticleListPage title={strings.LATEST_OFFERS} search={offers} listed={listed} isOffers />;
}
