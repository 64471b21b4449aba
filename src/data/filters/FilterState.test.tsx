/*
 * Tests how changes to the shared filter state reach components through hooks. Assignments made in
 * one turn are gathered into one redraw, and a signal is a number that grows by one for such a
 * turn, whatever values its flags end with.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';

import {
  filterRevision,
  FilterState,
  handleClearFilters,
  resetFilters,
  useFilterSignal,
  useFilterState,
} from '.';

test('one turn of changes redraws readers once and raises a signal once', async () => {
  const draws: string[] = [];
  const { result } = renderHook(() => {
    const signal = useFilterSignal('isFilterAppLied');
    const years = useFilterState('apiObject').MinYear;
    draws.push(`${signal} ${years}`);
    return signal;
  });
  const first = result.current;

  // Flipped twice, the flag reads as before: it is a change all the same.
  await act(async () => {
    FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
    FilterState.apiObject = { ...FilterState.apiObject, MinYear: 2015 };
    FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
  });
  expect(draws).toEqual([`${first} null`, `${first + 1} 2015`]);

  await act(async () => {
    // Neither hook above reads `label`, so this must not redraw.
    FilterState.label = 'Year';
  });
  expect(draws).toHaveLength(2);
});

test('a screen that prepares its own filters searches once, and once more for each later change', async () => {
  const search = jest.fn();
  function useList() {
    const signal = useFilterSignal('IsClearTag', 'isFilterAppLied');
    const seen = useRef<number>(undefined);
    useEffect(() => {
      if (seen.current === signal) return;
      if (seen.current === undefined) handleClearFilters();
      // Read again after the clearing: a redraw that the clearing causes then finds its own number
      // and does not search a second time.
      seen.current = filterRevision('IsClearTag', 'isFilterAppLied');
      search();
    }, [signal]);
  }
  renderHook(useList);
  // Lets redraws caused by the effect finish before the count.
  await act(async () => {});
  expect(search).toHaveBeenCalledTimes(1);

  await act(async () => resetFilters());
  expect(search).toHaveBeenCalledTimes(2);
});
