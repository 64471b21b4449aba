import type { NotificationPage } from '@/data/api/services/notifications';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

export const PAGE_SIZE = 15;

export type NotificationList = {
  items: NotificationItem[];
  /** On the server, over all pages. */
  total: number;
  /** The last page that came. */
  page: number;
};

export const emptyList: NotificationList = { items: [], total: 0, page: 0 };

export const hasMore = ({ total, page }: NotificationList) => total > PAGE_SIZE * page;

export const countUnread = (items: NotificationItem[]) =>
  items.filter((item) => !isFlagSet(item.IsRead)).length;

/** The list with one more page; the first one starts it anew. */
export function withPage(list: NotificationList, page: number, answer: NotificationPage): NotificationList {
  const loaded = page === 1 ? [] : list.items;
  // Entries that came meanwhile push others onto the next page: none is shown twice.
  const known = new Set(loaded.map((item) => item.NotificationID));
  const added = (answer.notifications ?? []).filter((item) => !known.has(item.NotificationID));
  return { items: [...loaded, ...added], total: answer.NotificationsCount ?? 0, page };
}

export const withRead = (list: NotificationList, id: number): NotificationList => ({
  ...list,
  items: list.items.map((item) => (item.NotificationID === id ? { ...item, IsRead: true } : item)),
});
