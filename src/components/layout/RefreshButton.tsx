import { Platform, Pressable } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';

type RefreshButtonProps = { onRefresh: () => void; refreshing?: boolean };

/** Tops a list in browsers, where it can't be pulled down; nothing on phones. */
export function RefreshButton({ onRefresh, refreshing }: RefreshButtonProps) {
  const styles = useStyles();
  const strings = useStrings();
  if (Platform.OS !== 'web') return null;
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
