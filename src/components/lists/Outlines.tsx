import { createContext, useContext, type ReactNode } from 'react';
import { View, type DimensionValue, type ViewProps } from 'react-native';

import { createStyles } from '@/components/base';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw } from '@/data/constants';

/** How many cards the list will show beside each other. */
export const OutlineColumns = createContext(1);

type Props = {
  count?: number;
  /** A placeholder above the cards, such as `BannerRoom`. */
  banner?: ReactNode;
  /** What one card holds. */
  children: ReactNode;
};

/** The loading skeleton of a list. */
export function Outlines({ count = 3, banner, children }: Props) {
  const styles = useStyles();
  const columns = useContext(OutlineColumns);
  return (
    <Pulse style={styles.page}>
      {banner}
      <View style={styles.list}>
        {/* With two columns, more cards are needed to fill the page. */}
        {Array.from({ length: count * columns ** 2 }, (_, index) => (
          <View key={index} style={[styles.card, { width: columns > 1 ? '48.8%' : '100%' }]}>
            {children}
          </View>
        ))}
      </View>
    </Pulse>
  );
}

type BlockProps = Pick<ViewProps, 'style'> & { width?: DimensionValue; height?: number };

/** Skeleton of a picture. */
export function OutlinePicture({ width, height, style }: BlockProps) {
  const styles = useStyles();
  return <View style={[styles.block, { width, height }, style]} />;
}

/** Skeleton of a line of text. */
export function OutlineText({ width = '60%', height = grw(12), style }: BlockProps) {
  const styles = useStyles();
  return <View style={[styles.block, styles.text, { width, height }, style]} />;
}

/** Skeleton of a car: its picture beside its name. */
export function OutlineCar({ height }: { height: number }) {
  const styles = useStyles();
  return (
    <View style={[styles.car, { height }]}>
      <OutlinePicture width="37%" height={grw(96)} style={styles.carPicture} />
      <OutlineName />
    </View>
  );
}

/** Skeleton of two lines of text. */
export function OutlineName() {
  return (
    <View style={useStyles().name}>
      <OutlineText width="70%" />
      <OutlineText width="45%" />
    </View>
  );
}

const useStyles = createStyles((d) => ({
  page: { flex: 1, overflow: 'hidden' },
  list: {
    flexDirection: d.row,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: grw(12),
    paddingHorizontal: grw(16),
  },
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12), overflow: 'hidden' },
  block: { backgroundColor: COLORS.LINE_LIGHT },
  text: { alignSelf: d.alignStart, borderRadius: grw(6) },
  car: { flexDirection: d.row },
  carPicture: { maxWidth: grw(148) },
  name: { flex: 1, gap: grw(10), padding: grw(12) },
}));
