import { memo, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { CheckBox } from './CheckBox';

type Props = {
  id: number;
  text?: string;
  isChosen: boolean;
  /** Can't be changed now. */
  isOff?: boolean;
  onPress: (id: number) => void;
  /** A drawing before the text. */
  icon?: ReactNode;
};

/** One of many that can be ticked, as wide as its words. */
export const TickTile = memo(function TickTile({ id, text, isChosen, isOff, onPress, icon }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      aria-disabled={isOff}
      disabled={isOff}
      onPress={() => onPress(id)}
      style={({ pressed }) => [
        styles.tile,
        isChosen && styles.chosen,
        isOff && styles.off,
        pressed && styles.pressed,
      ]}
    >
      <CheckBox
        isDecoration
        size={18}
        isChecked={isChosen}
        fillColor={isChosen ? COLORS.PRIMARY : COLORS.DISABLED}
      />
      {icon}
      <AppText size={13}>{text}</AppText>
    </Pressable>
  );
});

const useStyles = createStyles((d) => ({
  tile: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    minHeight: 44,
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 12,
  },
  chosen: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  off: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
}));
