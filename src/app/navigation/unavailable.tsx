import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { goBack } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

import { lazyScreen } from './lazyScreen';

const useStyles = createStyles((d) => ({
  page: { flex: 1, backgroundColor: COLORS.WHITE, padding: grw(16), gap: grw(24) },
  back: { alignSelf: d.alignStart, paddingVertical: grw(12) },
}));

/** The page of a route whose screen does not exist yet. */
export function unavailable(title: StringKey) {
  return lazyScreen(
    async () =>
      function UnavailableScreen() {
        const styles = useStyles();
        const strings = useStrings();
        return (
          <View style={styles.page}>
            <AppText weight="bold" color={COLORS.PRIMARY} onPress={goBack} style={styles.back}>
              {strings.BACK}
            </AppText>
            <AppText size={20} weight="extraBold" align="center">
              {strings[title]}
            </AppText>
            <AppText align="center" color={COLORS.GRAY}>
              {'هذه الصفحة غير متاحة بعد.\nThis page isn’t available yet.'}
            </AppText>
          </View>
        );
      },
  );
}
