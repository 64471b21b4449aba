import { useEffect, useState } from 'react';

import { loadBuyMeta } from '@/data/api/services/home';
import { useFilterState } from '@/data/filters';

/**
 * Sees to the filter lists of the Buy list where the home page couldn't load them: whoever needs them
 * finds them on their way, or can ask again.
 */
export function useBuyMeta(isNeeded = true) {
  const { buyAdMetaData, makesData } = useFilterState();
  // A list can have come without the other.
  const isMissing = isNeeded && !(buyAdMetaData.makes?.length && makesData.length);
  const [hasAnswer, setAnswered] = useState(false);
  useEffect(() => {
    if (isMissing && !hasAnswer) void loadBuyMeta().then(() => setAnswered(true));
  }, [isMissing, hasAnswer]);
  return {
    isLoading: isMissing && !hasAnswer,
    hasFailed: hasAnswer && isNeeded && !makesData.length,
    retry: () => setAnswered(false),
  };
}
