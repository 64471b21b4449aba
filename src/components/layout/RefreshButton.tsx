import { createContext, useContext, useEffect } from 'react';
import { Platform, Pressable } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';

export type Refreshing = { onRefresh: () => void; refreshing?: boolean };

/** Registers a refresh control with the page's header; absent in dialogs and pages without a header. */
export const BarRefresh = createContext<((control?: Refreshing) => void) | undefined>(undefined);

/** Replaces pull-to-refresh in browsers: shown in the page's header if there is one, else in place. */
export const RefreshButton = (props: Refreshing) =>
  Platform.OS === 'web' ? <BrowserButton {...props} /> : null;

function BrowserButton({ onRefresh, refreshing }: Refreshing) {
  const styles = useStyles();
  const strings = useStrings();
  const setInBar = useContext(BarRefresh);
  useEffect(() => setInBar?.({ onRefresh, refreshing }), [setInBar, onRefresh, refreshing]);
  useEffect(() => () => setInBar?.(undefined), [setInBar]);
  if (setInBar) return null;
  return (
    <Pressable
      onPress={onRefresh}
      disabled={refreshing}
      accessibilityRole="button"
      style={({ pressed }) => [styles.button, (pressed || refreshing) && styles.busy]}
    >
      <Icon name="refresh" size={14} color={COLORS.PRIMARY} />
      <AppText size={12} weight="bold" color={COLORS.PRIMARY}>
        {strings.REFRESH}
      </AppText>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  button: {
    flexDirection: d.row,
    alignSelf: d.alignEnd,
    alignItems: 'center',
    gap: grw(6),
    minHeight: 44,
    paddingHorizontal: grw(16),
  },
  busy: { opacity: 0.4 },
}));
