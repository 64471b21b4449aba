/*
 * Fills the usual page frame with a centred notice: a wrench in a circle above two localized
 * texts. `title` is a key into the strings and not a text, so the page's heading follows the
 * chosen language.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { canGoBack } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

/** The page of what does not exist yet. */
export function UnavailablePage({ title }: { title: StringKey }) {
  const styles = useStyles();
  const strings = useStrings();
  // The arrow shows only if there is a page to go back to when this renders. Without scrolling the
  // content is a plain flexible view, which the notice fills to centre itself.
  return (
    <Screen isArrow={canGoBack()} title={strings[title]} isScrolling={false}>
      <View style={styles.notice}>
        <View style={styles.sign}>
          <Icon name="wrench" size={32} color={COLORS.PRIMARY} />
        </View>
        <AppText size={18} weight="extraBold" align="center">
          {strings.COMING_SOON}
        </AppText>
        <AppText align="center" color={COLORS.GRAY}>
          {strings.PAGE_NOT_AVAILABLE}
        </AppText>
      </View>
    </Screen>
  );
}

/**
 * The sign's radius, 36, is half its side of 72, which makes it round.
 */
const useStyles = createStyles(() => ({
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
