import { useEffect, useState } from 'react';

import { loadBuyMeta } from '@/data/api/services/home';
import { useFilterState } from '@/data/filters';

/**
 * Sees to the filter lists of the Buy list where the home page couldn't load them.
 * True while they are on their way.
 */
export function useBuyMeta(isNeeded = true) {
  const { makes } = useFilterState('buyAdMetaData');
  const isMissing = isNeeded && !makes?.length;
  const [hasAnswer, setAnswered] = useState(false);
  useEffect(() => {
    if (isMissing) void loadBuyMeta().then(() => setAnswered(true));
  }, [isMissing]);
  return isMissing && !hasAnswer;
}
