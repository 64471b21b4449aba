/*
 * Draws a horizontal line with a round badge on its middle. The line is positioned absolutely, so
 * it takes no room and the box centres the badge alone; the badge comes later in the tree and
 * therefore covers the line.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw, hp } from '@/data/constants';

/** A divider with "Or" in its middle. */
export function OrDivider() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.box}>
      <View style={styles.line} />
      <View style={styles.badge}>
        <AppText size={12} weight="bold" color={COLORS.WHITE} align="center">
          {strings.OR}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The badge's radius is half its side, 14 of 28, which makes it a circle: change them together.
 */
const useStyles = createStyles(() => ({
  box: { height: hp(5), alignItems: 'center', justifyContent: 'center' },
  line: {
    position: 'absolute',
    width: '100%',
    maxWidth: grw(350),
    height: 1,
    backgroundColor: COLORS.LINE,
  },
  badge: {
    width: grw(28),
    height: grw(28),
    borderRadius: grw(14),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY_DARK,
  },
}));
