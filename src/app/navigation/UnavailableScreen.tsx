/*
 * Shows a header over a grey notice in Arabic and English, which is written here and so doesn't
 * follow the chosen language. Only the header's title is looked up in the current strings, and its
 * arrow appears only when there is a page to go back to.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { ScreenHeader } from '@/components/header';
import { COLORS, grw } from '@/data/constants';
import { canGoBack } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

/** The page of a route whose screen does not exist yet. */
export function UnavailableScreen({ title }: { title: StringKey }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.page}>
      <ScreenHeader isArrow={canGoBack()} title={strings[title]} />
      <AppText align="center" color={COLORS.GRAY} style={styles.text}>
        {'هذه الصفحة غير متاحة بعد.\nThis page isn’t available yet.'}
      </AppText>
    </View>
  );
}

const useStyles = createStyles(() => ({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  text: { margin: grw(32), lineHeight: grw(24) },
}));
