import { useEffect, useState } from 'react';

import { loadBuyMeta } from '@/data/api/services/home';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { listsOf, useFilters } from '@/data/filters';

/** Loads the Buy list's filter options if Home couldn't; callers find them loading, or can retry. */
export function useBuyMeta(isNeeded = true) {
  // The cache from the last start lacks the other lists.
  const hasLists = useFilters((filters) => !!listsOf(STATIC_SCREEN_ID.BUY_SCREEN, filters).objectTypes);
  const isMissing = isNeeded && !hasLists;
  const [hasAnswer, setAnswered] = useState(false);
  useEffect(() => {
    if (isMissing && !hasAnswer) void loadBuyMeta().then(() => setAnswered(true));
  }, [isMissing, hasAnswer]);
  return {
    isLoading: isMissing && !hasAnswer,
    hasFailed: hasAnswer && isMissing,
    retry: () => setAnswered(false),
  };
}
