/*
 * Draws a dashed, full-height press area with a plus icon and, when a caption is given, the text
 * beside it. It keeps no state: the caller handles the press and owns the list.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

export type DashedAddButtonProps = {
  /**
   * Left out or empty, it leaves the icon alone in the frame.
   */
  label?: string;
  onPress?: () => void;
  /**
   * Applied last, so it wins over both the base look and the pressed look.
   */
  style?: StyleProp<ViewStyle>;
};

/** Adds an entry to the list below it. */
export function DashedAddButton({ label = '', onPress, style }: DashedAddButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    >
      <Icon name="plus" size={18} color={COLORS.RED} strokeWidth={2} />
      {!!label && (
        <AppText size={14} color={COLORS.GRAY_33}>
          {label}
        </AppText>
      )}
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  button: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(4),
    height: grw(50),
    marginVertical: grw(8),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.RED,
    borderRadius: grw(12),
  },
  pressed: { opacity: 0.6 },
}));
