/*
 * Provides the pressable rows of a menu and the bordered box that holds them. A row knows nothing
 * of its neighbours: the group wraps each one and draws the dividers, so rows can be moved or
 * added without touching their styles.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import type { IconName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';

type Props = {
  label: string;
  icon?: IconName;
  /** In place of the icon. */
  picture?: ReactNode;
  onPress: () => void;
  testID?: string;
};

/**
 * `picture` wins over `icon` when both are given. With neither, the tinted square stays empty but
 * keeps its width, so the labels of a group still line up.
 */
export function MenuRow({ label, icon, picture, onPress, testID }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Row gap={12} style={styles.row}>
        <View style={styles.icon}>
          {picture ?? (icon && <Icon name={icon} size={20} color={COLORS.PRIMARY} />)}
        </View>
        <AppText size={14} weight="bold" style={styles.label}>
          {label}
        </AppText>
        <Icon name="forward" size={16} color={COLORS.GRAY} />
      </Row>
    </Pressable>
  );
}

/** A bordered group of rows with dividers. */
export function MenuGroup({ children }: { children: ReactNode[] }) {
  // The index serves as the key, which suits rows whose order stays the same. The first row gets
  // no line above it: three rows have two dividers.
  const styles = useStyles();
  return (
    <View style={styles.group}>
      {children.map((child, index) => (
        <View key={index} style={index > 0 && styles.line}>
          {child}
        </View>
      ))}
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the group cuts the background of a pressed first or last row to the
 * rounded corners. `flex: 1` on the label pushes the arrow to the far end.
 */
const useStyles = createStyles(() => ({
  row: { minHeight: grw(52), paddingHorizontal: grw(12) },
  pressed: { backgroundColor: COLORS.GRAY_LIGHT },
  icon: {
    width: grw(36),
    height: grw(36),
    borderRadius: grw(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  label: { flex: 1 },
  group: {
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  line: { borderTopWidth: 1, borderColor: COLORS.LINE },
}));
