/*
 * Reloads the home page after a failed load, waiting longer each time. The store says whether a
 * load failed or is running.
 */
import { useEffect, useRef } from 'react';

import { getMobileMeta } from '@/data/api/services/home';
import { loadHome } from '@/data/api/services/loadHome';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';

const FIRST = 4000;
const LONGEST = 60_000;

export function reloadHome() {
  loadHome();
  if (!store.getState().meta.tarvCountries?.length) void getMobileMeta(null);
}

/** Retries a failed load with backoff. Returns whether it failed. */
export function useRetry() {
  const inFront = useIsScreenInFront();
  const hasFailed = useAppSelector((state) => !!state.home.errorMessage);
  const isLoading = useAppSelector((state) => state.home.isLoading);
  const wait = useRef(FIRST);
  // The wait doubles when a timer is set: 4, 8, 16, 32, then 60 seconds at most. Leaving the
  // screen cancels the timer; a load without failure resets the wait.
  useEffect(() => {
    if (!hasFailed) wait.current = FIRST;
    if (!hasFailed || isLoading || !inFront) return;
    const timer = setTimeout(reloadHome, wait.current);
    wait.current = Math.min(LONGEST, wait.current * 2);
    return () => clearTimeout(timer);
  }, [hasFailed, isLoading, inFront]);
  return hasFailed;
}
