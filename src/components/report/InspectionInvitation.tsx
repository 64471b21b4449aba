/*
 * Draws a coloured box with the caller's content on top, a fixed note under it and a button for
 * booking. It keeps no state and leaves what booking does to `onBook`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grw } from '@/data/constants';

/**
 * `color` is the background of the button alone; the box and the note keep their own colours.
 */
type Props = { color: string; onBook: () => void; children: ReactNode };

/** Invites a possible buyer to book a full inspection. */
export function InspectionInvitation({ color, onBook, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.invitation}>
      {children}
      <AppText size={13} weight="bold" align="center" color={COLORS.AVERAGE_CONDITION_TEXT}>
        {strings.TARV_INSPECTION_REPORT_POWERED_BY_GRADIX_NOTE}
      </AppText>
      <AppButton
        kind="secondary"
        label={strings.BOOK_AN_APPOINTMENT}
        onPress={onBook}
        backgroundColor={color}
        style={styles.book}
      />
    </View>
  );
}

/**
 * `alignSelf: 'stretch'` keeps the button as wide as the box less its padding, whatever width the
 * button would take by itself.
 */
const useStyles = createStyles(() => ({
  invitation: {
    gap: grw(8),
    padding: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.YELLOW_LIGHT,
  },
  book: { alignSelf: 'stretch', marginTop: grw(4) },
}));
