import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { TAB_NAMES, type TabName } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

const labels: Record<TabName, StringKey> = {
  Home: 'MAIN',
  Buy: 'BUY',
  Sell: 'SELL',
  Offers: 'OFFERS',
  More: 'MORE',
};

const useStyles = createStyles(() => ({
  tab: { flex: 1, minHeight: grw(56), alignItems: 'center', justifyContent: 'center' },
}));

type Props = { focused: TabName; onPress: (name: TabName) => void };

export function BottomTabBar({ focused, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row role="tablist">
      {TAB_NAMES.map((name) => (
        <Pressable
          key={name}
          role="tab"
          aria-selected={name === focused}
          testID={`tab-${name}`}
          onPress={() => onPress(name)}
          style={styles.tab}
        >
          <AppText size={12} weight="bold" color={name === focused ? COLORS.PRIMARY : COLORS.GRAY}>
            {strings[labels[name]]}
          </AppText>
        </Pressable>
      ))}
    </Row>
  );
}
