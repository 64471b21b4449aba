import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import type { PagedSearch } from '@/components/lists/pagedSearch';
import { useFilterSignal, type FilterKey } from '@/data/filters';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useAppSelector } from '@/data/store/hooks';

/**
 * Searches at the first showing, when one of the signals changes, for another user and when asked to;
 * never behind another screen, but then as soon as this one is back.
 */
export function usePagedSearch(search: PagedSearch, ...signals: FilterKey[]) {
  const state = useSyncExternalStore(search.subscribe, search.getState, search.getState);
  const inFront = useIsScreenInFront();
  const user = useAppSelector((store) => store.loginReducer.loginUser?.UserID);
  const changes = useFilterSignal(...signals);
  const [asked, setAsked] = useState(0);

  const wanted = [user, changes, asked].join();
  const done = useRef<string>(undefined);
  useEffect(() => {
    if (!inFront || done.current === wanted) return;
    // Later than all that the same tap changes: it makes one search.
    const timer = setTimeout(() => {
      done.current = wanted;
      void search.search();
    });
    return () => clearTimeout(timer);
  }, [inFront, wanted, search]);

  return {
    ...state,
    refresh: () => setAsked((count) => count + 1),
    next() {
      // A covered list has no height: its end seems to be near.
      if (inFront) void search.next();
    },
    retryNext: () => void search.next(true),
  };
}
