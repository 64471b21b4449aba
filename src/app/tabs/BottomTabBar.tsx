/*
 * Draws the row of tabs from a record of tab screens, taking label and icon from the `tab` that a
 * screen carries. The bar keeps no selection itself: a press goes to the owner through `onPress`.
 * The highlight moves when the owner passes a new `focused`.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw } from '@/data/constants';

import type { TabScreen } from './tab';

/**
 * The key order of `tabs` is the order on screen. A `focused` that matches no key leaves the bar
 * without a highlighted tab.
 */
type Props = { tabs: Record<string, TabScreen>; focused: string; onPress: (name: string) => void };

export function BottomTabBar({ tabs, focused, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // As padding, the inset lifts the tabs above the system's area while the bar's white still fills
  // it.
  const { bottom } = useSafeArea();
  return (
    <Row role="tablist" align="stretch" style={[styles.bar, { paddingBottom: bottom }]}>
      {Object.entries(tabs).map(([name, { tab }]) => {
        const isFocused = name === focused;
        const color = isFocused ? COLORS.PRIMARY_DARK : COLORS.GRAY;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={isFocused}
            aria-label={strings[tab.label]}
            testID={`tab-${name}`}
            onPress={() => onPress(name)}
            style={({ pressed }) => [styles.tab, isFocused && styles.focused, pressed && styles.pressed]}
          >
            <View style={[styles.strip, isFocused && styles.focusedStrip]} />
            <Icon name={tab.icon} size={22} color={color} />
            <AppText size={12} weight="bold" color={color} align="center" numberOfLines={1}>
              {strings[tab.label]}
            </AppText>
          </Pressable>
        );
      })}
    </Row>
  );
}

/**
 * `strip` starts at -1 to lie over the bar's 1-wide top line, and has no colour until its tab is
 * focused, so the line stays visible elsewhere.
 */
const useStyles = createStyles(() => ({
  bar: { backgroundColor: COLORS.WHITE, borderTopWidth: 1, borderColor: COLORS.LINE },
  tab: {
    flex: 1,
    minWidth: 0,
    minHeight: grw(58),
    paddingVertical: grw(4),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(3),
  },
  focused: { backgroundColor: COLORS.PRIMARY_LIGHT },
  pressed: { opacity: 0.9 },
  strip: { position: 'absolute', top: -1, left: 0, right: 0, height: 3 },
  focusedStrip: { backgroundColor: COLORS.PRIMARY_DARK },
}));
