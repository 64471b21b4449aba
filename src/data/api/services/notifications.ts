import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { codeAnswer, isMessageZero } from '@/data/api/answers';
import { store } from '@/data/store';
import { setNotificationState } from '@/data/store/listNotificationReducer';
import type { NotificationItem } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

type NotificationPage = { notifications?: NotificationItem[]; NotificationsCount?: number };

/** One page, counted from 1; its unread ones become the bell's count. 0: there are none. */
export async function getMobileNotification(CustomerID: number | undefined, PageNo: number) {
  const answer = await codeAnswer<NotificationPage>(
    'getMobileNotification',
    () => apiClient.get(withQuery('api/Mobile/GetMobileAppNotifications', { CustomerID, PageNo })),
    isMessageZero,
  );
  if (!answer) return answer;
  const unread = answer.data?.notifications?.filter((item) => !isFlagSet(item.IsRead)).length;
  store.dispatch(setNotificationState({ category: 'isReadLength', values: unread }));
  return answer.data;
}

export async function markAsReadNotification(item: NotificationItem & { IsReadAll?: boolean }) {
  const answer = await codeAnswer(
    'markAsReadNotification',
    () => apiClient.post('api/Mobile/UpdateMobileAppNotifications', item),
    isMessageZero,
  );
  return answer && answer.data;
}
