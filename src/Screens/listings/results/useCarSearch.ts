import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { useFilterSignal } from '@/data/filters';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useAppSelector } from '@/data/store/hooks';

import { createCarSearch } from './carSearch';

/** The results of the filters: searched when they change, but never behind another screen. */
export function useCarSearch(screenID: ScreenID, scrollToTop: () => void) {
  const isFreeZone = screenID === STATIC_SCREEN_ID.FREEZONE;
  const [search] = useState(() => createCarSearch(isFreeZone));
  const state = useSyncExternalStore(search.subscribe, search.getState, search.getState);
  const answer = useAppSelector(({ buyReducer }) =>
    isFreeZone ? buyReducer.freeZoneData : buyReducer.buyData,
  );
  const records = useAppSelector(({ buyReducer }) => (isFreeZone ? buyReducer.freeZoneAds : buyReducer.ads));

  const inFront = useIsScreenInFront();
  const isWaiting = useRef(false);

  function searchAnew() {
    scrollToTop();
    if (inFront) search.search();
    else isWaiting.current = true;
  }

  // Each of these may have brought other filters, hearts of another user, or asked for the first page.
  const filters = useFilterSignal('IsClearTag');
  const presets = useAppSelector((store) => store.filterReducer.sliderCount);
  const user = useAppSelector((store) => store.loginReducer.loginUser?.UserID);
  const reset = useAppSelector((store) => store.buyReducer.buyDataNavigation);
  const seen = useRef({ user, reset });
  useEffect(() => {
    if (seen.current.user !== user || seen.current.reset !== reset) isWaiting.current = true;
    seen.current = { user, reset };
    if (!inFront) return;
    if (isWaiting.current) {
      isWaiting.current = false;
      scrollToTop();
      search.search();
    } else search.follow();
  }, [inFront, filters, presets, user, reset]);

  // A press of the tab, also of the open one, starts over.
  const navigation = useContext(NavigationContext);
  const latest = useRef(searchAnew);
  useEffect(() => {
    latest.current = searchAnew;
  });
  useEffect(() => navigation?.addListener('tabPress' as never, () => latest.current()), [navigation]);
  useEffect(() => search.stop, []);

  // A copy that an older build stored may lack the answer.
  const isShown = answer?.key === state.key;
  return {
    ...state,
    answer: isShown ? answer : undefined,
    records: isShown ? records : undefined,
    search: searchAnew,
    refresh: search.refresh,
    next: (isRetry?: boolean) => void (inFront && search.next(isRetry)),
  };
}
