import { useEffect, useState } from 'react';

import { loadBuyMeta, loadFreeZoneMeta, loadShowroomMeta } from '@/data/api/services/filterLists';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { listsOf, useFilters } from '@/data/filters';

const { BUY_SCREEN, HOMEPAGE, FREEZONE, SH_PUBLIC_PROFILE } = STATIC_SCREEN_ID;

const LOADERS: Partial<Record<ScreenID, () => Promise<void>>> = {
  [BUY_SCREEN]: loadBuyMeta,
  [HOMEPAGE]: loadBuyMeta,
  [FREEZONE]: loadFreeZoneMeta,
  [SH_PUBLIC_PROFILE]: () => loadShowroomMeta(),
};

/** Loads the filter options of a list of cars if that failed before; callers find them loading, or can retry. */
export function useFilterLists(screenID?: ScreenID) {
  const load = screenID && LOADERS[screenID];
  const hasLists = useFilters((filters) => {
    const lists = listsOf(screenID, filters);
    // The Buy list's cache from the last start lacks the other lists.
    return load === loadBuyMeta ? !!lists.objectTypes : Object.keys(lists).length > 0;
  });
  const isMissing = !!load && !hasLists;
  const [hasAnswer, setAnswered] = useState(false);
  useEffect(() => {
    if (isMissing && !hasAnswer) void load().then(() => setAnswered(true));
  }, [isMissing, hasAnswer, load]);
  return {
    isLoading: isMissing && !hasAnswer,
    hasFailed: hasAnswer && isMissing,
    retry: () => setAnswered(false),
  };
}
