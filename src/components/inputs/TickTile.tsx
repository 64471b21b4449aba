/*
 * Draws check boxes as bordered tiles in two columns and reports presses by `id`. The parent owns
 * the choice: a press only calls `onPress`, and the tile changes when a new `isChosen` arrives.
 */
import { memo, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { CheckBox } from './CheckBox';

type Props = {
  id: number;
  text?: string;
  isChosen: boolean;
  /** Read-only. */
  isOff?: boolean;
  /**
   * Receives the `id`, so one stable function can serve all tiles and `memo` can skip the
   * unchanged ones; a new function or a new `icon` element on each render defeats that.
   */
  onPress: (id: number) => void;
  /** An icon before the text. */
  icon?: ReactNode;
};

/** Lays out `TickTile`s in two columns. */
export function TickTiles({ children }: { children: ReactNode }) {
  return (
    <Row wrap align="stretch" justify="space-between" style={{ rowGap: grw(8) }}>
      {children}
    </Row>
  );
}

/** A check box drawn as a tile, for use inside `TickTiles`. */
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
      <CheckBox size={18} isChecked={isChosen} fillColor={isChosen ? COLORS.PRIMARY : COLORS.DISABLED} />
      {icon}
      <AppText size={13} style={styles.text}>
        {text}
      </AppText>
    </Pressable>
  );
});

/**
 * Two tiles of 48.8% fill 97.6% of a row; the remaining 2.4% becomes the gap between the columns
 * through `space-between`. A width above 50% would leave one tile per row.
 */
const useStyles = createStyles((d) => ({
  tile: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(6),
    width: '48.8%',
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: grw(10),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 12,
  },
  text: { flex: 1 },
  chosen: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  off: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
}));
