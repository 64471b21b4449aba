/*
 * Shows the notifications as a paged list and lets the user open one or mark all as read. The list
 * object made here holds the entries and the paging; the hook on top of it redraws the screen when
 * they change. A tap goes from the card to open, which changes the list first and navigates after
 * that.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Screen } from '@/components/layout/Screen';
import { ListNotice } from '@/components/lists/ListNotice';
import { Outlines, OutlineText } from '@/components/lists/Outlines';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedItems } from '@/components/lists/usePagedSearch';
import { COLORS, grw } from '@/data/constants';
import { openNotification } from '@/data/links';
import type { NotificationItem } from '@/data/types';

import { NotificationCard } from './NotificationCard';
import { createNotifications } from './notificationList';

export function NotificationsScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // The function itself is passed, so React calls it for the first render only. A list made on
  // each render would lose its loaded pages.
  const [notifications] = useState(createNotifications);
  const search = usePagedItems(notifications);

  function open(item: NotificationItem) {
    notifications.markRead(item);
    // An item that names no screen is only marked as read, and the user stays on the list.
    if (item.MobileScreenName) void openNotification(item);
  }

  // The button for marking all appears only above loaded entries. Its handler can be passed bare
  // because it uses no "this".
  return (
    <Screen isArrow title={strings.NOTIFICATION_LIST} isScrolling={false} isNarrow>
      <PagedList
        isNarrow
        search={search}
        items={search.items}
        keyOf={(item) => item.NotificationID}
        renderCard={(item) => <NotificationCard notification={item} onPress={open} />}
        caption={
          search.items.length > 0 && (
            <AppButton
              kind="quiet"
              label={strings.MARK_ALL_AS_READ}
              textColor={COLORS.PRIMARY}
              onPress={notifications.markAllRead}
              testID="mark-all-read"
              style={styles.markAll}
            />
          )
        }
        outline={<LoadingNotifications />}
        empty={<ListNotice icon="bell" text={strings.NO_NEW_NOTIFICATIONS} />}
      />
    </Screen>
  );
}

/**
 * Six placeholder cards, each with a long and a short line like a real card's text and time.
 */
function LoadingNotifications() {
  const styles = useStyles();
  return (
    <Outlines count={6}>
      <View style={styles.toCome}>
        <OutlineText width="85%" />
        <OutlineText width="35%" />
      </View>
    </Outlines>
  );
}

const useStyles = createStyles(() => ({
  markAll: { minHeight: 44, marginTop: grw(4), marginBottom: grw(12), paddingHorizontal: grw(16) },
  toCome: { height: grw(78), justifyContent: 'center', gap: grw(14), paddingHorizontal: grw(12) },
}));
