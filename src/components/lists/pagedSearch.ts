import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

export type PagedList<Answer> = {
  /** Names what the filters ask for now: equal names find the same list. */
  key: () => string;
  /** Null: there is no such list; nothing: it could not be had. `isNew`: none of it is in view yet. */
  load: (page: number, isNew: boolean) => Promise<Answer | null | undefined>;
  /** Shows the page, and tells how many pages the list has now; `pages` of the same list were there before. */
  show: (answer: Answer, page: number, pages: number) => number;
  hasMore: (pages: number) => boolean;
};

/** `searching`: another list; `refreshing`: the same one anew; `more`: its next page. */
export type SearchPhase = 'idle' | 'searching' | 'refreshing' | 'more';

export type PagedState = {
  phase: SearchPhase;
  /** What could not be loaded; the rest of the list stays in view. `missing`: it does not exist. */
  failed?: 'list' | 'more' | 'missing';
  /** The list in view is the one that was asked for. */
  isShown: boolean;
};

/** Loads a list page by page. Only the newest search may change it. */
export function createPagedSearch<Answer extends object>(list: PagedList<Answer>) {
  let state: PagedState = { phase: 'idle', isShown: false };
  const listeners = new Set<() => void>();
  let turn = 0;
  let pages = 0;
  let shownKey: string | undefined;

  function set(next: PagedState) {
    state = next;
    listeners.forEach((listener) => listener());
  }

  async function load(page: number) {
    const mine = ++turn;
    const key = list.key();
    const isSame = pages > 0 && key === shownKey;
    set({ phase: page > 1 ? 'more' : isSame ? 'refreshing' : 'searching', isShown: isSame });
    const answer = await list.load(page, !isSame);
    if (mine !== turn) return;
    // A network that asks to sign in answers with a page of its own.
    if (answer && typeof answer === 'object') {
      pages = list.show(answer, page, isSame ? pages : 0);
      shownKey = key;
      return set({ phase: 'idle', isShown: true });
    }
    if (page > 1) return set({ phase: 'idle', isShown: true, failed: 'more' });
    if (isSame) CustomToast(Strings.SOME_THING_WENT_WRONG);
    const failed = answer === null ? 'missing' : 'list';
    set({ phase: 'idle', isShown: isSame, failed: isSame ? undefined : failed });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    search: () => load(1),
    /** A page that failed comes only when it is asked for again: the end of the list stays near. */
    async next(isRetry = false) {
      const isReady = state.phase === 'idle' && state.isShown && (isRetry || !state.failed);
      if (isReady && list.hasMore(pages)) await load(pages + 1);
    },
  };
}

export type PagedSearch = Pick<
  ReturnType<typeof createPagedSearch>,
  'getState' | 'subscribe' | 'search' | 'next'
>;
