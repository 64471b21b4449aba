/*
 * Draws three pulsing grey cards, each with a cover and two lines of text, to show while companies
 * are loading. It takes no props and keeps no state.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw } from '@/data/constants';

/** Company cards in outline. */
export function LoadingCompanies() {
  const styles = useStyles();
  return (
    <Pulse style={styles.list}>
      {[1, 2, 3].map((key) => (
        <View key={key} style={styles.card}>
          <View style={styles.cover} />
          <View style={styles.texts}>
            <View style={[styles.line, { width: '60%' }]} />
            <View style={[styles.line, { width: '35%' }]} />
          </View>
        </View>
      ))}
    </Pulse>
  );
}

/**
 * The list cuts off what does not fit its height, so a low screen shows part of a card instead of
 * growing. The card clips its cover to the rounded corners, and `d.alignStart` sets the side the
 * lines start from.
 */
const useStyles = createStyles((d) => ({
  list: { flex: 1, overflow: 'hidden', paddingHorizontal: grw(16), paddingTop: grw(12), gap: grw(12) },
  card: { borderWidth: 1, borderColor: COLORS.LIGHT_GRAY, borderRadius: grw(12), overflow: 'hidden' },
  cover: { height: grw(163), backgroundColor: COLORS.LIGHT_GRAY_2 },
  texts: { height: grw(70), padding: grw(14), gap: grw(12), alignItems: d.alignStart },
  line: { height: grw(12), borderRadius: grw(6), backgroundColor: COLORS.LIGHT_GRAY_2 },
}));
