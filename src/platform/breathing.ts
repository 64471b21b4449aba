/*
 * Fades a view from full to half opacity and back, 700 milliseconds each way, until it unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewStyle } from 'react-native';

/** The style of an `Animated.View` that breathes. */
export function useBreathing(): Animated.WithAnimatedObject<ViewStyle> {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    // Ends at 1, where the value began, so the repeat doesn't jump.
    const loop = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return { opacity };
}
