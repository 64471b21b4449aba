import { useEffect, useRef, type RefObject } from 'react';

import type { PagedListRef } from '@/components/lists/PagedList';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { useFilters } from '@/data/filters';
import { useIsScreenInFront, useTabPress } from '@/data/navigation/screenFocus';
import { useAppSelector } from '@/data/store/hooks';

import { buySearch, freeZoneSearch } from './carSearch';

/** The results of the filters, and of each press of their tab. */
export function useCarSearch(screenID: ScreenID, listRef: RefObject<PagedListRef | null>) {
  const isFreeZone = screenID === STATIC_SCREEN_ID.FREEZONE;
  const answer = useAppSelector(({ carResults }) =>
    isFreeZone ? carResults.freeZoneData : carResults.buyData,
  );
  const ads = useAppSelector(({ carResults }) => (isFreeZone ? carResults.freeZoneAds : carResults.ads));

  const turn = useFilters((filters) => filters.turn);
  const restart = useAppSelector((store) => store.carResults.buyDataNavigation);
  const source = isFreeZone ? freeZoneSearch : buySearch;
  const search = usePagedSearch(source, { renewOn: [restart], followOn: [turn] });

  // A list can't be scrolled while another screen covers it.
  const inFront = useIsScreenInFront();
  // Unset at first: pages that were loaded before the list was last closed may be old.
  const started = useRef<boolean>(undefined);
  useEffect(() => {
    if (!inFront || started.current === restart) return;
    started.current = restart;
    listRef.current?.scrollToTop();
    source.outdate();
  }, [inFront, restart, listRef, source]);

  // Where later pages are gone, the place in them is gone too.
  const count = ads?.length ?? 0;
  const lastCount = useRef(count);
  useEffect(() => {
    if (count < lastCount.current) listRef.current?.scrollToTop();
    lastCount.current = count;
  }, [count, listRef]);

  function searchAnew() {
    listRef.current?.scrollToTop();
    search.refresh();
  }
  useTabPress(searchAnew);

  return { search: { ...search, refresh: searchAnew }, ads, answer: search.isShown ? answer : undefined };
}
