import { useEffect, useState } from 'react';

import { loadBuyMeta } from '@/data/api/services/home';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { listsOf, useFilters } from '@/data/filters';

/**
 * Sees to the filter lists of the Buy list where the home page couldn't load them: whoever needs them
 * finds them on their way, or can ask again.
 */
export function useBuyMeta(isNeeded = true) {
  // Those of the last start lack the other lists.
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
