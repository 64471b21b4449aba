/*
 * Gives tabs that aren't lists the same scrolling and refreshing as ProfileList, wired to the same
 * context. The children mount only once the profile has loaded; until then NothingListed stands in
 * with the loading or failed state. Sections inside can therefore start their forms from a filled
 * profile.
 */
import type { ReactNode } from 'react';
import { RefreshControl, View } from 'react-native';

import { createStyles } from '@/components/base';
import { PageScroll } from '@/components/layout/PageScroll';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { narrowColumn } from '@/components/styles/narrowColumn';
import { grw } from '@/data/constants';

import { useProfilePage } from './profileContext';
import { NothingListed } from './ProfileList';

/** A tab of the profile that is no list. */
export function ProfileScroll({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const { list, phase, refresh, profile } = useProfilePage();
  // Drives the pull indicator alone. The button below is busy in every phase but 'idle', so a
  // first load shows there.
  const isRefreshing = phase === 'refreshing';
  return (
    <PageScroll
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={{ paddingBottom: grw(24) + list.endRoom }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      onScroll={list.onScroll}
      scrollEventThrottle={16}
      onContentSizeChange={list.onContentSizeChange}
      showsVerticalScrollIndicator={false}
    >
      <RefreshButton onRefresh={refresh} refreshing={phase !== 'idle'} />
      {Object.keys(profile).length ? <View style={styles.content}>{children}</View> : <NothingListed />}
    </PageScroll>
  );
}

const useStyles = createStyles(() => ({
  content: { ...narrowColumn, paddingHorizontal: grw(16) },
}));
