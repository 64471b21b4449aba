/*
 * Draws the tile shared by the make and fuel steps, and the grey placeholder they show before
 * their lists are there. A tile keeps no state: the step passes in the mark and the tap handler.
 * Both use the same base style, so replacing the placeholder with real tiles does not change the
 * size of the grid.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/**
 * The name may be null, as server data can be; the accessibility label then becomes undefined.
 */
type Props = { name?: string | null; isMarked: boolean; onPress: () => void; children: ReactNode };

/**
 * Shared with the strip of makes, so that the item width it is given equals the width drawn here.
 */
export const tileWidth = () => grw(92);

/** A choice of the car finder: its picture above its name. */
export function OptionTile({ name, isMarked, onPress, children }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityLabel={name ?? undefined}
      aria-checked={isMarked}
      style={({ pressed }) => [styles.tile, isMarked && styles.marked, pressed && styles.pressed]}
    >
      <View style={styles.picture}>{children}</View>
      <View style={styles.name}>
        <AppText
          size={12}
          weight={isMarked ? 'bold' : 'regular'}
          align="center"
          color={isMarked ? COLORS.RED : COLORS.PRIMARY}
          numberOfLines={2}
          style={styles.line}
        >
          {name}
        </AppText>
      </View>
    </Pressable>
  );
}

/** Placeholder until the choices have loaded. */
export function MissingTiles() {
  const styles = useStyles();
  // The same elements fill both rows, which React allows: keys need to differ among siblings only.
  const row = [0, 1, 2, 3].map((place) => <View key={place} style={[styles.tile, styles.missing]} />);
  return (
    <View style={styles.rows} aria-hidden>
      <Row gap={8}>{row}</Row>
      <Row gap={8}>{row}</Row>
    </View>
  );
}

/**
 * The border and padding of a tile add up to 5 on either side in both states, unscaled: 1 + 4
 * unmarked, 1.5 + 3.5 marked, so the name does not wrap differently when tapped. The name's height
 * of 32 is two lines of 16; with the picture's 44 and the gap of 1 that makes 77 of the tile's 90.
 */
const useStyles = createStyles(() => ({
  tile: {
    width: tileWidth(),
    height: grw(90),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(1),
    paddingHorizontal: grw(4),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  // Less padding makes up for the thicker border.
  marked: { borderWidth: 1.5, borderColor: COLORS.RED, paddingHorizontal: grw(4) - 0.5 },
  missing: { borderColor: COLORS.LINE_LIGHT, backgroundColor: COLORS.SMOKE_WHITE },
  // Room for two lines, so that the pictures of a row stay level.
  name: { width: '100%', height: grw(32), justifyContent: 'center' },
  line: { lineHeight: grw(16) },
  rows: { gap: grw(8), paddingHorizontal: grw(16), overflow: 'hidden' },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE, transform: [{ scale: 0.97 }] },
  picture: { width: grw(58), height: grw(44), alignItems: 'center', justifyContent: 'center' },
}));
