import { SearchApi } from '@/data/api/services/search';
import { FilterState } from '@/data/filters';
import { store } from '@/data/store';
import {
  searchAdsApiSuccess,
  searchAdsAppendData,
  searchAdsFreeZoneApiSuccess,
  searchAdsFreeZoneAppendData,
  stopIsLoading,
} from '@/data/store/buyReducer';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';
import type { SearchAnswer } from '@/data/types';
import { checkInternet } from '@/data/utils/values';

import { searchKey } from './searchKey';

/** The server's page size. */
const PAGE = 15;

/** `searching`: a new list; `refreshing`: the same one anew; `more`: its next page. */
export type SearchPhase = 'idle' | 'searching' | 'refreshing' | 'more';

export type SearchState = {
  phase: SearchPhase;
  /** What went wrong last; no word of it while something runs. */
  failed?: 'list' | 'more';
  /** The search that the list shows or waits for. */
  key: string;
};

/** Runs the searches of one list; only the newest one may change it. */
export function createCarSearch(isFreeZone: boolean) {
  let state: SearchState = { phase: 'idle', key: searchKey(FilterState.apiObject) };
  const listeners = new Set<() => void>();
  let turn = 0;
  let pages = 0;
  let isStarting = false;
  /** The last page came without ads, whatever the count says. */
  let isAtEnd = false;

  function set(changes: Partial<SearchState>) {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  }

  const answerOfList = () => {
    const { buyData, freeZoneData } = store.getState().buyReducer;
    return isFreeZone ? freeZoneData : buyData;
  };

  function show(answer: SearchAnswer, page: number, key: string) {
    const complete = { ...answer, ads: answer.ads ?? [], key };
    const first = isFreeZone ? searchAdsFreeZoneApiSuccess : searchAdsApiSuccess;
    const next = isFreeZone ? searchAdsFreeZoneAppendData : searchAdsAppendData;
    store.dispatch((page === 1 ? first : next)(complete));
    pages = page;
    isAtEnd = !complete.ads.length;
  }

  async function load(phase: Exclude<SearchPhase, 'idle'>) {
    const mine = ++turn;
    const page = phase === 'more' ? pages + 1 : 1;
    isStarting = true;
    set({ phase, failed: undefined });
    const isConnected = await checkInternet().catch(() => true);
    if (mine !== turn) return;
    isStarting = false;
    // Read this late, the filters hold everything that the same tap has changed.
    const key = searchKey(FilterState.apiObject);
    if (!isConnected) {
      if (phase !== 'more') CustomToast(Strings.CHECK_YOUR_INTERNET);
      return set({ phase: 'idle', failed: phase === 'more' ? 'more' : 'list' });
    }
    set({ key });
    if (page === 1) pages = 0;

    const answer = await SearchApi({
      PageNO: page,
      isCustomPage: !isFreeZone,
      refreshing: phase === 'refreshing',
      isLoadingData: phase === 'more',
    });
    if (mine !== turn) return;
    store.dispatch(stopIsLoading());
    // A page that asks to sign in to a network answers too.
    const isAnswer = typeof answer === 'object';
    if (isAnswer) show(answer, page, key);
    else if (phase === 'refreshing') CustomToast(Strings.SOME_THING_WENT_WRONG);
    set({ phase: 'idle', failed: isAnswer ? undefined : phase === 'more' ? 'more' : 'list' });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    search: () => void load('searching'),
    /** Pulled down: the list stays in view. */
    refresh() {
      if (state.phase !== 'more') void load('refreshing');
    },
    /** Searches when the filters are others than those of the list. */
    follow() {
      if (isStarting) return;
      const isMissing = state.phase === 'idle' && !pages;
      if (isMissing || searchKey(FilterState.apiObject) !== state.key) void load('searching');
    },
    /** A page that failed comes only when it is asked for again: the end of the list stays near. */
    next(isRetry = false) {
      if (state.phase !== 'idle' || !pages || isAtEnd || (state.failed === 'more' && !isRetry)) return;
      const { AdsCount = 0, PostBanner } = answerOfList();
      if (AdsCount + (PostBanner?.length ?? 0) > PAGE * pages) void load('more');
    },
    /** Answers that are still on their way come too late. */
    stop() {
      turn++;
      store.dispatch(stopIsLoading());
    },
  };
}

export type CarSearch = ReturnType<typeof createCarSearch>;
