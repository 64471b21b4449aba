/*
 * Draws the marks and name of a payment method on a tinted panel, over three pale rings that fill
 * the panel behind them.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { Circle, Svg } from '@/platform/svg';

import { MethodMarks } from './MethodMarks';

/**
 * Radii in a view box 100 wide, drawn over each other at 0.4 opacity, so the white builds up
 * inwards: 0.4 in the outer ring, 0.64 in the next and 0.784 in the middle. The slice setting
 * scales the box to cover the panel, and what reaches past the edges is cut off.
 */
const RINGS = [28, 40, 52];

/** Names the way to pay. It takes the room that the form leaves, so the fields stand near their button. */
export function MethodHead({ vendorId, name }: { vendorId: number; name: string }) {
  const styles = useStyles();
  return (
    <View style={styles.head}>
      <View style={StyleSheet.absoluteFill}>
        <Svg
          width="100%"
          height="100%"
          viewBox="0 0 100 100"
          preserveAspectRatio="xMidYMid slice"
          aria-hidden
        >
          {RINGS.map((radius) => (
            <Circle key={radius} cx={50} cy={50} r={radius} fill={COLORS.WHITE} opacity={0.4} />
          ))}
        </Svg>
      </View>
      <MethodMarks vendorId={vendorId} size={64} />
      <AppText size={22} weight="extraBold" align="center">
        {name}
      </AppText>
    </View>
  );
}

const useStyles = createStyles(() => ({
  head: {
    flexGrow: 1,
    maxHeight: grw(420),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(12),
    marginBottom: grw(20),
    padding: grw(16),
    borderRadius: grw(16),
    overflow: 'hidden',
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
