export type PagedSource<Answer> = {
  /** Identifies the current query: equal keys mean the same list. Without it there is only one list. */
  key?: () => string;
  /** Null: there is no such list; undefined: the request failed. `isNew`: none of it is shown yet. */
  load: (page: number, isNew: boolean) => Promise<Answer | null | undefined>;
  /** Shows the page and returns how many pages the list has now; `pages` is how many it had before. */
  show: (answer: Answer, page: number, pages: number, key: string) => number;
  hasMore: (pages: number) => boolean;
  /** The key of the list in the store, which other code may also replace or clear. */
  heldKey?: () => string | undefined;
};

/** `searching`: loading another list; `refreshing`: reloading the same one; `more`: its next page. */
type SearchPhase = 'idle' | 'searching' | 'refreshing' | 'more';

type PagedState = {
  phase: SearchPhase;
  /** What failed to load; after a failed `refresh` or `more` the items stay. `missing`: no such list. */
  failed?: 'list' | 'missing' | 'refresh' | 'more';
  /** The list in view is the one that was asked for. */
  isShown: boolean;
};

/** Loads a list page by page. Only the newest search may change it. */
export function createPagedSearch<Answer extends object>(source: PagedSource<Answer>) {
  const keyNow = source.key ?? (() => '');
  const listeners = new Set<() => void>();
  let turn = 0;
  let pages = 0;
  let isOutdated = false;
  let loadedKey: string | undefined;
  const heldKey = source.heldKey ?? (() => loadedKey);
  let askedKey = keyNow();
  let state: PagedState = { phase: 'idle', isShown: heldKey() === askedKey };

  function set(next: PagedState) {
    state = next;
    listeners.forEach((listener) => listener());
  }

  async function load(page: number) {
    const mine = ++turn;
    const key = keyNow();
    askedKey = key;
    const isSame = heldKey() === key;
    set({ phase: page > 1 ? 'more' : isSame ? 'refreshing' : 'searching', isShown: isSame });
    const answer = await source.load(page, !isSame);
    if (mine !== turn) return;
    const kept = isSame && !isOutdated ? pages : 0;
    if (page === 1) isOutdated = false;
    // A captive portal responds with an HTML page of its own.
    if (answer && typeof answer === 'object') {
      const isCurrent = keyNow() === key;
      pages = source.show(answer, page, kept, key);
      // An answer may change the query itself; it is still its list.
      if (isCurrent) askedKey = keyNow();
      loadedKey = askedKey;
      return set({ phase: 'idle', isShown: true });
    }
    const failed = page > 1 ? 'more' : isSame ? 'refresh' : answer === null ? 'missing' : 'list';
    set({ phase: 'idle', isShown: isSame, failed });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    search: () => load(1),
    /** The next search keeps none of the pages. */
    outdate: () => void (isOutdated = true),
    /** Searches if the current query differs from the one that is shown or loading. */
    async follow() {
      const isLacking = state.phase === 'idle' && state.failed !== 'missing' && heldKey() !== askedKey;
      if (isLacking || keyNow() !== askedKey) await load(1);
    },
    /** A failed page loads only on an explicit retry: the end of the list stays near and would loop. */
    async next(isRetry = false) {
      const isReady = state.phase === 'idle' && state.isShown && (isRetry || state.failed !== 'more');
      if (isReady && pages && source.hasMore(pages)) await load(pages + 1);
    },
  };
}

export type PagedSearch = ReturnType<typeof createPagedSearch>;

/**
 * Replaces the first page. Later pages stay as long as the list still begins the same, so that coming back
 * from one of its entries keeps the scroll position.
 */
export function renewFirstPage<Item>(
  shown: readonly Item[],
  first: Item[],
  isSameCount: boolean,
  keyOf: (item: Item) => unknown,
) {
  const isSame =
    isSameCount &&
    first.length <= shown.length &&
    first.every((item, index) => keyOf(item) === keyOf(shown[index]));
  return isSame ? [...first, ...shown.slice(first.length)] : first;
}
