/*
 * Offers a band of buttons that open the Filters screen at a given section. Each press hands
 * `openFilters` the screen and its refresh callback together with the section, so the bar itself
 * neither reads nor changes a filter. Whether the bar is shown at all is left to its parent.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { openFilters } from '@/components/filters/openFilters';
import { wholeWords } from '@/components/styles/wholeWords';
import { COLORS, grw, type ScreenID } from '@/data/constants';
import type { FilterName } from '@/data/filters';
import type { StringKey } from '@/data/strings';

type Props = { screenID: ScreenID; onRefresh: () => void };

/**
 * MAKE and MODEL lead to the same section, so only the captions differ throughout. That is why the
 * caption, and not the section, serves as the React key, besides being the key into the strings.
 */
const SECTIONS: { caption: StringKey; section: FilterName }[] = [
  { caption: 'MAKE', section: 'makes' },
  { caption: 'MODEL', section: 'makes' },
  { caption: 'YEAR', section: 'year' },
];

/** Short cuts to sections of the Filters screen, while no filter is set. */
export function QuickFilterBar({ screenID, onRefresh }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row gap={8} style={styles.band}>
      {SECTIONS.map(({ caption, section }) => (
        <Pressable
          key={caption}
          accessibilityRole="button"
          onPress={() => openFilters({ screenID, onRefresh }, section)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <AppText size={14} weight="bold" align="center" style={styles.caption}>
            {strings[caption]}
          </AppText>
          <Icon name="chevronDown" size={14} color={COLORS.GRAY} />
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * The buttons start from the width of their content, then grow or shrink to share the row. The
 * caption may shrink as well, which leaves the chevron its place beside a long word.
 */
const useStyles = createStyles((d) => ({
  band: {
    paddingHorizontal: grw(16),
    paddingVertical: grw(6),
    backgroundColor: COLORS.BLUE_GRAY_LIGHT,
  },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(4),
    minHeight: 44,
    paddingHorizontal: grw(4),
    ...wholeWords,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  caption: { flexShrink: 1 },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
}));
