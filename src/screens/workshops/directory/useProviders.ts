import { useEffect, useRef, useState } from 'react';

import { usePagedItems } from '@/components/lists/usePagedSearch';
import { useFilters } from '@/data/filters';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { setOpensFilters } from '@/data/store/links';
import { useAppDispatch, useAppSelector } from '@/data/store/hooks';

import { createProviders, type Directory, type OwnSearch } from './providers';

/** A directory and its search state; `start` is the initial state. */
export function useProviders<Answer extends object>(
  directory: Directory<Answer>,
  start: OwnSearch,
  isHeld = false,
) {
  const [list] = useState(() => createProviders(directory, start));
  const [own, setOwn] = useState(start);
  const turn = useFilters((filters) => filters.turn);
  const search = usePagedItems(list, { isHeld, followOn: [turn] });
  return {
    ...search,
    own,
    /** For the next search. */
    change: (changes: OwnSearch) => setOwn(list.change(changes)),
  };
}

/** A React key for a directory, so that it resets when it is opened again while mounted. */
export function useOpening(params?: object) {
  const dispatch = useAppDispatch();
  const inFront = useIsScreenInFront();
  const isAsked = useAppSelector((state) => state.links.opensFilters);
  const isOpen = useRef(false);
  const [opening, setOpening] = useState(0);
  useEffect(() => {
    if (!inFront) return;
    if (isAsked) {
      dispatch(setOpensFilters(false));
      if (isOpen.current) setOpening((count) => count + 1);
    }
    isOpen.current = true;
  }, [dispatch, inFront, isAsked]);
  return `${opening} ${JSON.stringify(params)}`;
}
