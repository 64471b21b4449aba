/*
 * Shows the position in the tutorial as a row of dots, derived from the two props alone.
 */
import { View } from 'react-native';

import { createStyles, Row } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/**
 * current counts from 0: with a count of 7, the last dot is lit at 6. A value outside that range
 * lights none.
 */
type Props = { count: number; current: number };

/** One dot a page; they can't be tapped. */
export function TutorialPagination({ count, current }: Props) {
  const styles = useStyles();
  return (
    <Row gap={3} justify="center" style={styles.dots} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </Row>
  );
}

/**
 * The row spans the full width over the foot, so pointerEvents 'none' is needed to let touches
 * through to what lies beneath. The lit dot overrides only width and colour.
 */
const useStyles = createStyles(() => ({
  dots: { position: 'absolute', bottom: grw(23), left: 0, right: 0, pointerEvents: 'none' },
  dot: { width: grw(8), height: grw(4), borderRadius: grw(2), backgroundColor: '#5BA3C4' },
  current: { width: grw(20), backgroundColor: COLORS.WHITE },
}));
