/*
 * Shows a question as the header above the big tiles. It keeps no state and hands `askCarStatus`
 * straight on to `BigTiles`, which decides when to call it.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { grw } from '@/data/constants';

import { BigTiles } from '../shortcuts/BigTiles';

export function Services({ askCarStatus }: { askCarStatus: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.section}>
      <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
        {strings.WHAT_ARE_YOU_LOOKING_FOR}
      </AppText>
      <BigTiles askCarStatus={askCarStatus} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  section: { gap: grw(16), paddingTop: grw(8) },
}));
