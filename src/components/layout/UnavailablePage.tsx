import { View } from 'react-native';

import { AppText, createStyles, useIsArabic, useStrings } from '@/components/base';
import { ScreenHeader } from '@/components/header/ScreenHeader';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { canGoBack } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

/** The page of what does not exist yet. */
export function UnavailablePage({ title }: { title: StringKey }) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  return (
    <View style={styles.page}>
      <ScreenHeader isArrow={canGoBack()} title={strings[title]} />
      <View style={styles.notice}>
        <View style={styles.sign}>
          <Icon name="wrench" size={32} color={COLORS.PRIMARY} />
        </View>
        <AppText size={18} weight="extraBold" align="center">
          {strings.COMING_SOON}
        </AppText>
        <AppText align="center" color={COLORS.GRAY}>
          {isArabic ? 'هذه الصفحة غير متاحة بعد.' : 'This page isn’t available yet.'}
        </AppText>
      </View>
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: grw(8), padding: grw(32) },
  sign: {
    width: grw(72),
    height: grw(72),
    marginBottom: grw(8),
    borderRadius: grw(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
