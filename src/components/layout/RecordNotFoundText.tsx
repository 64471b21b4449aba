import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';

/** What an empty list shows. */
export function RecordNotFoundText() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.notice}>
      <View style={styles.sign}>
        <Icon name="search" size={36} color={COLORS.PRIMARY} />
      </View>
      <AppText size={16} weight="bold" align="center">
        {strings.RECORD_NOT_FOUND}
      </AppText>
    </View>
  );
}

const useStyles = createStyles(() => ({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: grw(16), padding: grw(16) },
  sign: { padding: grw(18), borderRadius: grw(40), backgroundColor: COLORS.PRIMARY_LIGHT },
}));
