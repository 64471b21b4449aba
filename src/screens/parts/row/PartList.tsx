/*
 * Shows parts as a virtualized list of PartRow cards. The props that the list doesn't use itself,
 * onAdd, IsShowCart and hasDetails, are gathered in row and passed on to each card unchanged.
 */
import type { ReactElement } from 'react';
import { FlatList, RefreshControl } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { useBottomInset } from '@/components/layout/useSafeArea';
import { ListNotice } from '@/components/lists/ListNotice';
import { grw } from '@/data/constants';
import type { PartItem } from '@/data/types';

import { PartRow } from './PartRow';

type Props = {
  parts: PartItem[];
  onAdd: (part: PartItem) => void;
  /**
   * Undefined falls back to true in PartRow, but null does not and hides the button.
   */
  IsShowCart?: boolean | null;
  /** False for body parts, which show averages in place of details. */
  hasDetails?: boolean;
  /**
   * Must give a different value for each part, since it becomes the React key; without it the Code
   * is used.
   */
  keyOf?: (part: PartItem) => unknown;
  /**
   * Without it the list can't be pulled to refresh. The control is told that it isn't refreshing,
   * so progress has to be shown elsewhere.
   */
  onRefresh?: () => void;
  header?: ReactElement | null;
};

const codeOf = ({ Code }: PartItem): unknown => Code;

/** Parts or tyres, as many as there are. */
export function PartList({ parts, keyOf = codeOf, onRefresh, header, ...row }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const bottom = useBottomInset();
  return (
    <FlatList
      data={parts}
      keyExtractor={(part) => String(keyOf(part))}
      renderItem={({ item }) => <PartRow part={item} {...row} />}
      ListHeaderComponent={header}
      ListEmptyComponent={<ListNotice text={strings.NO_RECORD_FOUND.trim()} />}
      refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
      initialNumToRender={8}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom: grw(24) + bottom }]}
    />
  );
}

const useStyles = createStyles(() => ({
  list: { flexGrow: 1, gap: grw(12), paddingHorizontal: grw(16), paddingTop: grw(12) },
}));
