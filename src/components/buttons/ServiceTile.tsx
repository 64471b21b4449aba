import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import type { ServiceName } from '@/components/icons/serviceDrawings';
import { ServiceIcon } from '@/components/icons/ServiceIcon';
import { wholeWords } from '@/components/styles/wholeWords';
import { COLORS, grw } from '@/data/constants';

type Props = {
  icon: ServiceName;
  label: string;
  /** A link opens a page, a button shows something over this one. */
  role: 'link' | 'button';
  onPress: () => void;
  /** Gives the width. */
  style?: StyleProp<ViewStyle>;
};

/** One of a grid of services. */
export function ServiceTile({ icon, label, role, onPress, style }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={role}
      accessibilityLabel={label}
      style={[styles.service, style]}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.tile, pressed && styles.pressed]}>
            <ServiceIcon name={icon} />
          </View>
          <AppText size={12} weight="bold" align="center" style={styles.label}>
            {label}
          </AppText>
        </>
      )}
    </Pressable>
  );
}

const useStyles = createStyles(() => ({
  service: { alignItems: 'center', gap: grw(6), paddingBottom: grw(10), ...wholeWords },
  tile: {
    width: grw(72),
    height: grw(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(16),
    backgroundColor: COLORS.BLUE_GRAY_LIGHT,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT, transform: [{ scale: 0.95 }] },
  // Room for two lines, so that all rows have the same height.
  label: { minHeight: grw(32), marginHorizontal: 2, lineHeight: grw(16) },
}));
