import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { useStrings } from '@/components/base';
import { useBreathing } from '@/platform/breathing';

/** Outlines of what is being loaded, breathing. */
export function Pulse({ style, ...rest }: Omit<ViewProps, 'style'> & { style?: StyleProp<ViewStyle> }) {
  const strings = useStrings();
  const breathing = useBreathing();
  return (
    <Animated.View
      {...rest}
      accessibilityRole="progressbar"
      accessibilityLabel={strings.PLEASE_WAIT}
      style={[style, breathing]}
    />
  );
}
