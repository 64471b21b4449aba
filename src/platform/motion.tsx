/*
 * Two wrappers that animate a view with React Native's Animated on the native driver; each keeps
 * its animated value in state, so that renders do not restart it.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

/** Fades slowly in and out, for as long as it is drawn. */
export function Breathing({ style, ...rest }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    // One round takes 1400 ms, half of it down to 0.5 and half back.
    const loop = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return <Animated.View {...rest} style={[style, { opacity }]} />;
}

/** Comes up from a little below. */
export function Rising({ style, ...rest }: ViewProps) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 180, useNativeDriver: true }).start();
  }, [shown]);
  // One value drives both: at 0.5 the view is half visible and 6 below its place.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return <Animated.View {...rest} style={[style, { opacity: shown, transform: [{ translateY }] }]} />;
}
