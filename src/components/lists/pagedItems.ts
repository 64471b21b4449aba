import { keepUnchanged } from '@/data/utils/keepUnchanged';

import { createPagedSearch, type PagedSource } from './pagedSearch';

export type ItemPage<Item> = { items: Item[]; total: number };

type ItemSource<Page> = Pick<PagedSource<Page>, 'key' | 'load'> & {
  /** The server's page size. */
  pageSize: number;
  /** Called with each new first page, except for stale responses. */
  onFirstPage?: (page: Page) => void;
};

/** A paged search that holds its items itself, for lists that no other screen knows. */
export function createPagedItems<Item, Page extends ItemPage<Item> = ItemPage<Item>>({
  pageSize,
  onFirstPage,
  ...source
}: ItemSource<Page>) {
  let items: Item[] = [];
  let firstPage: Page | undefined;
  const listeners = new Set<() => void>();

  function setItems(next: Item[]) {
    items = next;
    listeners.forEach((listener) => listener());
  }
  return {
    ...createPagedSearch<Page>({
      ...source,
      show(answer, page) {
        if (page === 1) {
          firstPage = answer;
          onFirstPage?.(answer);
        }
        setItems(page > 1 ? [...items, ...answer.items] : keepUnchanged(items, answer.items));
        return page;
      },
      hasMore: (pages) => (firstPage?.total ?? 0) > pageSize * pages,
    }),
    getItems: () => items,
    /** The whole response, with its fields besides the items. */
    getFirstPage: () => firstPage,
    /** For local edits of the items. */
    setItems,
    subscribeItems(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type PagedItems<Item, Page extends ItemPage<Item> = ItemPage<Item>> = ReturnType<
  typeof createPagedItems<Item, Page>
>;
