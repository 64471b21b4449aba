/*
 * Draws a pressable row with a bold text at one end and a red icon at the other. It asks for no
 * confirmation: a press goes straight to the caller's onPress.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type Props = { value: string; icon: IconName; onPress: () => void };

/** A row for signing out or deleting the account. */
export function AccountActionRow({ value, icon, onPress }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <AppText size={14} weight="bold">
        {value}
      </AppText>
      <Icon name={icon} size={20} color={COLORS.RED} />
    </Pressable>
  );
}

/**
 * Taking the direction from `d` instead of a fixed 'row' lets the text and the icon change sides
 * with the layout.
 */
const useStyles = createStyles((d) => ({
  row: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: grw(52),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  pressed: { opacity: 0.6 },
}));
