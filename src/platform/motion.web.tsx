/*
 * The same two wrappers for the browser, with the animation given as styles and no state or
 * effects.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

// CSS animations: they leave the JavaScript thread free for what loads meanwhile.
const styles = StyleSheet.create({
  breathing: {
    animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } },
    animationDuration: '1400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as object,
  rising: {
    animationKeyframes: { '0%': { opacity: 0, transform: 'translateY(12px)' } },
    animationDuration: '180ms',
    animationTimingFunction: 'ease-in-out',
  } as object,
});

export const Breathing = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[style, styles.breathing]} />
);

/**
 * The keyframes name only the start, so the view ends at its own opacity and place after 180 ms.
 */
export const Rising = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, styles.rising]} />;
