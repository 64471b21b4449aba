import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useAfterSignIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

import type { ItemPage, PagedItems } from './pagedItems';
import type { PagedSearch } from './pagedSearch';

type Reasons = {
  /** Each change repeats the search, even for the same query. */
  renewOn?: (string | number | boolean | null | undefined)[];
  /** A change searches only if it has changed the query. */
  followOn?: (string | number | boolean | null | undefined)[];
  /** Postpones the search while true. */
  isHeld?: boolean;
};

/**
 * Searches on first display, when the user changes, on the given dependencies and on demand. While another
 * screen covers this one, the search waits until it is focused again.
 */
export function usePagedSearch(search: PagedSearch, { renewOn = [], followOn = [], isHeld }: Reasons = {}) {
  const state = useSyncExternalStore(search.subscribe, search.getState, search.getState);
  const inFront = useIsScreenInFront();
  const navigation = useContext(NavigationContext);
  const user = useAppSelector((store) => store.login.loginUser?.UserID);
  const [asked, setAsked] = useState(0);

  const wanted = [user, asked, ...renewOn].join();
  const followed = followOn.join();
  const done = useRef<string>(undefined);
  useEffect(() => {
    if (!inFront || isHeld) return;
    // Deferred, so that all changes from one tap make one search.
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
    refresh() {
      search.outdate();
      setAsked((count) => count + 1);
    },
    next() {
      // A covered list has no height, so its end seems near. Checked here, so that leaving re-renders no
      // list.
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
