import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { RequestFailure } from '@/data/api/clients';
import { currentRoute, type ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { setComparison } from '@/data/store/comparison';
import type { ComparisonRow } from '@/data/types';
import { compareCars, narrowComparisonOptions, validComparison } from '@/data/utils/comparison';

import { loadCatalogue } from '../catalogue';
import { rerunRequest } from '../request';

type State = {
  rows: ComparisonRow[];
  /** `missing`: the linked comparison doesn't exist. */
  phase: 'busy' | 'shown' | 'failed' | 'missing';
};

async function requestRows(comparisonID?: string): Promise<State> {
  const { comparison, login } = store.getState();
  const { firstCar, secondCar } = comparison;
  const body = rerunRequest(firstCar, secondCar, login.loginUser?.UserID, comparisonID);
  try {
    const { data } = await compareCars(body);
    return Array.isArray(data) ? { rows: data, phase: 'shown' } : { rows: [], phase: 'failed' };
  } catch (error) {
    const { response } = error as RequestFailure;
    return { rows: [], phase: response?.status === 404 ? 'missing' : 'failed' };
  }
}

/** The comparison that the screen was opened with, and those of the cars changed in it. */
export function useComparison(params: ScreenProps<'ComparisonList'>['route']['params']) {
  const { featuresArray: rows = [], deepLink, comparisonID } = params ?? {};
  const opened: State = { rows, phase: deepLink ? 'busy' : 'shown' };
  const [given, setGiven] = useState(params);
  const [state, setState] = useState(opened);
  // The mounted screen received new params.
  if (given !== params) {
    setGiven(params);
    setState(opened);
  }

  const turn = useRef(0);
  async function load() {
    const mine = (turn.current += 1);
    const answer = await requestRows(comparisonID);
    // Drop a stale response: the cars were changed meanwhile.
    if (mine === turn.current) setState(answer);
  }
  const onOpened = useEffectEvent(() => {
    if (!deepLink) return;
    // The cars compared before don't belong to this one.
    store.dispatch(setComparison({ firstCar: null, secondCar: null }));
    void load();
  });
  useEffect(() => {
    onOpened();
    return () => void (turn.current += 1);
  }, [given]);

  function compare() {
    setState({ ...state, phase: 'busy' });
    void load();
  }

  /** Whether the cars can be changed: those of a link are first found in the catalogue. */
  async function prepare() {
    const from = currentRoute()?.key;
    const catalogue = store.getState().comparison.catalogue ?? (await loadCatalogue());
    const { firstCar, secondCar } = store.getState().comparison;
    const [compared] = state.rows;
    if (catalogue && compared && !firstCar && !secondCar && currentRoute()?.key === from)
      narrowComparisonOptions({ data: catalogue }, compared);
    return !!catalogue;
  }
  const isInFront = useIsScreenInFront();
  const isLinkShown = isInFront && deepLink && state.phase === 'shown';
  const onLinkShown = useEffectEvent(() => void prepare());
  useEffect(() => {
    if (isLinkShown) onLinkShown();
  }, [isLinkShown]);

  return {
    ...state,
    compare,
    prepare,
    /** Compares again once both cars are chosen. */
    carSaved() {
      const { firstCar, secondCar } = store.getState().comparison;
      if (validComparison(firstCar) && validComparison(secondCar)) compare();
    },
  };
}
