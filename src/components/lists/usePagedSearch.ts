import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useAfterSignIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

import type { ItemPage, PagedItems } from './pagedItems';
import type { PagedSearch } from './pagedSearch';

type Reasons = {
  /** Each change searches anew, also for the same list. */
  renewOn?: (string | number | boolean | null | undefined)[];
  /** A change may have led to another list: only then it searches. */
  followOn?: (string | number | boolean | null | undefined)[];
  /** Something is still to be settled first. */
  isHeld?: boolean;
};

/**
 * Searches at the first showing, for another user, for the given reasons and when asked to; never behind
 * another screen, but then as soon as this one is back.
 */
export function usePagedSearch(search: PagedSearch, { renewOn = [], followOn = [], isHeld }: Reasons = {}) {
  const state = useSyncExternalStore(search.subscribe, search.getState, search.getState);
  const inFront = useIsScreenInFront();
  const navigation = useContext(NavigationContext);
  const user = useAppSelector((store) => store.loginReducer.loginUser?.UserID);
  const [asked, setAsked] = useState(0);

  const wanted = [user, asked, ...renewOn].join();
  const followed = followOn.join();
  const done = useRef<string>(undefined);
  useEffect(() => {
    if (!inFront || isHeld) return;
    // Later than all that the same tap changes: it makes one search.
    const timer = setTimeout(() => {
      const isNew = done.current !== wanted;
      done.current = wanted;
      void (isNew ? search.search() : search.follow());
    });
    return () => clearTimeout(timer);
  }, [inFront, isHeld, wanted, followed, search]);

  useAfterSignIn(() => {
    if (state.failed) setAsked(asked + 1);
  });

  return {
    ...state,
    refresh: () => setAsked((count) => count + 1),
    next() {
      // A covered list has no height: its end seems to be near. Asked here, so that leaving draws no list anew.
      if (navigation?.isFocused() ?? true) void search.next();
    },
    retryNext: () => void search.next(true),
  };
}

export type ShownSearch = ReturnType<typeof usePagedSearch>;

/** The same for a search that holds its items. */
export function usePagedItems<Item, Page extends ItemPage<Item> = ItemPage<Item>>(
  search: PagedItems<Item, Page>,
  reasons?: Reasons,
) {
  const items = useSyncExternalStore(search.subscribeItems, search.getItems, search.getItems);
  const firstPage = useSyncExternalStore(search.subscribeItems, search.getFirstPage, search.getFirstPage);
  return { ...usePagedSearch(search, reasons), items, firstPage };
}
