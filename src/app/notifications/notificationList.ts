/*
 * Wraps the generic paged list for notifications and keeps the store's unread count in step with
 * it. Whenever the items change, the unread ones among the loaded pages are counted again, so
 * marking an entry locally also lowers the count at once.
 */
import { createPagedItems } from '@/components/lists/pagedItems';
import { getNotifications, markNotificationRead } from '@/data/api/services/notifications';
import { store } from '@/data/store';
import { setUnreadCount } from '@/data/store/unreadCount';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

const setUnread = (count: number) => store.dispatch(setUnreadCount(count));

/** An entry that slipped to the next page meanwhile counts once. */
const countUnread = (items: NotificationItem[]) =>
  new Set(items.flatMap((item) => (isFlagSet(item.IsRead) ? [] : item.NotificationID))).size;

/** The signed-in user's notifications, page by page; the bell counts the unread ones among them. */
export function createNotifications() {
  const list = createPagedItems<NotificationItem>({
    pageSize: 15,
    async load(page) {
      const answer = await getNotifications(store.getState().login.loginUser?.UserID, page);
      // An undefined answer is passed on as a failure; one without a list becomes an empty page.
      return answer && { items: answer.notifications ?? [], total: answer.NotificationsCount ?? 0 };
    },
  });
  list.subscribeItems(() => setUnread(countUnread(list.getItems())));

  return {
    ...list,
    markRead(item: NotificationItem) {
      const isIt = (other: NotificationItem) => other.NotificationID === item.NotificationID;
      // Replaces the entry by a copy and leaves the stored object unchanged.
      list.setItems(list.getItems().map((other) => (isIt(other) ? { ...other, IsRead: true } : other)));
      void markNotificationRead({ ...item, IsRead: true });
    },
    async markAllRead() {
      const [first] = list.getItems();
      // The request is built from a loaded entry, so an empty list sends nothing.
      if (!first) return;
      await markNotificationRead({ ...first, IsRead: true, IsReadAll: true });
      setUnread(0);
      // The loaded entries still carry their old flags until this search replaces them.
      await list.search();
    },
  };
}
