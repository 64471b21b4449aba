/*
 * Lays out a labelled status at the side where reading starts and the caller's buttons at the
 * other, under a dividing line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/**
 * `children` may be false, which leaves the status alone; a missing `status` still draws its
 * label.
 */
type Props = { status: string | null | undefined; color: string; children: ReactNode };

/** The status at the foot of a card, and what can be done. */
export function CardFoot({ status, color, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row justify="space-between" style={styles.foot}>
      <View style={styles.state}>
        <AppText size={12} color={COLORS.GRAY}>
          {strings.STATUS}
        </AppText>
        <AppText size={13} weight="bold" color={color}>
          {status}
        </AppText>
      </View>
      {children}
    </Row>
  );
}

/**
 * `flexShrink` lets a long status wrap instead of pushing the buttons out of the row.
 */
const useStyles = createStyles(() => ({
  state: { flexShrink: 1 },
  foot: {
    minHeight: grw(60),
    paddingHorizontal: grw(12),
    paddingVertical: grw(8),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
