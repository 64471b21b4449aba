/*
 * Holds the notification list as React state, with a phase that says which kind of load is running
 * or how the last one ended. Each load runs through start, except the first, whose phase is
 * already set. A ref mirrors the list, so that callbacks and late answers build on the newest
 * entries and not on those of an older render.
 */
import { useEffect, useRef, useState } from 'react';

import { getMobileNotification, markAsReadNotification } from '@/data/api/services/notifications';
import { store } from '@/data/store';
import { setNotificationState } from '@/data/store/ListNotificationReducer';
import type { NotificationItem } from '@/data/types';

import {
  countUnread,
  emptyList,
  hasMore,
  withPage,
  withRead,
  type NotificationList,
} from './notificationList';

type Phase = 'loading' | 'refreshing' | 'paging' | 'ready' | 'failed';

const setUnread = (values: number) =>
  store.dispatch(setNotificationState({ category: 'isReadLength', values }));

/** The signed-in user's notifications, page by page, with their read marks. */
export function useNotifications() {
  const [list, setList] = useState(emptyList);
  const [phase, setPhase] = useState<Phase>('loading');
  // The marks of a tap must not wait for the next drawing.
  const latest = useRef(emptyList);
  const isOpen = useRef(true);

  // All changes go through here, which keeps the ref and the state the same.
  function show(next: NotificationList) {
    latest.current = next;
    setList(next);
  }

  async function load(page: number, during: Phase) {
    const answer = await getMobileNotification(store.getState().loginReducer.loginUser?.UserID, page);
    // The answer may come after the screen has closed; then neither the list nor the unread count
    // is touched.
    if (!isOpen.current) return;
    if (answer) {
      const next = withPage(latest.current, page, answer);
      show(next);
      // A refresh leaves the count as it is, so the 0 set by markAllRead stays.
      if (during !== 'refreshing') setUnread(countUnread(next.items));
    } else if (answer === 0 && page === 1) {
      show(emptyList);
    }
    // Only undefined is a failure. An answer of 0 ends as ready, and on page 1 it empties the
    // list.
    setPhase(answer === undefined ? 'failed' : 'ready');
  }

  function start(page: number, during: Phase) {
    setPhase(during);
    return load(page, during);
  }

  useEffect(() => {
    // Set again here because the cleanup clears it and React may run the effect more than once in
    // development.
    isOpen.current = true;
    void load(1, 'loading');
    return () => void (isOpen.current = false);
  }, []);

  const isBusy = phase === 'loading' || phase === 'refreshing' || phase === 'paging';
  return {
    items: list.items,
    phase,
    retry: () => void start(1, 'loading'),
    refresh: () => void (isBusy || start(1, 'refreshing')),
    // Does nothing during another load or after the last page; with page 2 loaded it asks for page
    // 3.
    loadMore: () => void (isBusy || !hasMore(latest.current) || start(latest.current.page + 1, 'paging')),
    markRead(item: NotificationItem) {
      show(withRead(latest.current, item.NotificationID));
      setUnread(countUnread(latest.current.items));
      void markAsReadNotification({ ...item, IsRead: true });
    },
    async markAllRead() {
      const [first] = latest.current.items;
      if (!first) return;
      await markAsReadNotification({ ...first, IsRead: true, IsReadAll: true });
      setUnread(0);
      if (isOpen.current) await start(1, 'refreshing');
    },
  };
}
