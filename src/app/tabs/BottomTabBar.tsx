import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import type { IconName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw } from '@/data/constants';
import { TAB_NAMES, type TabName } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

const looks: Record<TabName, { label: StringKey; icon: IconName }> = {
  Home: { label: 'MAIN', icon: 'home' },
  Buy: { label: 'BUY', icon: 'car' },
  Sell: { label: 'SELL', icon: 'tag' },
  Offers: { label: 'OFFERS', icon: 'percent' },
  More: { label: 'MORE', icon: 'menu' },
};

type Props = { focused: TabName; onPress: (name: TabName) => void };

export function BottomTabBar({ focused, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { bottom } = useSafeArea();
  return (
    <Row role="tablist" align="stretch" style={[styles.bar, { paddingBottom: bottom }]}>
      {TAB_NAMES.map((name) => {
        const isFocused = name === focused;
        const color = isFocused ? COLORS.PRIMARY_DARK : COLORS.GRAY;
        return (
          <Pressable
            key={name}
            role="tab"
            aria-selected={isFocused}
            aria-label={strings[looks[name].label]}
            testID={`tab-${name}`}
            onPress={() => onPress(name)}
            style={({ pressed }) => [styles.tab, isFocused && styles.focused, pressed && styles.pressed]}
          >
            <View style={[styles.strip, isFocused && styles.focusedStrip]} />
            <Icon name={looks[name].icon} size={22} color={color} />
            <AppText size={12} weight="bold" color={color} align="center" numberOfLines={1}>
              {strings[looks[name].label]}
            </AppText>
          </Pressable>
        );
      })}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  bar: { backgroundColor: COLORS.WHITE, borderTopWidth: 1, borderColor: COLORS.LINE },
  tab: { flex: 1, height: grw(58), alignItems: 'center', justifyContent: 'center', gap: grw(3) },
  focused: { backgroundColor: COLORS.PRIMARY_LIGHT },
  pressed: { opacity: 0.9 },
  strip: { position: 'absolute', top: -1, left: 0, right: 0, height: 3 },
  focusedStrip: { backgroundColor: COLORS.PRIMARY_DARK },
}));
