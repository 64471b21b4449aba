import type { ReactNode } from 'react';
import { View, type DimensionValue, type ViewProps } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw } from '@/data/constants';

type Props = {
  count?: number;
  /** Of a banner above the cards. */
  bannerHeight?: number;
  /** What one card holds. */
  children: ReactNode;
};

/** A list to come: its cards in outline. */
export function Outlines({ count = 3, bannerHeight, children }: Props) {
  const styles = useStyles();
  return (
    <Pulse style={styles.list}>
      {!!bannerHeight && <View style={[styles.banner, { height: bannerHeight }]} />}
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.card}>
          {children}
        </View>
      ))}
    </Pulse>
  );
}

type BlockProps = Pick<ViewProps, 'style'> & { width?: DimensionValue; height: number };

/** A picture to come. */
export function OutlinePicture({ width, height, style }: BlockProps) {
  const styles = useStyles();
  return <View style={[styles.block, { width, height }, style]} />;
}

/** A line of text to come. */
export function OutlineText({ width = '60%', height = grw(12), style }: Partial<BlockProps>) {
  const styles = useStyles();
  return <View style={[styles.block, styles.text, { width, height }, style]} />;
}

/** A car to come: its picture beside its name. */
export function OutlineCar({ height }: { height: number }) {
  const styles = useStyles();
  return (
    <View style={[styles.car, { height }]}>
      <OutlinePicture width={grw(148)} height={grw(104)} />
      <OutlineName />
    </View>
  );
}

/** Two lines of text to come. */
export function OutlineName() {
  return (
    <View style={useStyles().name}>
      <OutlineText width="70%" />
      <OutlineText width="45%" />
    </View>
  );
}

const useStyles = createStyles((d) => ({
  list: { flex: 1, overflow: 'hidden', gap: grw(12), paddingHorizontal: grw(16) },
  banner: { borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12), overflow: 'hidden' },
  block: { backgroundColor: COLORS.LINE_LIGHT },
  text: { alignSelf: d.alignStart, borderRadius: grw(6) },
  car: { flexDirection: d.row },
  name: { flex: 1, gap: grw(10), padding: grw(12) },
}));
