import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { useStrings } from '@/components/base';

/** Outlines of what is being loaded, breathing. */
export function Pulse({ style, ...rest }: Omit<ViewProps, 'style'> & { style?: StyleProp<ViewStyle> }) {
  const strings = useStrings();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver });
    const loop = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return (
    <Animated.View
      {...rest}
      accessibilityRole="progressbar"
      accessibilityLabel={strings.PLEASE_WAIT}
      style={[style, { opacity }]}
    />
  );
}
