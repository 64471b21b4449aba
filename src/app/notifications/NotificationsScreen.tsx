import { FlatList, Platform, RefreshControl, View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { Icon } from '@/components/icons/Icon';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw, hp } from '@/data/constants';
import { handleListNotifications } from '@/data/links';
import type { NotificationItem } from '@/data/types';

import { NotificationCard } from './NotificationCard';
import { useNotifications } from './useNotifications';

export function NotificationsScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { items, phase, ...list } = useNotifications();

  function open(item: NotificationItem) {
    list.markRead(item);
    if (item.MobileScreenName) void handleListNotifications(item);
  }

  return (
    <Screen isArrow title={isArabic ? 'التنبيهات' : 'Notifications'} isScrolling={false}>
      {phase === 'loading' ? (
        <LoadingIndicator style={styles.loading} />
      ) : items.length === 0 ? (
        <View style={styles.empty}>
          <Icon name="bell" size={40} color={COLORS.DISABLED_COLOR} />
          <AppText size={16} weight="bold" color={COLORS.GRAY} align="center">
            {strings.NO_NEW_NOTIFICATIONS}
          </AppText>
          {phase === 'failed' && (
            <AppButton
              kind="quiet"
              placeHolder={strings.TRY_AGAIN}
              onPress={list.retry}
              style={styles.retry}
            />
          )}
        </View>
      ) : (
        <>
          <Row justify="space-between" style={styles.actions}>
            <AppText
              size={14}
              weight="bold"
              color={COLORS.PRIMARY}
              role="button"
              testID="mark-all-read"
              onPress={() => void list.markAllRead()}
              style={styles.markAll}
            >
              {strings.MARK_ALL_AS_READ}
            </AppText>
            <RefreshButton onRefresh={list.refresh} refreshing={phase === 'refreshing'} />
          </Row>
          <FlatList
            data={items}
            keyExtractor={(item) => String(item.NotificationID)}
            renderItem={({ item }) => <NotificationCard item={item} onPress={open} />}
            contentContainerStyle={styles.list}
            onEndReached={list.loadMore}
            onEndReachedThreshold={0.5}
            ListFooterComponent={phase === 'paging' ? <LoadingIndicator style={styles.footer} /> : null}
            refreshControl={
              Platform.OS === 'web' ? undefined : (
                <RefreshControl refreshing={phase === 'refreshing'} onRefresh={list.refresh} />
              )
            }
          />
        </>
      )}
    </Screen>
  );
}

const useStyles = createStyles((d) => ({
  loading: { flex: 1 },
  empty: { marginTop: hp(30), alignItems: 'center', gap: grw(12) },
  retry: { minWidth: grw(160) },
  // The refresh button brings its own space.
  actions: { [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(16), minHeight: grw(44) },
  markAll: { paddingVertical: grw(12) },
  list: { padding: grw(16), paddingTop: grw(4), gap: grw(8) },
  footer: { paddingVertical: grw(16) },
}));
