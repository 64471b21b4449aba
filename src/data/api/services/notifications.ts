/*
 * Loads notifications page by page and reports them as read. Both requests treat an error response
 * with the message "0" as an empty inbox, so it raises no toast. Loading also overwrites the
 * unread count in the store, while marking as read leaves that count alone.
 */
import { answerOrNothing, apiCall } from '@/data/api/answers';
import { apiClient, type RequestFailure } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { store } from '@/data/store';
import { setUnreadCount } from '@/data/store/unreadCount';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

type NotificationPage = { notifications?: NotificationItem[]; NotificationsCount?: number };

/** For a user without notifications the server sends an error response with a zero. */
const hasNone = ({ response }: RequestFailure) => String(response?.data?.Message) === '0';

/** One page, counted from 1; its unread ones become the bell's count. */
export async function getNotifications(CustomerID: number | undefined, PageNo: number) {
  const { data, error } = await apiCall<NotificationPage | null>(() =>
    apiClient.get(withQuery('api/Mobile/GetMobileAppNotifications', { CustomerID, PageNo }), {
      shape: { notifications: [{}] },
    }),
  );
  // A real failure returns undefined and keeps the old count; an empty inbox goes on and returns
  // an empty object, so a caller can tell the two apart.
  if (error && !hasNone(error)) return void showToast(Strings.SOMETHING_WENT_WRONG);
  // Counts this page alone: 3 unread on page 1 and 1 on page 2 leave the count at 1. Without data
  // it is undefined, not 0.
  const unread = data?.notifications?.filter((item) => !isFlagSet(item.IsRead)).length;
  store.dispatch(setUnreadCount(unread));
  return data ?? {};
}

export const markNotificationRead = (item: NotificationItem & { IsReadAll?: boolean }) =>
  answerOrNothing(
    'markNotificationRead',
    () => apiClient.post('api/Mobile/UpdateMobileAppNotifications', item),
    (failure) => hasNone(failure) || showToast(Strings.SOMETHING_WENT_WRONG),
  );
