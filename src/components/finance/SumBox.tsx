/*
 * Shows a caption with a sum in large type below it, or a placeholder while no sum is known. It
 * calculates nothing itself: the parent passes the sum in, and the ref gives it the outer box.
 */
import type { Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { groupThousands } from '@/data/utils/values';

type Props = {
  ref?: Ref<View>;
  caption: string;
  /** In dinars. */
  sum?: number | null;
  /** Placeholder while there is no sum. */
  nothing?: string;
  testID: string;
  style?: StyleProp<ViewStyle>;
};

/** A form's calculated sum; screen readers announce its changes. */
export function SumBox({ ref, caption, sum, nothing = '–', testID, style }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Undefined becomes NaN and null becomes 0, and neither is above 0. A sum of 0 or less therefore
  // shows the placeholder as well, in the paler colour.
  const isKnown = Number(sum) > 0;
  return (
    <View ref={ref} style={[styles.box, style]} accessibilityLiveRegion="polite" testID={testID}>
      <AppText size={14} color={COLORS.LIGHT_BLACK} align="center">
        {caption}
      </AppText>
      <AppText
        size={28}
        weight="extraBold"
        color={isKnown ? COLORS.PRIMARY_DARK : COLORS.LIGHT_BLACK}
        align="center"
      >
        {isKnown ? `${groupThousands(sum)} ${strings.JOD}` : nothing}
      </AppText>
    </View>
  );
}

const useStyles = createStyles(() => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
