/*
 * Renders the lists of the profile's tabs, and the notices that stand in for them. Entries come
 * through props, while the profile, its phase, refreshing and the scroll handlers come from
 * useProfilePage, so all of this has to be rendered inside ProfilePage's context. With no entries,
 * FlatList shows NothingListed, which works out whether that means loading, failure or a truly
 * empty list.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, View, type ListRenderItemInfo } from 'react-native';

import { createStyles, useFrame, useStrings } from '@/components/base';
import { DashedAddButton, type DashedAddButtonProps } from '@/components/buttons/DashedAddButton';
import { cardColumns } from '@/components/layout/columns';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { FailedPage } from '@/components/layout/FailedPage';
import { ListNotice } from '@/components/lists/ListNotice';
import { OutlineCar, Outlines } from '@/components/lists/Outlines';
import { grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import { useProfilePage } from './profileContext';

type Props<Item> = {
  /**
   * Null and undefined count as an empty list.
   */
  items: Item[] | null | undefined;
  /**
   * Has to be unique within the list. It is turned into text, so 1 and '1' would be the same key.
   */
  keyOf: (item: Item) => number | string;
  renderItem: (item: Item) => ReactElement;
  /** Above the first one. */
  top?: ReactNode;
  /** Adds an entry. */
  add?: Pick<DashedAddButtonProps, 'label' | 'onPress'> | false;
  /** The loading state, for entries that don't come with the profile. */
  state?: ListState;
  /** Shown when the list is empty. */
  emptyText?: StringKey;
};
type ListState = 'loading' | 'failed' | 'empty';

/** One of the profile's lists, all of it at once. */
export function ProfileList<Item>({ items, keyOf, renderItem, top, add, state, emptyText }: Props<Item>) {
  const styles = useStyles();
  // The phase is read in two ways: RefreshButton is busy in every phase but 'idle', while the pull
  // indicator shows for 'refreshing' alone, so a first load doesn't set it off.
  const { list, phase, refresh, profile } = useProfilePage();
  const columns = cardColumns(useFrame().width);
  // An empty object stands for a profile that hasn't arrived. Until it does, top and the add
  // button stay hidden; the bar around the button remains, as its minimum height is the gap above
  // the first entry.
  const hasProfile = Object.keys(profile).length > 0;
  return (
    <FlatList
      // A list can't change its number of columns without a remount.
      key={columns}
      numColumns={columns}
      columnWrapperStyle={columns > 1 && styles.pair}
      data={items ?? []}
      keyExtractor={(item) => String(keyOf(item))}
      renderItem={({ item }: ListRenderItemInfo<Item>) => (
        <View style={[styles.item, columns > 1 && styles.half]}>{renderItem(item)}</View>
      )}
      ListHeaderComponent={
        <>
          {hasProfile && top}
          <RefreshButton onRefresh={refresh} refreshing={phase !== 'idle'} />
          <View style={styles.bar}>
            {hasProfile && add && <DashedAddButton {...add} style={styles.add} />}
          </View>
        </>
      }
      ListEmptyComponent={<NothingListed state={state} text={emptyText} />}
      contentContainerStyle={[styles.content, { paddingBottom: grw(24) + list.endRoom }]}
      initialNumToRender={4}
      refreshing={phase === 'refreshing'}
      onRefresh={refresh}
      onScroll={list.onScroll}
      scrollEventThrottle={16}
      onContentSizeChange={list.onContentSizeChange}
      showsVerticalScrollIndicator={false}
      {...keyboardScroll}
      // Android's default detaches rows out of view, and closes the dialogs that they render.
      removeClippedSubviews={false}
    />
  );
}

type NothingProps = { state?: ListState; text?: StringKey };

/** The loading, empty and error states. */
export function NothingListed({ state, text = 'RECORD_NOT_FOUND' }: NothingProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { phase, refresh, profile } = useProfilePage();
  // Without a profile the phase decides: 'idle' means that nothing is on its way any more, so
  // loading has failed, and any other phase is still loading.
  const ofProfile = Object.keys(profile).length ? 'empty' : phase === 'idle' ? 'failed' : 'loading';
  // The caller's state counts only once the profile is there. With a profile, a state of 'loading'
  // shows outlines; without one, an idle phase shows the failure even if the state is 'empty'.
  const shown = ofProfile === 'empty' && state ? state : ofProfile;
  if (shown === 'empty')
    return (
      <View style={styles.notice}>
        <ListNotice icon="list" text={strings[text]} />
      </View>
    );
  if (shown === 'failed')
    return (
      <View style={styles.notice}>
        <FailedPage onRetry={refresh} />
      </View>
    );
  return (
    <Outlines count={3}>
      <OutlineCar height={grw(180)} />
    </Outlines>
  );
}

/**
 * With two columns the side padding is split: 8 on the pair and 8 on each half add up to the 16 of
 * a single column, so the outer edges line up in both layouts, and neighbouring cards stand 16
 * apart.
 */
const useStyles = createStyles((d) => ({
  content: { paddingTop: grw(4) },
  bar: { minHeight: grw(12), paddingHorizontal: grw(16) },
  add: { marginBottom: grw(12) },
  item: { paddingHorizontal: grw(16), paddingBottom: grw(12) },
  pair: { flexDirection: d.row, paddingHorizontal: grw(8) },
  half: { width: '50%', paddingHorizontal: grw(8) },
  notice: { minHeight: grw(260) },
}));
