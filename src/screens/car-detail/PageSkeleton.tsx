/*
 * Draws grey bars in place of a car page that is still loading. PageSkeleton stands for the whole
 * page, with photo, titles and price, and ends with DetailsSkeleton, which can also be used alone
 * once the real header can be shown. Both are static and share one set of styles.
 */
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { photoHeight } from './gallery/photoHeight';

/**
 * Widths of the right-hand bars, one row for each. They double as React keys, so a new width must
 * differ from those already listed.
 */
const ROWS = [64, 92, 76, 48, 84, 100, 60];

/** Placeholder for the car's details while they load. */
export function DetailsSkeleton() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.details} accessible accessibilityLabel={strings.PLEASE_WAIT} testID="car-loading">
      <View style={[styles.bar, styles.heading]} />
      {ROWS.map((width) => (
        <Row key={width} justify="space-between" style={styles.row}>
          <View style={[styles.bar, { width: grw(70) }]} />
          <View style={[styles.bar, { width: grw(width) }]} />
        </Row>
      ))}
    </View>
  );
}

/** Placeholder for the whole page, when no data of the car is known yet. */
export function PageSkeleton() {
  const styles = useStyles();
  return (
    <View>
      <View style={styles.photo} />
      <View style={styles.titles}>
        <View style={[styles.bar, styles.title]} />
        <View style={[styles.bar, { width: grw(120) }]} />
        <View style={[styles.bar, { width: grw(90) }]} />
        <View style={[styles.bar, styles.price]} />
      </View>
      <DetailsSkeleton />
    </View>
  );
}

/**
 * The photo block takes its height from the gallery's photoHeight, so it follows that calculation.
 * The details add up to 336 units: 8 for the border, 48 for the heading with its margins and 7
 * rows of 40.
 */
const useStyles = createStyles((d) => ({
  photo: { height: photoHeight(), backgroundColor: COLORS.LINE_LIGHT },
  titles: { padding: grw(16), gap: grw(10), alignItems: d.alignStart },
  bar: { height: grw(12), borderRadius: grw(6), backgroundColor: COLORS.LINE_LIGHT },
  title: { width: grw(180), height: grw(22) },
  price: { width: grw(140), height: grw(24), marginTop: grw(4) },
  details: { paddingHorizontal: grw(16), borderTopWidth: grw(8), borderColor: COLORS.FIELD },
  heading: { width: grw(130), height: grw(16), marginVertical: grw(16), alignSelf: d.alignStart },
  row: { height: grw(40) },
}));
