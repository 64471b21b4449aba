/*
 * Draws a row of tabs and reports taps, while the choice itself stays with the parent: it passes
 * `tabID` in and learns of a tap through `onChangeTab`. The only state here is the measured place
 * of each tab, filled by layout events as the tabs are laid out. The place of the chosen tab goes
 * to the strip as `inSight`; it is undefined until that tab has been measured.
 */
import { useState } from 'react';
import { Pressable, View, type LayoutRectangle } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { COLORS, grw } from '@/data/constants';

export type ProfileTab = { name: string; tabID: number; count?: number | null };

type ProfileTabBarProps = {
  tabs: ProfileTab[];
  /** The chosen tab. */
  tabID: number;
  onChangeTab: (tabID: number) => void;
  /** Two or three tabs share the width. */
  isWide?: boolean;
};

/**
 * A count that is null, undefined, zero or negative leaves the bare name: 12 gives "Cars (12)", 0
 * gives "Cars".
 */
const tabCaption = ({ name, count }: ProfileTab) => (count && count > 0 ? `${name} (${count})` : name);

/** A profile's tabs, in a strip that scrolls sideways. */
export function ProfileTabBar({ tabs, tabID, onChangeTab, isWide }: ProfileTabBarProps) {
  const styles = useStyles();
  // Keyed by `tabID`, so the IDs must be unique within `tabs`; they are the React keys too. The
  // setter below uses the updater form because several tabs report their layout in quick
  // succession, and spreading a captured `places` would lose the earlier ones.
  const [places, setPlaces] = useState<Record<number, LayoutRectangle>>({});
  return (
    <View style={styles.bar}>
      <SideStrip inSight={places[tabID]} accessibilityRole="tablist" contentContainerStyle={styles.strip}>
        {tabs.map((tab) => {
          const isChosen = tab.tabID === tabID;
          return (
            <Pressable
              key={tab.tabID}
              onPress={() => onChangeTab(tab.tabID)}
              onLayout={({ nativeEvent: { layout } }) =>
                setPlaces((known) => ({ ...known, [tab.tabID]: layout }))
              }
              accessibilityRole="tab"
              aria-selected={isChosen}
              style={({ pressed }) => [styles.tab, isWide && styles.wideTab, pressed && styles.pressed]}
            >
              <AppText size={14} weight={isChosen ? 'bold' : 'regular'} color={COLORS.PRIMARY}>
                {tabCaption(tab)}
              </AppText>
              {isChosen && <View style={styles.line} />}
            </Pressable>
          );
        })}
      </SideStrip>
    </View>
  );
}

const useStyles = createStyles(() => ({
  bar: { backgroundColor: COLORS.WHITE, borderBottomWidth: 1, borderColor: COLORS.LINE },
  strip: { paddingHorizontal: grw(4) },
  tab: { minHeight: 46, paddingHorizontal: grw(14), justifyContent: 'center' },
  wideTab: { flex: 1, alignItems: 'center' },
  pressed: { opacity: 0.6 },
  line: {
    position: 'absolute',
    bottom: 0,
    left: grw(8),
    right: grw(8),
    height: grw(4),
    borderTopLeftRadius: grw(4),
    borderTopRightRadius: grw(4),
    backgroundColor: COLORS.PRIMARY,
  },
}));
