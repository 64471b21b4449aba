import { keepUnchanged } from '@/data/utils/keepUnchanged';

import { createPagedSearch, type PagedSource } from './pagedSearch';

export type ItemPage<Item> = { items: Item[]; total: number };

type ItemSource<Item> = Pick<PagedSource<ItemPage<Item>>, 'key' | 'load'> & {
  /** The server's page size. */
  pageSize: number;
};

/** A paged search that holds its items itself, for lists that no other screen knows. */
export function createPagedItems<Item>({ pageSize, ...source }: ItemSource<Item>) {
  let items: Item[] = [];
  let total = 0;
  const listeners = new Set<() => void>();

  function setItems(next: Item[]) {
    items = next;
    listeners.forEach((listener) => listener());
  }
  return {
    ...createPagedSearch<ItemPage<Item>>({
      ...source,
      show(answer, page) {
        total = answer.total;
        setItems(page > 1 ? [...items, ...answer.items] : keepUnchanged(items, answer.items));
        return page;
      },
      hasMore: (pages) => total > pageSize * pages,
    }),
    getItems: () => items,
    /** For what the user changes in them. */
    setItems,
    subscribeItems(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type PagedItems<Item> = ReturnType<typeof createPagedItems<Item>>;
