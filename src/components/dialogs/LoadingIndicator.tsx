/*
 * Centres the platform's spinner and gives it a spoken label.
 */
import { ActivityIndicator, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { useStrings } from '@/components/base';
import { COLORS } from '@/data/constants/theme';

type LoadingIndicatorProps = {
  size?: 'small' | 'large';
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's style comes after the centring and can replace it; the default look is large and in
 * the primary colour.
 */
export function LoadingIndicator({ size = 'large', color = COLORS.PRIMARY, style }: LoadingIndicatorProps) {
  const strings = useStrings();
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
      <ActivityIndicator size={size} color={color} accessibilityLabel={strings.PLEASE_WAIT} />
    </View>
  );
}
