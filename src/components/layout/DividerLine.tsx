/*
 * Draws a thin line as the bottom border of an empty view; the caller's `style` comes last and
 * wins.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { COLORS } from '@/data/constants';

type DividerLineProps = { style?: StyleProp<ViewStyle> };

export function DividerLine({ style }: DividerLineProps) {
  return <View style={[{ borderBottomWidth: 1, borderColor: COLORS.LINE }, style]} />;
}
