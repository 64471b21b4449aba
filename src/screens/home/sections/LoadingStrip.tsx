/*
 * Draws a pulsing title bar and two cards in place of a section. The caller passes a height that
 * is already scaled, and the cards fill what is left of it.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw } from '@/data/constants';

/** A section's skeleton, as tall as the section will be. */
export function LoadingStrip({ height }: { height: number }) {
  const styles = useStyles();
  return (
    <Pulse style={[styles.strip, { height }]}>
      <View style={styles.title} />
      <View style={styles.cards}>
        <View style={styles.card} />
        <View style={styles.card} />
      </View>
    </Pulse>
  );
}

/**
 * Of 371 units, the padding takes 40, the title 20 and the gap 16, which leaves 295 for the cards.
 */
const useStyles = createStyles((d) => ({
  strip: { gap: grw(16), paddingHorizontal: grw(16), paddingVertical: grw(20), overflow: 'hidden' },
  title: {
    alignSelf: d.alignStart,
    width: '40%',
    height: grw(20),
    borderRadius: grw(6),
    backgroundColor: COLORS.LINE_LIGHT,
  },
  cards: { flex: 1, flexDirection: d.row, gap: grw(12) },
  card: { width: grw(224), borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
}));
